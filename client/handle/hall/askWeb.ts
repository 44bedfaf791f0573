import { type HttpOptions, type HttpParams, HttpUtil } from '@game/client/net/HttpUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { parseJson } from '@game/common/parseJson';
import { log } from '@game/engine';

export type WebReply = Partial<Record<string, unknown>>;

/** Null when the request fails or the reply is no JSON. */
export async function askWeb(service: string, params: HttpParams, options?: HttpOptions): Promise<WebReply | null> {
  const address = `${GameUtil.getValForKey(ConstantVals.WWWAPI)}/index.php/Api/${service}?`;
  return parseJson<WebReply>(await HttpUtil.sendAsyncGet(address, params, options));
}

/** The entries of a list from outside that have a text in each of these fields. The others are logged. */
export function entriesWith<Field extends string>(list: unknown, ...fields: Field[]): Record<Field, string>[] {
  return (Array.isArray(list) ? list : []).filter(entry => {
    const isWhole = fields.every(field => typeof entry?.[field] === 'string');
    if (!isWhole) log.warn(`Skipped an entry without ${fields.join(', ')}:`, entry);
    return isWhole;
  });
}
