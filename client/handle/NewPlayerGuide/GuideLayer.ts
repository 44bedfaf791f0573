import { banOwnFire } from '@game/client/handle/Game/fishKinds/banOwnFire';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { isInRoom } from '@game/client/util/shorthands';
import { isStray, noteSeaTouch } from '@game/client/util/views/strayTaps';
import { act, bind, clock, ease, events, Node, type Point, type Rect, touch } from '@game/engine';
import { beside, type Control, holeOver, middleOf } from './controls';
import { ShowTipsAni } from './ShowTipsAni';

/** A row of a table of steps. One with neither `says` nor `target` shows nothing. */
export interface Step<Layer> {
  /** Who has the text: the guide's figure, or a frame, which a step with a target has unless it says otherwise. */
  says?: 'npc' | 'frame';
  /** The control under the hole. Only a touch on it counts, unless `anywhere` is set. */
  target?: Control;
  anywhere?: boolean;
  /** Darkens the screen; a step with a target does unless it says otherwise. */
  dims?: boolean;
  /** Leaves out the line that asks for a touch. */
  hintless?: boolean;
  /** Touches in this step are shots. A player who holds his finger down may not notice that the next step has come. */
  fires?: boolean;
  /** The step speaks of an open view, so it must lie over the room's views. */
  overView?: boolean;
  shown?(layer: Layer): unknown;
  touched?(layer: Layer, point: Point): unknown;
  /** A touch beside the hole. */
  missed?(layer: Layer): unknown;
}

/** A control that hasn't come after this long won't come, and any touch goes on. */
const PATIENCE_SECONDS = 1.5;
const OVER_VIEWS = 3;
const NO_HOLE: Rect = { x: -1000, y: 0, width: 2, height: 2 };
/** Below this height the finger comes from above. */
const FINGER_ROOM = 110;
const POP = act.sequence(act.scaleTo(0, 0.8), act.scaleTo(0.25, 1, ease.backOut));

/** What both guide layers are: a dark screen with a hole over a real control, a finger, and the guide's words. */
export abstract class GuideLayer extends WebsocketComponent {
  maskNode = bind(Node);
  /** The hole, inside `maskNode`. */
  maskRectNode = bind(Node);
  ringNode = bind(Node);
  fingerNode = bind(Node);
  frameNode = bind(Node);
  npcNode = bind(Node);
  /** The figure's bubble; its child "frame_blue" is the tip frame. */
  npcRightNode = bind(Node);

  protected step: Step<this> = {};
  private control: Node | null = null;
  private missingSeconds = 0;
  private stepsShown = 0;
  private cameAt = 0;
  private isBanning = false;

  /** Asks the login manager for a step, which comes back to this layer at once. */
  protected abstract dispatch(id: number): void;

  override onLoad(): void {
    // On a phone's first visit the guide may be there before the seat, or the other way round.
    events.on(ConstantVals.GAME_USER_ME_SITE_DOWN, () => this.isBanning && banOwnFire('guide', true), this);
  }

  /**
   * The guide's words stay until they can have been read: a shot that follows at once goes on to the fish. Auto fire rests,
   * since the layer covers its switch.
   */
  override onEnable(): void {
    this.cameAt = clock.elapsed();
    GameUtil.globalDataInfo.bShowModuleGuideLayer = true;
    this.node.hitTest = () => !isStray(this.cameAt);
    touch.noteArrival();
    this.banFire(true);
  }

  /** However the layer goes, hidden, closed or swept away by a lost connection, the cannon is free again. */
  override onDisable(): void {
    GameUtil.globalDataInfo.bShowModuleGuideLayer = false;
    this.lieOverViews(false);
    this.freeCannon();
  }

  override update(dt: number): void {
    this.missingSeconds = this.control ? 0 : this.missingSeconds + dt;
    this.lieOverViews(this.step.overView === true);
    this.follow();
  }

  freeCannon(): void {
    this.banFire(false);
  }

  /** Goes on with that step, or closes if there is none: a layer without a step would swallow every touch. */
  goTo(id: number): void {
    const before = this.stepsShown;
    this.dispatch(id);
    if (this.stepsShown === before) this.onCloseView();
  }

  /** The layer leaves its holder at once, so that the next step finds none and loads a new one. */
  onCloseView(): void {
    if (!this.isValid) return;
    this.enabled = false;
    this.node.removeFromParent();
    this.node.destroy();
  }

  onSetAllNodeFalse(): void {
    this.step = { ...this.step, says: undefined, target: undefined };
    this.control = null;
    for (const part of this.node.children) part.active = false;
  }

  /** Draws the step, and runs what it does when shown. */
  show(step: Step<this>, text: string, tipHeight?: number): void {
    const { target, says = target && 'frame', dims = target !== undefined } = step;
    this.stepsShown++;
    if (this.step.fires) {
      noteSeaTouch();
      this.cameAt = clock.elapsed();
    }
    this.unscheduleAll();
    this.onSetAllNodeFalse();
    this.step = step;
    this.missingSeconds = 0;
    this.maskNode.active = dims;
    this.npcNode.active = this.npcRightNode.active = says === 'npc';
    this.frameNode.active = says === 'frame';
    if (says) this.say(says === 'npc' ? this.npcRightNode.get('frame_blue') : this.frameNode, text, tipHeight);
    this.follow();
    step.shown?.(this);
  }

  protected touch(point: Point): void {
    // A touch that has begun here ends here, though it was a shot.
    this.cameAt = -Infinity;
    if (this.takesAnyTouch || (this.control && this.isInHole(point))) this.step.touched?.(this, point);
    else if (this.control) this.step.missed?.(this);
  }

  private get takesAnyTouch(): boolean {
    const { target, anywhere } = this.step;
    return !target || anywhere === true || this.missingSeconds > PATIENCE_SECONDS;
  }

  private isInHole(point: Point): boolean {
    const { x, y } = this.ringNode.fromWorld(point);
    return Math.abs(x) <= this.ringNode.width / 2 && Math.abs(y) <= this.ringNode.height / 2;
  }

  private say(frame: Node, text: string, height?: number): void {
    const tip = frame.component(ShowTipsAni);
    tip.tipsLab.string = text;
    tip.onSetNodeTrue(height, text);
    frame.run(POP);
  }

  /** Controls slide in, load late and are built anew, so the hole is laid over its control every frame. */
  private follow(): void {
    const { node, step, ringNode, fingerNode, frameNode } = this;
    if (!this.control?.isValid || !this.control.activeInHierarchy) this.control = step.target?.() ?? null;
    const hole = this.control ? holeOver(this.control) : NO_HOLE;
    const middle = middleOf(hole);
    for (const part of [this.maskRectNode, ringNode]) {
      Object.assign(part, { position: node.fromWorld(middle), width: hole.width, height: hole.height });
    }
    ringNode.active = this.control !== null;
    fingerNode.active = ringNode.active && !step.anywhere;
    fingerNode.position = ringNode.position;
    fingerNode.scaleY = middle.y < FINGER_ROOM ? -1 : 1;
    frameNode.position = this.control ? node.fromWorld(beside(hole, frameNode)) : { x: 0, y: -190 };
    frameNode.get('img_djjx').active = this.takesAnyTouch && !step.hintless;
  }

  private banFire(status: boolean): void {
    if (status === this.isBanning) return;
    this.isBanning = status;
    banOwnFire('guide', status);
  }

  private lieOverViews(isOver: boolean): void {
    if (this.node.parent && isInRoom()) this.node.parent.zIndex = isOver ? OVER_VIEWS : 0;
  }
}
