import { RankListItem } from '@game/client/util/GameLogicCommon/RankListItem';
import type { BingXueRankItem, BingXueRankPageResp } from '@game/common/proto';
import { bind, Node } from '@game/engine';
import { RankPage } from '../kit/RankPage';
import { BingXueSubContentIndex, BingXueSubMsgMap } from './BingXuePages';

export class BingXueRankLayer extends RankPage<BingXueRankPageResp, BingXueRankItem> {
  p_myItem = bind(Node);

  protected page = BingXueSubMsgMap[BingXueSubContentIndex.Rank];

  protected get ownLine() {
    return this.p_myItem;
  }

  protected rowsOf({ itemList }: BingXueRankPageResp) {
    return itemList;
  }

  protected ownOf({ myRank }: BingXueRankPageResp) {
    return myRank;
  }

  protected override showRecord(node: Node, record: BingXueRankItem, isOwn: boolean): void {
    const { nickname, snowManLevel, rank, awards } = record;
    const row = node.component(RankListItem);
    if (isOwn) row.refreshMyInfo(rank, snowManLevel, { rankLength: this.rows.length, name: nickname, award: awards });
    else row.setInfo(nickname, snowManLevel, rank, null, awards);
  }
}
