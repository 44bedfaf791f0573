/*
 * Ties the shared rank page to this event's rank command.
 */
import { CommonRankPage } from '../kit/CommonRankPage';
import { Activity418SubMsgMap, Activity418ViewEnum } from './Act418Data';

export class Activity418Rank extends CommonRankPage {
  protected page = Activity418SubMsgMap[Activity418ViewEnum.RANK];
}
