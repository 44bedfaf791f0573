import type { Award } from '@game/common/data/props';
import type { Player } from '../accounts/Player';
import { Refusal } from '../core/Refusal';
import type { World } from '../core/World';

/** Why the player could do nothing with the goods, if that is so for each of them. Whatever uses a prop answers. */
export function obstacleTo({ hooks }: World, player: Player, goods: readonly Award[]): string | undefined {
  const obstacles = goods.map(({ id }) => {
    const answer: { obstacle?: string } = {};
    hooks.emit('oneMore', answer, player, id);
    return answer.obstacle;
  });
  return obstacles.includes(undefined) ? undefined : obstacles[0];
}

export const areUseless = (world: World, player: Player, goods: readonly Award[]): boolean =>
  obstacleTo(world, player, goods) !== undefined;

/** Before a payment: refuses what he could do nothing with. */
export function checkUse(world: World, player: Player, goods: readonly Award[]): void {
  const obstacle = obstacleTo(world, player, goods);
  if (obstacle) throw new Refusal(obstacle);
}
