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

/** How a pack stands that opens lines of a pass. */
export enum PackState {
  BOUGHT,
  ON_SALE,
  RULED_OUT,
}

/** How a day of a sign-in stands. */
export enum SignState {
  NOT_YET,
  CLAIMABLE,
  CLAIMED,
  /** It can be made up for. */
  MISSED,
  /** It can be signed in advance. */
  AHEAD,
}

/** How a day is signed. */
export enum SignKind {
  ON_TIME = 1,
  LATE,
  EARLY,
}

/** How a day is signed that has this `SignState`. */
export const SIGN_KINDS: Partial<Record<number, SignKind>> = {
  [SignState.CLAIMABLE]: SignKind.ON_TIME,
  [SignState.MISSED]: SignKind.LATE,
  [SignState.AHEAD]: SignKind.EARLY,
};
