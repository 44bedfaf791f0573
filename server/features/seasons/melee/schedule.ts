import { MeleePhase } from '@game/common/data/meleeHeroes';
import { MINUTE_MS } from '@game/common/days';

/** A day is a whole number of rounds. */
const ROUND_MS = 10 * MINUTE_MS;
const WAR_AT = 5 * MINUTE_MS;
/** For each phase, when it ends after the beginning of a round. */
const PHASES = [
  { phase: MeleePhase.TRAINING, until: 3 * MINUTE_MS },
  { phase: MeleePhase.LINE_UP, until: WAR_AT },
  { phase: MeleePhase.WAR, until: 6 * MINUTE_MS },
  { phase: MeleePhase.RESULT, until: ROUND_MS },
];

/** The running round and its phase. Rounds are short, so that every visitor can see a whole war. */
export function timesAt(now: number) {
  const [round, passed] = [Math.floor(now / ROUND_MS), now % ROUND_MS];
  const { phase, until } = PHASES.find(it => passed < it.until) ?? PHASES[0];
  const warAt = passed < WAR_AT ? WAR_AT : WAR_AT + ROUND_MS;
  const countsTo = phase === MeleePhase.WAR ? until : warAt;
  return { phase, round, msLeft: until - passed, secondsLeft: Math.ceil((countsTo - passed) / 1000) };
}
