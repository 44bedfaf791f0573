import { SKILL_IDS as ID } from '@game/common/ids';
import type { Shot } from './Magazine';
import type { Seat } from './Seat';

export const FURY_POWER = 3;

/** While one of these runs, a shot costs and counts as so many. The strongest holds. */
const POWERS = new Map<number, number>([
  [ID.SKILL_ATTACKDOUBLE, 2],
  [ID.SKILL_ATTACKFURY, FURY_POWER],
  [ID.SKILL_DOUBLEPOWERFUL, 2],
  [ID.SKILL_FOURPOWERFUL, 4],
]);

const powerOf = (skillId: number) => POWERS.get(skillId) ?? 1;

const runningPower = (seat: Seat) =>
  Math.max(...seat.room.world.rooms.skills.runsOf(seat).map(({ rule }) => powerOf(rule.id)));

/** Whether a stronger skill runs, beside which this one would add nothing. */
export const isOutdone = (seat: Seat, skillId: number): boolean => runningPower(seat) > powerOf(skillId);

/** Raises a shot's power and price by the seat's running skills. */
export function empower(seat: Seat, shot: Shot): void {
  const strongest = runningPower(seat);
  // The client knows only the plain price, so the last beans buy a weaker shot rather than none.
  const power = Math.max(1, Math.min(strongest, Math.floor(seat.player.wallet.score / shot.multiple)));
  shot.power *= power;
  shot.price = shot.price.map(({ id, count }) => ({ id, count: count * power }));
}
