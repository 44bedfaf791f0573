/*
 * Shows one camp's ranking at a time. Choosing a tab requests that camp's page, and the reply
 * refills the list and decides what stands below it: the player's own row or a line saying why
 * there is none. The player's camp comes with the data that opened the view, while the shown camp
 * is known from the reply alone.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { newRankItem } from '@game/client/util/Components/rows/newRankItem';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { type ActRankItem, buildProto, CmdCode, type SeasonZhsgRankPageRes } from '@game/common/proto';
import { bind, Label, List, Node } from '@game/engine';

/** The donors of each camp. A player stands on the list of his own camp only. */
export class Season4GxRank extends WebsocketComponent {
  campTagList = bind(TagList);
  rankList = bind(List);
  myRank = bind(Node);
  tips = bind(Node);

  /**
   * The player's own camp, not the one shown; 0 means that he has none.
   */
  private _curCamp = 0;
  private _data: SeasonZhsgRankPageRes | null = null;

  override onLoad(): void {
    this._curCamp = PopDataLayer.of(this, ViewConstantVals.SEASON_4_GXRANK).data?.camp ?? 0;
    this.listen(CmdCode.SEASON_ZHSG_RANK_PAGE, buildProto.SeasonZhsgRankPageRes, this.initView);
    this.campTagList.setTagSelectEvent((_tag, index) => {
      // Tabs count from 0 and camps from 1, so tab 0 asks for camp 1.
      this.requestCampRank(index + 1);
    });
  }

  requestCampRank(camp: number): void {
    this.sendLoginMsg(CmdCode.SEASON_ZHSG_RANK_PAGE, buildProto.SeasonZhsgRankPageReq, { camp });
  }

  initView(page: SeasonZhsgRankPageRes): void {
    this._data = page;
    this.rankList.numItems = page.rankPage?.rankList.length ?? 0;
    // The tabs ask for camps from 1 upward, so a player with camp 0 gets the tip on each of them.
    const isOwn = page.camp === this._curCamp;
    this.myRank.active = isOwn;
    this.tips.active = !isOwn;
    if (isOwn && page.rankPage?.myRank) this.initMyRank(page.rankPage.myRank);
    this.tips.get('title', Label).string = this._curCamp === 0 ? '暂无阵营' : '不能上榜非所属国家榜单';
  }

  listCall(row: Node, index: number): void {
    const record = this._data?.rankPage?.rankList[index];
    if (record) row.component(newRankItem).initRankInfo(record);
  }

  initMyRank(record: ActRankItem): void {
    this.myRank.component(newRankItem).initRankInfo(record, true);
    this.myRank.get('nothing').active = record.awards.length === 0;
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }
}
