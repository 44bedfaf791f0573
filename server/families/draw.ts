import type { Award } from '@game/common/data/props';
import type { Player } from '../accounts/Player';
import type { Kit } from '../feature';
import { MOST_AT_ONCE, multiplied } from './awards';

interface Draw {
  cost: Award | readonly Award[];
  pool: readonly (Award & { weight: number })[];
}

/** A lottery. */
export function draw(kit: Kit, { cost, pool }: Draw) {
  /** Takes the price, and returns the prizes, each with its index in the pool, where a wheel must stop. */
  function play(player: Player, times = 1): (Award & { index: number })[] {
    player.wallet.take(...multiplied(cost, times));
    const won = Array.from({ length: times }, () => kit.world.dice.weighted(pool));
    return won.map(prize => ({ id: prize.id, count: prize.count, index: pool.indexOf(prize) }));
  }

  function roll(player: Player, times = 1) {
    const won = play(player, times);
    player.wallet.give(...won);
    return won;
  }

  /** Draws as often as the player can pay for. A player who can't pay for one draw is refused. */
  function rollAll(player: Player) {
    const affordable = [cost].flat().map(({ id, count }) => Math.floor(player.wallet.count(id) / count));
    return roll(player, Math.max(1, Math.min(MOST_AT_ONCE, ...affordable)));
  }

  return { play, roll, rollAll };
}
