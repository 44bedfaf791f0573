import { CodePurpose } from '@game/common/data/verifyCode';
import { Declarations } from '@game/common/Declarations';
import { Accounts } from '../accounts/Accounts';
import type { Hasher } from '../accounts/password';
import type { PlayerRecord, SavedStates } from '../accounts/PlayerRecord';
import { VerificationCodes } from '../accounts/VerificationCodes';
import { Clubs } from '../features/clubs/clubs/Clubs';
import { Company } from '../company/Company';
import { Post } from '../company/Post';
import { Calendar } from '../calendar/Calendar';
import { Tally } from '../calendar/Tally';
import { Drops } from '../families/Drops';
import { Mall } from '../families/Mall';
import { Parlours } from '../room/Parlour';
import { Rooms } from '../room/Rooms';
import { Scenarios } from '../scenarios/Scenarios';
import { Dice } from './Dice';
import type { Clock, Log, Random } from './environment';
import { Faults } from './Faults';
import { Hooks } from './Hooks';
import { LeapingClock } from './LeapingClock';
import type { Session } from './Session';
import { Timers } from './Timers';

export interface WorldOptions {
  clock: Clock;
  random: Random;
  log?: Log;
  /** The accounts that an earlier run has saved. */
  records?: PlayerRecord[];
  /** What the features of an earlier run remembered apart from any account. */
  sharedStates?: SavedStates;
  /** Delivers a verification code. Without it nobody can register by phone. */
  sendSms?: (phone: string, code: string) => void;
  /** Hashes passwords elsewhere. Without this they are hashed on the spot. */
  hasher?: Hasher;
  /** With false, a free chair stays empty, and nobody made up takes part in events and clubs. */
  robots?: boolean;
  /** With false, the sea stays empty but for the fish that a test releases. */
  director?: boolean;
}

/** Everything that one running server holds and its features share. */
export class World {
  readonly clock: LeapingClock;
  readonly log: Log;
  readonly dice: Dice;
  readonly hooks: Hooks;
  readonly timers: Timers;
  readonly accounts: Accounts;
  readonly rooms: Rooms;
  readonly parlours = new Parlours();
  readonly post: Post;
  readonly sharedStates: SavedStates;
  readonly company = new Company(this);
  readonly clubs = new Clubs(this);
  readonly calendar: Calendar;
  readonly tally = new Tally(this);
  readonly mall = new Mall(this);
  readonly drops = new Drops(this);
  readonly scenarios = new Scenarios(this);
  readonly systemConfigs = new Declarations<object>('system configuration');
  /** The verification codes of each `CodePurpose`: one that was sent for one purpose serves no other. */
  readonly codes: Readonly<Record<number, VerificationCodes>> = Object.fromEntries(
    Object.values(CodePurpose).map(purpose => [purpose, new VerificationCodes(this)]),
  );
  readonly faults = new Faults();
  readonly sessions = new Set<Session>();

  constructor(readonly options: WorldOptions) {
    this.clock = new LeapingClock(options.clock);
    this.log = options.log ?? console;
    this.dice = new Dice(options.random);
    this.hooks = new Hooks(this.log);
    this.timers = new Timers(this);
    this.sharedStates = options.sharedStates ?? {};
    this.calendar = new Calendar(this);
    this.hooks.on('register', ({ record }) => (record.joinedDay = this.today()));
    this.accounts = new Accounts(this.hooks, options.records ?? []);
    this.rooms = new Rooms(this);
    this.post = new Post(this.clock);
  }

  /** The number of the calendar day. */
  today(): number {
    return this.calendar.today();
  }

  /** Cuts every socket, or that of one account. */
  dropSockets(account?: string): void {
    for (const session of this.sessions) {
      if (account === undefined || session.player?.record.account === account) session.drop();
    }
  }
}
