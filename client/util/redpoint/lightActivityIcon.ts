import { events } from '@game/engine';
import { ConstantVals } from '../ConstantVals';
import { RedPointManager } from './RedPointManager';

/** Lights the red point of an activity's icon, in the hall and in a room, or puts it out. */
export function lightActivityIcon(type: number | string, rp: boolean): void {
  RedPointManager.setActivityNodeVisibleByKey(type, rp);
  events.emit(ConstantVals.CHANGEACTRP, { type, rp });
}

/** Lights the red point of each of an activity's pages by its flag, and that of the icon while any is lit. */
export function lightActivityPages(
  type: number,
  keys: Readonly<Record<number, string>>,
  flags: readonly (number | boolean)[],
): void {
  flags.forEach((flag, page) => keys[page] && RedPointManager.setNodeVisibleByKey(keys[page], Boolean(flag)));
  lightActivityIcon(type, flags.some(Boolean));
}
