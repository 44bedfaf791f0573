import { PropId } from '@game/common/data/props';
import type { Mail } from '../company/Post';
import type { Dated } from '../calendar/Calendar';
import type { TallyBook } from '../calendar/Tally';
import type { SealedPassword } from './password';

/** What features remember, by feature. */
export type SavedStates = Record<string, Dated<object>>;

/** How far a player has come through the guides. */
export interface GuideRecord {
  /** Which of the two new-player guides is his. */
  type: number;
  /** Its last reported step, or -1 once it is over. */
  step: number;
  /** Steps are repeated after a lost connection; what they give is given once. */
  furthest?: number;
  /** The groups of module steps and the prop guides that he has seen. */
  done: number[];
}

/** An account and the phone that is bound to it have a password each. */
export const passwordFor = (name: string, { account }: PlayerRecord) =>
  account === name ? 'password' : 'phonePassword';

/** All that is kept of a player between runs. Plain JSON. */
export interface PlayerRecord {
  id: number;
  account: string;
  password: SealedPassword;
  nickname: string;
  faceId: number;
  gender: number;
  /** How often he has changed the nickname. */
  renames?: number;
  phone: string;
  /** With it, the bound phone number serves as a second name of the account. */
  phonePassword?: SealedPassword;
  /** An operator has decreed that he logs in only with a bound phone. */
  mustBindPhone?: boolean;
  /** The machine of the last login. While he is locked to it, no other may log in. */
  machineId?: string;
  isLockedToMachine?: boolean;
  /** What he must type to give props away. */
  safeCode?: SealedPassword;
  realNameVerified: boolean;
  /** What an operator has decreed: 2 demands a real name, 3 advises it. */
  realNameDemand?: number;
  frozen?: { frozenTime: string; frozenReason: string };
  /** The other accounts that are known to be this player's, and may be merged into this one. */
  mergeable?: string[];
  /** The calendar day on which the account was made. */
  joinedDay: number;
  /** The season that the player has chosen over the calendar's. */
  season?: number;
  /** Those that he has left in the present turn, whose ranks are still to be paid. */
  leftSeasons?: number[];
  /** The camp that he has chosen, and the season's run for which it counts. */
  camp?: { id: number; run: string };
  vip: number;
  /** All the money ever paid. */
  recharged: number;
  experience: number;
  cannonSkin: string;
  /** The cannon's multiple that he has chosen last in each kind of room, by its `keyOf`. */
  multiples?: Record<number, number>;
  /** The server id of the hall's room that he has chosen last. */
  hallRoom?: number;
  /** The ids of the real players whom he sat with last, the latest first. Who have each other there are perhaps friends. */
  neighbours?: number[];
  /** The part ids of the cannon that the player has built, the barrel first. */
  customSkins: string[];
  /** Without it, every guide counts as done. */
  guide?: GuideRecord;
  /** The id of the wing that is worn. */
  wing?: string;
  /** When each granted cannon or wing runs out; 0 for never. */
  leases?: Record<string, number>;
  /** By cannon id. */
  cannonStars?: Record<string, number>;
  bank: number;
  /** Prop id → count, the score included. */
  props: Record<number, number>;
  /** The oldest first. */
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
