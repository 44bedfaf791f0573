/*
 * Feeds the inherited ranking page with the listed rows and the player's own record, giving both
 * the score under the name points.
 */
import { buildProto, CmdCode, type NeZhaRankItem, type NeZhaRankResp } from '@game/common/proto';
import { StandingRankPage } from '../kit/StandingRankPage';

const recordOf = (item: NeZhaRankItem) => ({ ...item, points: item.getScore });

export class Activity335Rank extends StandingRankPage<NeZhaRankResp> {
  protected page = { cmdCode: CmdCode.NE_ZHA_RANK_PAGE, resp: buildProto.NeZhaRankResp };

  protected rowsOf({ rankList }: NeZhaRankResp) {
    return rankList.map(recordOf);
  }

  /**
   * A missing own record is passed on as it is.
   */
  protected ownOf({ myRank }: NeZhaRankResp) {
    return myRank && recordOf(myRank);
  }
}
