/*
 * Checks the geometry of swimming paths, then the tables of kinds and names. Curves are tried on a
 * few hand-made points before the lanes in `ROUTES` are walked as tracks. The later tests read
 * `SPECIES`, a Map that keeps insertion order, so reordering its lists can break the expected
 * arrays.
 */
import { RARE_KINDS } from './rarities';
import { describe, expect, it } from 'vitest';
import { distance, heading, isInRoom, sampleBezier, trackThrough, type Point } from './curve';
import { BLUE_FISH, classOfKind, FishClass } from './kinds';
import { ROUTES, trackOfPath } from './paths';
import { FIGURE_KINDS } from './figures';
import { kindsNamed, PLAY_SPECIES, quarry, SPECIES } from './species';

describe('curves', () => {
  it('are sampled just over a step apart, each sample headed away from the last', () => {
    const samples = sampleBezier([
      { x: 0, y: 0 },
      { x: 900, y: 0 },
      { x: 900, y: -900 },
    ]);
    const steps = samples.slice(1).map((sample, i) => distance(samples[i], sample));
    expect(steps.filter(step => step < 40 || step > 42)).toEqual([]);
    // A precision of -1 allows almost 5 degrees either way. The angle grows as y falls: the curve
    // ends heading towards y = -900, at 90.
    expect(samples[1].angle).toBeCloseTo(0, -1);
    expect(samples.at(-1)?.angle).toBeCloseTo(90, -1);
  });

  it('shorter than a step keep only their start', () => {
    expect(
      sampleBezier([
        { x: 1, y: 2 },
        { x: 9, y: 9 },
        { x: 20, y: 2 },
      ]),
    ).toEqual([{ x: 1, y: 2, angle: 0 }]);
  });

  it('of two points are lines', () => {
    const ends = [
      { x: 1374, y: -422 },
      { x: -252, y: -422 },
    ];
    expect(heading(ends[0], ends[1])).toBe(-180);
    // 1374 + 252 = 1626, and halfway lies 1374 - 813 = 561.
    expect(trackThrough(ends).length).toBe(1626);
    expect(trackThrough(ends).at(0.5)).toEqual({ x: 561, y: -422 });
  });
});

it('every lane begins and ends out of sight on the widest screen, and spends its time in the room', () => {
  // Wide screens add 125 units on each side, and 45 more must hide the fish: -125 - 45 = -170.
  const isHidden = ({ x, y }: Point) => x < -170 || x > 1306 || y < -45 || y > 685;
  // Collects path ids, so a failure names the lanes at fault. The closing shapes belong to no
  // route and aren't checked.
  const faulty = ROUTES.flatMap(route => [...route.lanes, route.longLane]).filter(id => {
    const track = trackOfPath(id);
    const inside = Array.from({ length: 100 }, (_, i) => track.at(i / 100)).filter(isInRoom);
    return !isHidden(track.at(0)) || !isHidden(track.at(1)) || inside.length < 45;
  });
  expect(faulty).toEqual([]);
});

// 28 is in two class tables and the earlier one wins; 51 and 52 are the neighbouring ends of the
// blue and green ranges; 17 is in no table.
it.each([
  [7, FishClass.NORMALFISH],
  [28, FishClass.NORMALFISH],
  [33, FishClass.ONEALLFISH],
  [51, FishClass.BLUEFISH],
  [52, FishClass.GREEFISH],
  [64, FishClass.REDFISH],
  [73, FishClass.BOSSFISH],
  [17, FishClass.NONE],
])('kind %i is of class %i', (kind, fishClass) => expect(classOfKind(kind)).toBe(fishClass));

it('describes only kinds that have a class, a script or a play of their own', () => {
  expect([...SPECIES.keys()].filter(kind => classOfKind(kind) === FishClass.NONE && !RARE_KINDS.has(kind))).toEqual([
    ...PLAY_SPECIES.map(({ kind }) => kind),
    ...FIGURE_KINDS,
  ]);
});

it.each([
  ['海龟', ['海龟', '黄金海龟']],
  ['海豹', ['海豹', '深蓝海豹', '黄金海豹']],
  ['黄金', ['黄金海龟', '黄金河豚', '黄金鳄鱼', '黄金鲸', '黄金海豹']],
  ['螃蟹', ['螃蟹', '一网打尽·螃蟹', '蓝泡螃蟹', '绿泡螃蟹']],
])('a task that asks for %s counts all that are called so', (name, all) =>
  expect(kindsNamed(name).map(kind => SPECIES.get(kind)?.name)).toEqual(all),
);

it('counts each kind by its own word, in a bubble too', () => {
  // Children count up from 1 at kind 42, so child 10 is kind 51. It keeps the crab's measure word
  // because `inBubble` doesn't override it.
  const bubble = [...BLUE_FISH].find(([, child]) => child === 10)![0];
  expect([3, 10, bubble, 21].map(kind => quarry(2, kind).words)).toEqual([
    '2条小丑鱼',
    '2只螃蟹',
    '2只蓝泡螃蟹',
    '2头蓝鲸',
  ]);
});
