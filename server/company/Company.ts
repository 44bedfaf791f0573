import { LAST_HEAD } from '@game/common/data/heads';
import { Dice } from '../core/Dice';
import type { Timer } from '../core/environment';
import type { World } from '../core/World';
import { NICKNAMES } from './names';
import { profileOf, type Profile } from './Profile';

/** The ids of made-up players, far above those of accounts. */
const FIRST_ID = 900_001;
const THINKING_MS = [2000, 5000] as const;

const MADE_UP: readonly Profile[] = NICKNAMES.map((nickname, serial) => {
  const dice = Dice.seeded(nickname);
  const faceId = dice.integer(1, LAST_HEAD);
  const level = dice.integer(6, 70);
  const vip = dice.integer(0, Math.floor(level / 8));
  return { userId: FIRST_ID + serial, nickname, faceId, avatar: `${faceId}`, gender: dice.integer(0, 1), level, vip };
});

/** How the made-up players do on one board. */
export interface Field {
  count: number;
  /** About what the first and the last of them reach. */
  best: number;
  least: number;
  /** Which made-up players may be among them. Without this, all may. */
  among?(profile: Profile): boolean;
}

/**
 * The made-up players who fill boards, clubs and auctions. What they do follows from a topic and a period, which is
 * today unless said. So nothing of it is saved, and yesterday's board can still be shown.
 */
export class Company {
  readonly all = MADE_UP;

  constructor(private readonly world: World) {}

  isMadeUp(userId: number): boolean {
    return userId - FIRST_ID in MADE_UP;
  }

  /** The player with that id, real or made up. */
  find(userId: number): Profile | undefined {
    const player = this.world.accounts.withId(userId);
    return player ? profileOf(player) : MADE_UP[userId - FIRST_ID];
  }

  /** Dice that fall the same way whenever they are asked for with this topic and period. */
  dice(topic: string, period = this.world.today()): Dice {
    return Dice.seeded(`${topic} ${period}`);
  }

  /** So many different players. For a higher count, others are added at the end. */
  some(topic: string, count: number, period?: number, among?: Field['among']): Profile[] {
    const all = among ? MADE_UP.filter(among) : MADE_UP;
    return this.dice(topic, period).shuffled(all).slice(0, count);
  }

  /** Players with what they have scored, given or bid, the best first: few near the top and many near the bottom. */
  rivals(topic: string, { count, best, least, among }: Field, period?: number): (Profile & { value: number })[] {
    const dice = this.dice(`${topic} values`, period);
    return this.some(topic, count, period, among).map((profile, place) => {
      const depth = (place + dice.between(0, 0.9)) / count;
      return { ...profile, value: Math.round(least + (best - least) * (1 - depth) ** 3) };
    });
  }

  /** Acts after some seconds, as a person would. */
  answer(act: () => void): Timer {
    return this.world.timers.after(this.world.dice.between(...THINKING_MS), act);
  }
}
