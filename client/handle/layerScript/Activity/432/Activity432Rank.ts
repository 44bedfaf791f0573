/*
 * Binds the shared rank page to this activity's rank command and reply.
 */
import { CommonRankPage } from '../kit/CommonRankPage';
import { Activity432SubMsgMap, Activity432ViewEnum } from './Activity432Data';

export class Activity432Rank extends CommonRankPage {
  protected page = Activity432SubMsgMap[Activity432ViewEnum.RANK];
}
