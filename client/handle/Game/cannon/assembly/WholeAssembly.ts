import { ConstantVals } from '@game/client/util/ConstantVals';
import { Act445DiyEnum } from '@game/common/data/cannonParts';
import { BASIC_CANNON } from '@game/common/data/cannons';
import { Button, events, Handler, Label, type Node } from '@game/engine';
import { lenderOf } from '../../bullet/looks';
import { CannonData } from '../CannonData';
import type { SeatBase } from '../SeatBase';
import { briefSkinParts, clearCannonNode, createCannonFreeNode, skeletonOf, takeBarrel } from './barrel';
import type { Muzzles } from './muzzles';

const BUTTONS = {
  lBtn: 'reduceClick',
  rBtn: 'addClick',
  jifen: 'onClickCannonPanel',
  'jifen/skinsHint': 'onClickCannonPanel',
} as const;
const OWN_SEAT_ONLY = ['lBtn', 'rBtn', 'jifen/skinsHint', 'pao/cannon/upright/body/passingLight'];

/** Builds a seat's cannon from one prefab, whose barrel shows each level by animations of its own. */
export class WholeAssembly {
  /** The names of the firing effects, by barrel level. */
  readonly _fireNameList = ['aFire', 'bFire', 'cFire'];
  readonly _idelNameList = ['aIdle', 'bIdle', 'cIdle'];
  _fireName = '';

  /** `base` is the kind that lends a custom-built cannon its base. */
  private standing: { path: string; base: number; cannon: Node } | null = null;

  constructor(private readonly seat: SeatBase) {}

  /**
   * Gives the cannon of that skin, or null with the old one left in place. A cannon that stands already is kept:
   * a finger may be on its buttons. `fit` gets a fresh one.
   */
  async put(wanted: number, stage: number, level: number, fit?: (cannon: Node) => unknown): Promise<Node | null> {
    const { seat } = this;
    const data = CannonData.instance;
    const kind = data.cannonPath[wanted] ? wanted : BASIC_CANNON;
    if (kind !== wanted) seat.nCannonType = kind;
    const path = data.cannonPath[data.lookOf(kind, stage)] ?? data.cannonPath[kind] ?? '';

    const base = lenderOf(Act445DiyEnum.PZ, kind, seat.chairId);
    const kept = this.standing?.path === path && this.standing.base === base ? this.standing.cannon : null;
    const cannon = kept ?? (await seat.loadPreToNode(path));
    if (!cannon || !seat.isValid) {
      cannon?.destroy();
      return null;
    }
    briefSkinParts(seat, cannon);
    if (!kept) {
      fit?.(cannon);
      this.replaceWith(cannon);
    }
    this.standing = { path, base, cannon };
    this._fireName = this._fireNameList[level] ?? this._fireNameList[0];
    seat.shot._fireCannonType = kind;
    return cannon;
  }

  setCannonIdel(level: number): void {
    skeletonOf(this.seat.mpCannon)?.setAnimation(0, this._idelNameList[level] ?? this._idelNameList[0]);
  }

  /** Tells the shots where they start, and the armed crab's play what it may take over. */
  announce(cannon: Node, holderZIndex: number, { _firePosMap, _fireCannonPosMap }: Muzzles): void {
    const { seat } = this;
    const { shot } = seat;
    if (!seat.bIsTop) {
      shot._cannonFirePoint = _fireCannonPosMap[shot._fireCannonType] ?? seat.anchorPosition;
      shot._firePos = _firePosMap[shot._fireCannonType] ?? shot._defaultPos;
    }
    createCannonFreeNode(seat, cannon, holderZIndex);
    events.emit(ConstantVals.ARMEDCRAB_NOTIFY_LEFT_RIGHT_BTN, cannon.child('rBtn'), cannon.child('lBtn'), seat.chairId);
  }

  private replaceWith(cannon: Node): void {
    const { seat } = this;
    const barrel = cannon.get('pao');
    seat.wing.converWingParentNode(cannon.child('wingNode'));
    takeBarrel(seat, barrel);
    clearCannonNode(seat);
    for (const [name, method] of Object.entries(BUTTONS)) {
      const button = cannon.get(name, Button);
      if (seat.bIsTop) button.destroy();
      else button.onClick = Handler.of(seat, method);
    }
    if (seat.bIsTop) {
      const base = cannon.get('dizuo');
      for (const name of OWN_SEAT_ONLY) cannon.get(name).active = false;
      base.angle = seat.m_iCannonBaseRotation;
      for (const part of [base, barrel]) part.y = -part.y;
      seat.cannonNode.y = Math.abs(seat.cannonNode.y);
    }
    seat.cannonMultipleLabel = cannon.get('jifen/label', Label);
    seat.multiple.show();
    seat.cannonNode.addChild(cannon);
  }
}

/** Hangs the number's plate and the decoration from the top edge. The label is mirrored twice, and so reads upright. */
export function mirrorFittings(cannon: Node, kind: number): void {
  const { newCannonPosConfig, newCannonHideExtNode } = CannonData.instance;
  const label = cannon.get('jifen/label');
  for (const node of [cannon.get('jifen'), label]) Object.assign(node, { y: -node.y, scaleY: -node.scaleY });
  label.y = newCannonPosConfig[kind]?.multipleLb.y ?? label.y;
  const decoration = cannon.child('extNode');
  if (decoration) Object.assign(decoration, { active: !newCannonHideExtNode[kind], scaleY: -decoration.scaleY });
}
