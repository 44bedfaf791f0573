/** How far a thing is that can be claimed once: a task, a milestone, the reward of a level. */

/** As most messages say it. */
export enum ClaimStatus {
  CLAIMABLE = 1,
  UNFINISHED,
  CLAIMED,
}

/** The same on the pages that count from 0. */
export enum TaskState {
  Unfinished = 0,
  Collectable = 1,
  Collected = 2,
}

/** The state of a pass level's award, whose line may be locked. */
export enum BATTLEPASSENUM {
  CAN = 1,
  NOT = 2,
  GET = 3,
  CAN_LOCK = 4,
  NOT_LOCK = 5,
}
