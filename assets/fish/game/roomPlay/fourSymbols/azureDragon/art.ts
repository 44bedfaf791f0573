/*
 * Draws the pictures of the azure dragon's event: the common event look with the palace behind it,
 * and the emblem, boxes and wheel under `res`. The pearl dragon is used twice, as a whole portrait
 * for the figure and as a head alone for the emblem.
 */
import { bubble, eventLook, ownSheet, under } from '@game/assets/art';
import { pearlDragon } from '@game/assets/fish/fish/drawings/figures/dragons';
import { GILT, STEEL } from '@game/assets/fish/fish/drawings/figures/strokes';
import { drawing } from '@game/assets/fish/fish/drawings/pen';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { lacquer, waves } from '@game/assets/fish/activity/kit/place';
import * as draw from './drawings';
import { look } from './parts/look';

/**
 * The emblem moves the head down by 62 to bring it into its square canvas. `openBox` has the same
 * gilt and red as `box3`, so it looks like that box opened, not the other two.
 */
export default {
  ...eventLook(look, {
    title: '青龙闹海',
    letters: { fill: ['#f0fffa', '#7affe0', '#1cb8c8'], edge: '#063a52' },
    backdrop: draw.palace(),
    ground: waves('#12909a'),
    drift: bubble(40),
    stuff: lacquer,
    frame: { top: '#12a098', bottom: '#0a5068', rim: '#ffd86a', edge: '#04283a', ink: '#ffffff' },
    paper: '#eefaf2',
    figure: portrait(pearlDragon()),
    token: draw.dragonPearl(),
  }),
  ...under(`${look}/res/`, {
    ...ownSheet('emblem', { emblem: drawing([190, 190], `<g transform="translate(0 62)">${pearlDragon().head}</g>`) }),
    box1: draw.chest('#d8905a', '#3a8a7a'),
    box2: draw.chest(STEEL, '#3a6ad0'),
    box3: draw.chest(GILT, '#d82a3a'),
    openBox: draw.openChest(GILT, '#d82a3a'),
    wheel: draw.wheelFace(),
    pointer: draw.wheelPointer(),
    wheelLight: draw.wheelLight(),
  }),
};
