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

/** The `TaskState` for each `ClaimStatus`. */
export const TASK_STATES: Readonly<Record<ClaimStatus, TaskState> & Partial<Record<number, TaskState>>> = {
  [ClaimStatus.CLAIMABLE]: TaskState.Collectable,
  [ClaimStatus.UNFINISHED]: TaskState.Unfinished,
  [ClaimStatus.CLAIMED]: TaskState.Collected,
};

/** A status that isn't known counts as unfinished. */
export const taskStateOf = (status: number): TaskState => TASK_STATES[status] ?? TaskState.Unfinished;

/** The state of a pass level's award, whose line may be locked. */
export enum PassState {
  CAN = 1,
  NOT = 2,
  GET = 3,
  CAN_LOCK = 4,
  NOT_LOCK = 5,
}

/** The state of a pack that opens lines of a pass. */
export enum PackState {
  BOUGHT,
  ON_SALE,
  RULED_OUT,
}

/** The state of a day of a sign-in. */
export enum SignState {
  NOT_YET,
  CLAIMABLE,
  CLAIMED,
  /** The player has missed the day, and can make up for it. */
  MISSED,
  /** The day is still to come, and the player can sign for it in advance. */
  AHEAD,
}

/** How a day is signed. */
export enum SignKind {
  ON_TIME = 1,
  LATE,
  EARLY,
}

/** How a day with this `SignState` is signed. */
export const SIGN_KINDS: Partial<Record<number, SignKind>> = {
  [SignState.CLAIMABLE]: SignKind.ON_TIME,
  [SignState.MISSED]: SignKind.LATE,
  [SignState.AHEAD]: SignKind.EARLY,
};
