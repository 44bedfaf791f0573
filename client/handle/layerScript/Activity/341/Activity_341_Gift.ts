/*
 * Sets up the shared pack page with the gift tab's command and reply type.
 */
import { RemainingPackPage } from '../kit/RemainingPackPage';
import { BZQXCSubContentIndex, BZQXCSubMsgMap } from './Activity_341_data';

export class Activity_341_Gift extends RemainingPackPage {
  protected page = BZQXCSubMsgMap[BZQXCSubContentIndex.GIFT];
}
