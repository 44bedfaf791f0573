import { buildProto, CmdCode, type ZhuiJiZhanRankPageResp } from '@game/common/proto';
import { StandingRankPage } from '../kit/StandingRankPage';

/** Who has dealt the Nian beast the most damage. */
export class Activity_338_rank extends StandingRankPage<ZhuiJiZhanRankPageResp> {
  protected page = { cmdCode: CmdCode.ZHUI_JI_ZHAN_RANK_PAGE, resp: buildProto.ZhuiJiZhanRankPageResp };
  protected override purchases = [];

  protected rowsOf({ rankList }: ZhuiJiZhanRankPageResp) {
    return rankList;
  }

  protected ownOf({ myRank }: ZhuiJiZhanRankPageResp) {
    return myRank;
  }
}
