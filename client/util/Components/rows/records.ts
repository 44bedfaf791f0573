import type { Award } from '@game/common/proto';

/** What the task rows read of the server's many task messages. */
export interface TaskRecord {
  /** The name may hold marked numbers and amounts of money. */
  name: string;
  doneCount: number;
  needCount: number;
  awards?: readonly Award[];
  /** A `GameTaskCommonState`. */
  status: number;
  /** The jump code of the place where it is done. */
  roomId?: number;
}

/** What the rank row reads. The messages differ in what they call the name and the score. */
export interface RankRecord {
  /** Negative for a player who is not on the list. */
  rank: number;
  nick?: string;
  nickname?: string;
  score?: number;
  points?: number;
  val?: number;
  awards?: readonly Award[];
  nobleLv?: number;
}
