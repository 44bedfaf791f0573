/*
 * Lays out fifteen rows of pegs and lets a ball hop down them into a bucket that was settled
 * before the fall began. Two streams of events drive it: a page reply or a change of ball redraws
 * the two award pegs, and a launch picks a way, reports the award peg on it and starts the ball.
 * The pegs must exist before either happens, so they are created in onLoad ahead of the listeners.
 * The ball's run is one sequence of actions that ends in land, which tells the other parts of the
 * view, asks for a fresh page and releases the award turn that waits for the landing.
 */
import { awardCountText } from '@game/client/util/amountText';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { rnd } from '@game/client/util/math/draws';
import { quickenHall } from '@game/client/util/quickenHall';
import { buildProto, CmdCode, type TuFuQiuBoard, type TuFuQiuMainPageResp } from '@game/common/proto';
import {
  act,
  type Action,
  Animation,
  bind,
  bindAll,
  events,
  Label,
  Node,
  type Point,
  Prefab,
  ProgressBar,
  Sprite,
  SpriteFrame,
} from '@game/engine';
import { Activity340ConstanVals as Vals, boardOfChosenBall, playSound } from './Activity_340ConstanVals';
import { ballPathsTo } from './ballPaths';

const ROWS = 15;
const AWARD_PEG = 'awardPoint';
/**
 * Lifts the prize markers above the pegs, which are added to the same parent without a z-index.
 */
const MARKER_Z = 1000;
const FALL_DELAY_SECONDS = 0.125;
const MARKER_SECONDS = 0.3;
const AFTERGLOW_SECONDS = 1;

/**
 * Line and pos are the row and the place in it, both counted from zero. The two nodes are missing
 * until createPeg has placed them.
 */
interface AwardPeg {
  line: number;
  pos: number;
  node?: Node;
  propNode?: Node;
}

/** The board of pegs, on which each ball falls along a way that ends in the server's bucket. */
export class Activity_340Pioint extends WebsocketComponent {
  p_pointPrefab = bind(Prefab);
  p_pointNode = bind(Node);
  p_ballNode = bind(Node);
  /** Its picture, which rolls. */
  p_ballSp = bind(Sprite);
  p_ballSpfAry = bindAll(SpriteFrame);
  /** Copper, silver, gold. */
  p_donwBallSpfAry = bindAll(SpriteFrame);
  p_awardPointPre = bind(Prefab);
  p_awardPropPre = bind(Prefab);

  /**
   * The first peg of the top row, but one row step too high: createPoint takes 21.5 off before it
   * places a row, so the top row lies at y 143.5.
   */
  private readonly _startPos = { x: -121, y: 165 };
  private readonly _pointInterv = { x: 63, y: 21.5 };
  /** From this row on, the rows don't widen any more. */
  private readonly _breakLine = 8;
  private readonly _ballOffSetY = 40;
  /**
   * The straight drop onto the top row takes moveT, and each later hop takes time. The drop offset
   * keeps the ball 15 above a peg's centre.
   */
  private readonly _jumpConfig = { moveT: 0.2, time: 0.4, height: 12, num: 1, dropOffsetX: 0, dropOffSetY: 15 };
  private readonly _ballJumpOffSet = { x: 5, y: 16 };
  private readonly _ballSpfIndex = { light: 0, dark: 1, award: 2 };
  /**
   * The order counts: an entry's index here is also its index in the board's touchList, both for
   * showing an award and for reporting a touch.
   */
  private readonly _awardPoint: AwardPeg[] = [
    { line: 7, pos: 4 },
    { line: 7, pos: 7 },
  ];
  /**
   * Indexed by row and then by place, just as a way names its pegs.
   */
  private readonly _pointAry: Node[][] = [];
  /**
   * The pegs lit since the last darkening, kept so that darken can put their picture back.
   */
  private _tempPoint: Sprite[] = [];
  private _data: TuFuQiuMainPageResp | null = null;
  /**
   * Settles the promise of the touch reported last. A fall without an award peg leaves the old
   * function here, and calling that again does no harm, because a promise settles once.
   */
  private onLanded = () => {};

