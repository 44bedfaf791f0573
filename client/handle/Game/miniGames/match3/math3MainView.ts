/*
 * Stages a fight whose course is already fixed in the page data: the map, and for each round its
 * damage, blood, rage and multiple. The view sends the board its map and then the delays by event,
 * and each round that the board reports back moves the figures here. The round that beats the boss
 * halts the board until the bowl's awards are closed. The last round claims the end award, settles
 * and closes the view; leaving early makes that claim at once.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { playTurn, whileInSight } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { Match3Award } from '@game/common/match3';
import { buildProto, CmdCode, type SnLinChongPageResp, type SnLinChongRound } from '@game/common/proto';
import { act, Animation, bind, ease, events, Label, Node, type Point, Prefab, ProgressBar } from '@game/engine';
import { restOwnCannon } from '../../fishKinds/banOwnFire';
import { noteEnd, settle } from './settlement';
import { BOARD_CORNER, PAUSE } from './XXLMapScript';

const { BOSS_DEAD, PLAY_OVER } = Match3Award;
const START_SECONDS = 0.8;
const SETTLE_SECONDS = 2.5;
export const RAGE_BAR = { left: -381, width: 155 };
export const MULTIPLE_AT = { x: 0, y: 291 };
const DAMAGE_Y = 180.8;
/**
 * Starts from the scale of 3 that showCombo sets, so the combo shrinks to 0.7, springs back to 1
 * and fades.
 */
const COMBO = act.sequence(act.scaleTo(0.1, 0.7), act.scaleTo(0.15, 1), act.fadeOut(0.3));
const DAMAGE = act.sequence(act.moveBy(0.5, { x: 0, y: 20 }), act.delay(0.5), act.fadeOut(0.2));

const isDeadly = ({ gaoBlood }: SnLinChongRound) => gaoBlood < 1;
const resumeBoard = () => events.emit(ConstantVals.SEASON_NOTIFYXXLCONTINUEXC);

/** The hero's fight above a match-3 board: every round feeds his rage and the fish multiple. */
export class math3MainView extends WebsocketComponent {
  /** The combo, the rage, the boss's blood, the multiple and the damage. */
  p_ljLb = bind(Label);
  p_nqLb = bind(Label);
  p_hpLb = bind(Label);
  p_bsLb = bind(Label);
  p_attackLb = bind(Label);
  p_hpProgressBar = bind(ProgressBar);
  p_nqProgressBar = bind(ProgressBar);
  /** Rides on the end of the rage bar. */
  p_pratcialNode = bind(Node);
  p_attackAnim = bind(Animation);
  /** The boss, beaten and standing. */
  p_gynDieNode = bind(Node);
  p_gynNode = bind(Node);
  p_particlePre = bind(Prefab);

  private _data?: SnLinChongPageResp;
  private isOver = false;
  private _currentFishMulti = 0;
  private _ljS = 0;
  /**
   * Seconds from each round's removal to its falls, by round, with PAUSE for the one that beats
   * the boss.
   */
  private _delayTAry: number[] = [];
  /**
   * Longer than _bloodT, so the blood has dropped before the board's cells fall.
   */
  private _attackT = 1.8;
  private _defaultXcJg = 0.8;
  private _bloodT = 1.3;
  private _particleMT = 0.8;
  /**
   * Particles that have landed, hidden and ready to be used again.
   */
  private _particleAry: Node[] = [];

  override onLoad(): void {
    events.on(ConstantVals.SEASON_NOTIFYXXLONERoundEnd, this.showRound, this);
    this._data = PopDataLayer.of(this, ViewConstantVals.SEASON_1_MATCH3MAIN).data;
    if (this._data) this.initView(this._data);
    restOwnCannon(this);
  }

  override async start(): Promise<void> {
    if (!this._data) return;
    // False stands for the object form: the board then finds each round's lines on its own grid
    // instead of reading the listed removals.
    events.emit(ConstantVals.SEASON_NOTIFYXXLCREATEMAP, this._data.mapData, false);
    await this.wait(START_SECONDS);
    events.emit(ConstantVals.SEASON_NOTIFYXXLSTARTGAME, this._delayTAry);
  }

  /** The board goes on after the awards, or at once if none came. */
  async getHeroDeadAward(): Promise<void> {
    const reply = await playTurn(this, claimOf(BOSS_DEAD), {
      show: reply => PopLayerManger.popView(ViewConstantVals.SEASON_1_MATCH3JBP, reply),
      present: awards => GameUtil.showAward(awards, true, { overCallBack: resumeBoard }),
    });
    // If the reply is lost, no closing awards would wake the board, and it would never reach the
    // last round, which claims the end award.
    if (!reply?.awards.length) resumeBoard();
  }

  async getEndAward(): Promise<void> {
    // Set before the request, so closing the view from here on doesn't claim the end award a
    // second time.
    this.isOver = true;
    if (this._data) noteEnd(this._data);
    // Without a reply, or closed before the settlement, the view still leaves the score right.
    this.whenDestroyed(GameUtil.queryUserScore);
    const reply = await this.askGameData(
      CmdCode.LIN_CHONG_AWARD,
      buildProto.SnLinChongAwardResp,
      buildProto.SnLingChongAwardReq,
      {
        awardType: PLAY_OVER,
      },
    );
    if (reply) {
      await whileInSight(this, () => this.wait(SETTLE_SECONDS));
      // Runs even if the player has closed the view during the pause; only the closing below needs
      // the view to be alive.
      settle(reply);
    }
    if (this.isValid) this.onClickClose();
  }

