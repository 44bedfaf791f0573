/*
 * Gives each of six hosts its own sheet and puts the pup and its flippers together in another.
 */
import { type Art, ownSheet, under } from '@game/assets/art';
import { hostLayers } from '@game/assets/fish/activity/kit/stageLook';
import type { Figure } from '@game/assets/fish/fish/drawings/figures/strokes';
import { beaver, flippers, gull, hamster, otter, pup, redPanda, walrus } from './drawings';

/** Each page loads its own host alone. */
const sheetOf = ([name, draw]: [string, () => Figure]): Art =>
  ownSheet(name, under('fish/host/', hostLayers(draw, name)));

/**
 * Each key names both the sheet and the host's layers, so renaming one changes what pages must
 * load.
 */
const PAGES = { beaver, gull, hamster, otter, redPanda, walrus };

export default {
  ...Object.assign({}, ...Object.entries(PAGES).map(sheetOf)),
  ...ownSheet('pup', under('fish/host/', { pup: pup(), flippers: flippers() })),
} as Art;
