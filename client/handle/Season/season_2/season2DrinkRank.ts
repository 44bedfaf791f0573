/*
 * Asks for the ranking on load and hands the reply's rows and the player's own to the inherited
 * showRanks.
 */
import { buildProto, CmdCode } from '@game/common/proto';
import { SeasonPlayRank } from '../plays/SeasonPlayRank';

/** Who has drunk most. */
export class season2DrinkRank extends SeasonPlayRank {
  override onLoad(): void {
    this.listen(CmdCode.SEASON_XZDY_RANK_INFO, buildProto.XzdyRankInfoResp, page =>
      this.showRanks(page.rankInfo, page.myRank),
    );
    this.sendGameMsg(CmdCode.SEASON_XZDY_RANK_INFO);
  }
}
