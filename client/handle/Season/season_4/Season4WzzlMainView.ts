/*
 * Runs the tabbed main view of the king road around one message, the main page. It is requested on
 * load and again on a change of tab, and each reply sets the red dots of the tabs and the rule
 * text for the rule view. Other views turn its pages through the CHANGE_PAGE event.
 */
import { RoomPlayEvent } from '@game/client/handle/Game/roomPlay/RoomPlayConfig';
import { ActivityBaseLayerComponent } from '@game/client/util/Components/tabs/ActivityBaseLayerComponent';
import { closeViews, open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type SeasonMainPage } from '@game/common/proto';
import { bind, events, Node } from '@game/engine';
import { Season4Config, Season4WzzlSubContentIndex, Season4WzzlSubMsgMap } from './Season4Data';

/** The king road: its levels, the draw of heroes and the rank. */
export class Season4WzzlMainView extends ActivityBaseLayerComponent {
  /** By tab. */
  rps = bind(Node);
  override defaultTag: number = Season4WzzlSubContentIndex.King_ROAD;

  protected override msgMap = Season4WzzlSubMsgMap;
  protected override isLoginMsg = false;
  protected override activityOverText = '赛季已结束';

  /**
   * Comes from the latest page; the rule view gets an empty text until one has arrived.
   */
  private _rule = '';

  override onLoad(): void {
    super.onLoad();
    this.listen(CmdCode.SEASON_KING_ROAD_MAIN_PAGE, buildProto.SeasonMainPage, this.initView);
    this.sendGameMsg(CmdCode.SEASON_KING_ROAD_MAIN_PAGE);
    events.on(Season4Config.Event.CHANGE_PAGE, this.changePage, this);
  }

  override onClickClose(): void {
    closeViews(ViewConstantVals.SEASON_4_WZZLMAIN);
  }

  changePage(index: number): void {
    this.changeView(index);
  }

  initView({ rule, rp }: SeasonMainPage): void {
    this._rule = rule;
    // A tab for which the page sends no flag has its dot put out.
    this.rps.children.forEach((dot, tab) => (dot.active = rp[tab] ?? false));
    // One lit flag is enough for the event to carry true.
    events.emit(RoomPlayEvent.RP, rp.includes(true));
  }

  clickRuleCb(): void {
    open(ViewConstantVals.SEASON_4_WZZLRULE, this._rule);
  }

  protected override switchTagDelegate(): void {
    this.sendGameMsg(CmdCode.SEASON_KING_ROAD_MAIN_PAGE);
  }
}
