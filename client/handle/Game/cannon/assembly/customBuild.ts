import { Act445DiyEnum } from '@game/common/data/cannonParts';
import { type Node, Prefab, Skeleton } from '@game/engine';
import { lenderOf } from '../../bullet/looks';
import { CannonData } from '../CannonData';
import type { SeatBase } from '../SeatBase';

/** Gives a custom-built cannon the base that its player chose. One that can't be loaded leaves the cannon's own. */
export async function setCustomBuildCannonPart(seat: SeatBase, kind: number, base: Node | null): Promise<void> {
  const lender = lenderOf(Act445DiyEnum.PZ, kind, seat.chairId);
  if (lender === kind) return;
  const figure = await seat.load(CannonData.instance.getCustomBuildCannonInfoByID(lender).path, Prefab);
  const skeleton = base?.isValid ? base.getComponent(Skeleton) : null;
  if (!figure || !skeleton || skeleton.skeletonData === figure) return;
  skeleton.skeletonData = figure;
  skeleton.setAnimation(0, 'animation', true);
}
