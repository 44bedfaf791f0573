/*
 * Sets up the shared rank page with the rank tab's command and reply type.
 */
import { CommonRankPage } from '../kit/CommonRankPage';
import { BZQXCSubContentIndex, BZQXCSubMsgMap } from './Activity_341_data';

export class Activity_341_Rank extends CommonRankPage {
  protected page = BZQXCSubMsgMap[BZQXCSubContentIndex.RANK];
}
