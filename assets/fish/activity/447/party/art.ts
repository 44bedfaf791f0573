/*
 * Bakes the pictures of the party's plays into one table of names under a common folder. Backdrops
 * come from the scenes, props from the things, and titles and board cells are made here from text
 * and rectangles. A play's screen builds its two names from one word, so a backdrop "lake" needs a
 * "lakeTitle" beside it.
 */
import { adjust, fromTable, lettering, numbered, rect, under } from '@game/assets/art';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { dragonOf } from '../dragons';
import { look } from '../parts/look';
import * as scenes from './scenes';
import * as things from './things';

/**
 * Outline, shadow and letter size are shared, so titles differ just in text, fill and edge.
 */
const title = (text: string, fill: string[], edge: string) =>
  lettering(text, 64, { fill, edge, outline: '#ffffff', shadow: 3 });

/**
 * Both kinds of cell share size and corners, so they can be swapped on the board without a shift.
 */
const cell = (fill: string[], stroke: string) => rect(84, fill, { corner: 16, stroke, strokeWidth: 3 });

/** By lane. */
const TRAILS = { lan: '#4ab4ff', zi: '#c07aff', hong: '#ff6a4a' };

/** They hide among the cards. */
const FOUND = ['huilong', 'huanglong', 'lvlong', 'honglong'] as const;

/**
 * Prefixes nest: "dragon-" and "huilong" join below the party folder. Rockets stop at 2 because
 * their colour lists hold three lanes.
 */
export default under(`${look}/party/`, {
  square: scenes.square(),
  street: scenes.street(),
  hall: scenes.hall(),
  lake: scenes.lake(),
  harbour: scenes.harbour(),
  squareTitle: title('鸣鼓迎龙', ['#fff6c0', '#ffc21a', '#f0640a'], '#8a1c0c'),
  streetTitle: title('舞龙祈福', ['#ffffff', '#ffc8e8', '#d060e0'], '#4a1480'),
  hallTitle: title('集龙换福', ['#ffffff', '#c8ffd8', '#2fc88a'], '#0a5a44'),
  lakeTitle: title('龙珠连线', ['#ffffff', '#b8f0ff', '#3aa0f0'], '#0c2c78'),
  harbourTitle: title('烟花贺岁', ['#ffffff', '#ffe08a', '#ff5a8a'], '#6a0c4a'),
  plain: cell(['#fffdf4', '#ffe7b8'], '#e8a85a'),
  special: cell(['#fff6a0', '#ffb41c'], '#d8480a'),
  drum: things.drum(),
  wish: things.wish(),
  lamp: things.lamp(false),
  litLamp: things.lamp(true),
  cardBack: things.cardBack(),
  cardFace: things.cardFace(),
  halo: things.halo(),
  lampion: things.lampion(),
  lampionLight: things.lampionLight(),
  finger: things.finger(),
  ...under('dragon-', Object.fromEntries(FOUND.map(name => [name, adjust(portrait(dragonOf(name)), { scale: 0.42 })]))),
  ...under('lantern-', fromTable({ normal: 'normal', light: 'light', already: 'already' } as const, things.lantern)),
  ...under('rocket', numbered(0, 2, things.rocket)),
  ...under('trail-', fromTable(TRAILS, things.trail)),
});
