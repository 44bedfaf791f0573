/*
 * Runs the card game turn by turn until a card worth nothing is drawn. Loading shows the dealt
 * cards, gathers them and starts a turn; a click or the end of the countdown leads to pick, which
 * asks the server, opens the picked card with the drawn multiple, fills the others from leftCards
 * and then either gathers the cards for another turn or ends. p_awaitNode is the lock: it is
 * active while the table is busy, and pick does nothing then. The cards are wiped by an event
 * during the gathering, not by refresh itself.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AnimationUtil } from '@game/client/util/Components/animation/AnimationUtil';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { ConstantVals, SENDSERVERLOG } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { rnd } from '@game/client/util/math/draws';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { buildProto, CmdCode, type EarthGodBlessOpenCardResp, wasSent } from '@game/common/proto';
import { Animation, bind, bindAll, events, host, Label, Node, Prefab, RichText, Skeleton } from '@game/engine';
import { playSound } from '../playSound';
import { CardClip, LandFishCardScirpt } from './LandFishCardScirpt';
import { LandFishGetScoreScript } from './LandFishGetScoreScript';
import { views } from './views';

const TALK_SECONDS = 2;
const FAREWELL_SECONDS = 1.5;

/**
 * Turns a score from the server into the number for the labels. Multiples are shown as they come.
 */
const shown = (score: number) => score * PropmultManager.MultRate;

/** The earth god's table. The server draws; the card that the player picks only shows what it drew. */
export class LandFishViewScirpt extends WebsocketComponent {
  p_cannonLb = bind(Label);
  p_scoreLb = bind(Label);
  p_roundLb = bind(Label);
  p_lastTimeLb = bind(Label);
  p_cardAnim = bind(Animation);
  p_cardNodeAry = bindAll(Node);
  p_cardPre = bind(Prefab);
  p_landGodSkeleton = bind(Skeleton);
  p_awaitNode = bind(Node);
  p_landGodFishMultiple = bind(Label);
  p_getScoreScript = bind(LandFishGetScoreScript);
  p_landGodTalkNode = bind(Node);
  p_landGodTalkLb = bind(RichText);
  p_smokeAnim = bind(Animation);
  p_scoreLbAnim = bind(Animation);
  p_timeAnim = bind(Animation);
  p_timeAnimNodeAry = bindAll(Node);
  timer = bind(TimerUtile);
  p_openCardShowTime = 1;
  p_openCardLoseShowTime = 1;

  private readonly _roundTime = 15;
  private readonly _waringTime = 5;
  /**
   * The turn's number. pick raises it, but the label follows only when resetCards runs.
   */
  private _allRound = 0;
  private _isFirstRefreshCard = true;
  private cards: LandFishCardScirpt[] = [];
  /** The multiples of all cards drawn, which their label may still be counting up to. */
  private drawnMultiple = 0;

  private get _respMainData() {
    return PopDataLayer.of(this, views.LANDGODFISHVIEW).data;
  }

  override onLoad(): void {
    GameUtil.sendServerLog(SENDSERVERLOG.LANDFISHVIEW, '土地玩法界面出现');
    events.on(ConstantVals.NOTIFY_LANDGOD_CLICKCARD, this.pick, this);
    events.on(ConstantVals.NOTIFY_LANDGOD_RESETCARDINFO, this.resetCards, this);
    this.timer.secondCallBack = left => this.showTime(left);
    this.timer.timeOverCallBack = () => {
      this.showTime(0);
      // When the time runs out, a random card is picked for the player.
      void this.pick(rnd(0, this.cards.length - 1));
    };
    this.fill();
    void this.deal();
    GameUtil.sendServerLog(SENDSERVERLOG.LANDFISHVIEW, '土地玩法界面创建完成');
  }

  private fill(): void {
    const { cannonMulti, currentWinScore, currentTurn } = this._respMainData;
    this.p_cannonLb.string = String(shown(cannonMulti));
    this.p_scoreLb.string = String(shown(currentWinScore));
    if (currentWinScore !== 0) this.p_scoreLbAnim.play();
    this.p_roundLb.string = String((this._allRound = currentTurn));
  }

  private async deal(): Promise<void> {
    const { cards, drawBeforeTip } = this._respMainData;
    this.p_awaitNode.active = true;
    // Multiples beyond the number of card places are dropped. The index becomes the cardId, by
    // which pick finds the card again.
    this.cards = cards.slice(0, this.p_cardNodeAry.length).map((multiple, cardId) => {
      const card = this.p_cardNodeAry[cardId].addChild(this.p_cardPre.instantiate()).component(LandFishCardScirpt);
      card.cardId = cardId;
      card.setMultiple(multiple);
      card.p_cardBgNode.active = false;
      return card;
    });

    const key = `landFishCard_${GameUtil.userInfo.dwUserID}`;
    if (!host.storage.getItem(key)) {
      // Noted before the rules open, under a key of the player's own, so that they show once for
      // each player in this storage.
      host.storage.setItem(key, 'true');
      await PopLayerManger.popView(views.LANDGODFISHRULEVIEW);
      // The view may have gone while the rules were open.
      if (!this.isValid) return;
      this.talk(drawBeforeTip);
    }
    await this.revealAll(() => CardClip.appear);
    await this.refresh();
  }

