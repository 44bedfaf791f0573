/*
 * Fills the rank tab from one page of data: a list whose rows are drawn on demand by listCall, and
 * the player's own row, which is drawn at once. Both kinds of row show the place on the road,
 * worked out from the points.
 */
import { newRankItem } from '@game/client/util/Components/rows/newRankItem';
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import type { ActRankItem, ActRankPage } from '@game/common/proto';
import { bind, List, Node } from '@game/engine';
import { showPlace } from './chapters';
import { Season4WzzlSubContentIndex } from './Season4Data';

/** Who has come farthest on the king road. */
export class Season4WzzlRank extends ActivitySubContentBaseComponent<ActRankPage> {
  rankList = bind(List);
  myRankNode = bind(Node);
  override subIndex: number = Season4WzzlSubContentIndex.RANK;

  private _data: ActRankPage | null = null;

  setData(data: ActRankPage): void {
    this._data = data;
    // Must follow the storing of the data, since listCall reads its records from there.
    this.rankList.numItems = data.rankList.length;
    if (data.myRank) this.initMyRank(data.myRank);
  }

  initMyRank(record: ActRankItem): void {
    this.myRankNode.component(newRankItem).initRankInfo(record, true);
    // Shown in place of awards when the player's rank earns none.
    this.myRankNode.get('nothing').active = record.awards.length === 0;
    this.initSpeacScore(this.myRankNode, record.points);
  }

  /** The points are a chapter in hundreds and a level. */
  initSpeacScore(row: Node, points: number): void {
    // 302 points are chapter 3, level 2; 700 lie beyond the sixth chapter and show "通关".
    showPlace(row.get('speacScore'), { chapter: Math.floor(points / 100), level: points % 100 });
  }

  listCall(row: Node, index: number): void {
    const record = this._data?.rankList[index];
    if (!record) return;
    row.component(newRankItem).initRankInfo(record);
    this.initSpeacScore(row, record.points);
  }
}
