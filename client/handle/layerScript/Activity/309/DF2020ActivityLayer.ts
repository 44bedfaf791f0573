/*
 * Runs the hub of the festival, with five buttons that each put a page into contentNode. Choosing
 * one sends the page's request; the reply is stored in DF2020SharedData, and only then is the page
 * made from its prefab. The time and rule labels follow watched fields of the same record, so
 * whoever writes those fields changes the labels too. The home reply sets the countdown, the
 * general rule and the first state of the dots.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { SubContentComponent } from '@game/client/util/Components/tabs/SubContentComponent';
import { countDown } from '@game/client/util/Components/time/countDown';
import { GameUtil } from '@game/client/util/GameUtil';
import { transferTimeInSecToDayHourMinSecend } from '@game/client/util/pure/durations';
import { closeViews } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { type ViewDescriptor, ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type DkhHomePageResp } from '@game/common/proto';
import { bind, bindAll, Button, type ClickEvent, Label, Node, Prefab, RichText, ScrollView } from '@game/engine';
import { DF2020SubContent } from './DF2020ConstantVals';
import { DF2020SharedData } from './DF2020SharedData';
import { PageDots } from './pageDots';
import { pageSources } from './pageReplies';

const { ACTIVITY_309, ACTIVITY_309NEW } = ViewConstantVals;
const { data: shared } = DF2020SharedData;
/**
 * Touches are blocked no longer than this while a page's reply is awaited.
 */
const LONGEST_SWITCH_SECONDS = 3;
const PAGES = [0, 1, 2, 3, 4] satisfies DF2020SubContent[];

/** The double festival, in both its editions. It asks for the pages' data, and makes each page once these are there. */
export class DF2020ActivityLayer extends WebsocketComponent {
  countdownLabel = bind(Label);
  ruleLayerNode = bind(Node);
  contentNode = bind(Node);
  switchButtons = bindAll(Button);
  subContentPrefabs = bindAll(Prefab);
  touchMask = bind(Node);
  ruleLabel = bind(RichText);

  private _isNew = false;
  /**
   * Has to name the edition that was opened, because onClickClose closes the view by it.
   */
  private _viewNmae: Pick<ViewDescriptor, 'name'> = ACTIVITY_309;
  /**
   * Also tells toSubContent, after its wait, whether its page is still the chosen one.
   */
  private currentButton?: Button;
  /** Who waits for the next reply of each page. */
  private readonly dataResolve = new Map<DF2020SubContent, (() => void)[]>();
  private readonly dots = new PageDots();

  override onLoad(): void {
    this._isNew = Boolean(PopDataLayer.of(this, ACTIVITY_309NEW).data?.isNew);
    if (this._isNew) this._viewNmae = ACTIVITY_309NEW;
    this.sendLoginMsg(CmdCode.DKH_ACT_PAGE_INFO);
    this.touchMask.active = false;
    this.watchData();
    // Has to come before toSubContent, whose wait ends only through the listener for the page's
    // reply.
    this.initListeners();
    void this.toSubContent(DF2020SubContent.CreditReward);
    PlatformAPI.instance.fixUIOnStart(ACTIVITY_309NEW.name, this);
  }

  watchData(): void {
    DF2020SharedData.watch('actLeftTimeInMins', minutes => this.showTimeLeft(minutes), this);
    DF2020SharedData.watch('currentRuleString', rule => (this.ruleLabel.string = GameUtil.onGetRichText(rule)), this);
  }

  initListeners(): void {
    for (const page of PAGES)
      this.listen(pageSources[page].cmdCode, pageSources[page].resp, reply => this.onGetPageData(page, reply));
    this.listen(CmdCode.DKH_ACT_PAGE_INFO, buildProto.DkhHomePageResp, this.onGetHomePage);
    this.listen(CmdCode.RED_POINT_QUERY, buildProto.RedPointResp, reply => this.dots.update(reply));
  }

  /** Asks for the page's data, and resolves once they are in the shared record. */
  fecthSubContentData(page: DF2020SubContent): Promise<void> {
    return new Promise(resolve => {
      // Callers that ask for the same page share one list, and the first reply resolves them all.
      // Nothing rejects or times out here: without a reply the promise stays pending.
      this.dataResolve.set(page, [...(this.dataResolve.get(page) ?? []), resolve]);
      this.sendLoginMsg(pageSources[page].cmdCode);
    });
  }

