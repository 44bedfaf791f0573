/*
 * Ties the shared ranking page to this festival's RANK message.
 */
import { CommonRankPage } from '../kit/CommonRankPage';
import { Activity440SubMsgMap, Activity440ViewEnum } from './Activity440Data';

export class Activity440Rank extends CommonRankPage {
  protected page = Activity440SubMsgMap[Activity440ViewEnum.RANK];
}
