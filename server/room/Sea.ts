import { distance, type Point, type Track } from '@game/common/fish/curve';
import type { Species } from '@game/common/fish/species';
import type { Clock } from '../core/environment';
import type { HitRule } from './Haul';

export interface Fish {
  readonly id: number;
  readonly species: Species;
  readonly bornAt: number;
  leavesAt: number;
  /** How long the fish has been frozen in all, and until when it is. */
  frozenMs: number;
  thawsAt: number;
  /** Whether the fish leaves by the clock, also after a freeze. */
  keepsTime?: boolean;
  /** The fish's way. It is unknown for bosses and formations, whose moves only the clients work out. */
  readonly track?: Track;
  /** Whether the fish was swept off the screens. */
  isMissed?: boolean;
  /** The fish's own rule for a hit, such as that of a ship that loses blood. Bombs and skills don't take it along. */
  onHit?: HitRule;
}

/** Clients start a fish late, by the time that its push and picture took, so it can be hit a little longer. */
const GRACE_MS = 3000;

/** The fish of one room. They leave without a message, since clients time their paths by the same rule. */
export class Sea {
  private readonly byId = new Map<number, Fish>();
  /** The latest fish of each kind, unless it was caught. */
  private readonly lastOf = new Map<number, Fish>();
  private nextId = 1;
  private thawsAt = 0;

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

  /** How much longer the sea stands still, or 0 when it moves. */
  get frozenMs(): number {
    return Math.max(0, this.thawsAt - this.clock.now());
  }

  /** Freezes the fish, which live so much longer. Freezes that overlap don't add up. */
  freeze(seconds: number): void {
    const now = this.clock.now();
    const until = now + seconds * 1000;
    this.thawsAt = Math.max(this.thawsAt, until);
    for (const fish of this.byId.values()) {
      if (fish.keepsTime || !this.find(fish.id)) continue;
      const added = Math.max(0, until - Math.max(now, fish.thawsAt));
      fish.leavesAt += added;
      fish.frozenMs += added;
      fish.thawsAt = Math.max(fish.thawsAt, until);
    }
  }

  markMissed(isMissed: (fish: Fish) => boolean = () => true): void {
    for (const fish of this.byId.values()) fish.isMissed ||= isMissed(fish);
  }

  add(species: Species, seconds: number, track?: Track): Fish {
    const bornAt = this.clock.now();
    const fish = {
      id: this.nextId++,
      species,
      bornAt,
      leavesAt: bornAt + seconds * 1000,
      frozenMs: 0,
      thawsAt: 0,
      track,
    };
    this.byId.set(fish.id, fish);
    this.lastOf.set(species.kind, fish);
    return fish;
  }

  /** The fish, while it can be caught. */
  find(id: number): Fish | undefined {
    const fish = this.byId.get(id);
    return fish && this.clock.now() <= fish.leavesAt + GRACE_MS ? fish : undefined;
  }

  /** For how long the fish will have swum in a moment, in milliseconds. */
  ageOf({ bornAt, frozenMs, thawsAt }: Fish, inMs = 0): number {
    return Math.max(this.clock.now() + inMs, thawsAt) - bornAt - frozenMs;
  }

  /** Where the fish will be in a moment, as chair 1 sees it. */
  positionOf(fish: Fish, inMs = 0): Point | undefined {
    const { track, bornAt, leavesAt, frozenMs } = fish;
    return track?.at(Math.min(1, this.ageOf(fish, inMs) / (leavesAt - bornAt - frozenMs)));
  }

  /** The fish within reach of any of the places, as chair 1 sees them. */
  near(places: readonly Point[], reach: number): Fish[] {
    return this.fish.filter(fish => {
      const swimsAt = this.positionOf(fish);
      return swimsAt && places.some(place => distance(place, swimsAt) < reach);
    });
  }

  has(kind: number): boolean {
    return this.fish.some(({ species }) => species.kind === kind);
  }

  /** Whether a fish of this kind swims here, or has swum away since that time. */
  hasHad(kind: number, since = this.clock.now()): boolean {
    const last = this.lastOf.get(kind);
    return (last && since < last.leavesAt) || this.has(kind);
  }

  remove(fish: Fish): void {
    this.byId.delete(fish.id);
    if (this.lastOf.get(fish.species.kind) === fish) this.lastOf.delete(fish.species.kind);
  }

  clear(): void {
    this.byId.clear();
    this.lastOf.clear();
    this.thawsAt = 0;
  }
}
