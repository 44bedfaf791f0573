/*
 * Gives the plain rank page the command and reply type of this activity's ranking.
 */
import { type ActRankPage, buildProto, CmdCode } from '@game/common/proto';
import { PlainRankPage } from '../kit/StandingRankPage';

export class Activity421Rank extends PlainRankPage<ActRankPage> {
  protected page = { cmdCode: CmdCode.HOU_TU_RANK_PAGE, resp: buildProto.ActRankPage };
}
