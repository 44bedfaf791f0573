/*
 * Runs the table turn by turn. openTurn starts the countdown; bet stakes the whole win and asks
 * the server for the face; shake plays it, and the event at the end of that animation leads to
 * showResult, which opens the next turn or ends the game. The touch mask is the shared lock: while
 * it is up, no bet is taken. endGameClick is the common way out for the player, the countdown and
 * the last result.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { rnd } from '@game/client/util/math/draws';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { CarpSide, sideOfFace } from '@game/common/data/catchPlays';
import { buildProto, CmdCode, type LuckyCarpBetResp } from '@game/common/proto';
import { Animation, bind, events, Label, Node } from '@game/engine';
import { playSound } from '../playSound';
import { cashOut } from './cashOut';
import { luckyCarpShookAnimScirpt } from './luckyCarpShookAnimScirpt';
import { views } from './views';

/**
 * shake picks one of these at random; the face shown does not depend on the choice.
 */
export const _shookAnimList = ['touzi_R1', 'touzi_R2', 'touzi_R3'];
export const _coinAnimList = { bet: 'coin_xiazhu', win: 'coin_xiazhu_shouhui', lose: 'coin_lose' };
export const _makerAnimList = { win: 'coin_win', get: 'coin_xiazhu_shouhui' };

/** The carps' table: each turn the whole win is staked on the low or the high faces of a die. */
export class luckyCarpScript extends WebsocketComponent {
  p_leftBetScoreLb = bind(Label);
  p_rightBetScoreLb = bind(Label);
  p_leftBetLightAnim = bind(Animation);
  p_rightBetLightAnim = bind(Animation);
  p_leftBetLightSpNode = bind(Node);
  p_rightBetLightSpNode = bind(Node);
  p_leftFishAnim = bind(Animation);
  p_rightFishAnim = bind(Animation);
  p_leftCoinAnim = bind(Animation);
  p_rightCoinAnim = bind(Animation);
  p_leftMakerCoinAnim = bind(Animation);
  p_rightMakerCoinAnim = bind(Animation);
  p_currentScore = bind(Label);
  p_lastTimeLb = bind(Label);
  p_currentRound = bind(Label);
  p_betTipsStart = bind(Animation);
  p_betTipsPoinNode = bind(Node);
  p_betTipsPoinLb = bind(Label);
  p_touchMaskNode = bind(Node);
  p_tipsNode = bind(Node);
  p_touchNode = bind(Node);
  p_winTipsNode = bind(Node);
  timer = bind(TimerUtile);
  /**
   * The pause between the end of the shake and its result; the next field is the pause after the
   * result.
   */
  p_tShookEnd = 1;
  p_tShowResult = 1;

  private readonly _closeViewTime = 1;
  /**
   * Kept in the server's units and converted only for display.
   */
  private _myScore = 0;
  private _betLeft = true;
  private _betResp: LuckyCarpBetResp | null = null;
  /**
   * Never reset, so the game is cashed out once even if a click and the countdown come together.
   */
  private isEnding = false;

  private get _resp() {
    return PopDataLayer.of(this, views.LUCKCARPVIEW).data;
  }

  /** The seconds for each bet. */
  private get _cutDownTime(): number {
    return this._resp.countdown;
  }

  /** By `CarpSide`. */
  private get sides() {
    // The order must follow CarpSide, because betType and sideOfFace serve as indexes here.
    return [
      {
        stake: this.p_leftBetScoreLb,
        light: this.p_leftBetLightAnim,
        glow: this.p_leftBetLightSpNode,
        carp: this.p_leftFishAnim,
        coins: this.p_leftCoinAnim,
        bank: this.p_leftMakerCoinAnim,
      },
      {
        stake: this.p_rightBetScoreLb,
        light: this.p_rightBetLightAnim,
        glow: this.p_rightBetLightSpNode,
        carp: this.p_rightFishAnim,
        coins: this.p_rightCoinAnim,
        bank: this.p_rightMakerCoinAnim,
      },
    ];
  }

  private get betType(): number {
    return this._betLeft ? CarpSide.LEFT : CarpSide.RIGHT;
  }

  override onLoad(): void {
    events.on(ConstantVals.LUCKYCARP_NOTIFY_OPENNUM_ANIMOVER, this.showResult, this);
    // This node hears a touch to hide the tips, but must let it through to what lies beneath.
    this.p_touchNode.swallowsTouches = false;
    this.p_touchNode.on('touchStart', () => (this.p_tipsNode.active = false), this);
    this.timer.secondCallBack = left => (this.p_lastTimeLb.string = String(left));
    // A player who lets the time run out keeps his win: the game is cashed out and no bet is made.
    this.timer.timeOverCallBack = () => void this.endGameClick();
    this.p_currentRound.string = '1';
    this.setScore(this._resp.currentWinScore);
    this.openTurn();
  }

