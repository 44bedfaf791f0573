/*
 * Turns the reply of the rank page into rows for a list in which one row can stand for a span of
 * places. `rowsOf` and `ownOf` build the same shape for the tiers and for the player, and
 * `showRow` then corrects the place that is written on a row.
 */
import type { RankRecord } from '@game/client/util/Components/rows/records';
import { RankListItem } from '@game/client/util/GameLogicCommon/RankListItem';
import { buildProto, CmdCode, type JxbhRankPageResp } from '@game/common/proto';
import type { Node } from '@game/engine';
import { StandingRankPage } from '../kit/StandingRankPage';

interface Tier extends RankRecord {
  /** Its last place; `rank` is its first. */
  end: number;
}

/** A row for each tier of prizes, with the player who leads it. */
export class Activity428Rank extends StandingRankPage<JxbhRankPageResp, Tier> {
  protected page = { cmdCode: CmdCode.JXBH_RANK_PAGE, resp: buildProto.JxbhRankPageResp };

  protected rowsOf({ ranks }: JxbhRankPageResp): Tier[] {
    return ranks.map(({ begin, end, nick, score, awards }) => ({
      rank: begin,
      end,
      nickname: nick,
      points: score,
      awards,
    }));
  }

  protected ownOf({ myOrder, myRank }: JxbhRankPageResp): Tier | null {
    // Without `myRank` the result is null. Otherwise the player's row begins and ends at
    // `myOrder`, so it counts as a single place.
    return (
      myRank && { rank: myOrder, end: myOrder, nickname: myRank.nick, points: myRank.score, awards: myRank.awards }
    );
  }

  protected override showRow(node: Node, tier: Tier, index: number): void {
    super.showRow(node, tier, index);
    const row = node.component(RankListItem);
    // A tier from 4 to 10 is written as a span, while one from 1 to 1 keeps what the base class
    // wrote.
    if (tier.rank !== tier.end) row.setToRank(tier.rank, tier.end);
    row.p_rankLb.node.active = true;
  }
}
