/*
 * Gives `PlainRankPage` the command to ask with and the message type that decodes the ranking's
 * answer.
 */
import { buildProto, CmdCode, type YueLongMenRankResp } from '@game/common/proto';
import { PlainRankPage } from '../kit/StandingRankPage';

/** Who has helped the carp most. */
export class CarpJumpDoorRankView extends PlainRankPage<YueLongMenRankResp> {
  protected page = { cmdCode: CmdCode.YUE_LONG_MEN_RANK_PAGE, resp: buildProto.YueLongMenRankResp };
}
