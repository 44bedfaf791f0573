import type { Player } from '../accounts/Player';
import { HOUR_MS, startOfDay } from '../calendar/days';
import type { Occasion } from '../calendar/Occasion';
import type { World } from '../core/World';

/** What the tab shows. */
export const Phase = { TRAINING: 1, LINE_UP: 2, WAR: 3, RESULT: 4 };

const ROUND_DAYS = 2;
const WAR_AT = 44 * HOUR_MS;
/** By phase: when it ends, from the beginning of a round. */
const PHASES = [
  { phase: Phase.TRAINING, until: 20 * HOUR_MS },
  { phase: Phase.LINE_UP, until: WAR_AT },
  { phase: Phase.WAR, until: WAR_AT + HOUR_MS / 20 },
  { phase: Phase.RESULT, until: ROUND_DAYS * 24 * HOUR_MS },
];

/**
 * Each round lasts two days, with the war at eight on its second evening. The enemy is known a day before, because
 * clients ask for news only when no more than a day is left.
 */
export function timesOf(world: World, season: Occasion, player: Player) {
  const day = season.dayOf(player) - 1;
  const round = Math.floor(day / ROUND_DAYS);
  const beginsAt = startOfDay(world.today() - (day % ROUND_DAYS));
  const passed = world.clock.now() - beginsAt;
  const { phase, until } = PHASES.find(it => passed < it.until) ?? PHASES[0];
  const warAt = passed < WAR_AT ? WAR_AT : WAR_AT + ROUND_DAYS * 24 * HOUR_MS;
  const countsTo = phase === Phase.WAR ? until : warAt;
  return {
    phase,
    round,
    isWarDay: day % ROUND_DAYS === ROUND_DAYS - 1,
    endsAt: beginsAt + until,
    secondsLeft: Math.ceil((countsTo - passed) / 1000),
  };
}
