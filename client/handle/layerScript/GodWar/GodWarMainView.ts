/*
 * Runs the tabbed hub of the god war in the layout of the player's camp. `onLoad` picks that
 * layout and hands its tabs to the base class, which works with `msgMap` to match each tab to its
 * request and answer. The main page's answer supplies the rule text and the red points, and the
 * jackpot is polled separately every two seconds. Tab captions and colours are written again
 * whenever a tab is chosen or its content refreshed.
 */
import { AwardPool } from '@game/client/util/Components/awards/AwardPool';
import { ActivityBaseLayerComponent } from '@game/client/util/Components/tabs/ActivityBaseLayerComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type GodFightGameMainPageResponse } from '@game/common/proto';
import { bind, Label, Node } from '@game/engine';
import { GodWarDataConfig, GodWarOptionColor, GodWarOptionConfig, GodWarSubMsgMap, GodWarViewEnum } from './GodWarData';

const POLL_SECONDS = 2;
const JACKPOT = 1;

/** The god war's hub, in the look of the player's camp. */
export class GodWarMainView extends ActivityBaseLayerComponent {
  /** Holds a layout for each camp, with its tabs and its jackpot. */
  view = bind(Node);
  /** The red points, by tab. */
  rps = bind(Node);
  override defaultTag = GodWarViewEnum.ATTACK_DEFENSE;

  /**
   * The two record tabs carry a command code of -1 and no response type in this map, unlike the
   * three tabs that have a page message.
   */
  protected override msgMap = GodWarSubMsgMap;
  protected override isLoginMsg = false;
  protected override activityOverText = '';

  private view_type = 1;
  private pool: Node | null = null;
  private _rule = '';

  override onLoad(): void {
    this.view_type = GameUtil.userInfo.Camp;
    const layout = GodWarDataConfig.showViewByType(this.view, this.view_type);
    // Set before `super.onLoad()`, so that whatever the base class prepares there meets the tabs
    // of this camp's layout.
    if (layout) this.tagList = layout.get('tagList');
    // Stays null when there is no layout, and `initJackPotScore` then does nothing.
    this.pool = layout?.get('Jackpot/awardPool') ?? null;
    super.onLoad();
    this.listen(CmdCode.GOD_FIGHT_MAIN_PAGE, buildProto.GodFightGameMainPageResponse, this.initView);
    this.listen(CmdCode.GOD_FIGHT_GAME_REFRESH_OPT, buildProto.GodFightRefreshOptRes, ({ jackpot }) =>
      this.initJackPotScore(jackpot),
    );
    this.getJackPotInfo();
    this.schedule(this.getJackPotInfo, POLL_SECONDS);
  }

  initView({ playRule, rp }: GodFightGameMainPageResponse): void {
    this._rule = playRule;
    // Dots and flags are matched by position, so the children of `rps` must keep the order of the
    // tabs. With `[0, 1]` only the second dot shows; a dot past the end of the flags is hidden.
    this.rps.children.forEach((dot, tab) => (dot.active = rp[tab] === 1));
  }

  initJackPotScore(jackpot: number): void {
    this.pool?.component(AwardPool).showBeans(jackpot);
  }

  getJackPotInfo(): void {
    this.sendGameMsg(CmdCode.GOD_FIGHT_GAME_REFRESH_OPT, buildProto.GodFightRefreshOptReq, { opt: JACKPOT });
  }

  clickRule(): void {
    open(ViewConstantVals.GODWAR_RULE, this._rule);
  }

  override refreshSubContent(index: number, data?: unknown): void {
    super.refreshSubContent(index, data);
    this.nameTabs(index);
  }

  protected override switchTagDelegate(_tag: Node, chosen: number): void {
    // Each switch asks for the main page again, whose answer goes to `initView` and brings the red
    // points up to date.
    this.sendGameMsg(CmdCode.GOD_FIGHT_MAIN_PAGE);
    this.nameTabs(chosen);
  }

  private nameTabs(chosen: number): void {
    // Works for view types 1 and 2, the two layouts that have colours. In `view1` with tab 1
    // chosen, that tab gets `#863200` and the others `#FFC291`.
    const [chosenInk, otherInk] = GodWarOptionColor[`view${this.view_type}`];
    this.tags.getTagNodes().forEach((tag, index) => {
      const name = tag.get('name', Label);
      name.string = GodWarOptionConfig[index as GodWarViewEnum].name;
      name.node.color = index === chosen ? chosenInk : otherInk;
    });
  }
}
