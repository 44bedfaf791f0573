import { wingIdOf, WINGS } from '@game/common/data/wings';
import type { Player } from '../accounts/Player';
import type { World } from '../core/World';
import { grant } from './wardrobe';

/** The player's combat power, as it was last summed. */
export const powerOf = ({ tally }: World, player: Player): number => tally.count(player, 'life', 'power.value');

/** Gives the player more combat power than anything asks for. Scenarios call this. */
export function makeMighty(world: World, player: Player): void {
  for (const { kind } of WINGS) grant(world, player, wingIdOf(kind));
}
