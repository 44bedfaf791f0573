import { SmallGameScene } from '@game/client/handle/layerScript/smallGames/SmallGameScene';
import { SLOWEST_ANSWER_SECONDS } from '@game/common/slowestAnswer';
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropId, score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { PushSaiYuResult, SaiYuBetBegin, SaiYuSendAwardResp, SaiYuSitDownResp } from '@game/common/proto';
import { act, clock, events, log } from '@game/engine';
import { RaceEvent } from './events';
import { MatchFishData as Data } from './MatchFishData';

const PAYOUT_DELAY_SECONDS = 2;
/** The tag of what is due later in the present stage. */
const DUE = 'due';

const gainsOf = ({ winScore, winAwardPoolScore, winDiamond }: SaiYuSendAwardResp) =>
  [score(winScore + winAwardPoolScore), { id: PropId.DIAMOND, count: winDiamond }].filter(({ count }) => count > 0);

/** Seats the player, and turns the server's stages into the scene's events at the server's time. */
export class MatchFishScene extends SmallGameScene {
  private _serverTime = 0;
  /** Each of these waits for one reply to a time sync. */
  private readonly _callback: (() => void)[] = [];
  private _lastTime = 0;
  /** What the last race has paid, until the scene shows it. */
  private payout: SaiYuSendAwardResp | null = null;
  private readonly _outTime = 3000;

  override onLoad(): void {
    this.listen(CmdCode.TIME_SYN, buildProto.TimeSynchronizationResp, ({ serverTime }) => {
      this._serverTime = serverTime;
      this._callback.shift()?.();
    });
    this.listen(CmdCode.LITTLE_GAME_SITDOWN, null, this.reciveGameSitDown);
    this.listen(CmdCode.SAI_YU_SITDOWN_REQ, buildProto.SaiYuSitDownResp, this.reciveSitDownReq);
    this.listen(CmdCode.SAI_YU_PUSH_BET_BEGIN, buildProto.SaiYuBetBegin, this.recivePushBetBegin);
    this.listen(CmdCode.SAI_YU_PUSH_PATH, buildProto.PushSaiYuResult, this.recivePushPath);
    this.listen(CmdCode.SAI_YU_PUSH_RACE_END, buildProto.SaiYuSendAwardResp, this.recivePushRaceEnd);
    this.listen(CmdCode.SAI_YU_PUSH_BET_RESULT, null, this.reciveBetResult);
  }

  override onDestroy(): void {
    this.tellPayout();
  }

  private withServerTime(action: () => void): void {
    this._callback.push(action);
    this.sendTimeSync();
  }

  /** Asks again while anything waits: after one lost reply, every later action would run a stage too late. */
  private sendTimeSync(): void {
    if (this._callback.length === 0) return;
    this.sendGameMsg(CmdCode.TIME_SYN, buildProto.TimeSynchronizationReq, { clinetTime: clock.elapsed() });
    this.scheduleOnce(this.sendTimeSync, SLOWEST_ANSWER_SECONDS);
  }

  private reciveGameSitDown(): void {
    Data.MATCHFISH_PATHES = null;
    this.withServerTime(() => {
      this.sendGameMsg(CmdCode.SAI_YU_SITDOWN_REQ);
      events.emit(RaceEvent.NOTIFY_BANBET, false);
    });
  }

  private reciveSitDownReq(resp: SaiYuSitDownResp): void {
    this.markSeated();
    Data.MATCHFISH_PATHES = resp.prev;
    Data.instance.isAwardPollRace = resp.awardPoolInfo?.isAwardPoolRace ?? false;
    this.setCostNum(resp);
    this.checkStage(resp.currentStage, resp);
  }

  private setCostNum({ betScoreList, betDiamondList, skillConfigs }: SaiYuSitDownResp): void {
    Data.BETTYPE_SCORE_NUMBER = [betScoreList, betDiamondList];
    for (const { type, propCount } of skillConfigs) {
      if (type === Data.SKILL_HAMMER || type === Data.SKILL_FORZEN) Data.SKILL_COST_LIST[type] = propCount;
    }
  }

