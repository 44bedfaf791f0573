import { RankListItem } from '@game/client/util/GameLogicCommon/RankListItem';

/** A row of the hunt's rank. The own row writes its score in full. */
export class ShanHaiRankLayerItem extends RankListItem {
  override refreshMyInfo(rank: number, score: number): void {
    super.refreshMyInfo(rank, score);
    this.p_score.string = `${score}`;
  }
}
