/*
 * Builds the pictures of the worship event's editions and exports them as one map. Each entry of
 * `LOOKS` goes through `editionArt`, which makes the edition's own pictures and the side icon of
 * the pack sold with it. `STAIRS` goes through `eventLook` by itself, into folder 403, and the
 * pictures that the editions share are added under the worship folder. All of it is drawn when the
 * module loads.
 */
import {
  adjust,
  type Art,
  canvas,
  captioned,
  emoji,
  eventLook,
  type EventLook,
  oneByOne,
  sideIcon,
  toneFrom,
  tones,
  under,
} from '@game/assets/art';
import { chest } from '@game/assets/art/props/chest';
import { packLook } from '@game/assets/fish/activity/kit/packLook';
import { cupid } from '@game/assets/fish/fish/drawings/figures/champions';
import { shellMermaid, weaverGirl } from '@game/assets/fish/fish/drawings/figures/fairies';
import { frostQueen, valkyrie } from '@game/assets/fish/fish/drawings/figures/gods';
import { swordKing } from '@game/assets/fish/fish/drawings/figures/heaven';
import { skinOf } from '@game/assets/fish/fish/drawings/pen';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import * as draw from './drawings';
import * as scenes from './scenes';

/**
 * The rim is set after the tone is spread, so it wins over one that the tone may bring.
 */
const frame = (colour: string, rim: string) => ({ ...toneFrom(colour), rim });
const letters = (colour: string, edge: string) => ({ fill: ['#ffffff', colour], edge });

/** Each edition's figure is the boss of its last stage. */
const LOOKS: Record<number, EventLook> = {
  402: {
    title: '爱神降临',
    letters: letters('#ff9cc4', '#8a1450'),
    backdrop: scenes.roseClouds(),
    frame: frame('#d83c84', '#ffe0ec'),
    paper: '#fff0f5',
    figure: portrait(cupid()),
    token: draw.heart(),
  },
  414: {
    title: '冰火女皇',
    letters: letters('#7fd6ff', '#6a1430'),
    backdrop: scenes.iceAndFire(),
    frame: frame('#4a44b8', '#bfe9ff'),
    paper: '#eef6ff',
    figure: portrait(frostQueen()),
    token: draw.frostFire(),
  },
  434: {
    title: '骑士闯关',
    letters: letters('#ffd23c', '#14306a'),
    backdrop: scenes.castle(),
    frame: frame('#96582f', '#ffd65a'),
    paper: '#fff5dc',
    figure: portrait(valkyrie()),
    token: draw.shield(),
  },
  436: {
    title: '爱神之泉',
    letters: letters('#8ff0ff', '#0b4a68'),
    backdrop: scenes.spring(),
    frame: frame('#1494b0', '#d8fff4'),
    paper: '#ecfdfb',
    figure: portrait(shellMermaid()),
    token: draw.droplet(),
  },
  438: {
    title: '双剑试炼',
    letters: letters('#a3f7c8', '#0a1430'),
    backdrop: scenes.swordPeak(),
    frame: frame('#2a5460', '#a3f7ff'),
    paper: '#eef4ee',
    figure: portrait(swordKing()),
    token: draw.swords(),
  },
};

/** The first edition's main view has an icon of its own, so its stages have a place and a hostess of theirs. */
const STAIRS: EventLook = {
  title: '爱神闯关',
  letters: letters('#ffc4f4', '#3c1468'),
  backdrop: scenes.starryStairs(),
  frame: frame('#6428b0', '#ffe0ff'),
  paper: '#f8f0ff',
  figure: portrait(weaverGirl()),
  token: draw.heart(),
  sideType: 403,
};

/** The pack that is sold with each edition: its type and name. */
const PACKS: Record<number, readonly [type: number, title: string]> = {
  402: [404, '爱神礼包'],
  414: [415, '女皇礼包'],
  434: [435, '骑士礼包'],
  436: [437, '灵泉礼包'],
  438: [439, '双剑礼包'],
};

/**
 * An edition in `LOOKS` needs a row in `PACKS` as well: without one, taking the pair apart throws
 * while the module loads. For example, 402 gives the pictures under `fish/activity/402` and a side
 * icon of type 404 with the title 爱神礼包.
 */
function editionArt(edition: number, look: EventLook): Art {
  const [pack, title] = PACKS[edition];
  // The pack's icon shows the edition's figure together with a chest, whose skin is made from the
  // top colour of the edition's frame so that the two match.
  const figure = canvas(
    [240, 260],
    adjust(look.figure, { scale: 0.9, at: [0, 30] }),
    adjust(chest(skinOf(look.frame.top), 3), { scale: 1.3, at: [0, -50], outline: '#ffffff' }),
  );
  // What follows `...look` replaces it: the pack keeps the edition's letters and backdrop but has
  // its own title, figure and golden frame.
  return {
    ...oneByOne(packLook(`fish/activity/${edition}`, { ...look, sideType: edition })),
    ...sideIcon(pack, { ...look, title, figure, frame: tones.gold }),
  };
}

/**
 * `Object.entries` turns the edition numbers into strings, so they are made numbers again for
 * `editionArt`. Each edition yields a map of its own, and `Object.assign` joins these into one.
 */
export default {
  ...Object.assign({}, ...Object.entries(LOOKS).map(([edition, look]) => editionArt(Number(edition), look))),
  ...oneByOne(eventLook('fish/activity/403', STAIRS)),
  ...under('fish/activity/worship/', {
    lifelong: captioned('累计', [60, 30], 'purple'),
    daily: captioned('每日', [60, 30], 'orange'),
    jar: draw.jar(),
    chest: adjust(emoji('wrapped-gift', 84), { glow: '#ffe680' }),
  }),
};