  leftBetClick(): void {
    void this.bet(true);
  }

  rightBetClick(): void {
    void this.bet(false);
  }

  tipsClick(): void {
    this.p_tipsNode.active = true;
  }

  async endGameClick(_event?: unknown, showsWinTips = false): Promise<void> {
    if (this.isEnding) return;
    this.isEnding = true;
    // Also stops the countdown, which would otherwise run on during the cash-out.
    this.banTouch();
    this.p_winTipsNode.active = showsWinTips;
    // Only a payout of exactly 0 opens the view for a lost bet. Without a reply the result is
    // undefined, and the table just closes.
    if ((await cashOut(this, this._closeViewTime)) === 0) open(views.LUCKCARPLOSEVIEW);
    PopDataLayer.of(this).close();
  }

  private setScore(score: number): void {
    this._myScore = score;
    this.p_currentScore.string = GameUtil.formatNumberThousands(PropmultManager.convertNumberByMultRate(score));
    // Clears both stakes as well, so bet has to write its stake after calling this.
    for (const { stake } of this.sides) stake.string = '';
  }

  /**
   * Lifts the mask, hides the last result and starts the full countdown again.
   */
  private openTurn(): void {
    this.p_touchMaskNode.active = this.p_betTipsPoinNode.active = false;
    this.p_lastTimeLb.node.active = this.p_betTipsStart.node.active = true;
    this.p_betTipsStart.play();
    this.timer.startTimerAndRunCall(this._cutDownTime);
    for (const { light, carp, coins } of this.sides) {
      light.play();
      carp.reset();
      coins.reset();
    }
  }

  private banTouch(): void {
    this.p_touchMaskNode.active = true;
    this.p_lastTimeLb.node.active = this.p_betTipsStart.node.active = false;
    this.timer.stopTimer();
  }

  private async bet(isLeft: boolean): Promise<void> {
    // The mask is up from the first click until the next turn, so a second click cannot place
    // another bet.
    if (this.p_touchMaskNode.active) return;
    this._betLeft = isLeft;
    this.banTouch();
    for (const { light, glow } of this.sides) {
      light.reset();
      glow.opacity = 0;
    }
    // Both are taken before the waits: setScore(0) clears the field, and the amount is needed
    // afterwards for the stake and for giving it back.
    const { betType, _myScore: staked } = this;
    playSound('stake');
    await this.sides[betType].coins.perform(_coinAnimList.bet);
    this.setScore(0);
    this.sides[betType].stake.string = staked ? String(PropmultManager.convertNumberByMultRate(staked)) : '';

    this._betResp = await this.askGameData(
      CmdCode.LUCKY_CARP_BET,
      buildProto.LuckyCarpBetResp,
      buildProto.LuckyCarpBetReq,
      { betType },
    );
    if (this._betResp) return this.shake(this._betResp.openNum);
    // Without an answer the stake returns to the score and the same turn opens again.
    this.setScore(staked);
    this.openTurn();
  }

  private shake(face: number): void {
    // Either carp may shake, whichever side was bet on.
    const { carp } = this.sides[rnd(0, 1)];
    // Faces count from 1 and numId from 0, so face 6 becomes 5.
    carp.node.component(luckyCarpShookAnimScirpt).numId = face - 1;
    carp.play(_shookAnimList[rnd(0, _shookAnimList.length - 1)]);
    playSound('rattle');
  }

  private async showResult(): Promise<void> {
    await this.wait(this.p_tShookEnd);
    // The end of an animation without an answered bet has nothing to show.
    if (!this._betResp) return;
    const { openNum, totalWinScore, currentTurn } = this._betResp;
    const hasWon = totalWinScore > 0;
    // The light and the bank's coins belong to the side that the face favours; the player's coins
    // further down belong to the side he chose.
    const { light, bank } = this.sides[sideOfFace(openNum)];
    this.p_betTipsPoinLb.string = `${openNum}星赢`;
    this.p_betTipsPoinNode.active = true;
    light.play('diban_win');
    playSound(hasWon ? 'gain' : 'sigh');
    if (hasWon) {
      // The bank's coins finish coming out before both piles are drawn in; that second animation
      // is not waited for, so it runs beside the player's own.
      await bank.perform(_makerAnimList.win);
      bank.play(_makerAnimList.get);
    }
    await this.sides[this.betType].coins.perform(hasWon ? _coinAnimList.win : _coinAnimList.lose);
    this.setScore(totalWinScore);

    await this.wait(this.p_tShowResult);
    // The answer already names the turn to come: with a maxTurn of 5, a 5 opens the last turn and
    // a 6 ends the game. A lost bet ends it at once.
    if (!hasWon || currentTurn > this._resp.maxTurn) return this.endGameClick(null, hasWon);
    this.p_currentRound.string = String(currentTurn);
    this.openTurn();
  }
}
