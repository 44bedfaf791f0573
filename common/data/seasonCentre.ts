/** The codes of the pages in a season's centre. */

/** A week's tasks: under way, without or with something to claim, or still to be unlocked. */
export enum SeasonChallengeWeekTaskState {
  UNDERWAY_NO_REDPOINT = 1,
  UNDERWAY_HAVE_REDPOINT,
  LOCK,
}

/** The state of the award for all tasks of a week. */
export const WeekAwardState = { UNDER_WAY: 1, CLAIMABLE: 2, CLAIMED: 3 } as const;

/** The state of what the shops sell. Only the VIP pack is ever claimable. */
export const SaleState = { CLAIMABLE: 0, ON_SALE: 1, FINISHED: 2, LOCKED: 3 } as const;

/** The state of a pack that opens or advances a line of the pass. */
export const PassPackState = { ON_SALE: 1, NOT_YET: 2, BOUGHT: 3 } as const;

/** The grades of the rank, from the lowest up. */
export const Grade = { BRONZE: 5, SILVER: 1, GOLD: 2, DIAMOND: 3, KING: 4 } as const;

/** What a fish adds to the ranking that is caught in the season's rooms. */
export const RANK_POINTS_PER_CATCH = 10;

/** How a player stands to the list of a grade. */
export const RankState = { LISTED: 0, BELOW: -1, UNLISTED: 1, ABOVE: 2 } as const;

/** How often something is sold. */
export const LimitType = { DAY: 0, WEEK: 1, SEASON: 2 } as const;
