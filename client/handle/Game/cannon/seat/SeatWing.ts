import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Node } from '@game/engine';
import { WingUtil } from '../../wing/WingUtil';
import { CannonData } from '../CannonData';
import type { SeatBase } from '../SeatBase';
import type { ForChair } from '../seatEvents';

/** The wing behind the cannon, which turns with the barrel. */
export class SeatWing {
  /** Named by its kind. */
  node: Node | null = null;

  private _wingParentNode: Node | null = null;

  constructor(private readonly seat: SeatBase) {}

  listen(): void {
    this.seat.hearChair(ConstantVals.CALL_WING_CHANGE_WING, ({ type }: ForChair & { type?: string | number | null }) =>
      this.callWingChangeWing(type),
    );
  }

  /** After a rebuild. */
  putOnAgain(): void {
    if (this.seat.nWingType) void this.addWing(this.seat.nWingType);
  }

  /** A cannon of one prefab has a place for the wing, which must move there before the old cannon is swept away. */
  converWingParentNode(parent: Node | null): void {
    this._wingParentNode = parent;
    if (this.node) this.node.parent = parent ?? this.seat.node;
  }

  synchronizationWingRotation(): void {
    const { mpCannon, m_iCannonRotation } = this.seat;
    if (this.node) this.node.angle = (mpCannon?.angle ?? m_iCannonRotation) - ConstantVals.CANNONANGLE;
  }

  private callWingChangeWing(type?: string | number | null): void {
    const { seat } = this;
    seat.purse.isWingBulletFree = false;
    seat.nWingType = type ? GameUtil.subWingId(type) : null;
    if (type) return this.putOnAgain();
    this.node?.destroy();
    this.node = null;
  }

  private async addWing(kind: number): Promise<void> {
    const { seat } = this;
    const record = CannonData.instance.wingConfig[kind];
    const isWorn = () => this.node?.name === String(kind);
    if (!record || isWorn()) return this.synchronizationWingRotation();
    const wing = await WingUtil.getNewWingNode(seat, kind);
    if (!wing) return;
    if (!seat.isValid || seat.nWingType !== kind || isWorn()) return wing.destroy();

    const halves = record.pos?.[seat.nCannonType]?.[seat.nCannonLevel] ?? record.defaultPos[seat.nCannonLevel];
    if (halves) WingUtil.setWingMallShowStyle(wing, record.gameShowScale, halves.left, halves.right);
    wing.name = String(kind);
    this.node?.destroy();
    this.node = (this._wingParentNode ?? seat.node).addChild(wing, -1);
    this.synchronizationWingRotation();
  }
}
