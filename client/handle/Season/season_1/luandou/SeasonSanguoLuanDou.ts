/*
 * Shows the camps' melee as one of several views, picked by the phase in the server's page.
 * setData stores the page, then initView picks the view, names the camp, fills that view's heroes
 * or scores and starts the countdown. The countdown asks for the page again, so a change of phase
 * comes from the server and not from the client's clock. Without a camp, the matching view is
 * shown and the rest of the setup is skipped.
 */
import { FROM_SEASON_CENTRE, Season5PreConfig } from '@game/client/handle/Season/season_5_pre/Season5PreData';
import { showOnly } from '@game/client/util/Components/showOnly';
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { GameUtil } from '@game/client/util/GameUtil';
import { addZeor } from '@game/client/util/math/amounts';
import { splitDuration } from '@game/client/util/math/time';
import { open } from '@game/client/util/shorthands';
import { MeleePhase } from '@game/common/data/meleeHeroes';
import { CmdCode, type SeasonSgldCard, type SeasonSgldMainPage } from '@game/common/proto';
import { bind, type ClickEvent, Label, List, Node, Skeleton } from '@game/engine';
import { HeroStateEnum, SeasonLuanDouConfig } from '../SeasonLuanDouConfig';
import { SeasonOneActEnum } from '../SeasonOneData';
import { SeasonSanguoLuanDouHero } from './SeasonSanguoLuanDouHero';

const { SubView } = SeasonLuanDouConfig;
const A_DAY = 86_400;
const UNTIL_WAR = '下次阵营战倒计时:';
const UNTIL_PEACE = '阵营战结束倒计时:';

/** The melee of the camps: its heroes are trained, lined up against the enemy's, and fight. */
export class SeasonSanguoLuanDou extends ActivitySubContentBaseComponent<SeasonSgldMainPage> {
  camps = bind(Node);
  /** "view0" to "view4", one for each state. */
  views = bind(Node);
  heroList = bind(List);
  countDownNode = bind(Node);
  countDownDesc = bind(Label);
  countDownValue = bind(Label);
  override subIndex: number = SeasonOneActEnum.SEASON_SGLD;

  private _data?: SeasonSgldMainPage;

  set Camp(camp: number) {
    showOnly(this.camps, camp > 0 ? Season5PreConfig.getShowNameByCamp(camp).en : undefined);
  }

  set ActTime(seconds: number) {
    const { d, h, m, s } = splitDuration(seconds);
    this.countDownValue.string = `${addZeor(d)}天${addZeor(h)}小时${addZeor(m)}分${addZeor(s)}秒后`;
  }

  setData(page: SeasonSgldMainPage): void {
    // Must be set before the views are filled: view, listCall and initHeroInfo read the page from
    // here, not from a parameter.
    this._data = page;
    if (page.showType === MeleePhase.NO_CAMP) this.showViewByState(page.showType);
    else this.initView(page);
  }

  clickSure({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    open(Season5PreConfig.subViewConfig.SELECT_CAMP, FROM_SEASON_CENTRE);
  }

  clickRuleCb(): void {
    open(SubView.RULE, this._data?.rule ?? '');
  }

  clickRankCb(): void {
    if (this._data) open(SubView.RANK, { camp: this._data.camp, state: this._data.showType });
  }

  clickPlayBackCb(): void {
    open(SubView.PLAY_BACK);
  }

  listCall(row: Node, index: number): void {
    if (this._data) this.initHeroInfo(row, this._data.selfCards[index], HeroStateEnum.NORMAL);
  }

  initView(page: SeasonSgldMainPage): void {
    this.showViewByState(page.showType);
    // During training the banner is the player's own camp; from the line-up on it is the enemy's.
    this.Camp = page.showType === MeleePhase.TRAINING ? page.camp : page.armyCamp;
    this.countDownDesc.string = page.showType === MeleePhase.WAR ? UNTIL_PEACE : UNTIL_WAR;
    if (page.showType === MeleePhase.TRAINING) this.heroList.numItems = page.selfCards.length;
    if (page.showType === MeleePhase.LINE_UP) {
      this.lineUp('mine', page.selfCards, HeroStateEnum.NORMAL);
      this.lineUp('enemy', page.armyCards, HeroStateEnum.NOTHING);
    }
    if (page.showType >= MeleePhase.WAR) this.view.get('rule', Label).string = page.fightRule;
    if (page.showType === MeleePhase.RESULT) this.showResult(page);
    this.countDown(page);
  }

  initHeroInfo(node: Node, card: SeasonSgldCard, state: HeroStateEnum): void {
    const hero = node.component(SeasonSanguoLuanDouHero);
    hero.initHeroInfo(card);
    hero.setHeroState(state);
    // The dot depends on the page's cost and not on the card, so the heroes of one page agree. A
    // page without a cost counts as 0 and hides it.
    hero.HeroRp = (this._data?.cost?.myCount ?? 0) > 0;
  }

  showViewByState(state: number): void {
    showOnly(this.views, `view${state}`);
    this.countDownNode.active = state !== MeleePhase.NO_CAMP;
  }

  /**
   * Follows the stored page, so showType 2 leads to view2. It has to agree with the state given to
   * showViewByState.
   */
  private get view(): Node {
    return this.views.get(`view${this._data?.showType}`);
  }

  private lineUp(side: string, cards: readonly SeasonSgldCard[], state: HeroStateEnum): void {
    this.view.get(side).children.forEach((node, index) => {
      node.active = index < cards.length;
      if (node.active) this.initHeroInfo(node, cards[index], state);
    });
  }

  private showResult({ success, campScore }: SeasonSgldMainPage): void {
    this.view.get('result', Skeleton).setAnimation(0, success ? 'animation1_1' : 'animation2_1', true);
    this.view.get('layout').children.forEach((row, index) => {
      // Rows stand for the camps from 1 upwards. A camp missing from the scores shows ???, while a
      // score of 0 is shown as 0.
      const score = campScore.find(({ camp }) => camp === index + 1)?.score;
      row.get('score', Label).string = score === undefined ? '???' : String(score);
    });
  }

  /** On the last day before the enemy is known it asks every second, and otherwise when the time has run out. */
  private countDown({ showType, nextTimeSeconds }: SeasonSgldMainPage): void {
    const isTraining = showType === MeleePhase.TRAINING;
    const ask = () => this.sendLoginMsg(CmdCode.SEASON_SGLD_MAIN_PAGE);
    const timer = this.countDownValue.node.getOrAddComponent(TimerUtile);
    // The timer component is reused from page to page, so the old run ends before the callbacks
    // are replaced.
    timer.stopTimer();
    timer.secondCallBack = (seconds, passed) => {
      this.ActTime = seconds;
      // With 90,000 seconds left, the asking starts after 3,600, when 86,400 remain. Nothing is
      // asked while passed is 0: a new page restarts the countdown, so asking then could chain
      // reply to request without a pause.
      if (isTraining && passed > 0 && seconds <= A_DAY) ask();
    };
    // Training needs no question at the end, as its last day already asks each second. Null also
    // clears the callback left by an earlier phase.
    timer.timeOverCallBack = isTraining ? null : ask;
    timer.startTimerAndRunCall(nextTimeSeconds);
  }
}
