/*
 * Shows the day's ranking with the player's own place. A page from the server is kept in `rows`,
 * from which `renderEvent` fills a row of the list when it is asked for. Scores are multiplied by
 * the rate only as they are shown.
 */
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { RankListItem } from '@game/client/util/GameLogicCommon/RankListItem';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import type { ZhuQueShenLeiBangItem, ZhuQueShenLeiBangResp } from '@game/common/proto';
import { bind, Label, List, type Node } from '@game/engine';
import { RoseFinchSubContentIndex } from './RoseFinchConstanVals';

/** Who has won most with the god thunder today. */
export class RoseFinchRank extends ActivitySubContentBaseComponent<ZhuQueShenLeiBangResp> {
  p_scroll = bind(List);
  p_myRankItem = bind(RankListItem);
  p_myRankTips = bind(Label);

  override subIndex = RoseFinchSubContentIndex.Rank;

  private rows: readonly ZhuQueShenLeiBangItem[] = [];

  setData({ itemList, tips, myRank, myRankScore }: ZhuQueShenLeiBangResp): void {
    // Set before `numItems`, since a list that draws at once would read its rows from here.
    this.rows = itemList;
    this.p_scroll.numItems = itemList.length;
    this.p_myRankTips.string = tips;
    // The own place comes from fields of its own, so it is filled even when the player is not in
    // the list.
    this.p_myRankItem.refreshMyInfo(myRank, myRankScore * PropmultManager.MultRate);
  }

  renderEvent(row: Node, index: number): void {
    this.setItemInfo(row, this.rows[index]);
  }

  setItemInfo(row: Node, { rank, avatar, nickName, rankScore, rankAwards }: ZhuQueShenLeiBangItem): void {
    const masked = GameUtil.maskName(nickName);
    row.component(RankListItem).setInfo(masked, rankScore * PropmultManager.MultRate, rank, avatar, rankAwards);
  }
}
