/** A war map on old silk, and the field at dusk on which it lies. */

import { alpha, mix, type Picture, type Size } from '@game/assets/art';
import {
  at,
  bothSides,
  drawing,
  gem,
  GILDING,
  type Ink,
  limb,
  line,
  moved,
  oval,
  shape,
  solid,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';
import { flame, written } from '@game/assets/fish/fish/drawings/figures/strokes';
import { Season5CityConfig, Season5PreMapEnum as Place } from '@game/client/handle/Season/season_5_pre/Season5PreData';
import type { Pair } from '@game/engine';
import * as scenery from '../../scenery';
import { MAP_SIZE, outlineOf, placeOf } from '../parts/provinces';

/**
 * The dark brown outline shared by most things drawn here, which makes them look like one hand's
 * work.
 */
const INK = '#4e2a12';

/**
 * Joins corners into a closed path: [0, 0], [10, 0], [10, 5] become `M0 0L10 0L10 5Z`.
 */
const pathOf = (corners: readonly Pair[]) => `M${corners.map(corner => corner.join(' ')).join('L')}Z`;

/** How far the picture reaches beyond the land, for its edge. */
export const LAND_MARGIN = 6;

/** In a province's picture, from its middle: where no name, sign or keep stands. */
const RELIEF_AT: readonly Pair[] = [
  [-0.27, -0.24],
  [0.28, 0.27],
];

/**
 * Ink is joined in painting order, so the snow comes last and lies over the highest peak at 6,
 * -17. The translucent shape inside the range darkens that peak's right side.
 */
const MOUNTAINS: Ink =
  solid(
    'M-24 12L-12-8L-3 2L6-17L17-1L21-5L30 12Z',
    ['#f0dcc0', '#a88462'],
    INK,
    shape('M6-17L17-1L12 12H2Z', '#5a341c44'),
  ) + shape('M6-17L0-5L4-7L7-3L11-8Z', '#ffffff');

/**
 * The trunk runs from below the crown up to its centre, for `tree(0, 4, 9)` from y 18 to 4. It is
 * drawn first, so the crown hides its upper end.
 */
const tree = (x: number, y: number, size: number): Ink =>
  limb(`M${x} ${y + size + 5}V${y}`, '#8a5a2c', INK, 2) + solid(oval(x, y, size), ['#b8ee7a', '#3f9a44'], '#1f4a20');

/**
 * The front tree stands lowest and comes last, so it overlaps the two behind.
 */
const WOODS: Ink = tree(-11, -1, 8) + tree(11, 0, 8) + tree(0, 4, 9);

/** The dry west and north have mountains, the rest woods. */
const WOODED = new Set([Place.JINGZHOU, Place.YANGZHOU, Place.JIAOZHOU, Place.YUZHOU, Place.XUZHOU, Place.QINGZHOU]);

/** In white, so that the node's colour makes it its owner's. */
export function land(id: number): Picture {
  const [width, height] = placeOf(id).size;
  // These corners count from the province's middle, which is also the drawing's origin.
  const outline = pathOf(outlineOf(id));
  // The margin is added on both sides so that the edge line isn't cut off at the picture's border.
  // Whoever shows the picture has to add the same margin to the province's size, as the map page
  // does, or the land shrinks and gaps open between neighbours.
  return drawing(
    [width + 2 * LAND_MARGIN, height + 2 * LAND_MARGIN],
    solid(outline, ['#ffffff', '#e2e2e2'], '#5a5a5a', line(outline, '#00000022', 14)),
    line(outline, '#4a4a4a', 3),
  );
}

/**
 * A narrow bright stroke over a wider dark one leaves (7.5 - 4) / 2 = 1.75 of bank on each side.
 */
const river = (path: string): Ink => line(path, '#2a6f9a99', 7.5) + line(path, '#9fe6f6', 4);

/** What grows and flows on the land. It keeps its colours when the land changes hands. */
export const relief = (): Picture =>
  drawing(
    MAP_SIZE,
    at(
      [-MAP_SIZE[0] / 2, -MAP_SIZE[1] / 2],
      river('M62 208C104 158 140 164 176 158C240 148 306 128 328 158S336 206 372 207S446 202 468 233S540 224 588 240'),
      river('M34 336C76 400 150 396 200 380S282 392 326 404S352 372 376 366S430 344 470 346S540 362 594 340'),
      ...[...Season5CityConfig.keys()].flatMap(id => {
        // `middle` counts from the map's top left corner, like the rivers above. The enclosing
        // `at` moves all of it by half the map, because a drawing's origin is its middle.
        const { middle, size } = placeOf(id);
        // Small provinces get smaller scenery: a shorter side of 105 gives a scale of 0.75. From
        // 133 upwards the cap of 0.95 holds.
        const scale = Math.min(0.95, Math.min(...size) / 140);
        // A province not listed in WOODED gets mountains, and so would a newly added one.
        const ink = WOODED.has(id) ? WOODS : MOUNTAINS;
        // The offsets are shares of the province's size: with its middle at [200, 150] and a size
        // of [100, 80], the first piece lands at [173, 130.8] and the second at [228, 171.6].
        return RELIEF_AT.map(([x, y]) => at([middle[0] + x * size[0], middle[1] + y * size[1], scale], ink));
      }),
    ),
  );

/**
 * Each place starts a ripple 42 wide, made of three arcs of 14. The first bends up, and each `t`
 * mirrors the one before it, so the arcs alternate. All ripples form one path and share a single
 * stroke.
 */
const waves = (...places: Pair[]): Ink =>
  line(places.map(([x, y]) => `M${x} ${y}q7-5 14 0t14 0t14 0`).join(''), '#ffffff88', 2.4);

/** The silk beneath the provinces, with the sea to the east. */
export function silkMap(): Picture {
  // The silk reaches 15 beyond the map at left and right and 3 at top and bottom. The board
  // centres silk and relief on the same point, so the growth must stay even on both sides.
  const [width, height] = [MAP_SIZE[0] + 30, MAP_SIZE[1] + 6];
  // Half sizes: the picture spans -x to x and -y to y.
  const [x, y] = [width / 2, height / 2];
  // The shore winds from the top edge down to the bottom edge, then the path closes around the
  // right side, so that filling it gives the sea. The same path is stroked again for the pale
  // surf.
  const coast = `M${x - 150} ${-y}Q${x - 10} ${-y + 120} ${x - 70} ${-y + 210}T${x - 40} ${y - 130}T${x - 200} ${y}H${x}V${-y}Z`;
  return drawing(
    [width, height],
    solid(
      `M${-x + 3} ${-y + 18}Q${-x + 3} ${-y + 3} ${-x + 18} ${-y + 3}H${x - 18}Q${x - 3} ${-y + 3} ${x - 3} ${-y + 18}V${y - 18}Q${x - 3} ${y - 3} ${x - 18} ${y - 3}H${-x + 18}Q${-x + 3} ${y - 3} ${-x + 3} ${y - 18}Z`,
      ['#f6e2b4', '#e2bd7c'],
      '#7a4a1c',
      shape(coast, ['#8fdcea', '#3f9fc4']),
      line(coast, '#fff6d8', 5),
      waves([x - 74, -y + 200], [x - 60, 10], [x - 90, y - 60], [x - 52, y - 100], [x - 50, -y + 60]),
      times(9, i => line(`M${-x} ${-y + i * 62}h${width}`, '#b8843c22', 2)),
    ),
  );
}

/**
 * Returns ink rather than a picture, so that a flag, a camp or the open field can place and scale
 * it. The cloth starts at x -32, within the thickness of the pole at -34, which leaves no gap
 * between them. Lighter and darker shades are mixed from the one colour, and the sign is written
 * last, over the cloth.
 */
export const bannerPole = (colour: string, sign: string): Ink =>
  limb('M-34 52V-50', '#a86a34', INK, 5) +
  spots('#ffc21a', [-34, -53, 6]) +
  solid(
    'M-32-46Q0-56 40-42L30-20L42 6Q4-4-32 8Z',
    [mix(colour, '#fff', 0.3), colour, mix(colour, '#200', 0.25)],
    mix(colour, '#100', 0.65),
    line('M42-44L32-20L44 8', '#ffd65a', 7),
  ) +
  written(sign, -2, -19, 34, '#fff6d8');

/** A camp's flag. */
export const flag = (colour: string, sign: string): Picture =>
  drawing([100, 116], at([-2, 2], bannerPole(colour, sign)));

/** The hanging that its name is written on. */
export const hanging = (colour: string): Picture =>
  drawing(
    [190, 64],
    solid(
      'M-90-24H90L80 0L90 24H-90L-80 0Z',
      [mix(colour, '#fff', 0.25), colour, mix(colour, '#100', 0.3)],
      mix(colour, '#100', 0.65),
      line('M-84-18H84M-84 18H84', '#ffd65a', 3),
    ),
  );

/** A shield of the camp choice, behind its lord. */
export function shield(colour: string, sign: string, isChosen: boolean): Picture {
  // Light at the top, the camp's own colour in the middle, slightly darkened at the foot.
  const fill = [mix(colour, '#fff', 0.45), colour, mix(colour, '#100', 0.2)];
  // Used for the halo, the body and the golden rim, so that the three stay aligned.
  const outline = 'M0-146Q60-118 112-126V10Q104 108 0 150Q-104 108-112 10V-126Q-60-118 0-146Z';
  // The halo is drawn first and mostly covered: of its 18, 9 lie outside the outline, and the rim
  // takes 4 of those, leaving 5 visible. When the shield isn't chosen, `false` stands in its
  // place. The picture keeps its size either way, so swapping the two doesn't move anything. The
  // sign is faint because the lord is layered over it.
  return drawing(
    [250, 316],
    isChosen && line(outline, '#fff3a0', 18),
    solid(outline, fill, INK, written(sign, 0, -20, 190, alpha('#ffffff', 0.2))),
    line(outline, '#ffe680', 8),
    bothSides(gem(104, -118, 8, '#ff5a4a')),
    gem(0, 144, 10, '#35c8ff'),
  );
}

/** A capital's keep. */
export const keep = (): Picture =>
  drawing(
    [56, 52],
    solid('M-22 22V-2H-12V-8H12V-2H22V22Z', ['#fff6e0', '#d8b07a'], INK, line('M-22 8H22', '#b8843c66', 2)),
    solid('M-26-2L-14-16H14L26-2Z', ['#ff7a5c', '#b8281c'], INK),
    solid('M-14-14L0-25L14-14Z', GILDING, INK),
    shape('M-6 22V10Q0 3 6 10V22Z', INK),
  );

/**
 * One upright sword is turned by 45 degrees and then mirrored for side -1. The rotation is applied
 * before the mirroring, so the tip at 0, -30 ends up near 21, -21 for one sword and -21, -21 for
 * the other. The blade pointing right is drawn second and crosses on top.
 */
export const crossedSwords = (): Picture =>
  drawing(
    [60, 60],
    ...[-1, 1].map(side =>
      moved(
        `scale(${side} 1) rotate(45)`,
        solid('M-4 14V-24L0-30L4-24V14Z', ['#fff', '#b8c8dc'], '#34405a'),
        solid('M-10 12H10V17H-10Z', GILDING, INK),
        limb('M0 18V26', '#a83a2a', INK, 4),
      ),
    ),
  );

/**
 * Marks a defence order on the map, as the crossed swords mark an attack. It has the same 60 by 60
 * size as they do, so both fit the same icon.
 */
export const wallShield = (): Picture =>
  drawing(
    [60, 60],
    solid('M0-26Q12-20 23-21V2Q20 20 0 27Q-20 20-23 2V-21Q-12-20 0-26Z', ['#bfe6ff', '#3a7ae0'], '#12306a'),
    line('M0-18V18M-15-4H15', '#ffffffcc', 5),
  );

/** It points at the selected province. */
export const pointer = (): Picture =>
  drawing([52, 52], solid('M-11-20H11V-2H22L0 21L-22-2H-11Z', GILDING, '#7a1410', line('M-6-14V0', '#ffffffaa', 3)));

/** A weapon rack's worth of arms: the troops that a province takes. */
export const arms = (): Picture =>
  drawing(
    [96, 96],
    ...[-28, 0, 28].map(tilt =>
      moved(
        `rotate(${tilt})`,
        limb('M0 40V-20', '#a86a34', INK, 5),
        solid('M0-44L9-26L0-18L-9-26Z', ['#fff', '#a8bcd8'], '#34405a'),
        shape('M-7-18H7L4-8H-4Z', '#e8382a', INK, 1.6),
      ),
    ),
    solid(oval(0, 18, 26, 24), ['#ff8a5c', '#b8281c'], INK, line(oval(0, 18, 17, 15), '#ffd65a', 4)),
    gem(0, 18, 7, '#ffc21a'),
  );

/** Half of a bronze tiger, which gives command of an army. */
export const tigerTally = (): Picture =>
  drawing(
    [96, 84],
    solid(
      'M-40 8Q-42-16-18-18Q0-20 14-20Q18-36 32-30Q44-28 42-12Q42 0 30 4L32 28H20L16 10H-14L-18 28H-30L-30 12Z',
      GILDING,
      '#7a3a04',
      line('M-24-14l6 18M-10-16l5 18M4-16l4 16', '#a8580866', 4),
    ),
    limb('M-38 4Q-48-12-40-24', '#ffc21a', '#7a3a04', 5),
    spots('#3a1a04', [32, -18, 3]),
    written('令', -10, 0, 20, '#8a2a10'),
  );

/** A chain of hills across the picture. */
export const ridge = ([width]: Size, y: number, rise: number, span: number, colours: string[]): Ink =>
  shape(
    `M${-width / 2 - span} ${y}` +
      times(
        Math.ceil(width / span) + 2,
        i => `l${span * 0.5} ${-rise * (1 + ((i * 7) % 5) / 5)}l${span * 0.5} ${rise * (1 + ((i * 7) % 5) / 5)}`,
      ) +
      `V340H${-width / 2 - span}Z`,
    colours,
  );

/**
 * The origin lies above the ground: the tent's foot is at y 20, so at scale 2 it stands 40 below
 * the given point. The pole reaches 2 below the tip of the roof and is drawn before it, which
 * hides the joint.
 */
export const tent = (x: number, y: number, scale: number, colour: string): Ink =>
  at(
    [x, y, scale],
    limb('M0-58V-88', '#6b3d14', INK, 4),
    shape('M0-88L34-78L0-68Z', colour, INK, 2),
    solid(
      'M-60 20L0-60L60 20Z',
      [mix(colour, '#fff', 0.4), mix(colour, '#200', 0.15)],
      INK,
      line('M-30 20L0-60L30 20', '#00000022', 3),
    ),
    shape('M-14 20L0-16L14 20Z', '#3a1a10'),
  );

/**
 * These colour only the dusk field. Flags, hangings and shields take their colour as an argument,
 * so a change here doesn't reach them.
 */
const [WEI, SHU, WU] = ['#3a86e8', '#35b862', '#e8523c'];

/** Streaks of cloud, lit from below. */
const cloudBank = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    shape(oval(0, 0, 120, 11), '#ffd8b0aa'),
    shape(oval(-34, -10, 70, 12), '#ffc0a488'),
    shape(oval(70, 8, 86, 9), '#ffe8c888'),
  );