  private checkStage(stage: number, resp: SaiYuSitDownResp): void {
    this.startCheckSyncTimer();
    this.node.stopAction(DUE);
    this.tellPayout();
    events.emit(RaceEvent.NOTIFY_EXISTBETINFO, resp);
    events.emit(RaceEvent.NOTIFY_OPEN_SKILL_USE, false);
    const endAt = resp.currentStageBeginAt + 1000 * resp.currentStageTotalSeconds;
    const secondsLeft = (endAt - this._serverTime) / 1000;
    if (stage === Data.MATCHFISHSTAGE_BET) {
      this.withServerTime(() => {
        events.emit(RaceEvent.NOTIFY_STARTBET, { resp, betEndAt: endAt, now: this._serverTime });
        events.emit(RaceEvent.NOTIFY_BANBET, true);
        events.emit(RaceEvent.NOTIFY_RESETGAMESTATUS);
      });
    } else if (stage === Data.MATCHFISHSTAGE_COUNTDOWN) {
      this.after(Math.max(0, secondsLeft), () => events.emit(RaceEvent.NOTIFY_STARTMOVE));
      this.waitAtTheLine('比赛即将开始');
    } else if (stage === Data.MATCHFISHSTAGE_RUN && secondsLeft > 0) {
      events.emit(RaceEvent.NOTIFY_JUNMPTO_POS, Math.max(0, resp.currentStageTotalSeconds - secondsLeft));
    } else if (stage !== Data.MATCHFISHSTAGE_STOPRUNING) {
      this.waitAtTheLine('上局游戏正在结算，请稍等。');
    }
  }

  private waitAtTheLine(tip: string): void {
    Data.MATCHFISH_OPENTIPS(tip);
    events.emit(RaceEvent.NOTIFY_RESETGAMESTATUS);
  }

  private after(seconds: number, action: () => void): void {
    this.node.run(act.sequence(act.delay(seconds), act.call(action)), DUE);
  }

  private recivePushBetBegin(resp: SaiYuBetBegin): void {
    // If the last race's path stayed, the next race would run by it whenever its own push is lost.
    Data.MATCHFISH_PATHES = null;
    Data.instance.isAwardPollRace = resp.awardPoolInfo?.isAwardPoolRace ?? false;
    if (Data.instance.isAwardPollRace) events.emit(RaceEvent.NOTIFY_AWARDPOOLWAR, true, resp);
    this.withServerTime(() =>
      events.emit(RaceEvent.NOTIFY_STARTBET, { resp, betEndAt: resp.betEndAt, now: this._serverTime }),
    );
  }

  private recivePushPath(path: PushSaiYuResult): void {
    Data.MATCHFISH_PATHES = path;
  }

  private recivePushRaceEnd(push: SaiYuSendAwardResp): void {
    // A player who looked away may not have been told yet what the last race has paid.
    this.tellPayout();
    this.payout = push;
    this.after(PAYOUT_DELAY_SECONDS, () => {
      this.payout = null;
      events.emit(RaceEvent.NOTIFY_SHOWBETVIEW, false, () => {
        events.emit(RaceEvent.NOTIFY_PLAYAWARDANIM);
        events.emit(RaceEvent.NOTIFY_PLAYSCOREANIMATION, push);
        const gains = gainsOf(push).map(
          ({ id, count }) => `${BackpackManager.getPropNameForId(id)}x${awardCountText(id, count)}`,
        );
        if (gains.length > 0) Data.MATCHFISH_OPENTIPS(`恭喜获得${gains.join('、')}`);
      });
      BackpackManager.refreshTreasureUpdate(push.tr);
    });
  }

  /** Tells a player who looked away, or left before the show, what the race has paid. */
  private tellPayout(): void {
    const { payout } = this;
    this.payout = null;
    if (!payout) return;
    BackpackManager.refreshTreasureUpdate(payout.tr);
    GameUtil.tellAwards(gainsOf(payout));
  }

  /** This push is left unused: the race's end tells the same. */
  private reciveBetResult(): void {}

  private startCheckSyncTimer(): void {
    this._lastTime = clock.elapsed();
    this.schedule(this.checkTimeSyncTimer, 1);
  }

  /** Timers rest while the game does, so a long gap means that pushes have been missed. */
  private checkTimeSyncTimer(): void {
    const gap = clock.elapsed() - this._lastTime;
    this._lastTime += gap;
    if (gap <= this._outTime) return;
    log.info('间隔时间过大,需要同步数据');
    this.unschedule(this.checkTimeSyncTimer);
    this.withServerTime(() => this.sendGameMsg(CmdCode.SAI_YU_SITDOWN_REQ));
  }
}
