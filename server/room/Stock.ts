import { BLUE_FISH, GREEN_FISH, ONE_ALL_FISH, RED_FISH } from '@game/common/fish/kinds';
import type { Room } from './Room';
import type { School } from './scatter';

/** Kinds that replace each other. The sea always holds `least` of them, and by chance up to `most`. */
export interface Cast {
  weight: number;
  least: number;
  most: number;
  kinds: readonly number[];
}

/** The casts of the hall's rooms. */
export const CASTS: readonly Cast[] = [
  { weight: 38, least: 24, most: 36, kinds: [1, 2, 3, 4, 5] },
  { weight: 26, least: 6, most: 10, kinds: [6, 7, 8, 9, 10] },
  { weight: 18, least: 2, most: 4, kinds: [11, 12, 13, 14, 15] },
  { weight: 6, least: 1, most: 2, kinds: [16, 18, 19, 27, 72, 77] },
  { weight: 4, least: 0, most: 1, kinds: [21, 23, 24, 68, 74, 75] },
  { weight: 8, least: 1, most: 3, kinds: [...BLUE_FISH.keys(), ...GREEN_FISH.keys()] },
  { weight: 4, least: 0, most: 1, kinds: [...RED_FISH.keys(), ...ONE_ALL_FISH.keys()] },
  { weight: 0.5, least: 0, most: 1, kinds: [28] },
];

/** A fish is out of sight so long before the end of its way, and the next one needs as long to swim in. */
const LEAVING_MS = 2500;

/** Keeps a room's sea lively but not crowded. It counts only fish that every player was told of. */
export class Stock {
  private readonly casts: readonly Cast[];

  constructor(private readonly room: Room) {
    const { kind, world } = room;
    this.casts = [...(kind.waves?.casts ?? CASTS), ...world.rooms.guests.residentsOf(kind.serverId)];
  }

  /** Fills the sea at once: missing fish appear in the middle of the room. */
  fill(): void {
    const { spawner, world } = this.room;
    const schools: School[] = [];
    for (const cast of this.casts) {
      for (let count = this.countOf(cast); count < cast.least; count += schools[schools.length - 1].count) {
        schools.push(spawner.schoolOf(world.dice.pick(cast.kinds)));
      }
    }
    if (schools.length > 0) spawner.scatter(schools);
  }

  /** Lets missing fish swim in from the edges, and one more school if its cast has room. */
  replenish(): void {
    const { spawner, world } = this.room;
    const lucky = world.dice.weighted(this.casts);
    for (const cast of this.casts) {
      if (this.countOf(cast) < (cast === lucky ? cast.most : cast.least))
        spawner.releaseSchool(world.dice.pick(cast.kinds));
    }
  }

  private countOf({ kinds }: Cast): number {
    const { sea, world } = this.room;
    const soon = world.clock.now() + LEAVING_MS;
    return sea.fishInCommon.filter(fish => fish.track && fish.leavesAt > soon && kinds.includes(fish.species.kind))
      .length;
  }
}