  /**
   * Stores the reply before it lets the waiting callers go on, since toSubContent makes a page
   * that reads the record. A reply that nobody waits for still updates the record and the dots.
   */
  onGetPageData(page: DF2020SubContent, reply: unknown): void {
    this.dots.markSeen(page);
    pageSources[page].store(reply);
    this.dots.refreshRedPoint();
    const waiting = this.dataResolve.get(page) ?? [];
    this.dataResolve.delete(page);
    for (const resolve of waiting) resolve();
  }

  async toSubContent(page: DF2020SubContent): Promise<void> {
    const button = this.switchButtons[page];
    this.touchMask.active = true;
    this.choose(button);
    // Drops the timer of an earlier switch, so that the full time counts from this one.
    this.unschedule(this.releaseTouches);
    // If the reply takes longer, the player can choose another page; this one still appears if its
    // reply comes while its button is the chosen one.
    this.scheduleOnce(this.releaseTouches, LONGEST_SWITCH_SECONDS);
    await this.fecthSubContentData(page);
    // A late reply may come after the player has gone on to another page.
    if (!this.isValid || this.currentButton !== button) return;
    // A switch that was overtaken has returned above and leaves the mask and its timer to the
    // newer one.
    this.unschedule(this.releaseTouches);
    this.releaseTouches();
    this.contentNode.destroyAllChildren();
    const content = this.subContentPrefabs[page].instantiate();
    // The context is in place before the page joins the tree, so code that runs on joining can use
    // it.
    content.component(SubContentComponent<DF2020ActivityLayer>).setContext(this);
    this.contentNode.addChild(content);
  }

  /**
   * The page comes as text and is turned into the enum's number: "3" leads to LuckyDraw.
   */
  onClickSwitchButtons(_event: ClickEvent, page: string): void {
    void this.toSubContent(Number(page));
  }

  /** Shows the rule of the whole event, unless a page gives its own. */
  onClickRule(_event: ClickEvent, text?: string): void {
    // The label isn't written here; it gets the text through the watcher set in watchData.
    shared.currentRuleString = text || shared.playRuleString;
    this.ruleLayerNode.get('ruleScroll', ScrollView).scrollToTop();
    this.ruleLayerNode.active = true;
  }

  onClickCloseRule(): void {
    this.ruleLayerNode.active = false;
  }

  onClickClose(): void {
    closeViews(this._viewNmae);
  }

  private onGetHomePage(home: DkhHomePageResp): void {
    // Rounds up, so that 61 seconds show as 2 minutes, 60 as 1, and 0 comes only at the very end.
    // The countdown itself runs in seconds, which is why the minutes of the reply are multiplied
    // by 60 below.
    const show = (seconds: number) => (shared.actLeftTimeInMins = Math.ceil(seconds / 60));
    countDown(this, { from: home.actLeftMins * 60, show });
    shared.playRuleString = home.playRule;
    this.dots.setAll({
      [DF2020SubContent.CreditReward]: home.rpPoints,
      [DF2020SubContent.DailyTask]: home.rpTask,
      [DF2020SubContent.Recharge]: home.rpCharge,
      [DF2020SubContent.LuckyDraw]: home.rpDraw,
      [DF2020SubContent.DoubleFestival]: home.rpSign,
    });
  }

  /** The chosen page's button takes no touches, and looks chosen by that. */
  private choose(button: Button): void {
    // The former button is freed first, so that choosing the same page again still ends with its
    // button switched off.
    if (this.currentButton) this.currentButton.interactable = this.currentButton.enabled = true;
    this.currentButton = button;
    button.interactable = button.enabled = false;
  }

  private releaseTouches(): void {
    this.touchMask.active = false;
  }

  private showTimeLeft(minutes: number): void {
    // A negative number leaves the label as it was.
    if (minutes >= 0) this.countdownLabel.string = transferTimeInSecToDayHourMinSecend(minutes * 60, false).display;
  }
}
