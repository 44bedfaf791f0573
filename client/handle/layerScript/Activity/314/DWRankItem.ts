/*
 * Fills one ranking row from an entry of the reply; ranks from 4 on pass true as the last
 * argument.
 */
import { newRankItem } from '@game/client/util/Components/rows/newRankItem';
import type { FestivalRank } from '@game/common/proto';

const MEDALS = 3;

export class DWRankItem extends newRankItem {
  setDataInfo({ rank, nickname, score, awards }: FestivalRank): void {
    this.initRankItemInfo(rank, nickname, String(score), awards, rank > MEDALS);
  }
}
