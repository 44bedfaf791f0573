import { events } from '@game/engine';
import { ConstantVals } from '../ConstantVals';
import { RedPointManager } from './RedPointManager';

/** Lights the red point of an activity's icon, in the hall and in a room, or puts it out. */
export function lightActivityIcon(type: number | string, rp: boolean): void {
  RedPointManager.setActivityNodeVisibleByKey(type, rp);
  events.emit(ConstantVals.CHANGEACTRP, { type, rp });
}
