import { ConstantVals } from '@game/client/util/ConstantVals';
import { Animation, events, Node, Skeleton } from '@game/engine';
import { BUFF_POP_UP } from '../seat/SeatSkinBuff';
import type { SeatBase } from '../SeatBase';
import { FiringPart } from '../skin/FiringPart';

// What both ways of building a cannon need.

export const skeletonOf = (barrel: Node | null): Skeleton | null => barrel?.children[0]?.getComponent(Skeleton) ?? null;

/** A barrel with a clip of its own plays that; any other leaves it to its skeleton. */
export function playOnBarrel(barrel: Node, play: (skeleton: Skeleton) => void): void {
  const clip = barrel.getComponent(Animation);
  const skeleton = skeletonOf(barrel);
  if (clip) clip.play();
  else if (skeleton) play(skeleton);
}

/** The new barrel points where the old one did. */
export function takeBarrel(seat: SeatBase, barrel: Node): void {
  barrel.angle = seat.mpCannon?.angle ?? seat.m_iCannonRotation;
  barrel.active = seat.mpCannon?.active ?? true;
  // The other player's barrel points down, yet its figurehead looks up from it as the own does.
  if (seat.bIsTop) barrel.get('cannon/upright/body/crest').angle = 180;
  seat.m_pCannon = barrel;
}

export function clearCannonNode({ cannonNode }: SeatBase): void {
  for (const child of cannonNode.children) if (child.name !== BUFF_POP_UP) child.destroy();
}

/** Tells the parts that move by themselves whose they are. */
export function briefSkinParts(seat: SeatBase, root: Node): void {
  for (const part of root.getComponentsInChildren(FiringPart)) {
    part.isMe = !seat.bIsTop;
    part.cannonLevel = seat.nCannonLevel;
  }
}

/** The armed crab's play draws its cannon into this holder. */
export function createCannonFreeNode(seat: SeatBase, parent: Node, zIndex: number): void {
  const name = 'FreeCannonNode';
  const holder = parent.child(name) ?? parent.addChild(new Node(name), zIndex);
  events.emit(ConstantVals.ARMEDCRAB_NOTIFY_FREE_NODE, holder, seat.chairId);
}
