import type { Point, Track } from '@game/common/fish/curve';
import type { Species } from '@game/common/fish/species';
import type { Clock } from '../core/environment';

export interface Fish {
  readonly id: number;
  readonly species: Species;
  readonly bornAt: number;
  readonly leavesAt: number;
  /** Unknown for bosses and formations, whose moves only the clients work out. */
  readonly track?: Track;
  /** Its push went past a player, and a fish can't be pushed again in the middle of its way. */
  isMissed?: boolean;
}

/** Clients start a fish late by the time that its push and its picture took, so it may be hit a little longer. */
const GRACE_MS = 3000;

/** The fish of one room. They leave without a message: clients time their paths by the same rule. */
export class Sea {
  private readonly byId = new Map<number, Fish>();
  private nextId = 1;

  constructor(private readonly clock: Clock) {}

  get fish(): Fish[] {
    const now = this.clock.now();
    for (const { id, leavesAt } of this.byId.values()) if (now > leavesAt + GRACE_MS) this.byId.delete(id);
    return [...this.byId.values()].filter(fish => now < fish.leavesAt);
  }

  /** The fish that every player sees. */
  get fishInCommon(): Fish[] {
    return this.fish.filter(fish => !fish.isMissed);
  }

  markMissed(since: number): void {
    for (const fish of this.byId.values()) fish.isMissed ||= fish.bornAt >= since;
  }

  add(species: Species, seconds: number, track?: Track): Fish {
    const bornAt = this.clock.now();
    const fish = { id: this.nextId++, species, bornAt, leavesAt: bornAt + seconds * 1000, track };
    this.byId.set(fish.id, fish);
    return fish;
  }

  /** The fish, while it can be caught. */
  find(id: number): Fish | undefined {
    const fish = this.byId.get(id);
    return fish && this.clock.now() <= fish.leavesAt + GRACE_MS ? fish : undefined;
  }

  /** Where the fish will be in a moment, as chair 1 sees it. */
  positionOf({ track, bornAt, leavesAt }: Fish, inMs = 0): Point | undefined {
    return track?.at(Math.min(1, (this.clock.now() + inMs - bornAt) / (leavesAt - bornAt)));
  }

  remove(fish: Fish): void {
    this.byId.delete(fish.id);
  }

  clear(): void {
    this.byId.clear();
  }
}
