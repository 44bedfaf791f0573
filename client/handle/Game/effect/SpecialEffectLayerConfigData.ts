/*
 * Turns a compact table of bomb lists and fish kinds into a lookup from one kind to its ordered
 * flashes.
 */
import { range } from '@game/common/range';

export type BombName = 'b1' | 'b2' | 'b3' | 'b4' | 'b6';

/**
 * Ranges include both ends, so range(9, 12) is four kinds, and flat() opens them one level deep. A
 * kind listed in two rows would silently take the later one, because the Map keeps the last entry
 * for a key.
 */
const KINDS_BY_BOMBS: [bombs: BombName[], kinds: (number | number[])[]][] = [
  [['b4'], range(9, 12)],
  [['b3'], [18, 27, 74, 84, 85, 94, range(100, 104), 111, 139, 155, range(201, 206)]],
  [
    ['b2', 'b3'],
    [19, 75, range(121, 128), range(141, 148)],
  ],
  [
    ['b1', 'b3'],
    [21, 23, 28, 68, 69, 70, 73, 89, range(116, 120), range(149, 154), range(156, 161)],
  ],
  [
    ['b1', 'b3'],
    [166, 167, 169, range(176, 183), 187, 188, 193, range(196, 200), range(208, 211)],
  ],
  [['b1', 'b3'], range(214, 222)],
  [['b1'], [72, 77, 88]],
  [['b1', 'b2'], [76]],
  [
    ['b1', 'b6'],
    [105, 106, 108, 109, 207],
  ],
  [['b3', 'b4'], [140]],
  [['b2'], range(162, 165)],
];

/** The flashes that go off, in order, where a fish of that kind dies. */
export const fishSpecialEffConfig: ReadonlyMap<number, readonly BombName[]> = new Map(
  KINDS_BY_BOMBS.flatMap(([bombs, kinds]) => kinds.flat().map(kind => [kind, bombs] as const)),
);
