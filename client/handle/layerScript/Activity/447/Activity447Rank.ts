import { MALLVIEWNAME } from '@game/client/util/ConstantVals';
import { RankListItem } from '@game/client/util/GameLogicCommon/RankListItem';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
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
    PopLayerManger.popMallView(ViewConstantVals.MALL, { type: MALLVIEWNAME.Gift });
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
    const winner = data.rankPage?.rankList[0];
    if (winner) this.p_oneItem.setMyProtoData1(winner);
    this.p_zwsb.active = this.rows.length === 0;
  }

  protected override showRow(node: Node, record: ActRankItem, index: number): void {
    super.showRow(node, record, index);
    const range = this.data?.rankShow.find(({ rank }) => rank === record.rank);
    if (range) node.component(RankListItem).setToRank(range.rank, range.toRank);
  }
}
