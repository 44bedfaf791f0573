import { type Award, PropId, score } from './props';

/** What is claimed of the challenges: everything, one task, or a week's progress. */
export const ChallengeClaim = { ALL: -1, TASK: 0, WEEK: 1 } as const;

/** What is claimed of the trials: everything, or one task. */
export const TrialClaim = { ALL: 0, TASK: 1 } as const;

/** How long an assistant stays for one payment. */
export const HIRE_DAYS = 7;

/** The assistants, by what each adds to. */
export enum Assistant {
  SUPPLY = 1,
  MERIT = 2,
  TRIALS = 3,
}

/** Stands for a prop's id among the prizes of a penalty kick. */
export const KICK_POOL = 0;
/** The weights are per cents. */
export const KICK_PRIZES: readonly (Award & { weight: number })[] = [
  { id: KICK_POOL, count: 1, weight: 0.17 },
  { ...score(30_000), weight: 23 },
  { id: PropId.DIAMOND, count: 10, weight: 23 },
  { id: PropId.BRASS_MISSILE, count: 1, weight: 23 },
  { id: PropId.FOURFOLD_LASER, count: 5, weight: 23 },
  { id: PropId.SILVER_MISSILE, count: 1, weight: 6.91 },
  { id: PropId.GOLD_MISSILE, count: 1, weight: 0.69 },
  { id: PropId.PLATINUM_MISSILE, count: 1, weight: 0.23 },
];
