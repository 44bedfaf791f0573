import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, isInRoom } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

const ARENA = -2;
/** Of all jump codes, those that a bounty may name: four rooms, the four-symbols rooms, arena, mall, sign-in, and a page of the centre. */
const PLACES = [1, 2, 3, 4, 13, 14, ARENA, -3, -4, -7];

/** Goes where a bounty is hunted. The view closes, except where a room's player is told about the arena. */
export function goHunting(place: number): void {
  const staysOpen = place === ARENA && isInRoom();
  if (PLACES.includes(place)) GameUtil.gotoRoom(place);
  if (!staysOpen) closeViews(ViewConstantVals.ACTIVITY_315);
}
