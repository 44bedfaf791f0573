import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals, POPVIEW_MESSAGE_LIST_ENUM } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { closeViews, open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type TuFuQiuDrawResp, type TuFuQiuMainPageResp } from '@game/common/proto';
import { bind, events, Label, Node } from '@game/engine';
import { Activity340ConstanVals as Vals, boardOfChosenBall } from './Activity_340ConstanVals';
import { placesOf } from './ballPaths';

const POOL_TICK_SECONDS = 0.01;
const ASK_POOL_SECONDS = 5;
const PRIZE_DELAY_SECONDS = 0.5;
const PRIZE_SECONDS = 5;

/** How the prize of each type of bucket is announced. A plain bucket has no entry. */
const BIG_PRIZES: Partial<Record<number, { style: string; title: string }>> = {
  1: { style: 'blue', title: 'wfxyjz' },
  2: { style: 'purple', title: 'wfzjz' },
  3: { style: 'red', title: 'wfdjz' },
};

/** The peg board: its rolling pools, and the prize after each fall. */
export class Activity_340Main extends WebsocketComponent {
  p_bigBigscore = bind(Label);
  p_bigScore = bind(Label);
  p_smallScore = bind(Label);
  p_timeLb = bind(Label);
  p_dayLimitLb = bind(Label);
  /** While it is active, only the view's close button can be touched. */
  p_blockInput = bind(Node);

  private _data: TuFuQiuMainPageResp | null = null;
  /** The draw that the player hasn't been through to the end. */
  private _lastResult: TuFuQiuDrawResp | null = null;
  /** The same draw, until its prize waits in the queue. */
  private untold: TuFuQiuDrawResp | null = null;
  private readonly _path = '/fish/activity/340/texture/';
  private readonly _virtualValuList = {
    bigbig: { label: () => this.p_bigBigscore, lowest: 11_000_000, ceiling: 12_000_000, step: 10, shown: 11_000_000 },
    big: { label: () => this.p_bigScore, lowest: 4_900_000, ceiling: 5_400_000, step: 10, shown: 4_900_000 },
    small: { label: () => this.p_smallScore, lowest: 1_700_000, ceiling: 1_800_000, step: 1, shown: 1_700_000 },
  };

  override onLoad(): void {
    Vals.currentBallType = 0;
    events.on(Vals.banClick, this.notifyBanClick, this);
    events.on(Vals.runBallDown, this.notifyRunBllDown, this);
    events.on(Vals.ballRunEnd, this.notifyBallRunEnd, this);
    this.listen(CmdCode.TU_FU_QIU_MAIN_PAGE, buildProto.TuFuQiuMainPageResp, this.showPage);
    this.listen(CmdCode.TU_FU_QIU_DRAW, buildProto.TuFuQiuDrawResp, this.takeDraw);
  }

  override start(): void {
    this.schedule(this.rollPools, POOL_TICK_SECONDS);
    this.schedule(this.askPool, ASK_POOL_SECONDS);
    this.sendLoginMsg(CmdCode.TU_FU_QIU_MAIN_PAGE);
    this.askPool();
  }

  /** If the view closes in the middle of a draw, the server has settled it. The player still hears what he has won. */
  override onDestroy(): void {
    this.announce();
    if (this.p_blockInput.active) this.catchUp();
    super.onDestroy();
  }

  onClickRule(): void {
    open(ViewConstantVals.ACTIVITY_340RULE, { str: this._data?.playRule ?? '' });
  }

  onCloseClick(): void {
    closeViews(ViewConstantVals.ACTIVITY_340);
  }

  notifyBanClick(isBanned: boolean): void {
    this.p_blockInput.active = isBanned;
  }

  notifyRunBllDown(): void {
    this.p_blockInput.active = true;
  }

  notifyBallRunEnd(): void {
    this.scheduleOnce(this.announce, PRIZE_DELAY_SECONDS);
  }

  private announce(): void {
    const { untold } = this;
    this.untold = null;
    if (untold) GameUtil.pushViewToList(POPVIEW_MESSAGE_LIST_ENUM.AWARDANIM, () => this.showPrize(untold));
  }

  private showPage(page: TuFuQiuMainPageResp): void {
    this._data = page;
    this.p_timeLb.string = page.actTimeDesc;
    this.p_dayLimitLb.string = `${page.dayMaxDrawCount}次`;
  }

  private takeDraw(result: TuFuQiuDrawResp): void {
    events.emit(Vals.runBallDown, ...placesOf(result));
    this._lastResult = this.untold = result;
  }

  /** This may run when the view has been closed. */
  private showPrize({ bucketId, addScore }: TuFuQiuDrawResp): void {
    const bucket = boardOfChosenBall(this._data?.tagList ?? [])?.bucketList.at(bucketId - 1);
    const prize = BIG_PRIZES[bucket?.bucketType ?? 0];
    const finish = () => this.finishDraw();
    if (!prize) {
      const item = { id: ConstantVals.PROPDATA_LUCKYSCORE, cnt: addScore };
      return GameUtil.onShowAwardLayer([item], null, true, true, { overCallBack: finish });
    }
    open(ViewConstantVals.AWARDTYPE1, {
      style: prize.style,
      title: this._path + prize.title,
      time: PRIZE_SECONDS,
      score: addScore,
      call: finish,
      unLockPopViewList: true,
    });
  }

  private finishDraw(): void {
    if (!this.isValid) return;
    this.p_blockInput.active = false;
    if (!this._lastResult) return;
    BackpackManager.refreshHallAllScore(this._lastResult.totalScore);
    this._lastResult = null;
    // In a room, shots may have been paid for since the draw.
    this.catchUp();
  }

  private catchUp(): void {
    GameUtil.queryUserScore();
    GameUtil.sendQueryThinPackInfo();
  }

  private askPool(): void {
    this.sendLoginMsg(CmdCode.TU_FU_QIU_POOL);
  }

  private rollPools(): void {
    for (const pool of Object.values(this._virtualValuList)) {
      pool.shown = pool.shown < pool.ceiling ? pool.shown + pool.step : pool.lowest;
      pool.label().string = `${PropmultManager.convertNumberByMultRate(pool.shown)}`;
    }
  }
}
