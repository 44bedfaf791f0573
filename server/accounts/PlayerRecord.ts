import { PropId } from '@game/common/data/props';
import type { Mail } from '../company/Post';
import type { Dated } from '../calendar/Calendar';
import type { TallyBook } from '../calendar/Tally';
import type { SealedPassword } from './password';

/** What the features remember, by feature. */
export type SavedStates = Record<string, Dated<object>>;

/** How far a player has come through the guides. */
export interface GuideRecord {
  /** Which of the two new-player guides the player has. */
  type: number;
  /** The last step that he has reported, or -1 when the guide is over. */
  step: number;
  /** The furthest step so far. Steps are repeated after a lost connection, but give their things only once. */
  furthest?: number;
  /** The groups of module steps and the prop guides that he has seen. */
  done: number[];
}

/** An account and the phone that is bound to it have a password each. */
export const passwordFor = (name: string, { account }: PlayerRecord) =>
  account === name ? 'password' : 'phonePassword';

/** Everything that is kept of a player between runs, as plain JSON. */
export interface PlayerRecord {
  id: number;
  account: string;
  password: SealedPassword;
  nickname: string;
  faceId: number;
  gender: number;
  /** How often the player has changed his nickname. */
  renames?: number;
  phone: string;
  /** The password for logging in with the bound phone number, which is then a second name of the account. */
  phonePassword?: SealedPassword;
  /** An operator demands that the player logs in only with a bound phone. */
  mustBindPhone?: boolean;
  /** The machine of the last login. While `isLockedToMachine` is set, the player can log in from no other. */
  machineId?: string;
  isLockedToMachine?: boolean;
  /** The code that the player must type to give props away. */
  safeCode?: SealedPassword;
  realNameVerified: boolean;
  /** An operator's decree: 2 demands a real name, 3 advises it. */
  realNameDemand?: number;
  frozen?: { frozenTime: string; frozenReason: string };
  /** The other accounts that are known to be this player's, and may be merged into this one. */
  mergeable?: string[];
  /** The calendar day on which the account was made. */
  joinedDay: number;
  /** The season that the player has chosen in place of the calendar's. It is forgotten when the turn ends. */
  season?: number;
  /** The camp that the player has chosen, and the first day of the seasons' turn for which it counts. */
  camp?: { id: number; firstDay: number };
  vip: number;
  /** All the money that the player has ever paid. */
  recharged: number;
  experience: number;
  cannonSkin: string;
  /** The cannon's multiple that the player chose last in each kind of room, by its `keyOf`. */
  multiples?: Record<number, number>;
  /** The server id of the hall's room that the player chose last. */
  hallRoom?: number;
  /** The ids of the real players with whom he sat last, the latest first. Two who list each other may be friends. */
  neighbours?: number[];
  /** The part ids of the cannon that the player has built, the barrel first. */
  customSkins: string[];
  /** How far the player is in the guides. Without this, every guide counts as done. */
  guide?: GuideRecord;
  /** The id of the wing that is worn. */
  wing?: string;
  /** When each granted cannon or wing runs out; 0 for never. */
  leases?: Record<string, number>;
  /** The stars of each cannon, by its id. */
  cannonStars?: Record<string, number>;
  bank: number;
  /** The count of each prop, by its id. The score is one of them. */
  props: Record<number, number>;
  /** The letters, the oldest first. */
  mails: Mail[];
  lastMailId: number;
  states: SavedStates;
  tally: TallyBook;
}

export type Identity = Pick<PlayerRecord, 'id' | 'account' | 'password' | 'nickname'> & Partial<PlayerRecord>;

export const STARTING_SCORE = 20_000;

export const newRecord = (identity: Identity): PlayerRecord => ({
  faceId: 1,
  gender: 1,
  phone: '',
  realNameVerified: false,
  joinedDay: 0,
  vip: 0,
  recharged: 0,
  experience: 0,
  cannonSkin: 'PT01',
  customSkins: [],
  bank: 0,
  props: {
    [PropId.SCORE]: STARTING_SCORE,
    [PropId.DIAMOND]: 50,
    [PropId.TICKET]: 100,
    [PropId.LOCK]: 5,
    [PropId.FREEZE]: 5,
  },
  mails: [],
  lastMailId: 0,
  states: {},
  tally: {},
  ...identity,
});