  private async revealAll(clipOf: (card: LandFishCardScirpt) => number): Promise<void> {
    // Waits for the longest clip. A card that was picked in this turn is open already, so it only
    // sits out its clip's length.
    await Promise.all(this.cards.map(card => card.playOpenCard(clipOf(card))));
    for (const card of this.cards) card.stopLight();
  }

  private async refresh(): Promise<void> {
    playSound('shuffle');
    await this.p_cardAnim.perform(this._isFirstRefreshCard ? 'firstRefresh' : 'refresh');
    this._isFirstRefreshCard = false;
    this.openTurn();
  }

  private resetCards(): void {
    for (const card of this.cards) card.reset();
    this.p_roundLb.string = String(this._allRound);
  }

  private openTurn(): void {
    this.p_awaitNode.active = false;
    this.showTime(this._roundTime);
    this.timer.startTimer(this._roundTime);
  }

  private showTime(left: number): void {
    this.p_lastTimeLb.string = String(left);
    // The warning runs from 5 down to 1; at 0 its clip is reset.
    this.warn(left > 0 && left <= this._waringTime);
  }

  private warn(isUrgent: boolean): void {
    for (const node of this.p_timeAnimNodeAry) node.active = isUrgent;
    if (isUrgent) this.p_timeAnim.play();
    else this.p_timeAnim.reset();
  }

  private async pick(cardId: number): Promise<void> {
    const picked = this.cards.at(cardId);
    if (this.p_awaitNode.active || !picked) return;
    this.p_awaitNode.active = true;
    this.timer.stopTimer();
    const draw = await this.askGameData(CmdCode.EARTH_GOD_BLESS_DO_DRAW, buildProto.EarthGodBlessOpenCardResp);
    // Without an answer the turn isn't counted: the lock opens and the player gets the full 15
    // seconds again.
    if (!draw) return this.openTurn();

    this._allRound++;
    this.warn(false);
    this.react(draw);
    await this.openPicked(picked, draw);
    // leftCards has no entry for the picked card: if card 1 of three was picked, entries 0 and 1
    // go to cards 0 and 2. A missing entry counts as 0.
    this.cards.filter(card => card !== picked).forEach((card, i) => card.setMultiple(draw.leftCards[i] ?? 0));
    await this.revealAll(card => (card.cardMultiple > 0 ? CardClip.win : CardClip.showLose));
    if (draw.cardMulti === 0) return this.end(draw);
    await this.refresh();
    // refresh has opened the next turn by now, so these words appear while the countdown runs.
    this.talk(draw.nextDrawBeforeTip);
  }

  private react({ cardMulti, drawAfterTip }: EarthGodBlessOpenCardResp): void {
    this.p_landGodSkeleton.setAnimation(0, cardMulti > 0 ? 'happy' : 'angry');
    this.p_landGodSkeleton.addAnimation(0, 'fish97run', true);
    playSound(cardMulti > 0 ? 'laugh' : 'grumble');
    this.talk(drawAfterTip);
    // With 40 drawn so far, a card of 20 rolls the label on from 40, and 60 is stored at once.
    const from = this.drawnMultiple;
    this.drawnMultiple += cardMulti;
    AnimationUtil.instance.playLabelRollingAddZeor(this.p_landGodFishMultiple, from, cardMulti, from < 100 ? 5 : 1.5);
  }

  private async openPicked(card: LandFishCardScirpt, draw: EarthGodBlessOpenCardResp): Promise<void> {
    const hasWon = draw.cardMulti > 0;
    // Must come before playLight, which chooses the winning or losing light by the card's
    // multiple.
    card.setMultiple(draw.cardMulti);
    card.playLight();
    await card.playOpenCard(hasWon ? CardClip.win : CardClip.lose);
    // Keeps revealAll from playing the opening a second time.
    card.setDontPlayOpenAnim();
    if (hasWon) {
      playSound('gain');
      void this.p_getScoreScript.playAnim(shown(this._respMainData.cannonMulti), draw.cardMulti);
    }
    await this.wait(hasWon ? this.p_openCardShowTime : this.p_openCardLoseShowTime);
    if (draw.totalWinScore === 0) return;
    const from = Number(this.p_scoreLb.string);
    // The roll is given the difference: with 300 on the label and a new total of 500 that is 200.
    AnimationUtil.instance.playLabelRolling(this.p_scoreLb, from, shown(draw.totalWinScore) - from, 1);
    this.p_scoreLbAnim.play();
  }

  private async end(draw: EarthGodBlessOpenCardResp): Promise<void> {
    await this.wait(FAREWELL_SECONDS);
    playSound('poof');
    this.p_smokeAnim.node.active = true;
    this.p_cardAnim.play('gameOver');
    await this.p_smokeAnim.perform();
    BackpackManager.coveredMyGameScore(draw.finalFishScore);
    // If the answer carries no accountScore, the number on the score label is paid out instead.
    const payout = wasSent(draw, 'accountScore') ? shown(draw.accountScore) : Number(this.p_scoreLb.string);
    events.emit(ConstantVals.NOTIFY_SHOW_BURSTMONEY, payout, FISHNAMETYPE.LANDGOD);
    PopDataLayer.of(this).close();
  }

  private talk(text: string): void {
    // An empty text leaves the current words as they are.
    if (!text) return;
    this.p_landGodTalkLb.string = text;
    this.p_landGodTalkNode.active = true;
    this.scheduleOnce(this.fallSilent, TALK_SECONDS);
  }

  private fallSilent(): void {
    this.p_landGodTalkNode.active = false;
  }
}
