import { type Grid, playOut, type Round } from '@game/common/match3';
import type { Dice } from '../core/Dice';

interface Match3 {
  rows: number;
  columns: number;
  /** The first and the last kind of cell. */
  kinds: readonly [number, number];
  /** The fewest and the most rounds that make a good show. */
  rounds: readonly [number, number];
}

/** How often a new cell repeats the kind that dropped before it. Repeated kinds keep a chain going. */
const STREAK_CHANCE = 0.3;

/** Deals boards until one plays a game of the wanted length. */
export function dealMatch3(
  dice: Dice,
  { rows, columns, kinds, rounds: [least, most] }: Match3,
): { grid: Grid; rounds: Round[] } {
  let last = kinds[0];
  const anyKind = () => dice.integer(...kinds);
  const nextKind = () => (last = dice.between(0, 1) < STREAK_CHANCE ? last : anyKind());
  for (;;) {
    const grid = Array.from({ length: rows }, () => Array.from({ length: columns }, anyKind));
    const rounds = playOut(grid, nextKind);
    if (rounds.length >= least && rounds.length <= most) return { grid, rounds };
  }
}
