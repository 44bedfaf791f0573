/*
 * Shows a ranking from one server reply: setData keeps the rows, gives the list their number and
 * writes the player's own line, and renderEvent later looks up each row by its index.
 */
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { RankListItem } from '@game/client/util/GameLogicCommon/RankListItem';
import type { QingLongPointsRankingListResp, QingLongRankItem } from '@game/common/proto';
import { bind, Label, List, type Node } from '@game/engine';
import { AzureDragonSubIndex } from './AzureDragonConfig';

/** The page that ranks the play's points. Its list is the child "itemScroll". */
export class AzureDragonRank extends ActivitySubContentBaseComponent<QingLongPointsRankingListResp> {
  rankLabel = bind(Label);
  scoreLabel = bind(Label);
  upTips = bind(Label);

  override subIndex = AzureDragonSubIndex.Rank;

  private rows: QingLongRankItem[] = [];

  setData({ rankingList, myRank, points }: QingLongPointsRankingListResp): void {
    // The rows are replaced before the list gets its new length, because renderEvent reads this
    // array by index.
    this.rows = rankingList;
    this.node.get('itemScroll', List).numItems = rankingList.length;
    // Ranks count from 1, so 0 or less reads as unranked, while 31 gives "第31名".
    this.rankLabel.string = myRank < 1 ? '未上榜' : `第${myRank}名`;
    this.scoreLabel.string = String(points);
    this.upTips.string = '(一万积分可上榜)';
  }

  renderEvent(row: Node, index: number): void {
    const { nickname, points, rank, avatar, awards } = this.rows[index];
    row.component(RankListItem).setInfo(nickname, points, rank, avatar, awards);
  }
}
