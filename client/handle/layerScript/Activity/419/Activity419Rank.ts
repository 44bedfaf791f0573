/*
 * Shows the ranking of the festival, with the player's own line apart from the list. Both kinds of
 * line are drawn by a `RankListItem` on the node, which has one setter for each.
 */
import { RankListItem } from '@game/client/util/GameLogicCommon/RankListItem';
import type { ActRankItem, FuTuRankPage } from '@game/common/proto';
import { bind, List, Node } from '@game/engine';
import { RankPage } from '../kit/RankPage';
import { Activity419SubMsgMap, Activity419ViewEnum } from './Act419Data';

export class Activity419Rank extends RankPage<FuTuRankPage, ActRankItem> {
  rankList = bind(List);
  myRank = bind(Node);

  protected page = Activity419SubMsgMap[Activity419ViewEnum.RANK];

  /**
   * The last own line that a reply carried; null until the first one.
   */
  private own: ActRankItem | null = null;

  protected override get list() {
    return this.rankList;
  }

  protected get ownLine() {
    return this.myRank;
  }

  protected rowsOf({ rankInfo }: FuTuRankPage) {
    return rankInfo;
  }

  /** A reply may leave it out, and the line then stays as it was. */
  protected ownOf({ myRank }: FuTuRankPage) {
    return (this.own = myRank ?? this.own);
  }

  protected override showRecord(node: Node, record: ActRankItem, isOwn: boolean): void {
    node.component(RankListItem)[isOwn ? 'setMyProtoData' : 'setProtoData'](record);
  }
}
