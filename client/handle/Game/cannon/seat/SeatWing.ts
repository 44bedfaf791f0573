import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Node } from '@game/engine';
import { WingUtil } from '../../wing/WingUtil';
import { CannonData } from '../CannonData';
import type { SeatBase } from '../SeatBase';

/** The wing behind the cannon, which turns with the barrel. */
export class SeatWing {
  /** Named by its kind. */
  _wingNode: Node | null = null;

  private _wingParentNode: Node | null = null;

  constructor(private readonly seat: SeatBase) {}

  listen(): void {
    this.seat.hearChair(ConstantVals.CALL_WING_CHANGE_WING, this.callWingChangeWing, this);
  }

  /** Puts the wing back on after the cannon was rebuilt. */
  putOnAgain(): void {
    if (this.seat.nWingType) this.seat.addWing(this.seat.nWingType);
  }

  /** A cannon of one prefab has a place for the wing, which must move there before the old cannon is swept away. */
  converWingParentNode(parent: Node | null): void {
    this._wingParentNode = parent;
    if (this._wingNode) this._wingNode.parent = parent ?? this.seat.node;
  }

  synchronizationWingRotation(): void {
    const { mpCannon, m_iCannonRotation } = this.seat;
    if (this._wingNode) this._wingNode.angle = (mpCannon?.angle ?? m_iCannonRotation) - ConstantVals.CANNONANGLE;
  }

  private callWingChangeWing({ type }: { type?: string | number | null }): void {
    const { seat } = this;
    seat.purse._isWingBulletFree = false;
    seat.nWingType = type ? GameUtil.subWingId(type) : null;
    if (type) return this.putOnAgain();
    this._wingNode?.destroy();
    this._wingNode = null;
  }

  async addWing(kind: number): Promise<void> {
    const { seat } = this;
    const record = CannonData.instance.wingConfig[kind];
    const isWorn = () => this._wingNode?.name === String(kind);
    if (!record || isWorn()) return this.synchronizationWingRotation();
    const wing = await WingUtil.getNewWingNode(seat, kind);
    if (!wing) return;
    if (!seat.isValid || seat.nWingType !== kind || isWorn()) return wing.destroy();

    const halves = record.pos?.[seat.nCannonType]?.[seat.nCannonLevel] ?? record.defaultPos[seat.nCannonLevel];
    if (halves) WingUtil.setWingMallShowStyle(wing, record.gameShowScale, halves.left, halves.right);
    wing.name = String(kind);
    this._wingNode?.destroy();
    this._wingNode = (this._wingParentNode ?? seat.node).addChild(wing, -1);
    this.synchronizationWingRotation();
  }
}
