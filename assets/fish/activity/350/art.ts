/*
 * Draws the pictures for the monthly pack window. The shared event look comes first, then a set
 * under the textures folder that the prefab asks for by name and number. The order of ROWS fixes
 * those numbers, so moving an entry changes which row gets which colours.
 */
import { BACKDROP_SIZE, captioned, eventLook, plate, rect, sliced, under } from '@game/assets/art';
import { festivalRabbit } from '@game/assets/fish/fish/drawings/figures/beasts';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import * as draw from './drawings';
import { look } from './parts/look';

/** From the free row's to the dearest. */
const ROWS = [
  { ground: ['#f0fff0', '#c8f0d0'], colour: '#3ab87a', edge: '#1a6a44' },
  { ground: ['#f2faff', '#c4e4ff'], colour: '#3a8ce8', edge: '#1a4a8a' },
  { ground: ['#f8f2ff', '#dcc8ff'], colour: '#8a5ae8', edge: '#3c1c84' },
  { ground: ['#fff8e0', '#ffdf9a'], colour: '#f0902a', edge: '#8a4004' },
];

/**
 * Each of the four rows yields four pairs of name and picture, and flatMap joins them into one
 * flat list for Object.fromEntries: row 0 gives bg0, casket0, band0 and cell0. The slice insets,
 * 26 and 20, exceed the corner radii, 20 and 14, so stretching leaves the round corners alone.
 */
export default {
  ...eventLook(look, {
    title: '每月礼包',
    letters: { fill: ['#ffffff', '#e8e4ff', '#ffe08a'], edge: '#2a1c7a' },
    backdrop: draw.palace(BACKDROP_SIZE),
    frame: { top: '#7a80f0', bottom: '#2f2f9a', rim: '#fff0b0', edge: '#14145a', ink: '#ffffff' },
    paper: '#f6f4ff',
    figure: portrait(festivalRabbit()),
    token: draw.crescent(),
    sideType: 350,
  }),
  ...under(`${look}/textures/`, {
    ...Object.fromEntries(
      ROWS.flatMap(({ ground, colour, edge }, index) => [
        [`bg${index}`, sliced(rect(90, ground, { corner: 20, stroke: colour, strokeWidth: 3 }), 26)],
        [`casket${index}`, draw.casket(colour)],
        [
          `band${index}`,
          plate([90, 40], { top: colour, bottom: edge, rim: '#ffffff', edge, ink: '#ffffff' }, { corner: 14 }),
        ],
        [`cell${index}`, sliced(rect(70, '#ffffff', { corner: 14, stroke: colour, strokeWidth: 3 }), 20)],
      ]),
    ),
    tag1: captioned('特惠', [74, 34], 'red'),
    tag2: captioned('超值', [74, 34], 'gold'),
  }),
};
