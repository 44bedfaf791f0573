import type { ActRankPage } from '@game/common/proto';
import { bind, Node } from '@game/engine';
import { RankPage } from './RankPage';

/** The rank page that shows an `ActRankPage` as it comes. */
export abstract class CommonRankPage extends RankPage<ActRankPage> {
  myRank = bind(Node);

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
