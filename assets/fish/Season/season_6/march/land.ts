/** The four lands around the old capital, modelled on a general's sand table. */

import { alpha, mix, type Picture } from '@game/assets/art';
import { chip, GILT, piece, SNOW } from '@game/assets/fish/fish/drawings/figures/strokes';
import { at, bothSides, drawing, type Ink, line, oval, shape, within } from '@game/assets/fish/fish/drawings/pen';
import type { Pair } from '@game/engine';
import { leafy, shadow } from '../../scenery';
import { MAP_SIZE, ROADS } from '../parts/look';

/**
 * Half the map, 372 by 206. The drawing has its origin in the middle, where the roads meet, and
 * its y grows downwards, while the places in ROADS count y upwards.
 */
const [X, Y] = [MAP_SIZE[0] / 2, MAP_SIZE[1] / 2];
const FRAME = `M${-X} ${-Y}H${X}V${Y}H${-X}Z`;
/**
 * Starts and ends 10 beyond the map's sides, so that the clipping by the frame hides the ends of
 * the stroke.
 */
const RIVER = `M${-X - 10}-12Q-230 26-120 2T60 4T210 6T${X + 10}-14`;
const SHADE = '#3a2a10';

/**
 * The point given is the middle of the foot, so a mountain is placed by where it stands, and
 * scaling keeps it there. Snow is drawn only when a cap colour is given, as in the third land.
 */
const mountain = (x: number, y: number, scale: number, colour: string, cap?: string): Ink =>
  at(
    [x, y, scale],
    shadow(34, 6),
    shape(
      'M-32 0Q-18-16-8-34Q-3-42 4-34Q16-14 32 0Z',
      [mix(colour, '#fff', 0.35), colour],
      mix(colour, '#1a1020', 0.55),
      1.6,
    ),
    shape('M2-37Q5-36 8-28Q18-12 31-1H6Q12-12 2-20Q8-28 2-37Z', alpha(mix(colour, '#1a1040', 0.6), 0.45)),
    cap ? shape('M-14-24Q-10-30-8-34Q-3-42 4-34Q8-28 11-22L5-25L0-19L-6-25Z', cap) : '',
  );

/**
 * Trees are painted in the order of their places, so a later one covers an earlier one where they
 * overlap. List those further down the map last.
 */
const trees = (colour: string, ...places: Pair[]): Ink =>
  places
    .map(([x, y]) =>
      at(
        [x, y],
        shadow(10, 3),
        chip('M-2 0V-6H2V0Z', '#7a4a2c'),
        chip('M-9-5L0-24L9-5Z', colour) + line('M-4-9L0-20', '#ffffff77', 2),
      ),
    )
    .join('');

const grove = (colour: string, ...places: Pair[]): Ink => places.map(([x, y]) => leafy(x, y, 0.8, colour)).join('');

const yurt = (x: number, y: number): Ink =>
  at(
    [x, y],
    shadow(19, 5),
    chip('M-15 0V-9Q0-26 15-9V0Z', SNOW),
    chip('M-4 0V-9H4V0Z', '#c8502c'),
    line('M-14-9H14', '#e8963a', 3),
  );

/**
 * Placed by the waterline, with the wake painted first, below the hull. The full size serves the
 * boat that sails by itself; in the pools it is scaled down to 0.6 and 0.8.
 */
const junk = (x: number, y: number, scale = 1): Ink =>
  at(
    [x, y, scale],
    line('M-20 5Q0 10 22 5', '#ffffffaa', 2.5),
    chip('M-18-4H20L13 5H-11Z', '#a8582c'),
    chip('M1-5V-28Q18-20 15-5Z', '#fff0d0') + chip('M-2-6V-23Q-13-16-12-6Z', '#ffd9a0'),
  );

/** Sails on the river. */
export const boat = (): Picture => drawing([50, 50], junk(0, 10));

/**
 * The glint begins half a radius left of the middle and is 0.6 of the radius long. For the pool at
 * 286 with a radius of 23 it starts at 274.5 and runs for 13.8.
 */
const pool = (x: number, y: number, rx: number, ry: number): Ink =>
  shape(oval(x, y, rx, ry), ['#58b8de', '#9fe2f2'], '#fff0cc', 3) +
  line(`M${x - rx * 0.5} ${y - 1}h${rx * 0.6}`, '#ffffffaa', 2);

