/*
 * Assembles the pictures of the New Year event from the drawings of its people, places and things.
 * Small helpers turn inks into pictures of one size, and the default export files them under the
 * paths that the event's pages ask for. Pictures are grouped by how they are packed: common ones,
 * ones that stand one by one, and ones with a sheet of their own. Renaming a key here breaks the
 * page that spells the same path.
 */
import {
  adjust,
  canvas,
  captioned,
  eventLook,
  icon,
  lettering,
  oneByOne,
  ownSheet,
  type Picture,
  type ToneName,
  under,
} from '@game/assets/art';
import { chest } from '@game/assets/art/props/chest';
import { propIcons } from '@game/assets/art/props/looks';

import { at, drawing, type Ink, skinOf } from '@game/assets/fish/fish/drawings/pen';
import { layersOf, portrait } from '@game/assets/fish/fish/species/puppetArt';
import { props } from '@game/common/props/activity339';
import { DAYS, look } from './parts/look';
import * as people from './people';
import * as scenes from './scenes';
import * as things from './things';

/**
 * Used for the event's title and for the title of each day, so that they match.
 */
const LETTERS = { fill: ['#fffbe0', '#ffdc5a', '#ff9a1c'], edge: '#7a1020' };

/**
 * Pictures are 10 taller than wide: 100 by 110 unless a side is given.
 */
const thing = (ink: Ink, side = 100): Picture => drawing([side, side + 10], ink);
/**
 * Keeps the keys and turns each ink into a picture of the default size.
 */
const named = (inks: Readonly<Record<string, Ink>>) =>
  Object.fromEntries(Object.entries(inks).map(([name, ink]) => [name, thing(ink)]));
const title = (text: string): Picture => lettering(text, 62, { ...LETTERS, outline: '#ffffff', shadow: 3 });
/**
 * The state labels share one size, 116 by 46, and differ in text and tone.
 */
const mark = (text: string, tone: ToneName): Picture => captioned(text, [116, 46], tone);

/**
 * Icons are keyed by the prop's id, not by the name of the drawing. The cast hides a mismatch from
 * the type checker: a material whose name has no entry in props would throw here, as soon as the
 * module loads.
 */
const materials = Object.entries(things.MATERIALS).map(([name, ink]) => [
  props[name as keyof typeof props].id,
  icon(adjust(thing(ink), { scale: 0.8 })),
]);

/**
 * Day titles are numbered from 0 and leave out the last entry of DAYS, the dinner. Helpers are
 * numbered from 1, because page 0 shows the event's own figure and page 1 asks for helper1. The
 * lit and the dark lantern use the same canvas and scale, so the dusting show can fade one in
 * exactly over the other. The bx_1 and bx_2 chests are the two that each day page gives to its
 * packs.
 */
export default {
  ...eventLook(look, {
    title: '欢喜过大年',
    letters: LETTERS,
    backdrop: scenes.street(),
    frame: { top: '#e8483c', bottom: '#9a1a30', rim: '#ffd86a', edge: '#4a0a1c', ink: '#ffffff' },
    paper: '#fff4e0',
    figure: portrait(people.boy()),
    token: drawing([104, 124], things.lantern()),
  }),
  ...propIcons(Object.fromEntries(materials)),
  ...oneByOne(under(`${look}/texture/`, scenes.PLACES)),
  ...under(`${look}/texture/`, {
    ...named(things.FOODS),
    bx_1: chest(skinOf('#e8483c'), 1),
    bx_2: chest(skinOf('#8a4ae0'), 3),
  }),
  ...under(`${look}/`, {
    ...Object.fromEntries(DAYS.slice(0, -1).map(([, name], day) => [`title/${day}`, title(name)])),
    lit: canvas([190, 190], adjust(drawing([104, 124], things.lantern()), { scale: 1.42, glow: '#ffd84a' })),
    dark: canvas([190, 190], adjust(drawing([104, 124], things.lantern('#d8343c', '#b8202c')), { scale: 1.42 })),
    notOpen: mark('未开启', 'navy'),
    open: mark('进入', 'gold'),
    due: mark('可领取', 'go'),
    opened: mark('已领取', 'gold'),
    packet: icon('red-envelope'),
    ranking: icon('trophy'),
    chair: scenes.chair(),
    broom: drawing([80, 180], at([0, 16], things.broom())),
    leaves: drawing([120, 60], things.leaves()),
    pane: scenes.pane(),
    grime: drawing([200, 170], things.grime()),
    duster: drawing([70, 190], things.duster()),
    puff: drawing([70, 56], things.puff()),
    basket: drawing([80, 70], at([0, -12], things.basket())),
    millstone: drawing([280, 150], things.millstone()),
    crank: drawing([40, 130], things.crank()),
    paperCut: drawing([180, 180], at([0, 0, 0.94], things.paperCut())),
  }),
  ...ownSheet('dinner', {
    [`${look}/table`]: scenes.table(),
    ...Object.fromEntries(people.elders().map((elder, index) => [`${look}/elder${index}`, portrait(elder)])),
  }),
  ...oneByOne({
    [`${look}/kitchenGod`]: portrait(people.kitchenGod()),
    ...Object.fromEntries(people.HELPERS.map((helper, index) => [`${look}/helper${index + 1}`, portrait(helper())])),
  }),
  ...ownSheet('waiter', layersOf(`${look}/waiter`, people.waiter())),
};
