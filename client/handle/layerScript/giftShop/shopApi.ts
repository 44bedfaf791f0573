import { type HttpOptions, type HttpParams, HttpUtil, signature } from '@game/client/net/HttpUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { SHOP_API } from '@game/common/data/giftShop';
import { parseJson } from '@game/common/parseJson';
import { log } from '@game/engine';

export const SUCCESS = 'success';

/** A failed request reads as a reply without fields. One that is not JSON gives nothing. */
type Answer<Reply> = Promise<Partial<Reply> | undefined>;

export const shopUrl = (path: string) => `${GameUtil.getValForKey(ConstantVals.WWWAPI)}${SHOP_API}/${path}`;

/** The fields by which the shop tells builds apart. */
export const build = () => ({ channelid: ConstantVals.channelId, version: ConstantVals.version });

const signed = (params: HttpParams) => ({ sign: signature(), userid: GameUtil.userInfo.dwUserID, ...params });

function read<Reply>(path: string, text = '{}'): Partial<Reply> | undefined {
  const reply = parseJson<Partial<Reply>>(text);
  if (!reply) log.warn(`json erro,url:${shopUrl(path)}`);
  return reply ?? undefined;
}

export async function getFromShop<Reply>(path: string, params: HttpParams = {}, options?: HttpOptions): Answer<Reply> {
  return read(path, await HttpUtil.sendAsyncGet(`${shopUrl(path)}?`, signed(params), options));
}

export async function postToShop<Reply>(path: string, params: HttpParams): Answer<Reply> {
  return read(path, await HttpUtil.sendAsyncPost(shopUrl(path), signed(params)));
}

/** Has a code sent to the phone, or without one to the bound phone. Says what has come of it, and whether it was sent. */
export async function askForCode(
  telphone: string | undefined,
  params: HttpParams,
  say: (text: string) => void,
): Promise<boolean> {
  const target = telphone === undefined ? {} : { telphone, channelid: ConstantVals.channelId };
  const reply = await postToShop<{ status: string; msg: string }>('getCode.php', { ...target, ...params });
  say(reply?.msg || '当前网络存在延迟,请重试!');
  return Boolean(reply?.msg) && reply?.status !== 'fail';
}

export const noteText = ({ note1 = '', note2 }: { note1?: string; note2?: string }) => `${note1}\n${note2 ?? ''}`;