/** In the order of the map's areas, each with the colour of its roofs, roads and banners. */
const LANDS: readonly { soil: string[]; colour: string; growth: Ink }[] = [
  {
    soil: ['#ffe4a0', '#f2b95c'],
    colour: '#b9541a',
    growth:
      mountain(-286, -88, 0.84, '#d69a52') +
      yurt(-206, -136) +
      mountain(-126, -90, 0.84, '#d69a52') +
      yurt(-30, -150) +
      mountain(-38, -96, 0.9, '#c98a48') +
      mountain(-352, -92, 0.6, '#d69a52') +
      line('M-60-186q14-8 28 0t28 0M-350-186q14-8 28 0t28 0M-232-186q14-8 28 0t28 0', '#c98f4899', 3),
  },
  {
    soil: ['#b4dc7c', '#74b456'],
    colour: '#2fa04a',
    growth:
      mountain(-290, 118, 0.88, '#4f9a5a') +
      grove('#5cba4c', [-268, 120]) +
      grove('#4fae48', [-216, 166], [-198, 172]) +
      mountain(-128, 118, 0.9, '#4f9a5a') +
      grove('#5cba4c', [-108, 121]) +
      mountain(-28, 128, 1.1, '#4a9460') +
      mountain(-2, 138, 0.8, '#58a45e') +
      grove('#4fae48', [-46, 164], [-28, 172], [-354, 118]),
  },
  {
    soil: ['#eef6fa', '#a4cbdc'],
    colour: '#2a8ce0',
    growth:
      mountain(288, -88, 0.84, '#7fa6bc', SNOW) +
      trees('#4a9a94', [198, -130], [212, -126]) +
      mountain(128, -90, 0.84, '#7fa6bc', SNOW) +
      mountain(34, -98, 1, '#7499b4', SNOW) +
      trees('#4a9a94', [16, -150], [32, -144], [50, -150], [352, -90]),
  },
  {
    soil: ['#ffdcae', '#e6a07c'],
    colour: '#e23a3a',
    growth:
      pool(286, 108, 23, 12) +
      junk(286, 106, 0.6) +
      grove('#f0703c', [198, 168], [214, 172]) +
      pool(126, 108, 23, 12) +
      grove('#ff9a3c', [126, 122]) +
      pool(26, 148, 36, 17) +
      junk(28, 146, 0.8) +
      grove('#f0703c', [-2, 186], [54, 182], [354, 118]),
  },
];

/** The borders run from the capital's gates to the map's edge. */
const areaOf = ([[x, y]]: readonly Pair[]): string => {
  // The first place of the road is enough to tell the quarter. For [-326, 58] both signs become
  // -1, so the area reaches up to y -210 and left to x -376, each 4 beyond the edge, where the
  // frame cuts it off. The curve of the upright border does not depend on the side, so left and
  // right neighbours share it without a gap.
  const [side, height] = [Math.sign(x), -Math.sign(y)];
  return `M0 0Q-12 ${height * 70} 4 ${height * 120}T0 ${height * (Y + 4)}H${side * (X + 4)}V0Z`;
};

/**
 * Four strokes over one course, from wide to narrow: a shadow 3 lower, a dark edge, the light
 * surface and a row of dots, one every 12. Painted in another order, the wide ones would hide the
 * narrow ones.
 */
const road = (places: readonly Pair[], colour: string): Ink => {
  // Turns y round for the drawing and moves the road 10 down, so that it passes below the middle
  // of its cities: the place [-326, 58] becomes -326 -48.
  const course = `M${places.map(([x, y]) => `${x} ${-y + 10}`).join('L')}`;
  return (
    at([0, 3], line(course, alpha(SHADE, 0.3), 19)) +
    line(course, mix(colour, '#2a1008', 0.45), 16) +
    line(course, mix(colour, '#fff2d8', 0.62), 11.5) +
    `<g stroke-dasharray="1 11">${line(course, mix(colour, '#fff2d8', 0.2), 4)}</g>`
  );
};

/**
 * Index by area. The forts and the camps' banners take their colours from here, so reordering
 * LANDS recolours them and also has to be matched in ROADS.
 */
export const landColours = LANDS.map(({ colour }) => colour);

/**
 * The 16 extra leave 8 on each side, enough for the outer half of the frame's stroke of 14. Inside
 * the clip the order counts: soil, border, river, light, growth, and then the roads, so that no
 * mountain or tree hides a road. The golden edge and the four corner studs come after the clip,
 * because they reach over the frame.
 */
export const map = (): Picture =>
  drawing(
    [MAP_SIZE[0] + 16, MAP_SIZE[1] + 16],
    shape(FRAME, '#5a2c18', '#3a1a0c', 14),
    within(
      FRAME,
      ...LANDS.map(({ soil }, area) => shape(areaOf(ROADS[area]), soil)),
      shape(`M0${-Y}Q-24-100 0 0T0 ${Y}`, 'none', '#fff6dc66', 6),
      line(RIVER, '#fff0cc', 34) + line(RIVER, '#3f9fd0', 28) + at([0, 2], line(RIVER, '#6fc8ea', 20)),
      `<g stroke-dasharray="26 40">${at([0, -3], line(RIVER, '#ffffffaa', 2.5))}</g>`,
      shape(FRAME, { radial: ['#fffbe055', '#fffbe000 0.6', '#5a206018'] }),
      ...LANDS.map(({ growth }) => growth),
      ...ROADS.map((places, area) => road(places, landColours[area])),
      at([0, 5], line(`M${-X} ${-Y}H${X}`, '#2a100844', 9)),
    ),
    line(FRAME, '#d8963a', 5) + at([0, -1], line(FRAME, '#ffe08a', 2)),
    bothSides(...[-1, 1].map(side => piece(oval(X - 3, side * (Y - 3), 8), GILT))),
  );
