/** What client and server both know of the league. */

/** What is claimed of the challenges: everything, one task, or a week's progress. */
export const ChallengeClaim = { ALL: -1, TASK: 0, WEEK: 1 } as const;

/** The same of the trials. */
export const TrialClaim = { ALL: 0, TASK: 1 } as const;

/** How long an assistant stays for one payment. */
export const HIRE_DAYS = 7;

/** By what each of them adds to. */
export enum Assistant {
  SUPPLY = 1,
  MERIT = 2,
  TRIALS = 3,
}
