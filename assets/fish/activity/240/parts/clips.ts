/*
 * Holds the movements of the event as data, each played by name on the node that carries the
 * animation. A dot means that node itself, and other keys are the names of nodes beneath it, so
 * these must match the layouts. Pairs state their own second, while plain lists give values only.
 */
import { type Clip, ease } from '@game/engine';

export const WOBBLE: Clip = {
  name: 'ready',
  seconds: 1,
  loop: true,
  nodes: { chest: { angle: [0, -10, 10, -8, 6, 0, 0, 0], scale: [1, 1.15, 1.15, 1.1, 1, 1] } },
};

/**
 * One button carries all three. Opening swaps the chest for the open one and lets that shrink into
 * place.
 */
export const BOX_CLIPS: Clip[] = [
  WOBBLE,
  { name: 'open', seconds: 0.3, nodes: { chest: { active: [0, 0] }, open: { active: [1, 1], scale: [1.3, 1] } } },
  { name: 'shut', seconds: 0.3, nodes: { chest: { scale: [1.12, 1] } } },
];

/** For a light that is unseen at rest. */
export const SHINE: Clip = { name: 'shine', seconds: 1.6, loop: true, nodes: { '.': { opacity: [150, 255, 150] } } };

/**
 * The stops begin to appear at 0.2, while the page is still unfolding.
 */
export const OPEN_BOOK: Clip = {
  name: 'open',
  seconds: 0.5,
  nodes: {
    atlas: {
      scaleX: [
        [0, 0.05],
        [0.35, 1, ease.cubicOut],
      ],
    },
    stops: {
      opacity: [
        [0.2, 0],
        [0.5, 255],
      ],
    },
  },
};

/**
 * The body lands at 0.27 and is squashed just afterwards, at 0.32.
 */
export const HOP: Clip = {
  name: 'hop',
  seconds: 0.4,
  nodes: {
    body: {
      y: [
        [0, 0],
        [0.13, 26, ease.quadOut],
        [0.27, 0, ease.quadIn],
      ],
      scaleY: [
        [0, 1.08],
        [0.27, 1],
        [0.32, 0.86],
        [0.4, 1],
      ],
      angle: [0, -8, 4, 0],
    },
  },
};

export const UNLOCK: Clip = {
  name: 'unlock',
  seconds: 0.9,
  nodes: {
    '.': { opacity: [255, 255, 255, 0] },
    padlock: { y: [20, 90, 104], scale: [0.5, 1.3, 1.2] },
    glow: { scale: [0.3, 1.4] },
  },
};

export const BUMP: Clip = { name: 'bump', seconds: 0.6, nodes: { '.': { scale: [1, 1.2, 0.96, 1.12, 1] } } };

/**
 * The rolling faces change every 0.08 seconds from 0.02 to 0.42. All of them must come before
 * showPoint at 0.5, or a passing face would replace the result. The die then rests until 1.45 and
 * fades.
 */
export const THROW: Clip = {
  name: 'throw',
  seconds: 1.7,
  nodes: {
    '.': {
      opacity: [
        [1.45, 255],
        [1.7, 0],
      ],
    },
    face: {
      x: [
        [0, 480],
        [0.5, 0, ease.quadOut],
      ],
      y: [
        [0, -240],
        [0.2, 130, ease.quadOut],
        [0.38, 0, ease.quadIn],
        [0.45, 24, ease.quadOut],
        [0.52, 0, ease.quadIn],
      ],
      angle: [
        [0, -700],
        [0.52, 0, ease.quadOut],
      ],
      scale: [
        [0, 0.8],
        [0.2, 1.6],
        [0.38, 1.3],
      ],
    },
  },
  events: [
    ...[3, 6, 2, 5, 1, 4].map((points, turn) => [0.02 + turn * 0.08, 'showFace', points] as const),
    [0.5, 'showPoint'],
  ],
};

export const SPRING: Clip = {
  name: 'spring',
  seconds: 0.5,
  nodes: {
    '.': {
      scale: [
        [0, 0],
        [0.25, 1, ease.backOut],
      ],
    },
    light: { scale: [1, 1.9], opacity: [255, 0] },
  },
};
