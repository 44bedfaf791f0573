/** Schools that start in the middle of the room, where no path of the table starts. */

import { type Point, ROOM_WIDTH } from '@game/common/fish/curve';
import { Direction, WALL_END } from '@game/common/fish/formations';
import { LONG_FISH, SCHOOL_LANES } from '@game/common/fish/paths';
import type { Species } from '@game/common/fish/species';
import type { Dice } from '../core/Dice';

export interface School {
  species: Species;
  count: number;
  speed: number;
}

export interface PlacedSchool extends School {
  direction: number;
  /** Where each fish starts and ends. */
  ways: [Point, Point][];
}

/** The places where schools start, one each, so that they don't lie on each other. */
const PLACES: Point[] = [150, 265, 380, 495].flatMap((y, row) =>
  [170, 400, 630, 860].map(x => ({ x: x + (row % 2) * 110, y })),
);

export function scattered(schools: readonly School[], dice: Dice): PlacedSchool[] {
  const places = dice.shuffled(PLACES);
  return schools.map((school, i) => {
    const [length] = school.species.size;
    const leader = places[i % places.length];
    // Most fish head for the far side, and so stay a while.
    const isRight = length >= LONG_FISH || dice.chance(1 - leader.x / ROOM_WIDTH);
    const spread = Math.max(0.8, length / 60);
    const ways = SCHOOL_LANES.slice(0, school.count).map(([behind, beside]): [Point, Point] => {
      const x = Math.round(leader.x + (isRight ? -behind : behind) * spread);
      const y = Math.round(leader.y + beside * spread);
      return [
        { x, y },
        { x: isRight ? WALL_END.RIGHT : WALL_END.LEFT, y },
      ];
    });
    return { ...school, direction: isRight ? Direction.RIGHT : Direction.LEFT, ways };
  });
}
