import { newRankItem } from '@game/client/util/Components/rows/newRankItem';
import type { RankRecord } from '@game/client/util/Components/rows/records';
import { RankListItem } from '@game/client/util/GameLogicCommon/RankListItem';
import { bindAll, type Node, Sprite, SpriteFrame } from '@game/engine';
import { ListPage } from './ListPage';

/** The best players with the awards of their places, and below them the player's own line. */
export abstract class RankPage<Data, Row extends RankRecord = RankRecord> extends ListPage<Data, Row> {
  /** The grounds of the rows from the top; the last one serves all the rest. */
  bgSps = bindAll(SpriteFrame);

  protected abstract get ownLine(): Node;
  protected abstract ownOf(data: Data): Row | null;

  protected override initView(data: Data): void {
    super.initView(data);
    const own = this.ownOf(data);
    this.ownLine.active = own !== null;
    if (own) this.showRecord(this.ownLine, own, true);
    showNothingMark(this.node, this.rows.length === 0);
  }

  protected showRow(node: Node, record: Row, index: number): void {
    const ground = this.bgSps[Math.min(index, this.bgSps.length - 1)];
    if (ground) node.component(Sprite).spriteFrame = ground;
    this.showRecord(node, record, false);
  }

  /** Fills a row of either kind. */
  protected showRecord(node: Node, record: Row, isOwn: boolean): void {
    node.getComponent(newRankItem)?.initRankInfo(record, isOwn);
    node.getComponent(RankListItem)?.[isOwn ? 'setMyProtoData1' : 'setProtoData1'](record);
    showNothingMark(node, !record.awards?.length);
  }
}

function showNothingMark(parent: Node, isShown: boolean): void {
  const mark = parent.child('nothing');
  if (mark) mark.active = isShown;
}
