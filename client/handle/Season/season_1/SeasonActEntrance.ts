/*
 * Holds the season's tabs and shows the page of the chosen one, loading its prefab when it is
 * first needed. On loading it requests the season's page, whose reply sets the end time, the red
 * points and which camp plays have a tab. Pages report back through events: they change their
 * tab's red point, turn to another tab, or make the close button lead back a step. The tab's
 * number is the common key to the dots, the prefabs and the messages.
 */
import { SeasonDress } from '@game/client/handle/Season/SeasonDress';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ActivityBaseLayerComponent } from '@game/client/util/Components/tabs/ActivityBaseLayerComponent';
import { LOCAL_PAGE, type PageReply } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { staysInRun } from '@game/client/util/views/staysInRun';
import { SeasonFunction } from '@game/common/data/seasons';
import { buildProto, CmdCode, type PushZhanLingLevelUp, type SeasonPageResp } from '@game/common/proto';
import { bindAll, events, Node, Prefab } from '@game/engine';
import {
  Activity406RedType,
  SeasonActConfig,
  SeasonActValue,
  SeasonChallengeType,
  SeasonOneActEnum,
  SeasonOneEvent,
  SeasonRedPointNameConfig,
} from './SeasonOneData';

const { SEASON_CHALLENGE, SEASON_SGQY, SEASON_ZHSG, SEASON_SGLD, SEASON_WMZK } = SeasonOneActEnum;
const { MERIT_WAR, MELEE, PLUM_TREE } = SeasonFunction;

/** The pages' prefabs lie in this folder, each under its tab's name. */
const PAGES = 'fish/Season/season_1/pages/';

const OWN = { cmdCode: LOCAL_PAGE };

/** By tab: the reply that fills its page. The other pages ask for themselves. */
export const SeasonOneSubMsgMap: Record<SeasonOneActEnum, PageReply> = {
  [SeasonOneActEnum.SEASON_ZHANLIN]: OWN,
  [SeasonOneActEnum.SEASON_RANK]: OWN,
  [SeasonOneActEnum.SEASON_EXCHANGE]: OWN,
  [SeasonOneActEnum.SEASON_GIFT]: OWN,
  [SEASON_CHALLENGE]: OWN,
  [SEASON_SGQY]: OWN,
  [SEASON_ZHSG]: OWN,
  [SEASON_SGLD]: { cmdCode: CmdCode.SEASON_SGLD_MAIN_PAGE, resp: buildProto.SeasonSgldMainPage },
  [SEASON_WMZK]: { cmdCode: CmdCode.SEASON_WMZK_MAIN_PAGE, resp: buildProto.SeasonWmzkMainPage },
};

/** The season's centre: the running season's pass, tasks, rank, shops and camp plays. */
export class SeasonActEntrance extends ActivityBaseLayerComponent {
  actRedPointArray = bindAll(Node);

  protected override msgMap = SeasonOneSubMsgMap;
  protected override activityOverText = '赛季已结束';

  /** The tasks show a list below their page, from which the close button leads back. */
  private _isChallengePageInfo = false;
  /**
   * By tab, the same states as the dots show, kept as plain booleans so that lightHall can search
   * them.
   */
  private _redPointStateArray: boolean[] = [];
  private chosenTab = 0;

  /**
   * With a group of season tasks open, the event makes SeasonChallenge ask for the list of groups
   * and send BACK_SEASON_CHALLENGE with false. That clears the flag, so the next press closes the
   * view.
   */
  override onClickClose(): void {
    if (this._isChallengePageInfo && this.chosenTab === SEASON_CHALLENGE)
      events.emit(SeasonOneEvent.REQUEST_SEASON_CHALLENGE, SeasonChallengeType.SEASON);
    else super.onClickClose();
  }

  override onLoad(): void {
    const { data } = PopDataLayer.of(this);
    // The opener may pass a tab's number to start on; anything else starts on tab 0. This and the
    // states are set before super.onLoad, so whatever it starts finds them.
    this.defaultTag = typeof data === 'number' ? data : 0;
    this._redPointStateArray = this.actRedPointArray.map(() => false);
    super.onLoad();
    this.initEvent();
    this.listen(CmdCode.SEASON_PAGE, buildProto.SeasonPageResp, this.initSeasonEntranceView);
    this.sendLoginMsg(CmdCode.SEASON_PAGE);
  }

  override onDestroy(): void {
    // SeasonActValue is shared and outlives this view; without the reset the next opening would
    // begin with the old level.
    Object.assign(SeasonActValue, { isInitCurrentLv: false, currentLevel: 0 });
  }

  changePageByIndex(tab: SeasonOneActEnum): void {
    this.changeView(tab);
  }

