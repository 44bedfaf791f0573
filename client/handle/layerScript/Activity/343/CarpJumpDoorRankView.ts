import { buildProto, CmdCode, type YueLongMenRankResp } from '@game/common/proto';
import { StandingRankPage } from '../kit/StandingRankPage';

/** Who has helped the carp most. */
export class CarpJumpDoorRankView extends StandingRankPage<YueLongMenRankResp> {
  protected page = { cmdCode: CmdCode.YUE_LONG_MEN_RANK_PAGE, resp: buildProto.YueLongMenRankResp };
  protected override purchases = [];

  protected rowsOf({ rankList }: YueLongMenRankResp) {
    return rankList;
  }

  protected ownOf({ myRank }: YueLongMenRankResp) {
    return myRank;
  }
}
