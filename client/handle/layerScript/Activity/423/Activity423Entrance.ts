/*
 * Sets the timed icon to activity 423 with its countdown text.
 */
import { TimedIcon } from '../TimedIcon';
import { leftTimeText } from './leftTimeText';

export class Activity423Entrance extends TimedIcon {
  protected readonly _actType = 423;
  protected timeText = leftTimeText;
}
