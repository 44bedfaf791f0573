import type { Award } from '@game/common/data/props';
import type { Profile } from '../../../company/Profile';
import type { World } from '../../../core/World';
import { SharedBlood } from '../../../families/SharedBlood';
import type { Span } from './hours';

export const UNRANKED = -1;
/** The share of the boss's blood that made-up fighters take by the end. Without a real player, the boss survives. */
const MADE_UP_SHARE = 0.7;

export interface Standing extends Profile {
  rank: number;
  damage: number;
}

/** A line of the boards and of the end lists. */
export const lineOf = ({ rank, nickname, damage }: Standing) => ({ rank, nickname, damageScore: damage });

/** The entries with their ranks, the highest damage first. Those without damage are left out. */
export const ranked = <Entry extends { damage: number }>(entries: readonly Entry[]): (Entry & { rank: number })[] =>
  entries
    .filter(({ damage }) => damage > 0)
    .sort((a, b) => b.damage - a.damage)
    .map((entry, index) => ({ ...entry, rank: index + 1 }));

/** A fight as it is saved. After a restart, the server goes on with it. */
export interface FightRecord {
  span: Span;
  /** Set when the fight is over. */
  outcome?: 'killed' | 'escaped';
  /** The real player who has wounded the boss last. */
  killerId?: number;
  /** By user id, like `goals` and `chests`. */
  damages: Record<number, number>;
  /** What each made-up fighter will have dealt by the end. */
  goals: Record<number, number>;
  /** The chests that each player has opened. */
  chests: Record<number, number[]>;
}

export function newFight({ dice }: World, span: Span, totalBlood: number, madeUpIds: readonly number[]): FightRecord {
  const zeal = madeUpIds.map(() => dice.between(0.3, 1) ** 3);
  const unit = (MADE_UP_SHARE * totalBlood) / zeal.reduce((sum, each) => sum + each, 0);
  const goals = Object.fromEntries(madeUpIds.map((userId, index) => [userId, zeal[index] * unit]));
  return { span, damages: {}, goals, chests: {} };
}

/** One fight with a boss, whose blood is the same at all tables. */
export class Fight {
  /** What each player has won, once it is over. */
  readonly prizes = new Map<number, readonly Award[]>();
  readonly blood: SharedBlood;
  /** The sum of the record's damages, kept because every wound asks for what is left. */
  private wounds: number;

  constructor(
    private readonly world: World,
    readonly totalBlood: number,
    private readonly record: FightRecord,
  ) {
    this.blood = new SharedBlood(world.clock, totalBlood, record.span.beginsAt);
    this.wounds = Object.values(record.damages).reduce((sum, damage) => sum + damage, 0);
  }

  get span(): Span {
    return this.record.span;
  }

  get outcome(): FightRecord['outcome'] {
    return this.record.outcome;
  }

  get killerId(): number | undefined {
    return this.outcome === 'killed' ? this.record.killerId : undefined;
  }

  get madeUpIds(): number[] {
    return Object.keys(this.record.goals).map(Number);
  }

  get leftBlood(): number {
    return this.blood.leftAfter(this.wounds);
  }

  get secondsLeft(): number {
    return Math.max(0, (this.span.endsAt - this.world.clock.now()) / 1000);
  }

  get seconds(): number {
    return (this.world.clock.now() - this.span.beginsAt) / 1000;
  }

  get standings(): Standing[] {
    return ranked(Object.keys(this.record.damages).flatMap(userId => this.entryOf(Number(userId)) ?? []));
  }

  damageOf(userId: number): number {
    return this.record.damages[userId] ?? 0;
  }

  /** The list of the chests that the player has opened, to be added to. */
  chestsOf(userId: number): number[] {
    return (this.record.chests[userId] ??= []);
  }

  /** Ends the fight. It is won if the boss has no blood left. */
  end(): void {
    this.record.outcome = this.leftBlood === 0 ? 'killed' : 'escaped';
  }

  /** Books a wound, and returns the damage in whole numbers. */
  wound(userId: number, force: number): number {
    this.record.killerId = userId;
    return this.book(userId, force);
  }

  /** Books what the made-up fighters have dealt by now. They begin fiercely, so that the board is a contest at once. */
  letMadeUpFight(): void {
    const progress = Math.sqrt(this.seconds / (this.seconds + this.secondsLeft));
    for (const userId of this.madeUpIds)
      this.book(userId, this.record.goals[userId] * progress - this.damageOf(userId));
  }

  private book(userId: number, force: number): number {
    const damage = Math.round(force);
    this.record.damages[userId] = this.damageOf(userId) + damage;
    this.wounds += damage;
    return damage;
  }

  private entryOf(userId: number) {
    const profile = this.world.company.find(userId);
    return profile && { ...profile, damage: this.damageOf(userId) };
  }
}
