/*
 * Fills the standing rank page from the event's reply: `items` are the rows, `myRank` the player's
 * own entry, and `ranksListedOnly` is switched on.
 */
import { buildProto, CmdCode, type YingDaNianRankPage } from '@game/common/proto';
import { StandingRankPage } from '../kit/StandingRankPage';

export class Activity_339Rank extends StandingRankPage<YingDaNianRankPage> {
  protected page = { cmdCode: CmdCode.YING_DA_NIAN_RANK, resp: buildProto.YingDaNianRankPage };
  protected override ranksListedOnly = true;

  protected rowsOf({ items }: YingDaNianRankPage) {
    return items;
  }

  protected ownOf({ myRank }: YingDaNianRankPage) {
    return myRank;
  }
}
