import { Act445DiyEnum } from '@game/client/handle/layerScript/Activity/445/Activity445Data';
import { GameUtil } from '@game/client/util/GameUtil';
import { type Node, Prefab, Skeleton } from '@game/engine';
import { CannonData } from '../CannonData';
import type { SeatBase } from '../SeatBase';

/** The cannon that lends the seat's custom-built one that part; null without such a part. */
export function lenderOf(seat: SeatBase, kind: number, part: Act445DiyEnum): number | null {
  const lender = GameUtil.getCustomBuildCannonID(part, GameUtil.getCustomBuildCannonPartID(kind, part, seat.chairId));
  return lender === -1 ? null : lender;
}

/** Gives a custom-built cannon the base that its player chose. One that can't be loaded leaves the cannon's own. */
export async function setCustomBuildCannonPart(seat: SeatBase, kind: number, base: Node | null): Promise<void> {
  const data = CannonData.instance;
  const lender = data.getCannonIsCustomBuild(kind) ? lenderOf(seat, kind, Act445DiyEnum.PZ) : null;
  if (lender === null || lender === kind) return;
  const figure = await seat.load(data.getCustomBuildCannonInfoByID(lender).path, Prefab);
  const skeleton = base?.isValid ? base.getComponent(Skeleton) : null;
  if (!figure || !skeleton) return;
  skeleton.skeletonData = figure;
  skeleton.setAnimation(0, 'animation', true);
}
