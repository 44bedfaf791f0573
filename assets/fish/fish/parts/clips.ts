/** The order of a fish's clips carries meaning: it swims to the first and dies to the second. */

import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { bodyNameOf, SHADOW_OPACITY, shadowNameOf } from '@game/common/fish/prefabs';
import { type Clip, type Curves, ease, haze, type Key, rgb, WHITE } from '@game/engine';

/** The mesh does the swimming. */
const SWIM: Clip = { name: 'swim', seconds: 0 };

const fadingFrom = (start: number, end: number, full = 255): Key[] => [
  [0, full],
  [start, full],
  [end, 0],
];

const thrashing = (degrees: number, times: number): number[] => [
  0,
  ...Array.from({ length: times }, (_, i) => (i % 2 ? -degrees : degrees) * (1 - i / (2 * times))),
  0,
];

/** The moment of the catch, and then the gold of the coins that it becomes. */
const GILDED: Key[] = [
  [0, haze(WHITE, 1)],
  [0.06, haze(rgb(255, 182, 0), 1)],
];

/** It lights up, turns to gold and shrinks into the coins that hop out of it. */
function changeIntoCoins(kind: number, seconds: number, swell: number, limbs: readonly string[]): Clip {
  const body = bodyNameOf(kind);
  return {
    name: `fish${kind}die`,
    seconds,
    nodes: {
      ...Object.fromEntries(limbs.map(limb => [`${body}/${limb}`, { haze: GILDED }])),
      [body]: {
        haze: GILDED,
        scale: [
          [0, 1.06],
          [0.06, swell],
          [seconds * 0.4, swell * 0.95],
          [seconds, 0, ease.quadIn],
        ],
        angle: thrashing(10, Math.round(seconds * 12)),
      },
      [shadowNameOf(kind)]: { opacity: fadingFrom(seconds / 3, seconds, SHADOW_OPACITY) },
    },
  };
}

/** A jolt, a struggle in gold, and then it is hauled away: for those whose coins come later. */
function death(kind: number, seconds: number, swell: number): Clip {
  const hauled = seconds * 0.72;
  return {
    name: `fish${kind}die`,
    seconds,
    nodes: {
      [bodyNameOf(kind)]: {
        haze: GILDED,
        scale: [
          [0, 1],
          [0.14, swell, ease.backOut],
          [hauled, swell * 0.94],
          [seconds, 0.35],
        ],
        angle: thrashing(16, Math.round(seconds * 9)),
        opacity: fadingFrom(hauled, seconds),
      },
      [shadowNameOf(kind)]: { opacity: fadingFrom(hauled / 2, hauled, SHADOW_OPACITY) },
    },
  };
}

const looping = (name: string, seconds: number, node: string, curves: Curves): Clip => ({
  name,
  seconds,
  loop: true,
  nodes: { [node]: curves },
});

/** The larger a fish, the longer its death. Reels turn before the mermaid pays. */
function deathOf(kind: number, length: number, limbs: readonly string[]): Clip {
  if (kind === FISHNAMETYPE.MERMAID) return death(kind, 1.5, 1.12);
  return length < 200 ? changeIntoCoins(kind, 0.52, 1.25, limbs) : changeIntoCoins(kind, 0.75, 1.12, limbs);
}

/** The third is for a small fish inside a composite. `limbs` names the pictures of a body that is put together. */
export const swimmerClips = (kind: number, length: number, limbs: readonly string[] = []): Clip[] => [
  SWIM,
  deathOf(kind, length, limbs),
  looping('struggle', 0.3, bodyNameOf(kind), { angle: [0, 18, -18, 0] }),
];

export const bossClips = (kind: number): Clip[] => [
  {
    ...looping('prowl', 2.4, bodyNameOf(kind), { angle: [-4, 4, -4], scaleY: [1, 1.05, 1, 1.05, 1] }),
    easing: ease.sineInOut,
  },
  death(kind, 2.4, 1.2),
];

/** The frame flares while its lines fly, then bursts. */
function burst(kind: number, frame: Curves): Clip {
  const opacity = fadingFrom(1.05, 1.4);
  return {
    name: 'burst',
    seconds: 1.4,
    nodes: {
      parent: { opacity },
      [`parent/${bodyNameOf(kind)}`]: {
        scale: [
          [0, 1],
          [0.2, 1.25],
          [0.5, 1.1],
          [0.8, 1.25],
          [1.05, 1.1],
          [1.4, 1.9],
        ],
        ...frame,
      },
      childrenNode: { opacity },
      [shadowNameOf(kind)]: { opacity: fadingFrom(0.6, 1.1, SHADOW_OPACITY) },
    },
  };
}

export const wheelClips = (kind: number): Clip[] => [
  looping('turn', 6, `parent/${bodyNameOf(kind)}`, { angle: [0, -360] }),
  burst(kind, { angle: [0, -900] }),
];

export const bubbleClips = (kind: number): Clip[] => [SWIM, burst(kind, {})];

/** The time from the bomb's catch to its blast. */
const FUSE_SECONDS = 2.83;

/** The bomb shows its death with the fourth. */
export function bombClips(kind: number): Clip[] {
  const body = bodyNameOf(kind);
  const gone = FUSE_SECONDS + 0.25;
  return [
    looping('tick', 1.2, body, { scale: [1, 1.04, 1] }),
    { name: 'fish28hit', seconds: 0.4, nodes: { [body]: { angle: thrashing(6, 4) } } },
    { name: 'fish28dying', seconds: 0.8, nodes: { [body]: { angle: thrashing(10, 10), scale: [1, 1.12, 1] } } },
    {
      name: 'fish28die',
      seconds: gone,
      nodes: {
        [body]: {
          scale: [
            [0, 1],
            [FUSE_SECONDS - 0.2, 1.4],
            [FUSE_SECONDS, 1.1],
            [gone, 2.6],
          ],
          angle: thrashing(7, 44),
          opacity: fadingFrom(FUSE_SECONDS, gone),
        },
        [shadowNameOf(kind)]: { opacity: fadingFrom(FUSE_SECONDS, gone, SHADOW_OPACITY) },
      },
    },
  ];
}
