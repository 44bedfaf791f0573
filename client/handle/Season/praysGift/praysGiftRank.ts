/*
 * Shows a ranking that it requests once on loading. The reply's listener is set before the request
 * goes out, and the reply is kept because the list's rows are filled from it by index. The
 * player's own row is filled apart from the list.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { RankListItem } from '@game/client/util/GameLogicCommon/RankListItem';
import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type YueMiaoRankInfoResp } from '@game/common/proto';
import { bind, List, type Node } from '@game/engine';

/** Who has prayed most. */
export class praysGiftRank extends WebsocketComponent {
  p_list = bind(List);
  p_myItem = bind(RankListItem);

  private _data?: YueMiaoRankInfoResp;

  override onLoad(): void {
    this.listen(CmdCode.SEASON_YUMIAO_RANK_INFO, buildProto.YueMiaoRankInfoResp, this.refreshInfo);
    this.sendGameMsg(CmdCode.SEASON_YUMIAO_RANK_INFO);
  }

  refreshInfo(page: YueMiaoRankInfoResp): void {
    // Kept before the count is set, so that a row drawn at that moment reads the new page.
    this._data = page;
    this.p_list.numItems = page.rankInfo.length;
    if (!page.myRank) return;
    const { rank, score, nick: name, awards: award } = page.myRank;
    this.p_myItem.refreshMyInfo(rank, score, { name, award });
  }

  listCall(row: Node, index: number): void {
    const entry = this._data?.rankInfo.at(index);
    if (entry) row.component(RankListItem).setInfo(entry.nick, entry.score, entry.rank, null, entry.awards);
  }

  onClose(): void {
    closeViews(ViewConstantVals.SEASON_1_PRAYSGIFTRANK);
  }
}
