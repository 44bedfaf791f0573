import { type ActRankPage, buildProto, CmdCode } from '@game/common/proto';
import { StandingRankPage } from '../kit/StandingRankPage';

export class Activity421Rank extends StandingRankPage<ActRankPage> {
  protected page = { cmdCode: CmdCode.HOU_TU_RANK_PAGE, resp: buildProto.ActRankPage };
  protected override purchases = [];

  protected rowsOf({ rankList }: ActRankPage) {
    return rankList;
  }

  protected ownOf({ myRank }: ActRankPage) {
    return myRank;
  }
}
