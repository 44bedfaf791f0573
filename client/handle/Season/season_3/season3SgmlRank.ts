/*
 * Asks for the rank page once, on loading, and hands the list and the player's own rank to the
 * display inherited from SeasonPlayRank.
 */
import { buildProto, CmdCode } from '@game/common/proto';
import { SeasonPlayRank } from '../plays/SeasonPlayRank';

/** Who has walked furthest. */
export class season3SgmlRank extends SeasonPlayRank {
  protected override readonly hidesTopPlaces = false;

  override onLoad(): void {
    this.listen(CmdCode.SEASON_SGML_RANK_PAGE, buildProto.ActRankPage, page =>
      this.showRanks(page.rankList, page.myRank),
    );
    this.sendGameMsg(CmdCode.SEASON_SGML_RANK_PAGE);
  }
}
