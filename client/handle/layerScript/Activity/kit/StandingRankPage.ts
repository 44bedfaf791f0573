import type { RankRecord } from '@game/client/util/Components/rows/records';
import { RankListItem } from '@game/client/util/GameLogicCommon/RankListItem';
import { bind, Node } from '@game/engine';
import { RankPage } from './RankPage';

/** A rank page of `RankListItem`s whose own line tells the place by its number, never by a medal. */
export abstract class StandingRankPage<Data, Row extends RankRecord = RankRecord> extends RankPage<Data, Row> {
  p_myItem = bind(Node);

  /** A place beyond the last row counts as not ranked. */
  protected ranksListedOnly = false;

  protected get ownLine() {
    return this.p_myItem;
  }

  protected override showRecord(node: Node, record: Row, isOwn: boolean): void {
    if (!isOwn) return super.showRecord(node, record, isOwn);
    const { rank, points = 0, nickname: name, awards: award } = record;
    const rankLength = this.ranksListedOnly ? this.rows.length : undefined;
    node.component(RankListItem).refreshMyInfo(rank, points, { rankLength, name, award });
  }
}

interface Standings<Row> {
  rankList: readonly Row[];
  myRank: Row | null;
}

/** One whose reply holds the records as they are shown. */
export abstract class PlainRankPage<Data extends Standings<RankRecord>> extends StandingRankPage<Data> {
  protected rowsOf({ rankList }: Data) {
    return rankList;
  }

  protected ownOf({ myRank }: Data) {
    return myRank;
  }
}
