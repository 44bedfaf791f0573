import type { Player } from '../accounts/Player';
import type { Kit } from '../feature';
import { ROBOT_NAMES } from '../room/robotNames';

interface Rank {
  measure(player: Player): number;
  /** Values of made-up rivals, so that a board is never bare. */
  rivals?: readonly number[];
  size?: number;
}

/** A leader board over all accounts. Boards differ too much in their messages to share a command. */
export function rank(kit: Kit, { measure, rivals = [], size = 50 }: Rank) {
  const madeUp = rivals.map((value, i) => ({ userId: -1 - i, nickname: ROBOT_NAMES[i % ROBOT_NAMES.length], value }));
  const rowOf = (player: Player) => ({ userId: player.id, nickname: player.record.nickname, value: measure(player) });

  /** `own` is missing for a player who has no value yet. */
  return (player: Player) => {
    const rows = [...madeUp, ...kit.world.accounts.players.map(rowOf)]
      .filter(row => row.value > 0)
      .sort((a, b) => b.value - a.value)
      .map((row, i) => ({ ...row, rank: i + 1 }));
    return { top: rows.slice(0, size), own: rows.find(row => row.userId === player.id) };
  };
}
