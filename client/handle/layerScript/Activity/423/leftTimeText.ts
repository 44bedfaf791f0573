import { addZeor } from '@game/client/util/math/amounts';
import { splitDuration } from '@game/client/util/math/time';

/** Such as 01天01小时01分. Days are left out when there are none. */
export function leftTimeText(seconds: number): string {
  const { d, h, m } = splitDuration(seconds);
  return `${d > 0 ? `${addZeor(d)}天` : ''}${addZeor(h)}小时${addZeor(m)}分`;
}