  /** A page is fetched when it is first shown. A player who has turned to another tab meanwhile stays there. */
  override refreshSubContent(index: number, data?: unknown): void {
    if (index !== this.chosenTab) return;
    if (this.subContentPrefabs[index]) super.refreshSubContent(index, data);
    else void this.fetchPage(index, data);
  }

  override getSubContentBySubIndex(index: number): Node {
    const page = super.getSubContentBySubIndex(index);
    // Dresses the page if this node carries a SeasonDress; otherwise the page stays as its prefab
    // has it.
    void this.node.getComponent(SeasonDress)?.dress(page);
    return page;
  }

  /** The error that says that the season is over always closes it, whatever the tasks show. */
  protected override closeAtEnd(): void {
    super.onClickClose();
  }

  protected override onTagChosen(tag: Node, index: number): void {
    // Must come before the base call: refreshSubContent drops any tab but the chosen one, so a
    // refresh started there for the new tab would be ignored.
    this.chosenTab = index;
    super.onTagChosen(tag, index);
  }

  protected override switchTagDelegate(_tag: Node, index: number): void {
    if (Activity406RedType[index]) RedPointManager.emitRedFirstShowClick(Activity406RedType[index]);
  }

  private async fetchPage(index: number, data: unknown): Promise<void> {
    // Hides the previous tab's page, which would otherwise stand under the new tab while the
    // prefab loads.
    for (const page of this.subContentContainer.children) page.active = false;
    // Looking the number up in the enum gives the tab's name, so the tab SEASON_RANK loads
    // fish/Season/season_1/pages/SEASON_RANK.
    const prefab = await this.load(`${PAGES}${SeasonOneActEnum[index]}`, Prefab);
    if (!this.isValid) return;
    // Kept even if the player has turned away meanwhile, so that the next visit needs no loading.
    // Only the chosen tab goes on to show the page or, after a failed load, to offer another try
    // with the same data.
    if (prefab) this.subContentPrefabs[index] = prefab;
    if (this.chosenTab !== index) return;
    if (prefab) super.refreshSubContent(index, data);
    else ResourceLoadUtil.offerRetry(() => this.refreshSubContent(index, data));
  }

  private initEvent(): void {
    events.on(SeasonOneEvent.SEASON_ACT_REDPOINT_CHANGE, this.setSeasonRedPoint, this);
    events.on(SeasonOneEvent.BACK_SEASON_CHALLENGE, this.setChallengeIndex, this);
    events.on(SeasonOneEvent.ZHANLING_LEVEL_UP, this.showZhanLingView, this);
    events.on(SeasonOneEvent.CHANGE_ACT_PAGE, this.changePageByIndex, this);
  }

  private setChallengeIndex(isBelow: boolean): void {
    this._isChallengePageInfo = isBelow;
  }

  private initSeasonEntranceView({ end, rpList, openFunction }: SeasonPageResp): void {
    // When the season is no longer running, nothing below is applied.
    if (!staysInRun(this.node, end, this.activityOverText)) return;
    // Holds the season's end, whatever its name says; the config is shared with other views.
    SeasonActConfig.SEASON_OPEN_TIME = end;
    // The reply's list may be shorter than the row of dots; a missing entry counts as off.
    this._redPointStateArray = this.actRedPointArray.map((_, index) => Boolean(rpList[index]));
    this.actRedPointArray.forEach((dot, index) => (dot.active = this._redPointStateArray[index]));
    this.lightHall();

    const has = (id: number) => openFunction.includes(id);
    // The merit war and the adventure exclude each other. If MERIT_WAR and MELEE are open, the
    // tabs SEASON_ZHSG and SEASON_SGLD are shown while SEASON_SGQY and SEASON_WMZK are hidden.
    const shown = {
      [SEASON_SGQY]: !has(MERIT_WAR),
      [SEASON_ZHSG]: has(MERIT_WAR),
      [SEASON_SGLD]: has(MELEE),
      [SEASON_WMZK]: has(PLUM_TREE),
    };
    for (const [tab, isShown] of Object.entries(shown)) this.tags.getTagNodes()[Number(tab)].active = isShown;
  }

  private setSeasonRedPoint({ type, state }: { type: SeasonOneActEnum; state: boolean }): void {
    // A tab without a dot is passed over; setting its dot would throw.
    if (type >= this.actRedPointArray.length) return;
    this.actRedPointArray[type].active = this._redPointStateArray[type] = state;
    this.lightHall();
  }

  private lightHall(): void {
    // One lit tab is enough to light the hall's icons, and they go out when the last one is
    // cleared.
    const isAnyOn = this._redPointStateArray.includes(true);
    for (const key of SeasonRedPointNameConfig) RedPointManager.setNodeVisibleByKey(key, isAnyOn);
  }

  private showZhanLingView(levelUp: PushZhanLingLevelUp): void {
    open(SeasonActConfig.SEASON_ZHANGLING_UPLV, levelUp);
  }
}
