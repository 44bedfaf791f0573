/*
 * Turns the four touch phases of its node into global events and listens to those same events, so
 * a touch goes from the node through the event to the current step's handlers. `onDealGuideType`
 * looks for a row by `guideTypeID`, in the prize rows first and then in the item or main list, and
 * closes the layer if there is none. `guideTypeID` must be set before the layer is enabled, as
 * `onEnable` decides by it whether the cannon is free.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { GuideKind } from '@game/common/data/guides';
import { bind, contains, events, Node, type Point, type TouchEvent } from '@game/engine';
import { GuideGlobalData } from './GuideGlobalData';
import { GuideLayer } from './GuideLayer';
import { ITEM_STEPS } from './steps/itemGuide';
import { MAIN_STEPS } from './steps/mainGuide';
import type { NewPlayerLayer, NewPlayerStep } from './steps/NewPlayerStep';
import { PRIZE_STEPS } from './steps/prizeGuides';
import { speak } from './voice';

const TOUCHES = [
  ['touchStart', ConstantVals.NEWPLAYERGUIDETOUCHSTART],
  ['touchMove', ConstantVals.NEWPLAYERGUIDETOUCHMOVE],
  ['touchEnd', ConstantVals.NEWPLAYERGUIDETOUCHEND],
  ['touchCancel', ConstantVals.NEWPLAYERGUIDETOUCHCANCLE],
] as const;
const FIRST_MODULE_STEP = 10_000;

const isItemGuide = () => GameUtil.getCurGuideType() === GuideKind.itemList;
/**
 * True for 216 and from 227 up, which includes ids such as 10101; 217 to 226 keep the cannon held.
 */
const letsFireGoOn = (id: number) => id === 216 || id >= 227;

/** Shows a step of either new-player guide, of the prize pool's or of the gift shop's, and takes every touch. */
export class NewPlayerGuideLayerScript extends GuideLayer implements NewPlayerLayer {
  shootNode = bind(Node);

  guideTypeID = 0;
  tipStr = '';
  taskID = 0;
  /** The step is shown because its task is complete. */
  bGameTaskGuide = false;

  declare protected step: NewPlayerStep;

  override onLoad(): void {
    super.onLoad();
    for (const [phase, event] of TOUCHES) {
      this.node.on(phase, ({ point: { x, y } }: TouchEvent) => events.emit(event, { x, y }), this);
    }
    events.on(ConstantVals.NEWPLAYERGUIDETOUCHSTART, this.touch, this);
    // The handlers read `this.step` when the event comes, so they act on the step shown at that
    // moment. A step without a handler ignores the phase.
    events.on(ConstantVals.NEWPLAYERGUIDETOUCHMOVE, point => this.step.moved?.(this, point), this);
    events.on(ConstantVals.NEWPLAYERGUIDETOUCHEND, this.release, this);
    events.on(ConstantVals.NEWPLAYERGUIDETOUCHCANCLE, point => this.step.cancelled?.(this, point), this);
    events.on(ConstantVals.ONDEALUNLOCKJBP, () => this.step.unlocked?.(this), this);
  }

  override onEnable(): void {
    super.onEnable();
    if (letsFireGoOn(this.guideTypeID)) this.freeCannon();
  }

  onDealGuideType(): void {
    const id = this.guideTypeID;
    const row = PRIZE_STEPS[id] ?? (isItemGuide() ? ITEM_STEPS : MAIN_STEPS)[id];
    if (!row) return this.onCloseView();
    const step = typeof row === 'function' ? row(this) : row;
    // During the item list a row without a voice passes undefined. Otherwise the step's own id
    // serves as its voice, such as 205 for step 205.
    speak(step.voice ?? (isItemGuide() ? undefined : id));
    this.show(step, this.tipStr);
  }

  override onCloseView(): void {
    if (GuideGlobalData.ins.bHallMainNodeShow) events.emit(ConstantVals.HIDEHALLPREFABSOMEBTN, { bVisible: true });
    super.onCloseView();
  }

  /** The hand counts as what it points at. */
  onClickFinger(point: Point): void {
    this.step.touched?.(this, point);
  }

  protected override touch(point: Point): void {
    const { fingerNode } = this;
    // A touch inside the hand's box goes straight to the step and skips the base class's handling.
    if (fingerNode.active && contains(fingerNode.get('hand').worldBox, point)) this.onClickFinger(point);
    else super.touch(point);
  }

  protected dispatch(id: number): void {
    // Both kinds of id can follow a step here: 232 goes to the new-player guide, 10302 to the
    // module guides.
    if (id < FIRST_MODULE_STEP) LoginManger.onDealNewPlayerGuide(id);
    else LoginManger.onDealModuleGuide(id);
  }

  private release(point: Point): void {
    this.step.released?.(this, point);
    // The step hears of the release before the fire stops. During the item list no `STOPFIRE` is
    // sent from here.
    if (!isItemGuide()) events.emit(ConstantVals.STOPFIRE, point);
  }
}