/** The city that all camps want, with a tower over its gate. */
const capital = (): Ink =>
  [
    bothSides(at([150, 0], scenery.wall(74, 34, '#8a4a52'), at([52, -32], scenery.roof(26, 14, '#c8683a')))),
    scenery.wall(84, 46, '#a85a58'),
    scenery.gate(17, 27),
    scenery.pagoda(0, -42, 2, 2, '#e88a3a', '#ffd8a8'),
  ].join('');

/**
 * The glow fades to full transparency at its rim and lies at the back. The crossed logs come last,
 * over the foot of the flame.
 */
const fire = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    shape(oval(0, -12, 70, 58), { radial: ['#ffd86aaa', '#ff8a3a00'] }),
    flame(0, 0, 1),
    line('M-20 2L20 12M20 2L-20 12', '#4a2416', 8),
  );

/** Its banner stands on the outer side of its tents, which reach towards the middle. */
const camp = (x: number, y: number, colour: string, sign: string): Ink => {
  // The sign of x tells which half the camp is in: at -500 `inwards` is 1 and the tents go right,
  // at 470 it is -1 and they go left. An x of 0 would put all the tents on the banner. The tents'
  // cloth is the camp's colour mixed far towards white, so the banner stands out.
  const [inwards, cloth] = [-Math.sign(x), mix(colour, '#fff', 0.72)];
  // The tents are drawn from back to front by their y of -26, -8 and 24, and the banner comes
  // last, so none of them can cover it.
  return at(
    [x, y],
    scenery.tent(inwards * 118, -26, 2.7, cloth, colour),
    scenery.tent(inwards * 196, -8, 2.9, cloth, colour),
    scenery.tent(inwards * 108, 24, 3.5, cloth, colour),
    at([0, -40, 1.5], bannerPole(colour, sign)),
  );
};

