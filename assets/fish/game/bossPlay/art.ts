/*
 * Makes the pictures of the fortune cards and of the carnival's lottery, keyed by the paths under
 * which the views ask for them. Three groups are merged in the export: the common look of an
 * activity pack, the textures of this game and the icons of its two props. The titles of the tabs
 * and the art of the levels are first built as lists of key and picture, then turned into objects.
 */
import { adjust, layers, lettering, ownSheet, plate, rays, toneFrom, under } from '@game/assets/art';
import { packLook } from '@game/assets/fish/activity/kit/packLook';
import { propIcons, shiny } from '@game/assets/art/props/looks';
import { CARNIVAL } from '@game/common/data/bossCarnival';
import { props } from '@game/common/props/bossCarnival';
import * as draw from './drawings';
import { INNER_TABS, look, TABS } from './parts/look';

/**
 * The title uses these letters as they are; the names of the levels replace the edge with one
 * drawn from their own colour.
 */
const letters = { fill: ['#fffbe0', '#ffd23c', '#f7901c'], edge: '#4a0c6a' };
/**
 * Its edge colour also outlines the titles of tabs that are not chosen.
 */
const frame = { top: '#8a2ab8', bottom: '#481070', rim: '#ffd86a', edge: '#280642', ink: '#ffffff' };

/** By level: the initial in its pictures' names, and its colour. */
const LEVELS = [
  ['x', '#2fb060'],
  ['z', '#2f8af0'],
  ['d', '#a040e8'],
  ['j', '#ee3440'],
];

/**
 * Gives three pictures for each level; rank 0, with the initial "x", yields `token0`, `zxj` and
 * `bxj`. The position in `LEVELS` is also the index into `CARNIVAL.levels`, so both must keep the
 * same order, and a level too many here would fail on reading its name. The medal carries the
 * first character of that name.
 */
const levelArt = LEVELS.flatMap(([initial, colour], rank) => {
  const { name } = CARNIVAL.levels[rank];
  const medal = draw.medal(name[0], colour, rank);
  return Object.entries({
    [`token${rank}`]: medal,
    [`z${initial}j`]: lettering(`鸿福${name}`, 72, {
      ...letters,
      edge: toneFrom(colour).edge,
      outline: '#ffffff',
      shadow: 3,
    }),
    [`b${initial}j`]: layers(rays(340, colour), adjust(medal, { scale: 1.8, glow: colour })),
  });
});

/**
 * The text of a tab is part of its picture's key, and `OptionTabs` builds the same key from the
 * same text. A new tab in either list therefore gets both its pictures without further work.
 */
const tabTitles = [...TABS, ...INNER_TABS].flatMap(text =>
  Object.entries({
    [`tab/${text}`]: lettering(text, 25, { fill: '#ffffff', edge: frame.edge }),
    [`chosenTab/${text}`]: lettering(text, 25, { fill: '#7a3b00', edge: '#fff3c0' }),
  }),
);

export default {
  ...packLook(look, {
    title: '财神福卡',
    letters,
    backdrop: draw.lanternSky(),
    frame,
    paper: '#fff3ec',
    figure: draw.luckyChild(),
    token: draw.fortuneCard(),
  }),
  ...under(`${look}/texture/`, {
    ...ownSheet('panel', { icon: adjust(draw.cauldron(), { scale: 0.24 }) }),
    fk: draw.fortuneCard(),
    card: plate([120, 60], { ...toneFrom('#d8243c'), rim: '#ffd86a' }, { corner: 14, rim: 3 }),
    ...Object.fromEntries(tabTitles),
    cauldron: draw.cauldron(),
    ...Object.fromEntries(levelArt),
  }),
  ...propIcons({
    [props.WISH_CHARM.id]: shiny(draw.wishCharm()),
    [props.FORTUNE_KNOT.id]: shiny(draw.fortuneKnot()),
  }),
};
