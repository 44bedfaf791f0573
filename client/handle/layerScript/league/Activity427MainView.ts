/*
 * Asks for the main page on load and draws every reply to that command, so a later request by
 * another view refreshes it too. Between replies two global events keep it current: one redraws
 * the gold, the other changes the figure. `curRoleIndex` is set by replies and events alike and is
 * handed to the assistant and battle views when they open.
 */
import { countTextOf } from '@game/client/handle/layerScript/Activity/awardText';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { lightActivityIcon } from '@game/client/util/redpoint/lightActivityIcon';
import { closeViews, open } from '@game/client/util/shorthands';
import { staysInRun } from '@game/client/util/views/staysInRun';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode, type LeagueMainPage } from '@game/common/proto';
import { bind, bindAll, events, Label, Node, Prefab, Skeleton, Sprite } from '@game/engine';
import { Activity427Config, ASSISTANT_COUNT } from './Activity417Data';
import { showFlags, showRole } from './drawing';
import { views } from './views';

/** The league's hub: the assistant on show, what the player holds, and a door to every other view. */
export class Activity427MainView extends WebsocketComponent {
  spAssistantRole = bind(Skeleton);
  spAssistantData = bindAll(Prefab);
  spGoldIcon = bind(Sprite);
  spLeagueIcon = bind(Sprite);
  labelGold = bind(Label);
  labelLeague = bind(Label);
  labelActTime = bind(Label);
  p_rpList = bindAll(Node);

  curRoleIndex = 0;
  private _data?: LeagueMainPage;

  override onLoad(): void {
    events.on(Activity427Config.NOTIFY_CHANGE_ASSISTANT_ROLE, this.changeRole, this);
    events.on(ConstantVals.UPDATEUSERINFO, this.showGold, this);
    // Listening starts before the request goes out, so the reply cannot arrive without a handler.
    this.listen(CmdCode.XXLS_MAIN_PAGE, buildProto.LeagueMainPage, this.show);
    this.sendLoginMsg(CmdCode.XXLS_MAIN_PAGE);
  }

  /**
   * Draws the figure for the current index even if no page has come yet.
   */
  override start(): void {
    this.changeRole(this.curRoleIndex);
  }

  readonly onAssistantNode = () => open(views.LeagueMatchAssistant, { index: this.curRoleIndex });
  readonly onZhanjieNode = () => open(views.LeagueMatchZhanjie);
  readonly onLeagueTrailsNode = () => open(views.LeagueMatchTrails);
  readonly onBattleButton = () => open(views.LeagueMatchBattle, { index: this.curRoleIndex });
  readonly onBujiNode = () => open(views.leagueOfImmortal);
  readonly onShopNode = () => open(views.LeagueMatchShop);
  /**
   * Must stay below onShopNode: fields are initialised in order, and above it this would be
   * undefined.
   */
  readonly onButtonBuyLeagueCoin = this.onShopNode;
  readonly onButtonBuyGold = () => GameUtil.openMallFor(PropId.SCORE);
  readonly onBtnExit = () => closeViews(views.ACTIVITY_427);

  onButtonHelp(): void {
    open(views.LeagueRule, this._data?.rule ?? '');
  }

  private show(page: LeagueMainPage): void {
    const { actTime, items, assistantId, rpList } = (this._data = page);
    // The page is already stored at this point, but nothing of it is drawn when the check fails.
    if (!staysInRun(this.node, actTime, '活动已结束')) return;
    this.labelActTime.string = actTime;
    this.showGold();
    if (items) void BackpackManager.setSpriteFrameForItemId(this, items.id, this.spLeagueIcon);
    this.labelLeague.string = countTextOf(items);
    // The server counts assistants from 1 and the view from 0. An id of 0 becomes -1, which
    // changeRole ignores, so the present figure stays.
    this.changeRole(assistantId - 1);

    showFlags(this.p_rpList, rpList);
    lightActivityIcon(Activity427Config.ACTIVITY_CODE, rpList.some(Boolean));
  }

  private showGold(): void {
    this.labelGold.string = `${GameUtil.userInfo.lUserScore}`;
  }

  /**
   * Both the event and the page's reply end here, and an index outside 0 to 2 changes neither the
   * figure nor `curRoleIndex`.
   */
  private changeRole(index: number): void {
    if (index < 0 || index >= ASSISTANT_COUNT) return;
    this.curRoleIndex = index;
    showRole(this.spAssistantRole, this.spAssistantData[index]);
  }
}
