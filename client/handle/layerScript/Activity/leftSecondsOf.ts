import { GameUtil } from '@game/client/util/GameUtil';
import { parseJson } from '@game/common/parseJson';
import { clock, log } from '@game/engine';

/** When a listed activity was first read: as the hall builds its icon, right after the list came. */
const readAt = new WeakMap<object, number>();

/** What is left of the `leftSeconds` that a listed activity brings for the count-down on its icon; 0 without any. */
export function leftSecondsOf(type: number): number {
  const listed = GameUtil.getActInfoByType([type]).at(0);
  if (!listed?.extroinfo) return 0;
  const extras = parseJson<{ leftSeconds?: number }>(listed.extroinfo);
  if (!extras) log.warn(`The extras of activity ${type} are no JSON:`, listed.extroinfo);
  const now = clock.elapsed();
  const since = readAt.get(listed) ?? now;
  readAt.set(listed, since);
  const left = parseInt(`${extras?.leftSeconds}`, 10) || 0;
  return Math.max(0, left - Math.floor((now - since) / 1000));
}
