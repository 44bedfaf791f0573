/*
 * Runs the cave's window: it switches the pages by tab, shows the red points and asks the server
 * for pages and ranks. The listeners are set up in `onLoad`, and the page is asked for in `start`,
 * once they stand. A chosen tab goes through `choose`, which sets up the rank panel before the
 * matching page is shown. The week's rank from a reply is passed on as an event, together with the
 * day's rank from a shared value.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { closeViews, open } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type YaoKuPageResp } from '@game/common/proto';
import { bind, bindAll, events, Label, Node } from '@game/engine';
import { CurrentRoomRankValue, RANK_CHANGE_EVENT } from '../RoomPlayConfig';
import { QianPaoTag, QianPaoViewConstantVals } from './QianPaoConfig';
import { QianpaoRankScirpt } from './QianpaoRankScirpt';

const { MainLayer, RuleLayer } = QianPaoViewConstantVals;

/** The cave's five tabs, with the rank panel that stands beside the first two. */
export class QianpaoMainLayer extends WebsocketComponent {
  p_tipsLb = bind(Label);
  p_tagList = bind(TagList);
  /** The pages, in the order of their tabs. */
  p_leftNodeAry = bindAll(Node);
  redpoint = bind(Node);
  rankRedPoint = bind(Node);
  rankPanel = bind(QianpaoRankScirpt);

  private _data?: YaoKuPageResp;

  set RankRedPoint(isShown: boolean) {
    this.rankRedPoint.active = isShown;
  }

  override onLoad(): void {
    this.listen(CmdCode.YAO_KU_DUO_BAO_PAGE, buildProto.YaoKuPageResp, page => (this._data = page));
    this.initTagList();
    PlatformAPI.instance.fixUIOnStart(MainLayer.name, this);
    events.on('YAOKUREDPOINT', this.requestRedPoint, this);
    this.listen(CmdCode.YAO_KU_DUO_BAO_RED_POINT, buildProto.YaoKuRedPoint, ({ redPoint }) =>
      this.setRedPoint(redPoint !== 0),
    );
    this.listen(CmdCode.YAO_KU_DUO_BAO_PAGE_RP, buildProto.YaoKuPageRpInfoResp, ({ rp2, wrank }) => {
      this.RankRedPoint = rp2 !== 0;
      events.emit(RANK_CHANGE_EVENT, { dayRank: CurrentRoomRankValue.qianPaoRank.day_rank_index, weekRank: wrank });
    });
    this.requestRedPoint();
    this.getWeekDamageRank();
  }

  override start(): void {
    this.sendGameMsg(CmdCode.YAO_KU_DUO_BAO_PAGE);
  }

  requestRedPoint(): void {
    this.sendGameMsg(CmdCode.YAO_KU_DUO_BAO_RED_POINT);
  }

  /**
   * Without an argument it sends the week's rank as last known to the shared
   * `CurrentRoomRankValue`.
   */
  getWeekDamageRank(wrank = CurrentRoomRankValue.qianPaoRank.week_rank_index): void {
    this.sendGameMsg(CmdCode.YAO_KU_DUO_BAO_PAGE_RP, buildProto.YaoKuPageRpInfoReq, { wrank });
  }

  setRedPoint(isShown: boolean): void {
    this.redpoint.active = isShown;
  }

  initTagList(defaultTab = QianPaoTag.YAOKU_WAR): void {
    this.p_tagList.setTagSelectEvent((_tag, tab) => this.choose(tab), defaultTab);
  }

  showNode(tab: number): void {
    // The tab's number is the page's index, so the order of the bound nodes must follow that of
    // the tabs.
    this.p_leftNodeAry.forEach((page, index) => (page.active = index === tab));
  }

  onClickRule(): void {
    // The stored page serves only as a sign that the cave's data has arrived; until then the
    // button does nothing.
    if (this._data) open(RuleLayer);
  }

  onClickClose(): void {
    closeViews(MainLayer);
  }

  private choose(tab: number): void {
    // This relies on the order of `QianPaoTag`: a tab with a number above `WEEK_RANK` hides the
    // panel.
    const hasRanks = tab <= QianPaoTag.WEEK_RANK;
    this.rankPanel.IsWanted = hasRanks;
    if (tab === QianPaoTag.WEEK_RANK) this.getWeekDamageRank();
    // The tab's number is also the panel's view, 0 for the day and 1 for the week, so the two
    // numberings must agree.
    if (hasRanks) this.rankPanel.refreshDaySpIcon(tab);
    if (tab === QianPaoTag.YAOKU_FUDAI) RedPointManager.emitRedFirstShowClick('YAOKU_FUDAI');
    this.showNode(tab);
  }
}
