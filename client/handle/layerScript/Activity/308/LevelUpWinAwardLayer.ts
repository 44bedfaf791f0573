/*
 * Shows the awards page by page and lets the player claim the one in view. The page-info reply is
 * kept in _resp, and refreshInfo draws from it and from _currentPageIndex. Arrows, drags and
 * replies change that index and then redraw. A claim runs through playTurn, whose refresh step
 * asks for the page info anew, so the screen follows the server's state and not a local guess.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { countMinutes } from '@game/client/util/Components/time/countDown';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { open, tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { LevelStatus, Outcome } from '@game/common/data/activity308';
import {
  buildProto,
  CmdCode,
  type LevelUpWinAwardGetRewardResp,
  type LevelUpWinAwardPageInfoResp,
  type LevelUpWinAwardTask,
} from '@game/common/proto';
import {
  bind,
  bindAll,
  Button,
  type ClickEvent,
  Label,
  Node,
  PageView,
  Prefab,
  Sprite,
  SpriteFrame,
} from '@game/engine';
import { LevelUpWinAwardItemScirpt } from './LevelUpWinAwardItemScirpt';

const PAGE_SIZE = [340, 200] as const;
const SECONDS_TO_WRAP = 0.05;

/** Awards for reaching a level, with a page to each. The pages wrap round at both ends. */
export class LevelUpWinAwardLayer extends WebsocketComponent {
  /** The time left: whole hours, and the minutes beyond them. */
  p_tMin = bind(Label);
  p_tSeconnd = bind(Label);
  p_level = bind(Label);
  p_lastCount = bind(Label);
  p_pageView = bind(PageView);
  p_getBtnSprite = bind(Sprite);
  /** By `taskStatus`. */
  p_getSpriteFrameAry = bindAll(SpriteFrame);
  p_animNodeAry = bindAll(Node);
  p_itemPre = bind(Prefab);

  private readonly _taskStatus = {
    wwc: LevelStatus.NOT_REACHED,
    klq: LevelStatus.CLAIMABLE,
    ylj: LevelStatus.CLAIMED,
    yqg: LevelStatus.ALL_TAKEN,
  };
  private _resp?: LevelUpWinAwardPageInfoResp;
  /**
   * Indexes both the tasks of the reply and the pages of p_pageView, which refreshInfo makes one
   * for one.
   */
  private _currentPageIndex = 0;
  /** At first, and after a claim, it turns to the award that the server names. */
  private turnsToNext = true;

  /** All players claim from one stock. */
  override get showsOthers(): boolean {
    return true;
  }

  override onLoad(): void {
    this.listen(
      CmdCode.LEVEL_UP_WIN_AWARD_PAGE_INFO,
      buildProto.LevelUpWinAwardPageInfoResp,
      this.reciveLevelUpWinAwardPageInfo,
    );
    this.p_pageView.node.on('pulledBeyond', this.wrap, this);
    this.askPage();
  }

  leftRightClick(_event: unknown, side: 'l' | 'r'): void {
    const count = this.tasks.length;
    // Left adds count - 1 because % would keep the sign of a negative number: with 10 levels, left
    // from 0 gives (0 + 9) % 10 = 9, and right from 9 gives 10 % 10 = 0. A count of 0 would give
    // NaN, hence the check.
    if (count > 0) this.turnTo((this._currentPageIndex + (side === 'l' ? count - 1 : 1)) % count);
  }

  /**
   * Takes over the index without scrolling, unlike turnTo, since the page view itself reports the
   * page.
   */
  pageViewCallBack({ currentPage }: PageView): void {
    if (!this._resp) return;
    this._currentPageIndex = currentPage;
    this.refreshInfo();
  }

  getClick({ target }: ClickEvent): void {
    // Before the first reply there is no task, and undefined differs from klq too, so a touch then
    // sends nothing.
    if (this.task?.taskStatus !== this._taskStatus.klq) return;
    const { limitLevel } = this.task;
    void GameUtil.onDealBtnStatus(target.component(Button));
    const claim = request(
      CmdCode.LEVEL_UP_WIN_AWARD_GET_AWARD,
      buildProto.LevelUpWinAwardGetRewardResp,
      buildProto.LevelUpWinAwardGetRewardReq,
      { limitLevel },
    );
    void playTurn(this, claim, {
      // Passes on the whole reply, because its status decides between showing the awards and a
      // tip.
      present: (_awards, reply) => this.reciveLevelUpWinAwardGetAward(reply),
      refresh: () => {
        // Set before asking, so that the reply to this request moves on to the level that is due
        // next.
        this.turnsToNext = true;
        this.askPage();
      },
    });
  }

