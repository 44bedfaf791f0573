/**
 * Keeps the last reply to each distinct request of the pages that the hall opens again and again. The socket replays
 * it at once, asks the server all the same, and drops the answer when nothing has changed.
 */
import { onSessionEnd } from '@game/client/util/sessionState';
import { md5 } from '@game/common/md5';
import { CmdCode } from '@game/common/proto';

/** A plain number stands for a request whose reply comes under the same command. */
const CACHED_COMMANDS: readonly (number | { req: number; resp: number })[] = [
  CmdCode.LOGIN_PACK_ITEM_RELOAD,
  CmdCode.LOGIN_SERVER_ACTIVITY_LIST,
  CmdCode.WECHAT_WELFARE_LIST,
  CmdCode.WECHAT_SIGN_PAGE,
  CmdCode.WECHAT_CONTINUOUSLY_LOGIN_PAGE,
  CmdCode.WECHAT_QUERY_WELFARE_INFO,
  CmdCode.LOGIN_SERVER_TASK_QUERY,
  CmdCode.USERINFO_RANK_SHOW,
  CmdCode.NEW_SUPER_CHARGE_INFO,
  CmdCode.GET_USERROOM_REDENVELOPES_INFO,
  CmdCode.QING_LONG_GET_ROOM_RULES,
  CmdCode.PROP_SHOP_LIST,
];

export const RespToReqMap: ReadonlyMap<number, number> = new Map(
  CACHED_COMMANDS.map(entry => (typeof entry === 'number' ? [entry, entry] : [entry.resp, entry.req])),
);

const cachedRequests = new Set(RespToReqMap.values());
/** Whole messages, header included, by the key of their request. */
const replies = new Map<string, Uint8Array>();
const lastKeys = new Map<number, string>();

export function GetRespCacheAndSetLastReq(cmd: number, body: Uint8Array | null): Uint8Array | undefined {
  if (!cachedRequests.has(cmd)) return undefined;
  // The command is part of the key: two pages asked for with equal bodies must not share a reply.
  const key = body ? `${cmd}:${md5(body.join(','))}` : `${cmd}`;
  lastKeys.set(cmd, key);
  return replies.get(key);
}

export function GetLastReqData(requestCmd: number): Uint8Array | undefined {
  const key = lastKeys.get(requestCmd);
  return key === undefined ? undefined : replies.get(key);
}

export function SetRespCache(requestCmd: number, message: Uint8Array): void {
  const key = lastKeys.get(requestCmd);
  if (key !== undefined) replies.set(key, message);
}

export function CleanCache(): void {
  replies.clear();
  lastKeys.clear();
}

onSessionEnd(CleanCache);
