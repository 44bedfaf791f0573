/*
 * Runs the snowman page: feeding, growth and the contest with another player. Each page reply
 * redraws everything through initView, which also compares the new level with the last one shown
 * to start the growth animations. Feeding sends its request, throws a snowball and fetches the
 * page again, so that the growth is seen before the awards. The promise in growth links the two:
 * showSnowman replaces it and watchGrowth waits for it.
 */
import { Struck } from '@game/client/util/Components/animation/Struck';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { roundFun } from '@game/client/util/math/amounts';
import { waitText } from '@game/client/util/math/time';
import { withoutMarks } from '@game/client/util/PropmultManager';
import { open, tell } from '@game/client/util/shorthands';
import { Times } from '@game/common/data/times';
import { type BingXueBattlePageResp, type BingXueBattlePkEndResp, buildProto, CmdCode } from '@game/common/proto';
import { act, Animation, bind, type ClickEvent, Label, Node, ProgressBar, Skeleton, Sprite } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import { BingXueViewConstantVals } from './BingXueConstanVals';
import { BingXueSubContentIndex, BingXueSubMsgMap } from './BingXuePages';
import { snowmanClips } from './snowmanClips';

/** From the button below to the snowman's belly. */
const THROW = act.sequence(
  act.place({ x: -150, y: -170 }),
  act.show(),
  act.parallel(act.jumpTo(0.4, { x: 0, y: -30 }, 110), act.rotateBy(0.4, 400)),
  act.hide(),
);

/** The player's snowman: he feeds it snowballs, and races another player's for an hour. */
export class BingXueDaZuoZhanLayer extends EventPage<BingXueBattlePageResp> {
  p_snowManLevel = bind(Label);
  p_snowManName = bind(Label);
  p_snowBallCount = bind(Label);
  p_feedCounLb = bind(Label);
  mealPrice = bind(Label);
  p_feedProgress = bind(ProgressBar);
  p_feedProgressLb = bind(Label);
  snowMan = bind(Skeleton);
  fed = bind(Struck);
  snowball = bind(Node);
  p_snowLevelUpAnim = bind(Animation);

  p_pkNode = bind(Node);
  p_pkProgressL = bind(ProgressBar);
  p_pkProgressR = bind(ProgressBar);
  p_pkNumL = bind(Label);
  p_pkNumR = bind(Label);
  p_pkHeadL = bind(Sprite);
  p_pkHeadR = bind(Sprite);
  p_snowBallPkNode = bind(Node);
  p_snowBallTimeNode = bind(Node);
  p_snowBallLb = bind(Label);

  protected page = BingXueSubMsgMap[BingXueSubContentIndex.DaZuoZhan];

  /** The rival feeds his snowman, too. */
  override get showsOthers(): boolean {
    return true;
  }

  /** The level whose form is shown. */
  private _currentLv?: number;
  /** Ends when the last page's growth has been seen. */
  private growth: Promise<unknown> = Promise.resolve();

  override onLoad(): void {
    super.onLoad();
    // A surrender carries no data to read here, so the page is simply asked for again; the end of
    // a contest brings the result to show.
    this.listen(CmdCode.BING_XUE_PK_SURRENDER, null, this.refresh);
    this.listen(CmdCode.BING_XUE_PK_END, buildProto.BingXueBattlePkEndResp, this.onContestEnd);
  }

  onClickFeedOne(): void {
    this.feed(Times.ONCE, '雪球数量不足，快去完成任务后再来培养吧~');
  }

  onClickFeedAll(): void {
    this.feed(Times.ALL, '您当前的雪球数量不足以培养一次，请补充后再来~');
  }