/** Dusk over the camps. */
export const battlefield = ([width, height]: Size): Picture =>
  drawing(
    [width, height],
    shape(`M${-width / 2} ${-height / 2}h${width}v${height}h${-width}Z`, ['#3c2f86', '#a8488a', '#ff8a5a', '#ffd890']),
    shape(oval(0, 40, 420, 300), { radial: ['#fff3b0', '#ffc86a88', '#ff9a5a00'] }),
    times(16, i => moved(`translate(0 60) rotate(${i * 22.5 + 8})`, shape('M-10 0L-44-800H44L10 0Z', '#fff3c014'))),
    shape(oval(0, 36, 78), ['#fffbe0', '#ffc85a']),
    cloudBank(-420, -210, 1.2),
    cloudBank(390, -236, 1),
    cloudBank(-150, -130, 0.8),
    cloudBank(560, -90, 1.1),
    scenery.peaks(166, 40, ['#b8608e', '#f0a088'], '#ffe0c4', 1.65),
    scenery.peaks(200, -30, ['#7a4080', '#c46a78'], '#ffb89a', 1.1),
    at([0, 182], capital()),
    shape(`M${-width / 2} 186Q0 150 ${width / 2} 186V${height / 2}H${-width / 2}Z`, ['#b8704a', '#6a3440']),
    shape('M-16 168H16Q40 230 190 320H-190Q-40 230-16 168Z', '#e8a86a88'),
    shape(`M${-width / 2} 226Q-330 190-200 ${height / 2}H${-width / 2}Z`, ['#8a4a48', '#42202e']),
    shape(`M${width / 2} 226Q330 190 200 ${height / 2}H${width / 2}Z`, ['#8a4a48', '#42202e']),
    camp(-500, 270, WEI, '魏'),
    camp(470, 270, WU, '吴'),
    at([-636, 250, 1.2], bannerPole(SHU, '蜀')),
    at([636, 250, 1.2], bannerPole(SHU, '蜀')),
    fire(-250, 296, 0.9),
    fire(220, 296, 0.9),
  );
