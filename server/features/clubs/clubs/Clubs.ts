import { CLUB_INTRODUCTION } from '@game/common/data/clubs';
import type { Player } from '../../../accounts/Player';
import { Refusal } from '../../../core/Refusal';
import type { World } from '../../../core/World';
import { Club, type ClubRecord } from './Club';
import { type Span, worldBossHours } from './hours';
import { foundMadeUpClubs } from './madeUp';

/** The server ids of the clubs' rooms, as welfare rows and start alerts name them. Each room's own feature opens it. */
export const ClubRoom = { FISHERY: 801, BOSS_WAR: 802, WORLD_BOSS: 803 } as const;

const FIRST_ID = 8001;

/** A player's two club currencies. They stay with him when he changes clubs. */
export interface Purse {
  contribution: number;
  tickets: number;
}

interface Register {
  records: ClubRecord[];
  purses: Record<number, Purse>;
  /** The end of the last evening on which the world boss was fought. */
  worldBossGoneUntil?: number;
}

/** All clubs. They are saved with the world, and the made-up ones are founded when somebody first asks. */
export class Clubs {
  private clubs?: Club[];

  constructor(private readonly world: World) {}

  get all(): Club[] {
    // This settles a week that has passed, before anything counts for the next.
    this.world.today();
    if (!this.clubs) {
      this.clubs = this.register.records.map(record => new Club(this.world, record));
      if (this.clubs.length === 0) foundMadeUpClubs(this.world);
    }
    return this.clubs;
  }

  /** The clubs in the order in which they are offered: first those that a player leads, and last the full ones. */
  get onOffer(): Club[] {
    const placeOf = ({ isFull, isLedByPlayer }: Club) => (isFull ? 2 : Number(!isLedByPlayer));
    return this.all.toSorted((a, b) => placeOf(a) - placeOf(b));
  }

  /** The evening on which a player can still fight the world boss. Once he has fallen, that is the next one. */
  get openWorldBossHours(): Span {
    return worldBossHours(Math.max(this.world.clock.now(), this.register.worldBossGoneUntil ?? 0));
  }

  endWorldBoss({ endsAt }: Span): void {
    this.register.worldBossGoneUntil = endsAt;
  }

  /** The club of a real or a made-up player. */
  of(userId: number): Club | undefined {
    return this.all.find(club => club.memberWith(userId));
  }

  /** The player's club. A player without one is refused. */
  require(player: Player): Club {
    const club = this.of(player.id);
    if (!club) throw new Refusal('您当前没有俱乐部，请先加入');
    return club;
  }

  ledBy(player: Player): Club {
    const club = this.require(player);
    if (club.record.chairmanId !== player.id) throw new Refusal('只有会长可以操作');
    return club;
  }

  purseOf(userId: number): Purse {
    return (this.register.purses[userId] ??= { contribution: 0, tickets: 0 });
  }

  found(chairmanId: number, name: string, notice = CLUB_INTRODUCTION): Club {
    const club = new Club(this.world, {
      id: FIRST_ID + this.all.length,
      name,
      notice,
      chairmanId,
      admitsAtOnce: false,
      levels: {},
      activity: 0,
      activityYesterday: 0,
      funds: 0,
      stones: 0,
      members: [],
      applicantIds: [],
      log: [],
      chat: [],
      summonsThisWeek: 0,
    });
    this.register.records.push(club.record);
    this.all.push(club);
    club.admit(chairmanId);
    return club;
  }

  private get register(): Register {
    const empty: Register = { records: [], purses: {} };
    return (this.world.sharedStates.clubs ??= { day: 0, value: empty }).value as Register;
  }
}
