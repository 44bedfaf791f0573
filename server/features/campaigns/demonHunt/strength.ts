import type { Player } from '../../../accounts/Player';
import { drain } from '../../../families/leftovers';
import type { Kit } from '../../../feature';

export const FULL_STRENGTH = 100;
export const MINUTES_A_POINT = 5;
const POINT_MS = MINUTES_A_POINT * 60_000;

export type Strength = ReturnType<typeof strength>;

/** Strength comes back point by point until it is full. What a player buys may go beyond that. */
export function strength(kit: Kit) {
  const { clock } = kit.world;
  const stateOf = kit.state(() => ({ held: FULL_STRENGTH, countedAt: 0 }), { key: 'strength' });
  const boughtOf = kit.state(() => ({ left: 0 }), { key: 'boughtStrength' });

  function recovered(player: Player) {
    const state = stateOf(player);
    const gained = Math.max(0, Math.floor((clock.now() - state.countedAt) / POINT_MS));
    if (state.held < FULL_STRENGTH) state.held = Math.min(FULL_STRENGTH, state.held + gained);
    state.countedAt = state.held < FULL_STRENGTH ? state.countedAt + gained * POINT_MS : clock.now();
    return state;
  }

  /** The seconds until the next point, and until the strength is full. Both are 0 when it is full. */
  function waitsOf(player: Player): [next: number, all: number] {
    const { held, countedAt } = recovered(player);
    const secondsFor = (points: number) => Math.ceil((countedAt + points * POINT_MS - clock.now()) / 1000);
    return held < FULL_STRENGTH ? [secondsFor(1), secondsFor(FULL_STRENGTH - held)] : [0, 0];
  }

  return {
    of: (player: Player) => recovered(player).held,
    buy(player: Player, amount: number): void {
      recovered(player).held += amount;
      boughtOf(player).left += amount;
    },
    /** Strength that comes back by itself is spent before what was bought. */
    spend(player: Player, amount: number): void {
      const left = (recovered(player).held -= amount);
      boughtOf(player).left = Math.min(boughtOf(player).left, left);
    },
    /** Returns the strength that was bought and never spent, and forgets it. */
    drainBought: (player: Player) => drain(boughtOf(player), 'left'),
    waitsOf,
  };
}