  override onLoad(): void {
    quickenHall(this);
    this.p_ballNode.active = false;
    // Must come before the first page is handled, since setAward passes over award pegs that have
    // no nodes yet.
    this.createPoint();
    events.on(Vals.runBallDown, this.notifyRunBllDown, this);
    events.on(Vals.swtichBall, this.notifySwtichBall, this);
    this.listen(CmdCode.TU_FU_QIU_MAIN_PAGE, buildProto.TuFuQiuMainPageResp, page => {
      this._data = page;
      this.setAward(page.tagList);
    });
  }

  /**
   * Several ways can lead from one launcher into the same bucket, and one is drawn at random. The
   * choice is made here, before the delay, so that the touch report and the fall use the same way.
   */
  notifyRunBllDown(launcher: number, bucket: number): void {
    const ways = ballPathsTo(launcher, bucket);
    const way = ways[rnd(0, ways.length - 1)];
    const { touchList = [] } = boardOfChosenBall(this._data?.tagList ?? []) ?? {};
    // Both award pegs are in row 7, so a way meets one at most. If it meets none, findIndex gives
    // -1, the lookup gives undefined and nothing is reported.
    const peg = touchList[this._awardPoint.findIndex(({ line, pos }) => way[line] === pos)];
    if (peg) this.reportTouch(peg.touchId);
    this.scheduleOnce(() => this.runBall(way, bucket), FALL_DELAY_SECONDS);
  }

  notifySwtichBall(boards: readonly TuFuQiuBoard[]): void {
    this.setAward(boards);
  }

  runBall(way: readonly number[], bucket: number): void {
    const ball = this.p_ballNode;
    const { x, y } = this._pointAry[0][way[0]];
    this.p_ballSp.spriteFrame = this.p_donwBallSpfAry[Vals.converLocalBallType(Vals.currentBallType)];
    ball.active = true;
    ball.setPosition(x, y + this._ballOffSetY);
    // The prize markers shrink away during the fall, and land brings them back.
    this.scaleMarkers(0);

    const landing = act.call(() => this.land(bucket));
    // A way has one peg for each row, so its position in the array is the row. Actions run
    // strictly in turn, which keeps the landing behind the last hop.
    ball.run(act.sequence(...way.flatMap((index, row) => this.hopTo(row, index)), this.jumpInto(bucket), landing));
  }

  /** Five pegs below the launchers, one more in each row, and then eleven and twelve in turns. */
  private createPoint(): void {
    const at = { ...this._startPos };
    let count = 5;
    for (let row = 0; row < ROWS; row++) {
      // From row 8 on the even rows lose a peg and the odd ones regain it: rows 7, 8 and 9 have
      // 12, 11 and 12 pegs.
      const narrows = row >= this._breakLine && row % 2 === 0;
      if (row > 0) {
        count += narrows ? -1 : 1;
        // Half a spacing to the left for a wider row, to the right for a narrower one, keeps the
        // rows centred on x 5. Row 0 starts at -121, row 1 at -152.5.
        at.x += (narrows ? 1 : -1) * (this._pointInterv.x / 2);
      }
      at.y -= this._pointInterv.y;
      const pegs = Array.from({ length: count }, (_, index) =>
        this.createPeg(row, index, { x: at.x + index * this._pointInterv.x, y: at.y }),
      );
      this._pointAry.push(pegs);
    }
  }

  private createPeg(row: number, index: number, at: Point): Node {
    const place = (prefab: Prefab, zIndex?: number) => {
      const node = prefab.instantiate();
      node.position = at;
      return this.p_pointNode.addChild(node, zIndex);
    };
    // An award peg gets two nodes, the peg itself and its prize marker, at the same position. Just
    // the peg is returned, so the ball's way never refers to the marker.
    const award = this._awardPoint.find(({ line, pos }) => line === row && pos === index);
    if (!award) return place(this.p_pointPrefab);
    award.propNode = place(this.p_awardPropPre, MARKER_Z);
    return (award.node = place(this.p_awardPointPre));
  }

