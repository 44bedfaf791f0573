/*
 * Turns the ranking response into rows for RankPage, one for each tier, and into the player's own
 * line. rowsOf and ownOf bring both into the same record shape, and showRow then adds the medal
 * and the span of ranks.
 */
import type { RankRecord } from '@game/client/util/Components/rows/records';
import { RankListItem } from '@game/client/util/GameLogicCommon/RankListItem';
import { buildProto, CmdCode, type XlzlRankPageResp } from '@game/common/proto';
import { bind, Node } from '@game/engine';
import { RankPage } from '../kit/RankPage';

interface Tier extends RankRecord {
  minRank?: number;
}

const ROWS_WITH_MEDAL = 3;

/** Ranks by tiers, each shown by the last of its players. */
export class Activity442Rank extends RankPage<XlzlRankPageResp, Tier> {
  p_myItem = bind(Node);

  protected page = { cmdCode: CmdCode.XLZL_CHALLENGE_RANK, resp: buildProto.XlzlRankPageResp };

  protected get ownLine() {
    return this.p_myItem;
  }

  protected rowsOf({ rankItems }: XlzlRankPageResp) {
    return rankItems.map(({ minRank, maxRank, scoreLimit, award, userList }) => {
      // A tier without players shows the score it takes in place of a player's.
      const { nickname, score } = userList.at(-1) ?? { nickname: '上榜所需', score: scoreLimit };
      return { nickname, points: score, minRank, rank: maxRank, awards: award };
    });
  }

  protected ownOf({ myRank, myAwards }: XlzlRankPageResp) {
    // Without myRank there is no own record, and a rank below 1 becomes -1.
    return (
      myRank && {
        nickname: myRank.nickname,
        points: myRank.score,
        rank: myRank.rank < 1 ? -1 : myRank.rank,
        awards: myAwards,
      }
    );
  }

  protected override showRow(node: Node, tier: Tier, index: number): void {
    super.showRow(node, tier, index);
    const item = node.component(RankListItem);
    // The medal goes by row, not by rank: the third tier gets one whatever ranks it spans.
    item.setRankIconAndLb(index < ROWS_WITH_MEDAL);
    // A tier of ranks 4 to 10 has minRank 4 and rank 10.
    item.setToRank(tier.minRank ?? tier.rank, tier.rank);
  }
}
