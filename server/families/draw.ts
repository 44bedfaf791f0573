import type { Award } from '@game/common/data/props';
import type { Player } from '../accounts/Player';
import type { Kit } from '../feature';
import { answerWithAwards, multiplied, type Family } from './awards';

interface Draw extends Pick<Family, 'command'> {
  cost: readonly Award[];
  pool: readonly (Award & { weight: number })[];
}

/** A lottery. Its command's number says how many times to draw. */
export function draw(kit: Kit, { command, cost, pool }: Draw) {
  function roll(player: Player, times = 1): Award[] {
    player.wallet.take(...multiplied(cost, times));
    const won = Array.from({ length: times }, () => kit.world.dice.weighted(pool));
    player.wallet.give(...won);
    return won.map(({ id, count }) => ({ id, count }));
  }

  answerWithAwards(kit, command, roll);
  return { roll };
}
