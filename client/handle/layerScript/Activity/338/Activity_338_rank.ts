import { buildProto, CmdCode, type ZhuiJiZhanRankPageResp } from '@game/common/proto';
import { PlainRankPage } from '../kit/StandingRankPage';

/** Who has dealt the Nian beast the most damage. */
export class Activity_338_rank extends PlainRankPage<ZhuiJiZhanRankPageResp> {
  protected page = { cmdCode: CmdCode.ZHUI_JI_ZHAN_RANK_PAGE, resp: buildProto.ZhuiJiZhanRankPageResp };
}
