import { gameState } from './gameState';

/** The doors to rooms with terms of their own, each with the page of the hall that has it. */
export const DOOR_PAGES = {
  azureDragon: 'fourSymbols',
  roseFinch: 'fourSymbols',
  juniorSeason: 'season',
  seniorSeason: 'season',
  mecha: 'classic',
} as const;

export type Door = keyof typeof DOOR_PAGES;

/** What a room asks of a player who enters it. 0 asks for nothing. */
export interface RoomTerms {
  score?: number;
  vip?: number;
  /** The combat power. */
  power?: number;
}

export enum Entry {
  ScoreTooLow = 1,
  VipTooLow = 2,
  PowerTooLow = 3,
  Allowed = 4,
}

/** The first of the terms that the player misses. */
export function entryFor({ score = 0, vip = 0, power = 0 }: RoomTerms): Entry {
  const { serverScore, newUserMemberOrder, combatPowerValue } = gameState.userInfo;
  if (serverScore < score) return Entry.ScoreTooLow;
  if (newUserMemberOrder < vip) return Entry.VipTooLow;
  return combatPowerValue < power ? Entry.PowerTooLow : Entry.Allowed;
}
