import { buildProto, CmdCode, type DaTanXian4RankResp } from '@game/common/proto';
import { StandingRankPage } from '../kit/StandingRankPage';

/** Who has earned the most merits on the expedition. */
export class Activity345Rank extends StandingRankPage<DaTanXian4RankResp> {
  protected page = { cmdCode: CmdCode.DA_TAN_XIAN_RANK, resp: buildProto.DaTanXian4RankResp };
  protected override purchases = [];

  protected rowsOf({ rankList }: DaTanXian4RankResp) {
    return rankList;
  }

  protected ownOf({ myRank }: DaTanXian4RankResp) {
    return myRank;
  }
}
