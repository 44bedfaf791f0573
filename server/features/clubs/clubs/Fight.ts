import type { Award } from '@game/common/data/props';
import type { Profile } from '../../../company/Profile';
import type { World } from '../../../core/World';
import type { Span } from './hours';

export const UNRANKED = -1;
/** The share of the boss's blood that the made-up fighters take by the end. Without a real player it survives. */
const MADE_UP_SHARE = 0.7;

export interface Standing extends Profile {
  rank: number;
  damage: number;
}

/** A line of the boards and of the end lists. */
export const lineOf = ({ rank, nickname, damage }: Standing) => ({ rank, nickname, damageScore: damage });

/** The highest damage first, each with its rank. Who has dealt none is left out. */
export const ranked = <Entry extends { damage: number }>(entries: readonly Entry[]): (Entry & { rank: number })[] =>
  entries
    .filter(({ damage }) => damage > 0)
    .sort((a, b) => b.damage - a.damage)
    .map((entry, index) => ({ ...entry, rank: index + 1 }));

/** One fight with a boss. Its blood is the same at all tables. */
export class Fight {
  /** Set when it is over. */
  outcome?: 'killed' | 'escaped';
  killerId?: number;
  /** What each player has won, once it is over. */
  readonly prizes = new Map<number, readonly Award[]>();

  private readonly damages = new Map<number, number>();
  /** What each made-up fighter will have dealt by the end. */
  private readonly goals: Map<number, number>;

  constructor(
    private readonly world: World,
    readonly span: Span,
    readonly totalBlood: number,
    readonly madeUpIds: readonly number[],
  ) {
    const zeal = madeUpIds.map(() => world.dice.between(0.3, 1) ** 3);
    const unit = (MADE_UP_SHARE * totalBlood) / zeal.reduce((sum, each) => sum + each, 0);
    this.goals = new Map(madeUpIds.map((userId, index) => [userId, zeal[index] * unit]));
  }

  get leftBlood(): number {
    return [...this.damages.values()].reduce((blood, damage) => blood - damage, this.totalBlood);
  }

  get secondsLeft(): number {
    return Math.max(0, (this.span.endsAt - this.world.clock.now()) / 1000);
  }

  get seconds(): number {
    return (this.world.clock.now() - this.span.beginsAt) / 1000;
  }

  get standings(): Standing[] {
    return ranked([...this.damages.keys()].flatMap(userId => this.entryOf(userId) ?? []));
  }

  damageOf(userId: number): number {
    return this.damages.get(userId) ?? 0;
  }

  /** Gives the damage that counted: no more than the blood that was left. */
  wound(userId: number, damage: number): number {
    const dealt = Math.min(Math.round(damage), this.leftBlood);
    if (dealt <= 0) return 0;
    this.damages.set(userId, this.damageOf(userId) + dealt);
    if (this.leftBlood === 0) this.killerId = userId;
    return dealt;
  }

  /** Brings the made-up fighters up to the clock. They begin fiercely, so that the board is a contest at once. */
  letMadeUpFight(): void {
    const progress = Math.sqrt(this.seconds / (this.seconds + this.secondsLeft));
    for (const [userId, goal] of this.goals) this.wound(userId, goal * progress - this.damageOf(userId));
  }

  private entryOf(userId: number) {
    const profile = this.world.company.find(userId);
    return profile && { ...profile, damage: this.damageOf(userId) };
  }
}
