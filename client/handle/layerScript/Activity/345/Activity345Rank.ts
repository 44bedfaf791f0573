import { buildProto, CmdCode, type DaTanXian4RankResp } from '@game/common/proto';
import { PlainRankPage } from '../kit/StandingRankPage';

/** Who has earned the most merits on the expedition. */
export class Activity345Rank extends PlainRankPage<DaTanXian4RankResp> {
  protected page = { cmdCode: CmdCode.DA_TAN_XIAN_RANK, resp: buildProto.DaTanXian4RankResp };
}
