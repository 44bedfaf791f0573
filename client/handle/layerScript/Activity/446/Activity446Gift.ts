/*
 * Gives the shared pack page the message and reply type of the GIFT tab.
 */
import { RemainingPackPage } from '../kit/RemainingPackPage';
import { Activity446SubMsgMap, Activity446ViewEnum } from './Activity446Data';

export class Activity446Gift extends RemainingPackPage {
  protected page = Activity446SubMsgMap[Activity446ViewEnum.GIFT];
}
