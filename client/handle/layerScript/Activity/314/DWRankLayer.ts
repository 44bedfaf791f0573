/*
 * Shows the festival's ranking list with the player's own score and rank. initView sets only the
 * number of rows; their contents come through renderEvent, which looks each row up in the page's
 * data by index.
 */
import type { PageReply } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import type { DuanWuRankingListResp } from '@game/common/proto';
import { bind, Label, List, type Node } from '@game/engine';
import { DWSubContentIndex, DWSubMsgMap } from './DuanWuConstanVals';
import { DWRankItem } from './DWRankItem';
import { DWSubContent } from './DWSubContent';

export class DWRankLayer extends DWSubContent<DuanWuRankingListResp> {
  itemScorllNode = bind(List);
  myScore = bind(Label);
  myRank = bind(Label);

  protected page: PageReply<DuanWuRankingListResp> = DWSubMsgMap[DWSubContentIndex.Rank];

  renderEvent(row: Node, index: number): void {
    const line = this.data?.rankingList.at(index);
    if (line) row.component(DWRankItem).setDataInfo(line);
  }

  protected initView({ rankingList, score, myRank }: DuanWuRankingListResp): void {
    this.itemScorllNode.numItems = rankingList.length;
    this.myScore.string = String(score);
    // A rank of -1 stands for a player who is not on the list.
    this.myRank.string = myRank === -1 ? '未上榜' : `第${myRank}名`;
  }
}
