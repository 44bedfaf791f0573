import { GameUtil } from '@game/client/util/GameUtil';
import { parseJson } from '@game/common/parseJson';
import { log } from '@game/engine';

/** The `leftSeconds` that a listed activity brings for the count-down on its icon; 0 without any. */
export function leftSecondsOf(type: number): number {
  const info = GameUtil.getActInfoByType([type]).at(0)?.extroinfo;
  if (!info) return 0;
  const extras = parseJson<{ leftSeconds?: number }>(info);
  if (!extras) log.warn(`The extras of activity ${type} are no JSON:`, info);
  return parseInt(`${extras?.leftSeconds}`, 10) || 0;
}
