/*
 * Supplies a timed icon with its activity number and its time format.
 */
import { converCutDownToDH } from '@game/client/util/math/time';
import { TimedIcon } from '../TimedIcon';

export class Activity348Enterance extends TimedIcon {
  protected readonly _actType = 348;

  protected timeText(seconds: number): string {
    return converCutDownToDH(seconds);
  }
}
