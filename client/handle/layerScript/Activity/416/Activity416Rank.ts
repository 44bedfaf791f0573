/*
 * Gives the shared rank page the message for the rank of event 416.
 */
import { CommonRankPage } from '../kit/CommonRankPage';
import { Activity416SubMsgMap, Activity416ViewEnum } from './Activity416Data';

export class Activity416Rank extends CommonRankPage {
  protected page = Activity416SubMsgMap[Activity416ViewEnum.RANK];
}