  ruleClick(): void {
    // Without a reply or a rules text the rule view stays closed.
    if (this._resp?.rules) open(ViewConstantVals.LEVELUPWINAWARDRULE, this._resp.rules);
  }

  closeClick(): void {
    PopDataLayer.of(this).close();
  }

  private get tasks(): readonly LevelUpWinAwardTask[] {
    return this._resp?.tasks ?? [];
  }

  private get task(): LevelUpWinAwardTask | undefined {
    // Gives undefined for an empty list, which the callers take as nothing to draw or claim.
    return this.tasks.at(this._currentPageIndex);
  }

  private askPage(): void {
    this.sendLoginMsg(CmdCode.LEVEL_UP_WIN_AWARD_PAGE_INFO);
  }

  private reciveLevelUpWinAwardPageInfo(resp: LevelUpWinAwardPageInfoResp): void {
    this._resp = resp;
    // Both labels count down from the same minutes: 135 shows as 2 here and as 15 in p_tSeconnd.
    countMinutes(this.p_tMin, resp.remainingMins, minutes => `${Math.floor(minutes / 60)}`);
    countMinutes(this.p_tSeconnd, resp.remainingMins, minutes => `${minutes % 60}`);
    this.refreshInfo();
    // Any other reply redraws the page in view and leaves the player on it.
    if (!this.turnsToNext) return;
    this.turnsToNext = false;
    const next = resp.tasks.findIndex(({ limitLevel }) => limitLevel === resp.currentShowLevel);
    // If no task has the level that the server names, findIndex gives -1, and this becomes the
    // first page.
    this.turnTo(Math.max(0, next));
  }

  private reciveLevelUpWinAwardGetAward({ status, awards }: LevelUpWinAwardGetRewardResp): void {
    if (status === Outcome.CLAIMED) GameUtil.GetReward(awards);
    else tell(status === Outcome.OVER ? '活动已结束!' : '当前奖励已被领取完毕!');
  }

  /**
   * The redraw comes before the scroll, since it makes the pages if there are none yet and fills
   * the one that is about to come into view.
   */
  private turnTo(index: number): void {
    this._currentPageIndex = index;
    this.refreshInfo();
    this.p_pageView.scrollToPage(index);
  }

  /** A drag beyond an end goes on at the other one, once the page view has sprung back. */
  private wrap(side: -1 | 1): void {
    const { length } = this.tasks;
    // Side 1 means beyond the last page and leads to index 0; -1 means before the first page and
    // leads to the last.
    if (length > 0) this.scheduleOnce(() => this.turnTo(side > 0 ? 0 : length - 1), SECONDS_TO_WRAP);
  }

  private refreshInfo(): void {
    if (!this._resp || !this.task) return;
    const { taskStatus, limitLevel, awardRemainingCount } = this.task;
    this.refreshBtn(taskStatus);
    this.p_level.string = `${limitLevel}`;
    this.p_lastCount.string = `${awardRemainingCount}`;
    // Runs only while the page view is empty; later replies fill the same pages again.
    if (this.p_pageView.pages.length === 0) for (const _ of this.tasks) this.createPageNode();
    this.showAward(this.p_pageView.pages[this._currentPageIndex], this.task);
  }

  private refreshBtn(taskStatus: number): void {
    this.p_getBtnSprite.spriteFrame = this.p_getSpriteFrameAry[taskStatus];
    for (const node of this.p_animNodeAry) node.active = taskStatus === this._taskStatus.klq;
  }

  private createPageNode(): void {
    const page = new Node('page');
    page.setSize(...PAGE_SIZE);
    this.p_pageView.addPage(page);
  }

  /** A page gets its item when it is first shown. */
  private showAward(page: Node, { awards, price }: LevelUpWinAwardTask): void {
    // Only the first award is shown, and a task without awards leaves its page as it is.
    const award = awards.at(0);
    if (!award) return;
    const node = page.children[0] ?? page.addChild(this.p_itemPre.instantiate());
    const item = node.component(LevelUpWinAwardItemScirpt);
    // The values have to be written before setPropInfo, which reads them from the item.
    Object.assign(item, { money: price, iconId: award.id, iconCount: award.count });
    item.setPropInfo();
  }
}
