import { random } from '@game/engine';

/** A real number in [from, to). */
export function getRandomArbitrary(from: number, to: number): number {
  return random.between(from, to);
}

/** A real number in [from, to + 1). */
export function randomA2B(from: number, to: number): number {
  return getRandomArbitrary(from, to + 1);
}

/** A whole number, both ends included. */
export function rnd(from: number, to: number): number {
  return Math.floor(randomA2B(from, to));
}

/** Shuffles the list in place. */
export function rankArray<T>(list: T[]): T[] {
  for (let last = list.length - 1; last >= 0; last--) {
    const drawn = rnd(0, last);
    [list[drawn], list[last]] = [list[last], list[drawn]];
  }
  return list;
}
