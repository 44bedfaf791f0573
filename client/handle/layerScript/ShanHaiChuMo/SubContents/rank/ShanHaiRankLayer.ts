/*
 * Shows the hunt's ranking and the player's own row. `initView` only tells the list how many rows
 * there are, and `renderEvent` fills a row when the list asks for it. Since `renderEvent` reads
 * `this.data`, that must hold the same reply whose length was given to the list.
 */
import type { ShanHaiRankingListResp } from '@game/common/proto';
import { bind, List, type Node } from '@game/engine';
import { showRule } from '../../notices';
import { ShanHaiSubContentIndex, ShanHaiSubMsgMap } from '../../ShanHaiConstanVals';
import { ShanHaiSubContent } from '../../ShanHaiSubContent';
import { ShanHaiRankLayerItem } from './ShanHaiRankLayerItem';

export class ShanHaiRankLayer extends ShanHaiSubContent<ShanHaiRankingListResp> {
  p_scroll = bind(List);
  p_myRankItem = bind(ShanHaiRankLayerItem);
  override subIndex = ShanHaiSubContentIndex.Rank;

  protected page = ShanHaiSubMsgMap[ShanHaiSubContentIndex.Rank];

  renderEvent(row: Node, index: number): void {
    // `index` is a position in the reply's list; the rank that is shown comes from the entry
    // itself.
    const { nickname, score, rank, avatar, awards } = this.data!.rankingList[index];
    row.component(ShanHaiRankLayerItem).setInfo(nickname, score, rank, avatar, awards);
  }

  ruleClick(): void {
    // The button may be pressed before a page has come, hence the `?.`.
    showRule(this.data?.rules);
  }

  protected initView({ rankingList, myRank, score }: ShanHaiRankingListResp): void {
    this.p_scroll.numItems = rankingList.length;
    this.p_myRankItem.refreshMyInfo(myRank, score);
  }
}