  private hopTo(row: number, index: number): Action[] {
    const { moveT, time, height, num, dropOffsetX, dropOffSetY } = this._jumpConfig;
    const peg = this._pointAry[row][index];
    const target = { x: peg.x + dropOffsetX, y: peg.y + dropOffSetY };
    // The ball starts straight above its first peg and drops onto it, while the other rows are
    // reached in an arc.
    const hop = row === 0 ? act.moveTo(moveT, target) : act.jumpTo(time, target, height, num);
    return [hop, act.call(() => this.light(peg))];
  }

  private jumpInto(bucket: number): Action {
    const { time, height, num } = this._jumpConfig;
    const [first] = this._pointAry[ROWS - 1];
    // Buckets are one peg spacing apart, counted from the first peg of the last row. That peg is
    // at x -310, so bucket 6 is at -310 + 5 + 6 * 63 = 73.
    const x = first.x + this._ballJumpOffSet.x + bucket * this._pointInterv.x;
    return act.jumpTo(time, { x, y: first.y - this._ballJumpOffSet.y - this._pointInterv.y }, height, num);
  }

  private land(bucket: number): void {
    playSound('land');
    events.emit(Vals.playGoBoxLight, bucket);
    this.scaleMarkers(1);
    events.emit(Vals.ballRunEnd);
    this.askPage();
    this.onLanded();
    // The lit pegs glow on for a second after the landing.
    this.scheduleOnce(() => this.darken(), AFTERGLOW_SECONDS);
  }

  /** Nobody else knows the ball's way, so it is told before the fall, which the player may not stay to see. */
  private reportTouch(touchId: number): void {
    const touch = { touchId, touchCount: 1 };
    // The reply may arrive long before the ball lands, so the show given to the turn is a promise
    // that land resolves.
    const landing = new Promise<void>(resolve => (this.onLanded = resolve));
    void playTurn(
      this,
      request(CmdCode.TU_FU_QIU_TOUCH, buildProto.TuFuQiuTouchResp, buildProto.TuFuQiuTouchReq, touch),
      { show: () => landing, refresh: () => this.askPage() },
    );
  }

  private askPage(): void {
    // The reply comes in through the listener set up in onLoad, which stores the page and redraws
    // the award pegs.
    this.sendLoginMsg(CmdCode.TU_FU_QIU_MAIN_PAGE);
  }

  private light(peg: Node): void {
    playSound('peg');
    // An award peg keeps its own look. It sounds like the others but is neither lit nor remembered
    // for darkening.
    if (peg.name === AWARD_PEG) return;
    const sprite = peg.component(Sprite);
    sprite.spriteFrame = this.p_ballSpfAry[this._ballSpfIndex.light];
    this._tempPoint.push(sprite);
    peg.component(Animation).play();
  }

  private darken(): void {
    for (const sprite of this._tempPoint) sprite.spriteFrame = this.p_ballSpfAry[this._ballSpfIndex.dark];
    this._tempPoint = [];
  }

  private scaleMarkers(scale: number): void {
    for (const { propNode } of this._awardPoint) propNode?.run(act.scaleTo(MARKER_SECONDS, scale));
  }

  private setAward(boards: readonly TuFuQiuBoard[]): void {
    const touches = boardOfChosenBall(boards)?.touchList ?? [];
    this._awardPoint.forEach(({ node, propNode }, index) => {
      const peg = touches.at(index);
      const award = peg?.award.at(0);
      // Without nodes, a touch entry or an award, the peg keeps what it showed before.
      if (!node || !propNode || !peg || !award) return;
      const { id, count } = award;
      propNode.get('count', Label).string = `x${awardCountText(id, count)}`;
      // The peg and its marker show the same progress: 3 touches out of 4 fill both bars to 0.75.
      for (const bar of [node, propNode]) bar.component(ProgressBar).progress = peg.currTouchCount / peg.needTouchCount;
      void BackpackManager.setSpriteFrameForItemId(this, id, propNode.get('icon', Sprite), true);
    });
  }
}
