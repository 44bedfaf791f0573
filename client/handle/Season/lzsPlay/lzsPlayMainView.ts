/*
 * Plays a bonus view in two phases. The player links five beads, or autoSelect does so if he
 * touches none before the countdown ends; the fifth pick starts the lines, and awaited calls lead
 * on through checkNextStage and startNextStage to endStage. In between, the shuffled multiples are
 * revealed from highest to lowest and summed. The picks drive the animation alone, as multiples
 * and score come from the data handed to the view. Its end reaches onDestroy, which asks for the
 * award and opens the settlement.
 */
import { restOwnCannon } from '@game/client/handle/Game/fishKinds/banOwnFire';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { playLabelRolling } from '@game/client/util/Components/animation/labelCounts';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { getCannoHdAngl, getCLength } from '@game/client/util/math/geometry';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { PureUtils } from '@game/client/util/PureUtils';
import { closeViews, open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { CmdCode, type LzsScoreInfoResp } from '@game/common/proto';
import {
  act,
  Animation,
  bind,
  bindAll,
  Button,
  type ClickEvent,
  ease,
  Handler,
  Label,
  Node,
  Prefab,
} from '@game/engine';

const PICK_SECONDS = 5;
const TOUCH_SIDE = 210;
const COUNT_SECONDS = 1;
const BOB = { height: 20, seconds: 1 };

/** The monk's play: five beads are linked, then five balls open and add up to what the catch has won. */
export class lzsPlayMainView extends WebsocketComponent {
  /** The first phase: "part1_appear" and "part1_disappear" show and hide its node. */
  p_mainAnim = bind(Animation);
  p_titleNode = bind(Node);
  /** Each has a "select", and may have a "choose" that asks to be touched. */
  p_bigZzNode = bindAll(Node);
  /** One is lit for each pick. */
  p_smalZzNode = bindAll(Node);
  /** Upright, and 125 long. */
  p_linePre = bind(Prefab);
  p_cutdownLb = bind(Label);
  /** The second phase: "part2_appear" and "part2_disappear". */
  p_twoViewAnim = bind(Animation);
  p_allMultipleLb = bind(Label);
  /** Each has the glows "ball_gx_r" and "ball_gx_y", and the "open" half with its "times". */
  p_endFiveBallAry = bindAll(Node);
  p_allMultiplAnim = bind(Animation);

  private _data?: LzsScoreInfoResp;
  private _lastSelectNode: Node | null = null;
  private _lineLength = 125;
  private _selectCount = 0;
  private _selectMaxCount = 5;
  private _redScore = 200;
  private _allMultiple = 0;
  private _endFiveBallT = 1.5;
  /**
   * At first the rates as received, later shuffled; from then on an index here is the index of a
   * ball.
   */
  private _selectMultiple: number[] = [];
  private _lineAry: Node[] = [];
  private _oneLineT = 0.5;

  override async onLoad(): Promise<void> {
    this._data = PopDataLayer.of(this, ViewConstantVals.SEASON_1_LZSPLAY).data;
    restOwnCannon(this);
    const timer = this.timer;
    timer.secondCallBack = seconds => (this.p_cutdownLb.string = `${seconds}s`);
    timer.timeOverCallBack = () => this.autoSelect();
    await this.p_mainAnim.perform('part1_appear');
    this.p_titleNode.active = true;
    // The beads take touches from here on, after the opening animation, and the countdown starts
    // with them.
    this.initView();
    timer.startTimer(PICK_SECONDS);
  }

  override onDestroy(): void {
    // The award is asked for before the score, so that the queried score can include it.
    this.sendGameMsg(CmdCode.SEASON_ROOM_LZS_AWARD);
    GameUtil.queryUserScore();
    // The back key closes the view, too.
    open(ViewConstantVals.SEASON_1_LZSSETTLEMENT, PropmultManager.convertNumberByMultRate(this._data?.score ?? 0));
  }

  initView(): void {
    this._selectMultiple = [...(this._data?.rate ?? [])];
    this.bindBigZz(this.p_bigZzNode, 'onClickBigZz');
  }

  bindBigZz(beads: readonly Node[], handler: 'onClickBigZz'): void {
    beads.forEach((bead, index) => {
      bead.setSize(TOUCH_SIDE, TOUCH_SIDE);
      bead.getOrAddComponent(Button).onClick = Handler.of<lzsPlayMainView>(this, handler, String(index));
    });
  }

  onClickBigZz(_event: ClickEvent, index: string): void {
    // Stands before the checks, so a first touch ends the countdown even if it is then refused.
    // autoSelect can therefore count on starting with no picks.
    this.hideCutDownLb();
    const bead = this.p_bigZzNode[Number(index)];
    // Of the beads, just the one picked last is refused, as a line needs two ends: after beads 0
    // and 1, bead 0 may be linked again.
    if (this.getAutoBanClick() || bead === this._lastSelectNode || this._selectCount === this._selectMaxCount) return;
    this.setOnClick(bead, Number(index));
  }

  autoSelect(): void {
    this.hideCutDownLb();
    this.p_bigZzNode.slice(0, this._selectMaxCount).forEach((bead, index) => this.setOnClick(bead, index));
  }

  hideCutDownLb(): void {
    this.p_cutdownLb.node.active = false;
    this.timer.stopTimer();
  }

  setOnClick(bead: Node, index: number): void {
    this.setSelectBigZz(index);
    this.setSelectSmallZz();
    this.createLine(bead);
    // The count and the last line must be in place before this check, as playLineAnim walks the
    // lines made so far.
    if (this._selectCount === this._selectMaxCount) void this.playLineAnim();
  }

  setSelectBigZz(index: number): void {
    const bead = this.p_bigZzNode[index];
    showAndPlay(bead.get('select'));
    const choose = bead.child('choose');
    if (choose) choose.active = false;
  }

  setSelectSmallZz(): void {
    // Reads the count, then raises it: the first pick lights lamp 0, the fifth lights lamp 4 and
    // leaves the count at 5.
    const lamp = this.p_smalZzNode.at(this._selectCount++);
    if (lamp) showAndPlay(lamp);
  }

  /** From the bead before it, hidden until all are picked. */
  createLine(bead: Node): void {
    const last = this._lastSelectNode;
    this._lastSelectNode = bead;
    // The first bead has none before it, so five picks make four lines.
    if (!last) return;
    const line = this.p_linePre.instantiate();
    line.position = last.position;
    line.angle = -getCannoHdAngl(last.position, bead.position, true) - ConstantVals.BULLETANGLOFFSET;
    // Beads 250 apart give 250 / 125 = 2, twice the prefab's length.
    line.scaleY = getCLength(last.position, bead.position) / this._lineLength;
    line.active = false;
    bead.parent?.addChild(line, -1);
    this._lineAry.push(line);
  }

  async playLineAnim(): Promise<void> {
    this.p_titleNode.run(act.fadeOut(0.3));
    // The lines grow one after another, as each is awaited: four at 0.5 seconds take about 2
    // seconds.
    for (const line of this._lineAry) {
      const length = line.scaleY;
      line.scaleY = 0;
      line.active = true;
      await line.perform(act.scaleTo(this._oneLineT, { x: 1, y: length }, ease.rateIn(0.5)));
    }
    await this.checkNextStage();
  }

  async checkNextStage(): Promise<void> {
    await this.p_mainAnim.perform('part1_disappear');
    this.p_mainAnim.node.active = false;
    this.fiveZzUpDownAnim();
    await this.startNextStage();
  }

  async startNextStage(): Promise<void> {
    this.p_twoViewAnim.node.active = true;
    await this.p_twoViewAnim.perform('part2_appear');
    this._selectMultiple = PureUtils.shuffle(this._selectMultiple);
    // A sorted copy, so that _selectMultiple still tells which ball holds what. With 50, 200, 50,
    // 100, 300 in the balls, the turns open balls 4, 1, 3, 0 and 2: the second 50 skips ball 0,
    // which is open by then.
    const falling = this._selectMultiple.toSorted((a, b) => b - a);
    for (let turn = 0; turn < this._selectMaxCount; turn++) {
      this.playTwoStageZzAnim(turn, falling);
      await this.wait(this._endFiveBallT);
    }
    await this.endStage();
  }

  /** Opens the first closed ball that holds that value. */
  playTwoStageZzAnim(turn: number, falling: readonly number[]): void {
    const value = falling.at(turn);
    const ball = this.p_endFiveBallAry.find(
      (ball, index) => this._selectMultiple[index] === value && !ball.get('open').active,
    );
    if (value === undefined || !ball) return;
    ball.get('open/times', Label).string = `x${value}`;
    ball.get(value >= this._redScore ? 'ball_gx_r' : 'ball_gx_y').active = true;
    void this.openBall(ball.get('open'), value);
  }

  async endStage(): Promise<void> {
    await this.p_twoViewAnim.perform('part2_disappear');
    closeViews(ViewConstantVals.SEASON_1_LZSPLAY);
  }

  fiveZzUpDownAnim(): void {
    this.p_endFiveBallAry.forEach((ball, index) => {
      // Neighbours start in opposite directions. Up 20 and down 20 brings a ball home after 2
      // seconds, so the loop doesn't drift.
      const y = index % 2 === 0 ? BOB.height : -BOB.height;
      ball.run(
        act.forever(act.sequence(act.moveBy(BOB.seconds, { x: 0, y }), act.moveBy(BOB.seconds, { x: 0, y: -y }))),
      );
    });
  }

  private get timer(): TimerUtile {
    return this.node.getOrAddComponent(TimerUtile);
  }

  private async openBall(open: Node, value: number): Promise<void> {
    // Set before the first await, as the search for the next ball takes an inactive "open" to mean
    // closed.
    open.active = true;
    await open.component(Animation).perform();
    // Needs the total from before this ball, so the sum is raised afterwards: a total of 300 and a
    // ball of 200 leave 500 for the next.
    playLabelRolling(this.p_allMultipleLb, this._allMultiple, value, COUNT_SECONDS);
    this.p_allMultiplAnim.play();
    this._allMultiple += value;
  }
}

function showAndPlay(node: Node): void {
  node.active = true;
  node.component(Animation).play();
}
