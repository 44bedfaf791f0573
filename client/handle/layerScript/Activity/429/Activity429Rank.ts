/*
 * Supplies a shared ranking page with the message that fetches the ranking, and takes the listed
 * rows and the player's own entry from its reply.
 */
import type { QiXiQueQiaoRankPage } from '@game/common/proto';
import { StandingRankPage } from '../kit/StandingRankPage';
import { Activity429SubMsgMap, Activity429ViewEnum } from './Act429Data';

export class Activity429Rank extends StandingRankPage<QiXiQueQiaoRankPage> {
  protected page = Activity429SubMsgMap[Activity429ViewEnum.Rank];

  protected rowsOf({ rankInfo }: QiXiQueQiaoRankPage) {
    return rankInfo;
  }

  protected ownOf({ myRank }: QiXiQueQiaoRankPage) {
    return myRank;
  }
}
