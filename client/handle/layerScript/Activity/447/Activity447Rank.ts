/*
 * Shows the event's ranking, with the winner in an item apart, the other records as rows and the
 * player's own record in `p_myItem`. `rowsOf` and `ownOf` take their parts out of the server's
 * answer, and `initView` adds the winner after the base class has done its work.
 */
import { RankListItem } from '@game/client/util/GameLogicCommon/RankListItem';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropId } from '@game/common/data/props';
import { type ActRankItem, buildProto, CmdCode, type DragonNewYearRankPageRes } from '@game/common/proto';
import { bind, Node } from '@game/engine';
import { RankPage } from '../kit/RankPage';

/** The winner has an item of its own, above the list. */
export class Activity447Rank extends RankPage<DragonNewYearRankPageRes, ActRankItem> {
  p_myItem = bind(Node);
  p_oneItem = bind(RankListItem);
  p_zwsb = bind(Node);

  protected page = { cmdCode: CmdCode.DRAGON_RANK_PAGE, resp: buildProto.DragonNewYearRankPageRes };

  onMore(): void {
    GameUtil.openMallFor(PropId.TICKET);
  }

  protected get ownLine() {
    return this.p_myItem;
  }

  protected rowsOf({ rankPage }: DragonNewYearRankPageRes) {
    return rankPage?.rankList.filter(({ rank }) => rank !== 1) ?? [];
  }

  protected ownOf({ rankPage }: DragonNewYearRankPageRes) {
    return rankPage?.myRank ?? null;
  }

  protected override initView(data: DragonNewYearRankPageRes): void {
    super.initView(data);
    // Taken by place, while `rowsOf` goes by rank, so the list has to begin with rank 1.
    const winner = data.rankPage?.rankList[0];
    if (winner) this.p_oneItem.setMyProtoData1(winner);
    this.p_zwsb.active = this.rows.length === 0;
  }

  protected override showRow(node: Node, record: ActRankItem, index: number): void {
    super.showRow(node, record, index);
    // Only the first rank of a range matches: an entry from 4 to 10 changes the row of rank 4, not
    // that of 5.
    const range = this.data?.rankShow.find(({ rank }) => rank === record.rank);
    if (range) node.component(RankListItem).setToRank(range.rank, range.toRank);
  }
}
