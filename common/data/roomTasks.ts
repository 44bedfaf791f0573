export const NO_TASK = -1;

/** What a newbie task counts. The client tells only the score and the level from the rest. */
export enum TaskType {
  shots = 1,
  fish,
  prizeFish,
  score,
  level,
}

export enum ClaimResult {
  granted,
  unfinished,
  /** The server no longer counts the task: it has to be begun again. */
  lapsed,
}
