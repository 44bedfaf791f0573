/*
 * Loads the packs of the gift tab with its own page command.
 */
import { RemainingPackPage } from '../kit/RemainingPackPage';
import { Activity445SubMsgMap, Activity445ViewEnum } from './Activity445Data';

export class Activity445Gift extends RemainingPackPage {
  protected page = Activity445SubMsgMap[Activity445ViewEnum.GIFT];
}
