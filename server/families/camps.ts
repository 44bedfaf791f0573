import { CAMPS } from '@game/common/data/provinces';
import type { Player } from '../accounts/Player';
import { Refusal } from '../core/Refusal';
import type { World } from '../core/World';

/** The camp for which a player fights in the plays of a turn's seasons; 0 until he has chosen one. */
export function campOf({ calendar }: World, { record: { camp } }: Player): number {
  return camp?.firstDay === calendar.seasonTurn().firstDay ? camp.id : 0;
}

export const campOfMadeUp = (userId: number): number => CAMPS[userId % CAMPS.length];

/** The camp of a real or a made-up player. */
export function campOfUser(world: World, userId: number): number {
  const player = world.accounts.withId(userId);
  return player ? campOf(world, player) : campOfMadeUp(userId);
}

/** Lets a player join a camp. If he never heard that he had joined, he may ask for the same one again. */
export function joinCamp(world: World, player: Player, camp: number): void {
  if (!CAMPS.some(it => it === camp)) throw new Refusal(Refusal.INVALID);
  if (![0, camp].includes(campOf(world, player))) throw new Refusal('您已加入阵营，本赛季不可更改');
  player.record.camp = { id: camp, firstDay: world.calendar.seasonTurn().firstDay };
}
