import { SKILL_IDS as ID } from '@game/common/ids';
import type { Shot } from './Magazine';
import type { Seat } from './Seat';

export const FURY_POWER = 3;
/** The lasers, which hit the locked fish without bullets. */
export const LASERS = [ID.SKILL_DOUBLEPOWERFUL, ID.SKILL_FOURPOWERFUL];

/** While one of these skills runs, a shot costs and counts as so many. Only the strongest counts. */
const POWERS = new Map<number, number>([
  [ID.SKILL_ATTACKDOUBLE, 2],
  [ID.SKILL_ATTACKFURY, FURY_POWER],
  [ID.SKILL_DOUBLEPOWERFUL, 2],
  [ID.SKILL_FOURPOWERFUL, 4],
]);

const powerOf = (skillId: number) => POWERS.get(skillId) ?? 1;

/** Whether the seat has another skill, running or waiting, beside which this one adds nothing. */
export const isOutdone = (seat: Seat, skillId: number): boolean =>
  seat.room.world.rooms.skills.heldBy(seat).some(({ id }) => id !== skillId && powerOf(id) >= powerOf(skillId));

/** Raises a shot's power and price by the seat's running skills. */
export function empower(seat: Seat, shot: Shot): void {
  const strongest = Math.max(...seat.room.world.rooms.skills.runsOf(seat).map(({ rule }) => powerOf(rule.id)));
  // The client knows only the plain price, so a player's last beans buy a weaker shot rather than none.
  const power = Math.max(1, Math.min(strongest, Math.floor(seat.player.wallet.score / shot.multiple)));
  shot.power *= power;
  shot.price = shot.price.map(({ id, count }) => ({ id, count: count * power }));
}
