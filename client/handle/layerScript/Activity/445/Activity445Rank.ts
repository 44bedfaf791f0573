/*
 * Loads the ranking tab with its own page command.
 */
import { CommonRankPage } from '../kit/CommonRankPage';
import { Activity445SubMsgMap, Activity445ViewEnum } from './Activity445Data';

export class Activity445Rank extends CommonRankPage {
  protected page = Activity445SubMsgMap[Activity445ViewEnum.RANK];
}