  /** A player who leaves early goes straight to the settlement. */
  onClickClose(): void {
    if (this._data && !this.isOver) {
      noteEnd(this._data);
      // Not awaited: the view closes at once, and the settlement follows when the reply comes.
      void playTurn(this, claimOf(PLAY_OVER), { present: (_, reply) => settle(reply) });
    }
    PopDataLayer.of(this).close();
  }

  onClickRule(): void {
    open(ViewConstantVals.RULE, { str: this._data?.playRule ?? '' });
  }

  setGynHp(blood: number): void {
    showShare(this.p_hpProgressBar, this.p_hpLb, blood, this._data?.gaoMaxBlood ?? 0);
  }

  setNqProgressBar(rage: number, fullRage = this._data?.linMaxRage ?? 0): void {
    showShare(this.p_nqProgressBar, this.p_nqLb, rage, fullRage);
    // At half rage the node sits at -381 + 155 * 0.5 = -303.5.
    this.p_pratcialNode.x = RAGE_BAR.left + RAGE_BAR.width * this.p_nqProgressBar.progress;
  }

  private initView({ itemList, gaoMaxBlood }: SnLinChongPageResp): void {
    this.setGynHp(gaoMaxBlood);
    this.setNqProgressBar(0);
    const death = itemList.find(isDeadly);
    const delayOf = ({ damage }: SnLinChongRound) => (damage > 0 ? this._attackT : this._defaultXcJg);
    // Compares the round itself, so only the first one without blood pauses the board. Rounds with
    // damage and blood of 0/50, 50/0 and 0/0 get 0.8, PAUSE and 0.8.
    this._delayTAry = itemList.map(round => (round === death ? PAUSE : delayOf(round)));
  }

  private showRound(index: number, kinds: number, centres: readonly Point[]): void {
    const rounds = this._data?.itemList ?? [];
    const round = rounds[index];
    if (!round) return;
    this.showCombo(kinds);
    this.setNqProgressBar(round.nowRage);
    if (round.damage > 0) void this.attack(round);
    this._currentFishMulti += round.fishMulti;
    if (index === rounds.length - 1) void this.getEndAward();
    for (const centre of centres) void this.sendParticle(centre);
  }

  private showCombo(kinds: number): void {
    // Counts kinds, not cells: a round that removes two kinds and then one that removes a single
    // kind show x2 and x3.
    this._ljS += kinds;
    this.p_ljLb.string = `x${this._ljS}`;
    flashUp(this.p_ljLb, { scale: 3 })?.run(COMBO);
  }

  private async attack(round: SnLinChongRound): Promise<void> {
    this.p_attackLb.string = `-${round.damage}`;
    // The hit lands while the animation is still playing, so the damage and the blood run on a
    // timer of their own beside it.
    this.scheduleOnce(() => {
      flashUp(this.p_attackLb, { y: DAMAGE_Y })?.run(DAMAGE);
      this.setGynHp(round.gaoBlood);
    }, this._bloodT);
    await this.p_attackAnim.perform();
    // The attack uses up the rage that the round had just shown.
    this.setNqProgressBar(0);
    // The beaten figure doubles as the mark that the boss's award has been claimed, so a later
    // deadly hit doesn't claim it again.
    if (!isDeadly(round) || this.p_gynDieNode.active) return;
    this.p_gynDieNode.active = true;
    this.p_gynNode.active = false;
    await this.getHeroDeadAward();
  }

  private async sendParticle({ x, y }: Point): Promise<void> {
    const particle = this._particleAry.pop() ?? this.node.addChild(this.p_particlePre.instantiate());
    // The centres count from the board's lower left corner. The cell in row 0, column 0 has its
    // centre at 37.5, 35, so its particle starts at -442.5, -245.
    particle.setPosition(BOARD_CORNER.x + x, BOARD_CORNER.y + y);
    particle.active = true;
    await particle.perform(act.moveTo(this._particleMT, MULTIPLE_AT, ease.rateOut(1)));
    particle.active = false;
    this._particleAry.push(particle);
    // The sum grew when the round was reported, but the label follows only as a particle arrives.
    // It shows the sum of that moment, which may include a later round.
    this.p_bsLb.string = String(this._currentFishMulti);
  }
}

/**
 * Both awards share one command, so a reply counts as this claim's own only if its award type
 * matches. Otherwise the boss's reply could be taken for the end's.
 */
const claimOf = (type: number) =>
  request(
    CmdCode.LIN_CHONG_AWARD,
    buildProto.SnLinChongAwardResp,
    buildProto.SnLingChongAwardReq,
    { awardType: type },
    { onGameChannel: true, isOwn: ({ awardType }) => awardType === type },
  );

function showShare(bar: ProgressBar, label: Label, value: number, full: number): void {
  // Without page data the full value is 0, and the bar stays empty instead of dividing by it. A
  // value of 30 out of 120 gives 0.25.
  bar.progress = full > 0 ? value / full : 0;
  label.string = `${value}/${full}`;
}

/** Shows a label's parent afresh, and gives it. */
function flashUp({ node: { parent } }: Label, pose: Partial<Pick<Node, 'scale' | 'y'>>): Node | null {
  // A fade still running from the last flash would go on dimming the new one.
  parent?.stopAllActions();
  return parent && Object.assign(parent, { opacity: 255, ...pose });
}
