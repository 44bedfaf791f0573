/*
 * Runs the slot machine from sitting down to the last award. The sit-down reply asks for the other
 * players and the machine's data, and no spin starts before that data has come. onClickStart then
 * carries a spin through request, reels, lines and awards, and becomeIdle ends it, whether it was
 * played or given up. The flag isSpinning guards the whole flow, and the automatic mode merely
 * calls the same method again after a pause. The balance is updated as soon as the reply is there,
 * while the score label holds the winnings back until the beans arrive.
 */
import { SmallGameScene } from '@game/client/handle/layerScript/smallGames/SmallGameScene';
import { GameTimeSchedule } from '@game/client/net/GameTimeSchedule';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { playerAwaits } from '@game/client/util/playerAsked';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { ask, open } from '@game/client/util/shorthands';
import { Effect } from '@game/client/util/sound/MusicManger';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { isAnythingOpen } from '@game/client/util/views/isAnythingOpen';
import { netOf } from '@game/common/data/fruitSlot';
import { score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { FruitAward, FruitMachineInfoResp, FruitRule, GameServerFruitResultResp } from '@game/common/proto';
import { act, bind, Button, type ClickEvent, events, Label, log } from '@game/engine';
import { JackpotCounter } from './JackpotCounter';
import { Lamps } from './Lamps';
import { OtherPlayers } from './OtherPlayers';
import { Reels } from './Reels';
import { bigWinOf, totalOf } from './rules';
import { SlotMusic } from './SlotMusic';
import { playSlotEffect } from './slotSound';

const AUTO_PAUSE_SECONDS = 0.8;
const SWELL = act.sequence(act.scaleTo(0.4, 1.5), act.scaleTo(0.4, 1));
/** The opacity of the ground behind the views of a win. */
const CLEAR = 0;

/** The fruit slot. A spin is one flow, from its request to the closing of its result, and only one runs at a time. */
export class SGJMainSceneScript extends SmallGameScene {
  nameLab = bind(Label);
  iDLab = bind(Label);
  greenDiaLab = bind(Label);
  scoreLab = bind(Label);
  betLab = bind(Label);
  betLineLab = bind(Label);
  totalBetLab = bind(Label);
  startBtn = bind(Button);
  stopBtn = bind(Button);
  autoBtn = bind(Button);
  handBtn = bind(Button);
  addBtn = bind(Button);
  reduceBtn = bind(Button);
  reels = bind(Reels);
  lamps = bind(Lamps);
  jackpot = bind(JackpotCounter);
  others = bind(OtherPlayers);
  music = bind(SlotMusic);

  /**
   * Unset until the machine's data has come, which keeps onClickStart from doing anything.
   */
  private rules?: FruitRule[];
  private _bAutoRun = false;
  private isSpinning = false;
  /** For each line, in the server's units. */
  private baseBet = 0;
  /**
   * Settles the wait for the latest big win. Calling it again later does nothing, as its promise
   * is already resolved.
   */
  private afterBigWin?: () => void;
  /** What the spin has won, in the server's units, until its result shows it. */
  private untold = 0;

  override onLoad(): void {
    this.listen(CmdCode.LITTLE_GAME_SITDOWN, buildProto.GameServerSitdownCommonResp, ({ userInfo }) => {
      log.info('小游戏坐下成功!');
      this.others.askAround(userInfo?.wChairID);
      this.sendGameMsg(CmdCode.FRUIT_MAC_INFO);
    });
    this.listen(CmdCode.FRUIT_MAC_INFO, buildProto.FruitMachineInfoResp, this.showMachine);
    this.listen(CmdCode.FRUIT_CHANGE, buildProto.ChangeBottomResp, ({ bottom }) => this.showBet(bottom));
    this.listen(CmdCode.FRUIT_JACKPOT, buildProto.JackPotResp, ({ jackPot }) => this.showJackpot(jackPot));
    // A result that comes after its spin was given up is not shown, but it counts.
    this.listen(CmdCode.FRUIT_START, buildProto.GameServerFruitResultResp, ({ tr }) => {
      // During a spin, play books the awaited reply itself.
      if (!this.isSpinning) BackpackManager.refreshTreasureUpdate(tr);
    });
    events.on(ConstantVals.SGJBJCLOSE, () => this.afterBigWin?.(), this);
    events.on(ConstantVals.SGJFREESHSCORE, this.collect, this);
    // An update during a spin would give the win away on the score label, so it is left to collect
    // or becomeIdle.
    events.on(ConstantVals.UPDATEUSERINFO, () => this.isSpinning || this.showPlayer(), this);
    this.showPlayer();
    this.node.addComponent(GameTimeSchedule);
  }

  override onDestroy(): void {
    // Leaving in the middle of the show still tells the player what the spin has won.
    GameUtil.tellAwards([score(this.untold)]);
  }

  async onClickStart(): Promise<void> {
    if (this.isSpinning || !this.rules) return;
    // Set before the first await, so that a second click finds it and leaves.
    this.isSpinning = true;
    // A player who has just stepped the bet means the new one, whose answer may still be on its way.
    while (playerAwaits().includes(CmdCode.FRUIT_CHANGE)) await this.wait(0);
    // Kept for the whole spin: the bet can be changed again once the reels stand, and the awards
    // must still be shown at the bet they were won with.
    const { baseBet } = this;
    const request = { bottom: baseBet, lineNumber: Number(this.betLineLab.string), moneyType: 1 };
    const result = await this.askGameData(
      CmdCode.FRUIT_START,
      buildProto.GameServerFruitResultResp,
      buildProto.GameSeverFruitStartReq,
      request,
    );
    if (result) await this.play(result, baseBet);
    else this.giveUp();
    // The scene may have been destroyed during the awaits.
    if (this.isValid) this.becomeIdle();
  }

  onClickStop(): void {
    this.stopBtn.interactable = false;
    // Only brings the stop forward: asked at second 1, the first reel is released from 1.65 and
    // the fifth from 2.25, instead of 3.65 and 4.25.
    this.reels.requestStop();
  }

  onClickAdd(_event: ClickEvent, raises: string): void {
    playSlotEffect(Effect.SGJBTNCLICK);
    // The labels stay as they are until the server's answer reaches showBet.
    this.sendGameMsg(CmdCode.FRUIT_CHANGE, buildProto.ChangeBottomReq, { isAdd: raises === 'true' });
  }

  onClickAuto(): void {
    playSlotEffect(Effect.SGJBTNCLICK);
    this.setAutomatic(true);
    // During a spin nothing is scheduled here, since becomeIdle does it at the end.
    if (!this.isSpinning) this.scheduleOnce(this.spinByItself, AUTO_PAUSE_SECONDS);
  }

  onClickHand(): void {
    playSlotEffect(Effect.SGJBTNCLICK);
    this.setAutomatic(false);
    this.allowBetChange(true);
    this.unschedule(this.spinByItself);
    // A running spin keeps its stop button, and becomeIdle brings the start button back.
    if (!this.isSpinning) this.offerStop(false);
  }

  onClickDesc(): void {
    open(ViewConstantVals.SGJRULE, this.rules);
  }

  onClickRecharge(): void {
    GameUtil.openMall();
  }

  onClickBack(): void {
    GameUtil.gameBackHall();
  }

  private showMachine({ fruits, bottom, jackPot }: FruitMachineInfoResp): void {
    this.markSeated();
    this.rules = fruits;
    this.showBet(bottom);
    this.showJackpot(jackPot);
  }

  private showJackpot(jackpot: number): void {
    this.jackpot.rollTo(PropmultManager.convertNumberByMultRate(jackpot));
  }

  private showBet(bottom: number): void {
    this.baseBet = bottom;
    const shown = PropmultManager.convertNumberByMultRate(bottom);
    this.betLab.string = `${shown}`;
    // The number of lines is read from its label: a shown bet of 2 on 9 lines gives 18.
    this.totalBetLab.string = `${shown * Number(this.betLineLab.string)}`;
  }

  private showPlayer(): void {
    const { szNickName, dwUserID, greenDiamond, lUserScore } = GameUtil.userInfo;
    this.nameLab.string = szNickName;
    this.iDLab.string = `${ConstantVals.SERVERDES}.${dwUserID}`;
    this.greenDiaLab.string = `${greenDiamond}`;
    this.scoreLab.string = `${lUserScore}`;
  }

  private async play(result: GameServerFruitResultResp, baseBet: number): Promise<void> {
    // The score is the server's at once, whatever becomes of the show. Only its label waits for what was won.
    BackpackManager.refreshTreasureUpdate(result.tr);
    this.untold = netOf(totalOf(result.fruitAwardItemds));
    const won = PropmultManager.convertNumberByMultRate(this.untold);
    // If the new score is 140 and 50 of it was won, the label reads 90 until collect shows the
    // rest.
    this.scoreLab.string = `${GameUtil.userInfo.lUserScore - won}`;
    await this.roll(result.map);
    if (result.oneLines.length === 0) return;
    this.lamps.play('win');
    await this.reels.showLines(result.oneLines);
    await this.showAwards(result.fruitAwardItemds, baseBet);
  }

  private async roll(map: number[]): Promise<void> {
    this.offerStop(true);
    this.allowBetChange(false);
    this.music.beginSpin();
    this.lamps.play('spin');
    await this.reels.spin(map);
    this.allowBetChange(true);
    this.music.endSpin();
  }

  /** The result opens while the big win's beans still fly. A view that is closed early, or never comes, is over too. */
  private async showAwards(resultInfo: FruitAward[], baseBet: number): Promise<void> {
    const bigWin = bigWinOf(resultInfo);
    if (bigWin) {
      const closing = new Promise<void>(resolve => (this.afterBigWin = resolve));
      // The event normally comes first, after two seconds. The popup's own promise covers a view
      // that ends without it, which would otherwise leave the spin hanging.
      await Promise.race([closing, PopLayerManger.popView(ViewConstantVals.SGJBJRESULT, bigWin, null, CLEAR)]);
    }
    if (!this.isValid || resultInfo.length === 0) return;
    // From here the result view tells the win, so onDestroy must not tell it again.
    this.untold = 0;
    await PopLayerManger.popView(ViewConstantVals.SGJRESULT, { resultInfo, baseBet }, null, CLEAR);
  }

  private collect(): void {
    playSlotEffect(Effect.SGJGETSCORE);
    // The label swells and shrinks for 0.8 seconds, and only then changes to the full score.
    this.scoreLab.node.run(
      act.sequence(
        SWELL,
        act.call(() => this.showPlayer()),
      ),
      'swell',
    );
  }

  /** The spin was refused, or its reply was lost: then it may have been paid, and have won. */
  private giveUp(): void {
    // Otherwise becomeIdle would schedule the next automatic spin straight after the failure.
    this.setAutomatic(false);
    ask(CmdCode.QUERY_USER_SCORE);
  }

  private becomeIdle(): void {
    this.isSpinning = false;
    // The result may close while the label still swells. Stopping that would leave it at an odd
    // size and with the old score, hence the next two lines.
    this.scoreLab.node.stopAction('swell');
    this.scoreLab.node.scale = 1;
    this.showPlayer();
    this.lamps.play('idle');
    // Between automatic spins the start button stays hidden.
    if (this._bAutoRun) this.scheduleOnce(this.spinByItself, AUTO_PAUSE_SECONDS);
    else this.offerStop(false);
  }

  /** It rests while anything covers the machine: each spin costs something. */
  private spinByItself(): void {
    // Looks again every 0.8 seconds until the view is gone.
    if (isAnythingOpen()) this.scheduleOnce(this.spinByItself, AUTO_PAUSE_SECONDS);
    else void this.onClickStart();
  }

  private setAutomatic(isOn: boolean): void {
    this._bAutoRun = this.handBtn.node.active = isOn;
    this.autoBtn.node.active = !isOn;
  }

  private offerStop(isOffered: boolean): void {
    this.stopBtn.node.active = this.stopBtn.interactable = isOffered;
    this.startBtn.node.active = !isOffered;
  }

  private allowBetChange(isAllowed: boolean): void {
    this.addBtn.interactable = this.reduceBtn.interactable = isAllowed;
  }
}
