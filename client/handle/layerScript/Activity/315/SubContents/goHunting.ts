import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, isInRoom } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { ANY_PURCHASE } from '@game/common/data/jumps';
import { PropId } from '@game/common/data/props';

const ARENA = -2;
const MALL = -3;
/** The jump codes that a bounty may name: four rooms, the four-symbols rooms, arena, sign-in, a page of the centre, and the mall. */
const PLACES = [1, 2, 3, 4, 13, 14, ARENA, -4, -7, ANY_PURCHASE];

/** Goes where a bounty is hunted. The view closes, except where a room's player is told about the arena. */
export function goHunting(place: number): void {
  const staysOpen = place === ARENA && isInRoom();
  // Elsewhere this jump code may offer the first recharge instead, where the packs of a bounty aren't sold.
  if (place === MALL) GameUtil.openMallFor(PropId.SCORE);
  else if (PLACES.includes(place) && !GameUtil.gotoRoom(place)) return;
  if (!staysOpen) closeViews(ViewConstantVals.ACTIVITY_315);
}
