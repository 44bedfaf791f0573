/*
 * Runs the hub of the new-year event: it asks for the lantern page, opens a day or the dinner from
 * a lantern and switches which nodes are shown. `_currentViweIndex` steers it: -1 is the lantern
 * view, 0 to 6 a day's page and 7 the dinner. A click sets the index and sends a request; the
 * listeners store the reply and draw it only if the index still fits. `NewYearDinner` supplies the
 * dinner's half, and `banClick` events from the dinner or a day's page raise and lower the blocker
 * here.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { briefTip } from '@game/client/util/tips/briefTip';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type YingDaNianDayPage, type YingDaNianMainPage } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, events, Node, Sprite, SpriteFrame } from '@game/engine';
import { Activity339SubMsgMap, Activity339ViewConstanVals as Config } from './Activity339ConstanVals';
import { _dlStatus, setDlInfo } from './lanterns';
import { NewYearDinner } from './NewYearDinner';

const ACTIVITY = 339;

/** The last page of a day is `other`. */
const _currentViewIndexName = { main: -1, other: 6, chuXi: 7 } as const;

/** The new-year days: a lantern for each, which opens the day's page. The close button first steps back. */
export class Activity_339Main extends NewYearDinner {
  p_dlNodeAry = bindAll(Node);
  p_btnSpf = bindAll(SpriteFrame);
  /** By page, and the event's own last. */
  p_titleSpf = bindAll(SpriteFrame);
  p_titleSp = bind(Sprite);
  p_rankNode = bind(Node);
  p_mainNode = bind(Node);
  p_blockNode = bind(Node);

  protected override msgMap = Activity339SubMsgMap;

  private _data?: YingDaNianMainPage;
  private _jieriData?: YingDaNianDayPage;
  private _currentViweIndex: number = _currentViewIndexName.main;

  override onLoad(): void {
    GameUtil.sendNewRedPointReq(ACTIVITY);
    events.on(Config.banClick, this.notifyBanClick, this);
    // An error from the server lifts the blocker too, or the player could be left unable to touch
    // anything.
    events.on(ConstantVals.SERVER_ERROR, () => events.emit(Config.banClick, false), this);
    this.listen(CmdCode.YING_DA_NIAN_MAIN_PAGE, buildProto.YingDaNianMainPage, page => {
      this._data = page;
      this.setMainInfo();
    });
    this.listenToDinner();
    // Asked for only after the listeners above are in place, so that the reply finds one.
    this.askForLanterns();
    super.onLoad();
  }

  /** All days share one command, so its reply goes to the page that is shown. */
  override initLisenters(): void {
    this.listen(CmdCode.YING_DA_NIAN_DAY_PAGE, buildProto.YingDaNianDayPage, this.showDay);
  }

  /** Input is blocked until the page has come, and a lost one leaves the lanterns as they are. */
  async onClickDlBtn({ target }: ClickEvent, lantern: string): Promise<void> {
    GameUtil.unMadClick(target);
    const index = Number(lantern);
    const day = this._data?.itemList.at(index);
    if (!day) return;
    if (day.status === _dlStatus.wkq) return briefTip('活动未开启');
    // Set before the request goes out, because `showDay` and `showDinner` check it when the reply
    // comes. Lantern 3 makes it 3, and the day's page is then drawn as sub-page 3.
    this._currentViweIndex = index;
    const page = await (index === _currentViewIndexName.chuXi ? this.askForDinner() : this.askForDay(day.dayId));
    if (!page) this.backToMain();
  }

  override onClickClose(): void {
    if (this._currentViweIndex === _currentViewIndexName.main) super.onClickClose();
    else this.backToMain();
  }

  onClickRule(): void {
    const page = this.isOnDay ? this._jieriData : this.isAtDinner ? this._chuXiData : this._data;
    if (page) open(ViewConstantVals.ACTIVITY_339RULE, { str: page.playRule });
  }

  onClickRank(): void {
    open(Config.RANK);
  }

  protected get isAtDinner(): boolean {
    return this._currentViweIndex === _currentViewIndexName.chuXi;
  }

  protected showChuXiNode(): void {
    this.p_mainNode.active = false;
    this.p_rankNode.active = false;
    // The bar stays, as the dinner writes its own time into the same label.
    this.showTimeBar(true);
    this.p_chuXiNode.active = true;
  }

  private get isOnDay(): boolean {
    return this._currentViweIndex >= 0 && this._currentViweIndex <= _currentViewIndexName.other;
  }

  private notifyBanClick(isBanned: boolean): void {
    this.p_blockNode.active = isBanned;
  }

  private askForDinner() {
    // The dinner starts afresh, so what was won while the player was elsewhere isn't shown as a
    // gain.
    this._chuXiLastScore = 0;
    return this.askLoginData(CmdCode.YING_DA_NIAN_DINNER_PAGE, buildProto.YingDaNianDinnerPage);
  }

  private askForDay(dayId: number) {
    // The day pages share one entry, so the first will do; `dayId` tells the server which day is
    // meant.
    const { cmdCode, resp } = Activity339SubMsgMap[0];
    return this.askLoginData(cmdCode, resp, buildProto.YingDaNianDayReq, { dayId });
  }

  private showDay(page: YingDaNianDayPage): void {
    this._jieriData = page;
    this.showTitle();
    // A reply that comes after the player has stepped back is kept but not drawn.
    if (!this.isOnDay) return;
    this.showOther();
    this.refreshSubContent(this._currentViweIndex, page);
  }

  private showTitle(): void {
    // Index 2 takes the third title. The lantern view and the dinner use -1, which `at` reads as
    // the last one.
    this.p_titleSp.spriteFrame = this.p_titleSpf.at(this.isOnDay ? this._currentViweIndex : -1) ?? null;
  }

  private setMainInfo(): void {
    // Off the lantern view the page is only stored: drawing it would overwrite the dinner's time
    // in `p_time`. `showMainNode` draws it later.
    if (!this._data || this._currentViweIndex !== _currentViewIndexName.main) return;
    const { actTime, itemList } = this._data;
    this.p_time.string = actTime;
    this.showTitle();
    setDlInfo(this.p_dlNodeAry, this.p_dlSpf, this.p_btnSpf, itemList);
  }

  /** What was due on the page may have been claimed there. */
  private backToMain(): void {
    // Must come first, since `setMainInfo` draws nothing while another index is set. The stored
    // lanterns show at once, and the new request then brings them up to date.
    this._currentViweIndex = _currentViewIndexName.main;
    this.showMainNode();
    this.askForLanterns();
  }

  private askForLanterns(): void {
    this.sendLoginMsg(CmdCode.YING_DA_NIAN_MAIN_PAGE);
  }

  private showMainNode(): void {
    this.setMainInfo();
    this.p_mainNode.active = true;
    this.p_rankNode.active = true;
    this.showTimeBar(true);
    this.p_chuXiNode.active = false;
    this.subContentContainer.active = false;
  }

  private showOther(): void {
    this.p_mainNode.active = false;
    this.p_rankNode.active = false;
    this.showTimeBar(false);
    this.p_chuXiNode.active = false;
    this.subContentContainer.active = true;
  }

  private showTimeBar(isShown: boolean): void {
    this.p_time.node.parent!.active = isShown;
  }
}
