/*
 * Draws what the boss fights need: two darkened views of heaven, the three bosses, panel and box
 * frames, the grounds for the four kinds of blow, and two lettered marks. The fight window finds
 * most of them by name under the look path, so a renamed key must be renamed there as well.
 */
import {
  adjust,
  BACKDROP_SIZE,
  canvas,
  lettering,
  ownSheet,
  type Picture,
  rect,
  sliced,
  under,
} from '@game/assets/art';
import { jadeEmperor } from '@game/assets/fish/fish/drawings/figures/champions';
import { mermaid, moonGoddess } from '@game/assets/fish/fish/drawings/legends';
import { sized } from '@game/assets/fish/fish/drawings/pen';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { heaven } from '../drawings';
import { look } from '../parts/look';

/**
 * At the scale of 0.78 the sky, 640 high, comes to about 499, which still covers the 484 asked for
 * here.
 */
const SCENE_SIZE = [760, 484] as const;

/**
 * The border of 20 holds the corner of 14 and its stroke, so only the plain middle stretches.
 */
const ground = (fill: string[], stroke: string): Picture =>
  sliced(rect(68, fill, { corner: 14, stroke, strokeWidth: 3 }), 20);

const mark = (text: string, fill: string[], edge: string): Picture =>
  lettering(text, 44, { fill, edge, shadow: 3, rotate: 6 });

/** The gate of heaven at night, so that what stands before it can be read. */
const dusk = (size: readonly [number, number], scale: number): Picture =>
  canvas(size, adjust(heaven(BACKDROP_SIZE), { scale }), rect(size, ['#0c063cb0', '#2a1470a0 0.6', '#12083cd0']));

/**
 * The prefix starts with a slash here, unlike the one in the event's main art table. The bosses,
 * frames, grounds and marks go through ownSheet together; the two large scenes stay outside it.
 */
export default under(`/${look}/`, {
  scene: dusk(SCENE_SIZE, 0.78),
  arena: dusk(BACKDROP_SIZE, 1),
  ...ownSheet('bosses', {
    boss0: sized(mermaid(), 236, { rotate: 52, shadow: 4 }),
    boss1: sized(moonGoddess(), 168, { shadow: 4 }),
    boss2: sized(portrait(jadeEmperor()), 176, { shadow: 4 }),
    altar: sliced(rect(92, ['#6a4ad0d0', '#2c1470e0'], { corner: 22, stroke: '#ffe27a', strokeWidth: 3 }), 30),
    box: sliced(rect(120, ['#8a6cff40', '#20105c70'], { corner: 20, stroke: '#ffe27a', strokeWidth: 6 }), 34),
    blow: ground(['#fffdf4', '#ffe7b8'], '#e8c183'),
    rareBlow: ground(['#fff6a0', '#ffb93a'], '#ff7a1a'),
    kill: ground(['#f0e4ff', '#c0a4ff'], '#8a6cff'),
    rareKill: ground(['#ffd0dc', '#ff6a8a'], '#c01c4a'),
    critical: mark('暴击', ['#fff3a0', '#ff9a1c'], '#8a2c04'),
    execution: mark('斩杀', ['#ffd0d0', '#ff2a3c'], '#5a0414'),
  }),
});
