/*
 * Loads the parts of a stacked cannon one after another while the old one still stands, then swaps
 * the whole stack in one go without another await. The kind read at the start picks the paths, the
 * depths and the fire point, so a change of `nCannonType` during loading can't mix two kinds.
 * Base, panel, barrel and number hang under `cannonNode`, while the two buttons move to the seat's
 * own node and must be removed separately. A change of barrel alone takes a shorter way that
 * leaves the other parts standing.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { BASIC_CANNON } from '@game/common/data/cannons';
import { events, log, type Node } from '@game/engine';
import type { Cannon } from '../Cannon';
import { CannonData, FIRST_KIND_WITH_SKILL } from '../CannonData';
import { CannonMultiple } from '../CannonMultiple';
import { CannonMultipleNumber } from '../CannonMultipleNumber';
import { _allCannonType, hasHead, checkCannonSpecial } from '../skinPaths';
import { briefSkinParts, clearCannonNode, createCannonFreeNode, takeBarrel } from './barrel';
import { createCannon, createCannonBase, createCannonMultipleBg, createCannonMultipleNumber } from './parts';

/** Builds a seat's cannon as a stack: base, multiple panel, barrel, number and energy bar. */
export class PartsAssembly {
  /** How far below the anchor the own shots of a kind start out. */
  private readonly _cannonFireOffsetList: Partial<Record<number, number>> = {
    [_allCannonType.YHNL]: 43,
    [_allCannonType.HSZR]: -23,
    [_allCannonType.TSLJ]: -43,
  };
  /**
   * The standing cannon's panel, kept because its buttons no longer lie under `cannonNode`, where
   * `clearCannonNode` would find them.
   */
  private _cannonMultipleBgNode: Node | null = null;

  constructor(private readonly seat: Cannon) {}

  initDefaultCannon(): void {
    const { seat } = this;
    const { p_defaultcannon: barrel, p_defaultCannonBase: base, bIsTop, m_iCannonBaseRotation: angle } = seat;
    const number = seat.p_defaultcannonMultipleNumber?.getComponent(CannonMultipleNumber);
    if (barrel) takeBarrel(seat, barrel);
    if (base) Object.assign(base, { angle, y: bIsTop ? 3 : -5 });
    if (bIsTop) seat.p_defaultcannonMultipleBg?.getComponent(CannonMultiple)?.hideControls();
    if (!number) return;
    number.bg.node.angle = angle;
    this.takeNumber(number);
  }

  /** The old cannon stays unless every part of the new one has loaded. */
  async assemble(): Promise<void> {
    const { seat } = this;
    // A kind without a base path turns into the basic one on the seat itself, so later readers of
    // `nCannonType` see the same kind.
    if (!CannonData.instance.cannonDi[seat.nCannonType]) seat.nCannonType = BASIC_CANNON;
    const { nCannonType: kind, energy } = seat;
    const base = await createCannonBase(seat, kind);
    const panel = await createCannonMultipleBg(seat, kind);
    const barrel = await createCannon(seat, kind, seat.nCannonLevel);
    const number = await createCannonMultipleNumber(seat, kind);
    const bar = kind >= FIRST_KIND_WITH_SKILL ? await energy.createCannonEnergyProgress(kind) : null;
    // The seat can vanish during the awaits, so whatever did load is destroyed here. A missing
    // energy bar doesn't stop the change: kinds below FIRST_KIND_WITH_SKILL have none.
    if (!seat.isValid || !base || !panel || !barrel || !number) {
      for (const part of [base, panel?.node, barrel, number?.node, bar]) part?.destroy();
      return log.warn('A cannon was not assembled', kind);
    }

    const order = CannonData.instance.getCannonZoder(kind);
    // Must run before `_cannonMultipleBgNode` is overwritten, because the old buttons are reached
    // through the old panel.
    this.dropButtons();
    clearCannonNode(seat);
    this._cannonMultipleBgNode = panel.node;
    this.mountBarrel(barrel, kind);
    this.mount(base, order.cannonBase);
    this.mount(panel.node, order.multipleBg);
    this.mount(number.node, order.multipleNumber);
    this.takeButtons(panel, order.addAndReduce);
    this.takeNumber(number);
    createCannonFreeNode(seat, seat.cannonNode, order.freeCannon);
    this.armAs(kind);
    energy.mount(bar, checkCannonSpecial(kind, 'HXCS', 'ZSXT', 'DHTY') ? -1 : order.cannonEnergy);
    seat.skinBuff.checkSkinBuff();
    seat.wing.putOnAgain();
  }

  /** False with the old barrel left in place. */
  async swapBarrel(): Promise<boolean> {
    const { seat } = this;
    // `armAs` sets this kind when a stack is mounted, so the barrel matches the standing base even
    // if `nCannonType` has moved on.
    const kind = seat.shot._fireCannonType;
    const barrel = await createCannon(seat, kind, seat.nCannonLevel);
    if (!barrel || !seat.isValid) {
      barrel?.destroy();
      return false;
    }
    seat.mpCannon?.destroy();
    this.mountBarrel(barrel, kind);
    return true;
  }

  private mount(part: Node, zIndex: number): void {
    briefSkinParts(this.seat, part);
    this.seat.cannonNode.addChild(part, zIndex);
  }

  private mountBarrel(barrel: Node, kind: number): void {
    const { special, cannonPao } = CannonData.instance.getCannonZoder(kind);
    takeBarrel(this.seat, barrel);
    this.mount(barrel, hasHead(kind) || checkCannonSpecial(kind, 'HXCS') ? special : cannonPao);
  }

  private dropButtons(): void {
    const panel = this._cannonMultipleBgNode?.getComponent(CannonMultiple);
    for (const button of [panel?.add, panel?.reduce]) button?.node.destroy();
  }

  /** The buttons leave their panel, so that they lie above the whole stack. */
  private takeButtons({ add, reduce }: CannonMultiple, zIndex: number): void {
    const { node, chairId } = this.seat;
    for (const { node: button } of [add, reduce]) {
      button.removeFromParent();
      node.addChild(button, zIndex);
    }
    events.emit(ConstantVals.ARMEDCRAB_NOTIFY_LEFT_RIGHT_BTN, add.node, reduce.node, chairId);
  }

  private takeNumber(number: CannonMultipleNumber): void {
    const { seat } = this;
    number.charId = seat.chairId;
    seat.cannonMultipleLabel = number.number;
    seat.multiple.show();
  }

  /**
   * Only the own seat gets a fire point here. A positive offset lowers it and a negative one
   * raises it: with the anchor at y = 20, YHNL fires from 20 - 43 = -23 and HSZR from 20 + 23 =
   * 43.
   */
  private armAs(kind: number): void {
    const { shot, bIsTop, anchorPosition } = this.seat;
    shot._fireCannonType = kind;
    if (!bIsTop)
      shot._cannonFirePoint = { x: anchorPosition.x, y: anchorPosition.y - (this._cannonFireOffsetList[kind] ?? 0) };
  }
}
