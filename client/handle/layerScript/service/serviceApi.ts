/*
 * Sends the service requests with the player's id added, and turns the answers into ServiceReply
 * objects. Queries go out as GET with the action in the path, notes as POST.
 */
import { type HttpOptions, HttpUtil } from '@game/client/net/HttpUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { parseJson } from '@game/common/parseJson';

export interface ServiceReply {
  status?: string;
  msg?: string;
  data?: { moormachine?: string };
  bindPhone?: string;
  expire?: number;
}

const urlOf = (path: string) => `${GameUtil.getValForKey(ConstantVals.WWWAPI)}/index.php/Api/${path}`;
const withUser = (params: Record<string, string>) => ({ userid: GameUtil.userInfo.dwUserID, ...params });
/**
 * Missing text and unparsable results that come back as null both become an empty object, so
 * callers can destructure the reply without a check.
 */
const replyOf = (text = '{}') => parseJson<ServiceReply>(text) ?? {};

/** A request that fails gives an empty reply. */
export async function askService(
  action: string,
  params: Record<string, string> = {},
  options?: HttpOptions,
): Promise<ServiceReply> {
  return replyOf(await HttpUtil.sendAsyncGet(urlOf(`MpServiceFeedback/${action}.php?`), withUser(params), options));
}

export async function sendNote(note: string): Promise<ServiceReply> {
  return replyOf(await HttpUtil.sendAsyncPost(urlOf('ServiceFeedback/getPlayerNote.php'), withUser({ note })));
}
