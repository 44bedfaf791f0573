import type { ActRankPage } from '@game/common/proto';
import { bind, Node } from '@game/engine';
import { RankPage } from '../kit/RankPage';
import { Activity440SubMsgMap, Activity440ViewEnum } from './Activity440Data';

export class Activity440Rank extends RankPage<ActRankPage> {
  myRank = bind(Node);

  protected page = Activity440SubMsgMap[Activity440ViewEnum.RANK];

  protected get ownLine() {
    return this.myRank;
  }

  protected rowsOf({ rankList }: ActRankPage) {
    return rankList;
  }

  protected ownOf({ myRank }: ActRankPage) {
    return myRank;
  }
}
