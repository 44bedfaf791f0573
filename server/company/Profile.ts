import type { Player } from '../accounts/Player';

/** What others see of a player, real or made up. */
export interface Profile {
  readonly userId: number;
  readonly nickname: string;
  readonly faceId: number;
  /** The face id as a text, which boards and lists send. */
  readonly avatar: string;
  readonly gender: number;
  readonly level: number;
  readonly vip: number;
}

export function profileOf({ record: { id, nickname, faceId, gender, vip }, level }: Player): Profile {
  return { userId: id, nickname, faceId, avatar: `${faceId}`, gender, level, vip };
}