  onClickLevel({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    if (this.data) open(BingXueViewConstantVals.PKLevelLayer, this.data.levelList);
  }

  onClickPk({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    this.sendLoginMsg(CmdCode.BING_XUE_PK_REQ);
    // The request isn't awaited, so the page is asked for again a moment later to pick up the
    // contest's new state.
    this.scheduleOnce(this.refresh, 0.1);
  }

  hidePkBtnNode(isHidden: boolean): void {
    // The two nodes share one place in turn: the button to start a contest, or the time that is
    // left.
    this.p_snowBallPkNode.active = !isHidden;
    this.p_snowBallTimeNode.active = isHidden;
  }

  /** Seconds above 0 are those of a running contest; below, those until the next may begin. */
  startTimer(seconds: number): void {
    // The sign selects the wording and the size gives the time: 600 counts ten minutes down to the
    // end, and -600 counts ten minutes down to the reset.
    this.countDown(Math.abs(seconds), left => {
      this.p_snowBallLb.string = waitText(left, 'h时%m分') + (seconds > 0 ? '\n后结束' : '\n后重置');
    });
  }

  protected initView(data: BingXueBattlePageResp): void {
    // With no feedings needed for a next level the bar is full, which also avoids dividing by
    // zero. Otherwise 3 of 8 feedings give 0.375, shown as 37.5%.
    const share = data.nextLevelFeedTimes ? data.feedTimes / data.nextLevelFeedTimes : 1;
    this.showSnowman(data);
    this.p_snowManLevel.string = `${data.snowManLevel}`;
    this.p_snowBallCount.string = GameUtil.addStrSpace(`${data.snowBallCount}`);
    this.p_snowManName.string = GameUtil.userInfo.szNickName;
    this.p_feedCounLb.string = `再培养${data.tFeedCount}次可得雪球`;
    // The parent is switched, not just the label, so whatever surrounds the text vanishes with it
    // when the count is 0.
    if (this.p_feedCounLb.node.parent) this.p_feedCounLb.node.parent.active = data.tFeedCount !== 0;
    this.mealPrice.string = `每次消耗${data.feedNeedBalls}个雪球`;
    this.p_feedProgress.progress = share;
    this.p_feedProgressLb.string = `${roundFun(share * 100, 1)}%`;
    this.showContest(data);
  }

  private showSnowman({ snowManLevel, changeImageLevel }: BingXueBattlePageResp): void {
    // Must be read before _currentLv is overwritten below. On the first page it equals the new
    // level, so opening the page plays no level-up.
    const before = this._currentLv ?? snowManLevel;
    const { idle, change } = snowmanClips(changeImageLevel, before, snowManLevel);
    this._currentLv = snowManLevel;
    const hasGrown = snowManLevel > before && this.p_snowLevelUpAnim.perform(0);
    const hasChanged = change && this.snowMan.perform(change);
    // An animation that isn't needed leaves a plain value here, and Promise.all takes that as
    // already done. Without growth or a new form, nothing has to be waited for.
    this.growth = Promise.all([hasGrown, hasChanged]);
    // After a change of form the idle clip is queued behind it, so the change plays to its end.
    // Otherwise idle is set just when another clip is on, since setting it on every page would
    // restart it.
    if (change) this.snowMan.addAnimation(0, idle, true);
    else if (this.snowMan.animation !== idle) this.snowMan.setAnimation(0, idle, true);
  }

  private showContest({ pkSeconds, myPkFeeds, hisPkFeeds, hisAvatar }: BingXueBattlePageResp): void {
    // Either sign hides the start button: a running contest and the wait for the next one both
    // show the time instead.
    this.hidePkBtnNode(pkSeconds !== 0);
    this.startTimer(pkSeconds);
    this.p_pkNode.active = pkSeconds > 0;
    if (pkSeconds <= 0) return;
    // The leader fills his bar and the other is measured against him: 3 against 6 gives 0.5 and 1.
    // The floor of 1 keeps both bars at 0, not NaN, before anyone has fed.
    const lead = Math.max(1, myPkFeeds, hisPkFeeds);
    this.p_pkProgressL.progress = myPkFeeds / lead;
    this.p_pkProgressR.progress = hisPkFeeds / lead;
    this.p_pkNumL.string = `${myPkFeeds}次`;
    this.p_pkNumR.string = `${hisPkFeeds}次`;
    GameUtil.newLoadHead(this, this.p_pkHeadL);
    GameUtil.newLoadHead(this, this.p_pkHeadR, hisAvatar);
  }

  private feed(times: number, shortage: string): void {
    if (!this.data) return;
    // Feeding once and feeding all share this check, as both need enough balls for at least one
    // meal. Just the message differs.
    if (this.data.snowBallCount < this.data.feedNeedBalls) return tell(shortage);
    void this.play(
      request(CmdCode.BING_XUE_FEED, buildProto.BingXueBattleFeedResp, buildProto.BingXueBattleFeedReq, { times }),
      { show: () => Promise.all([this.throwSnowball(), this.watchGrowth()]), refresh: () => this.catchUp() },
    );
  }

  /**
   * Runs as the refresh step of a feeding. The main page is asked for even if this one was left,
   * since the hub's state may have changed too.
   */
  private catchUp(): void {
    // The reply would bring a page back that was left during the show.
    if (this.node.active) this.refresh();
    this.sendLoginMsg(CmdCode.BING_XUE_MAIN_PAGE);
  }

  private async throwSnowball(): Promise<void> {
    // The hit is shown after the flight has ended, so the snowman reacts when the ball lands.
    await this.snowball.perform(THROW);
    this.fed.take(this.fed.node);
  }

  /** A new form is to be seen before the awards cover it. */
  private async watchGrowth(): Promise<void> {
    await this.askLoginData(CmdCode.BING_XUE_BATTLE_PAGE, buildProto.BingXueBattlePageResp);
    // Read after the reply has come, because drawing that page replaces the promise; taken
    // earlier, it would be that of the page before.
    await this.growth;
  }

  private onContestEnd({ hisName, myPkFeeds, hisPkFeeds, winSnowBall }: BingXueBattlePkEndResp): void {
    // Used when no snowballs were won: equal counts make a draw, and anything else reads as a
    // narrow loss. A prize above 0 decides the verdict by itself, whatever the counts.
    const outcome = myPkFeeds === hisPkFeeds ? '势均力敌' : '惜败对手';
    const verdict = winSnowBall > 0 ? `挑战获胜，获得${winSnowBall}个雪球！` : `${outcome}，今日挑战已结束！`;
    const tally = `您培养了${myPkFeeds}次\n${withoutMarks(hisName)}培养了${hisPkFeeds}次`;
    open(BingXueViewConstantVals.PKEndLayer, `${tally}\n${verdict}`);
  }
}
