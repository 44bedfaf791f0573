import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { newRankItem } from '@game/client/util/Components/rows/newRankItem';
import type { RankRecord } from '@game/client/util/Components/rows/records';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, List, Node } from '@game/engine';

/** The rank of a season's play. */
export abstract class SeasonPlayRank extends WebsocketComponent {
  rankList = bind(List);
  /** The player's own line. */
  myRank = bind(Node);

  /** In the list, a badge stands for the number of the first three. */
  protected readonly hidesTopPlaces: boolean = true;

  private ranks: readonly RankRecord[] = [];

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }

  initMyRank(record: RankRecord): void {
    this.myRank.component(newRankItem).initRankInfo(record, true);
  }

  listCall(row: Node, index: number): void {
    row.component(newRankItem).initRankInfo(this.ranks[index], false, this.hidesTopPlaces);
  }

  protected showRanks(ranks: readonly RankRecord[], own: RankRecord | null): void {
    this.ranks = ranks;
    this.rankList.numItems = ranks.length;
    if (own) this.initMyRank(own);
  }
}
