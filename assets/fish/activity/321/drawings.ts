/** The road over a bright sea to the sea god's palace, the god himself, and what a voyage needs. */

import { alpha, BACKDROP_SIZE, type Picture } from '@game/assets/art';
import { diadem, face, locks, SKINS } from '../../fish/drawings/figures/faces';
import {
  around,
  ball,
  bolt,
  chip,
  type Figure,
  flame,
  folds,
  gilded,
  GILT,
  JADE,
  piece,
  RED,
  rod,
  SNOW,
  STEEL,
  WOOD,
} from '../../fish/drawings/figures/strokes';
import { armour, cape, crag, person, shaft, streamer, surf } from '../../fish/drawings/figures/wardrobe';
import {
  at,
  bothSides,
  drawing,
  gem,
  glints,
  type Ink,
  line,
  oval,
  scallop,
  shape,
  spots,
  times,
} from '../../fish/drawings/pen';
import { PALACE, type Place, SCENE_SIZE, STOPS } from './parts/places';

const TIDE = '#1fb8c8';
const DEEP = '#1a5fb0';
const CORAL = '#ff7a6b';
/**
 * Given to both the loose locks and the face, so that fringe and beard match the hair behind.
 */
const FOAM_HAIR = '#c8f4ff';
/**
 * Ground of an islet unless another colour is passed, and the top of the first stepping stone.
 */
const SAND = '#ffdf9a';

/**
 * Drawn upwards from its socket near the origin, from y 4 to -80, so it can be set on a shaft, a
 * coin or a lid by placing the foot.
 */
const tridentHead = (): Ink =>
  gilded(
    'M-5 4V-12Q-32-12-31-38H-38L-27-64L-16-38H-22Q-21-24-5-23V-50H-12L0-80L12-50H5V-23Q21-24 22-38H16L27-64L38-38H31Q32-12 5-12V4Z',
  ) + gem(0, -14, 6, '#35c8ff');

/**
 * The head is added after the shaft and so covers its upper end.
 */
const trident = (): Ink => shaft(GILT) + at([0, -100], tridentHead());

const conch = (): Ink =>
  piece(
    'M-24 10C-30-16 0-34 20-18C38-2 26 24 4 24C-10 24-20 20-24 10Z',
    '#ffd0b8',
    folds('M-16 8Q0-16 20-10M-6 18Q8 0 26 0', CORAL, 3),
  ) + chip('M14-16L34-34L28-10Z', CORAL);

/**
 * Head pieces run from back to front: the loose hair, the face, then the diadem and its jewel. The
 * trident and the conch are separate props handed to `person`, which returns the figure in layers
 * for `whole` to flatten.
 */
export const seaGod = (): Figure =>
  person({
    outfit: armour(TIDE, DEEP),
    skin: SKINS.warm,
    girth: 1.12,
    head: [
      locks(
        'M-40-40C-92-34-96 20-112 54C-84 50-70 66-52 74H52C74 66 88 50 116 56C98 20 92-34 40-40Z',
        FOAM_HAIR,
        'M-66-10Q-70 30-88 44M66-10Q70 30 90 44M-52 20Q-54 46-60 60',
      ),
      face({
        skin: SKINS.warm,
        hair: FOAM_HAIR,
        fringe: 'combed',
        beard: 'long',
        eyes: 'keen',
        iris: '#1f9fe0',
        mouth: 'stern',
      }),
      diadem(5, piece('M0 0L-11-12L-6-30L0-44L6-30L11-12Z', CORAL, folds('M0-4V-34', CORAL)), 92),
      gem(0, -32, 7, '#35c8ff'),
    ],
    holds: trident(),
    carries: at([0, -12], conch()),
    back: [cape(DEEP), streamer('#7ff0e8')],
    standsOn: surf(),
  });

/**
 * Joins the layers of a figure on one canvas. The order is the stacking: the back lies under the
 * body, and the arm comes last so that it passes in front of the head and beard.
 */
export const whole = ({ back, body, head, arm }: Figure): Picture => drawing([300, 300], back, body, head, arm);

// Props

const medal = (rim: string, core: string, ...device: Ink[]): Ink =>
  piece(oval(0, 0, 40), rim) + piece(oval(0, 0, 31), core, ...device);

/**
 * The trident head is shrunk and lowered to sit centred on the core: its span of -80 to 4 becomes
 * about -26 to 26 at scale 0.62 and offset 24, within the core's radius of 31.
 */
export const token = (): Picture =>
  drawing([88, 88], medal(GILT, DEEP), at([0, 24, 0.62], tridentHead()), glints([28, -28, 8]));

/**
 * Everything is moved down by 4 to make room for the ring on top. The ring then reaches up to -43
 * and the case down to 44, both inside the half height of 46. The needle's two halves are turned
 * together by 32 degrees, and the pin covers their joint.
 */
export const compass = (): Picture =>
  drawing(
    [88, 92],
    at(
      [0, 4],
      gilded(oval(0, -40, 7)) + medal(GILT, '#fff5dc', line(oval(0, 0, 24), '#c99a55', 2)),
      at([0, 0, 1, 32], chip('M0-25L8 0H-8Z', RED), chip('M0 25L8 0H-8Z', STEEL)),
      ball(0, 0, 5, GILT),
    ),
  );

/**
 * Canvas and ink grow by the same factor, so the margin stays in proportion: a scale of 1.6 gives
 * a canvas of about 147 each way. The gold heart is laid first and shows as a rim around the
 * smaller blue one.
 */
export const seaHeart = (scale = 1): Picture =>
  drawing(
    [92 * scale, 92 * scale],
    at(
      [0, 0, scale],
      gilded('M0 40C-58 4-44-40-16-36Q-4-34 0-22Q4-34 16-36C44-40 58 4 0 40Z'),
      piece(
        'M0 31C-46 0-36-30-15-28Q-4-26 0-12Q4-26 15-28C36-30 46 0 0 31Z',
        '#2f8bff',
        shape('M0 31L-14-4L0-12L14-4Z', '#ffffff55') + folds('M-34-10L-14-4L0 31L14-4L34-10', '#2f8bff'),
      ),
      glints([-20, -16, 9], [26, 14, 6]),
    ),
  );

/**
 * Shared by the sail prop and the ship. The mast comes first, so the sails and pennant overlap it.
 */
const sails = (): Ink =>
  rod('M0 34V-42', WOOD, 6) +
  piece('M4-38Q44-14 38 20Q20 12 4 18Z', SNOW, line('M6-12Q26-8 38 0', TIDE, 7)) +
  piece('M-4-30Q-32-8-30 16Q-18 10-4 16Z', SNOW, line('M-6-6Q-20-4-30 4', TIDE, 6)) +
  chip('M0-44L20-38L0-32Z', RED);

export const gale = (): Picture =>
  drawing([92, 92], sails(), bolt(26, 20, 0.5, 12), line('M-42 34q12-8 24 0t24 0t24 0', '#7fe8ff', 5));

/**
 * The sails are raised by 16, which brings the foot of the mast to y 18. The hull, painted
 * afterwards from y 14 downwards, hides that foot, and the water line in turn laps over the keel.
 */
const ship = (): Ink =>
  at([0, -16], sails()) +
  piece('M-44 14H46Q40 42 24 44H-24Q-38 40-44 14Z', '#b8682c', line('M-42 24H44', GILT, 5)) +
  line('M-52 46q13-9 26 0t26 0t26 0t26 0', '#e8fdff', 6);

/**
 * The pennant tops out at -60, just inside the half height of 65.
 */
export const galleon = (): Picture => drawing([120, 130], ship());

// The sea and its buildings

const waves = (width: number, y: number, step: number, colour: string): Ink =>
  line(
    `M${-width / 2} ${y}${times(Math.ceil(width / step), () => `q${step / 4}-7 ${step / 2} 0t${step / 2} 0`)}`,
    colour,
    3,
  );

/**
 * Stands on y 0 of its own space, so `y` is where its foot goes at whatever scale.
 */
const dome = (x: number, y: number, scale: number, colour: string): Ink =>
  at(
    [x, y, scale],
    chip('M-16 0V-34H16V0Z', '#fff2d8'),
    chip('M-20-32C-22-56-4-58 0-74C4-58 22-56 20-32Z', colour),
    ball(0, -76, 4, GILT),
    shape('M-5 0V-16Q0-24 5-16V0Z', '#2a5a9a'),
  );

/**
 * The large middle dome follows the side domes to stand in front of them, and the golden base
 * comes last to cover all three feet, which end at y 14 or 10 while the base starts at 10.
 */
const palaceInk = (): Ink =>
  dome(-44, 14, 0.9, TIDE) +
  dome(44, 14, 0.9, TIDE) +
  dome(0, 10, 1.5, CORAL) +
  piece('M-76 10H76L66 30Q0 40-66 30Z', GILT);

/**
 * The building reaches from about -110 to 35 around its own origin; moving it down by 40 centres
 * it in a height of 160.
 */
export const palace = (): Picture => drawing([190, 160], at([0, 40], palaceInk()));

const cloudlet = (x: number, y: number, scale: number): Ink =>
  at([x, y, scale], shape('M-60 12Q-74-10-46-14Q-36-36-10-26Q10-46 32-24Q62-28 60-2Q74 12 54 14H-50Z', '#ffffffd0'));

/** A colossal trident on its rock, at either side of the strait. */
const landmark = (x: number, scale: number): Ink =>
  at([x, 120, scale], at([0, 20, 1.1], trident()), crag('#3f6fa8', '#7fd0a0'));

/**
 * Painted from far to near: sky, sun, clouds, sea, the path of light, palace, waves, landmarks and
 * ship. The sky runs on to y 20 while the sea starts at 10, so no gap can show at the horizon, and
 * the sea hides the lower half of the sun. Waves give the depth: the first row lies at y 44 with a
 * step of 70 and opacity 0.34, the seventh at y 284 with 178 and 0.16.
 */
export const strait = (): Picture =>
  drawing(
    BACKDROP_SIZE,
    shape('M-693-320H693V20H-693Z', ['#1687d8', '#6fd0f5 0.6', '#fff0c0']),
    shape(oval(0, 0, 230), { radial: ['#fffbe0', '#ffe9a0aa 0.4', '#ffe9a000'] }),
    cloudlet(-420, -190, 1.3) + cloudlet(-170, -250, 0.9) + cloudlet(260, -230, 1.1) + cloudlet(520, -170, 1.4),
    shape('M-693 10H693V320H-693Z', ['#7fe8e8', '#1fa3cf 0.3', '#0d4f94']),
    shape('M-40 12H40L260 320H-260Z', ['#fffbe0cc', '#fff0a022']),
    at([0, 2, 1.2], palaceInk()),
    times(7, i => waves(1400, 44 + i * 40, 70 + i * 18, alpha('#ffffff', 0.34 - i * 0.03))),
    landmark(-642, 1.55) + landmark(642, 1.55),
    at([-470, 250, 1.1, -4], ship()),
  );

/**
 * Background for both the road and the hunting chart, filling a scene centred on the origin.
 */
const sea = (top: string, bottom: string): Ink => {
  const [width, height] = SCENE_SIZE;
  // Six rows of six ripples, 170 apart. Odd rows start 80 further right, nearly half a gap, so the
  // ripples don't line up in columns.
  return (
    shape(`M${-width / 2} ${-height / 2}h${width}v${height}h${-width}Z`, [top, bottom]) +
    times(6, row =>
      times(6, i => line(`M${i * 170 - 450 + (row % 2) * 80} ${row * 84 - 200}q11-8 22 0t22 0`, '#ffffff44', 3)),
    )
  );
};

/**
 * The foam oval goes under the land, larger by 9 and 8 and lowered by 5. It therefore shows by 3
 * above the shore and by 13 below, which makes the islet seem to rise from the water.
 */
const islet = (x: number, y: number, rx: number, ry: number, colour = SAND): Ink =>
  shape(oval(x, y + 5, rx + 9, ry + 8), '#ffffff55') + piece(oval(x, y, rx, ry), colour);

/**
 * `x` and `y` mark the foot of the trunk. The six leaves fan out from just above its tip and are
 * painted over it.
 */
const palm = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    rod('M0 0Q6-22 0-40', WOOD, 6),
    at([0, -42], around(6, chip('M0 0Q10-14 4-32Q-10-16 0 0Z', '#3cc060'))),
  );

/** The course of the road, a curve through its stops. Places have their y up, and drawings down. */
const course = (places: readonly Place[]): string =>
  places.reduce((path, [x, y], index) => {
    const before = places[index - 1];
    // The first place has no predecessor, so it only sets the starting point. An empty list gives
    // an empty path.
    if (!before) return `M${x} ${-y}`;
    // Odd legs bulge upwards and even ones downwards, which makes the road wind even between stops
    // in a straight line.
    const bend = index % 2 ? -26 : 26;
    // The control point is the middle of the leg moved by the bend, with y negated for the
    // drawing. From (0, 0) to (100, 40) the first leg is `Q50 -46 100 -40`: the middle at -20,
    // less 26.
    return `${path}Q${(before[0] + x) / 2} ${-(before[1] + y) / 2 + bend} ${x} ${-y}`;
  }, '');

export const seaRoad = (): Picture => {
  // The palace is added as the last stop so that the road leads up to it. The building itself is a
  // separate picture.
  const road = course([...STOPS, PALACE]);
  // The road is stroked twice, first as a wide faint band and then as a narrow bright line. The
  // second gets its dashes from the surrounding group, as strokes inherit them in SVG. The road
  // follows the islets and so crosses over them where they meet.
  return drawing(
    SCENE_SIZE,
    sea('#46d0e4', '#1470b8'),
    islet(-440, 60, 60, 26) + palm(-440, 58, 1),
    islet(420, -140, 70, 28) + palm(400, -142, 0.9) + palm(436, -140, 1.1),
    islet(100, 108, 38, 15) + palm(98, 106, 0.6),
    line(road, '#ffffff44', 34),
    `<g stroke-dasharray="3 20">${line(road, '#fff6c8', 9)}</g>`,
    at([240, 128, 0.6, 4], ship()),
  );
};

/** A stepping stone; the three differ by how far the road has led. */
export const stone = (colour: string, top: string, ...growth: Ink[]): Picture =>
  drawing(
    [124, 84],
    shape(oval(0, 18, 60, 22), '#ffffff66'),
    piece('M-52 4L-42 24L-16 34L18 34L42 24L52 4Z', colour, folds('M-28 12L-20 32M14 14L18 32', colour)),
    piece(oval(0, 0, 53, 24), top),
    ...growth,
  );

/**
 * Functions, not pictures: each call draws a new stone. The growth sits near the edges, at about
 * 40 to either side, and leaves the middle of the stone clear.
 */
export const stones = {
  sand: () => stone('#c89a5a', SAND, at([-44, 2, 0.45], palm(0, 0, 1))),
  coral: () => stone('#c0506a', '#ffc0b0', at([40, 2], rod('M0 0V-18M0-8L-9-18M0-6L9-16', CORAL, 5))),
  gold: () => stone('#d8902c', '#fff0a0', gem(-42, -4, 6, '#35c8ff') + gem(43, -2, 6, JADE)),
};

// The hunting grounds

const lighthouse = (x: number, y: number): Ink =>
  at(
    [x, y],
    shape('M0-84L120-112V-60Z', ['#fff3a088', '#fff3a000']),
    chip('M-15 0L-10-74H10L15 0Z', SNOW) + line('M-13-16H13M-11-44H11', RED, 11),
    chip('M-12-74H12V-90H-12Z', '#ffe27a') + chip('M-16-90L0-104L16-90Z', RED),
  );

/**
 * Placed by the foot of its walls, with the roof added later so that the eaves overlap them.
 */
const hut = (x: number, y: number, roof: string): Ink =>
  at([x, y], chip('M-16 0V-20H16V0Z', '#fff2d8'), chip('M-22-18L0-38L22-18Z', roof), chip('M-5 0V-12H5V0Z', WOOD));

/**
 * The huts follow one another by their foot, at y 22, 26 and 34, so a nearer hut covers a farther
 * one. Keep that order when adding buildings.
 */
const harbour = (): Ink =>
  islet(0, 30, 104, 34) +
  shape(oval(-6, 22, 78, 20), ['#8fdc6a', '#4cb05a']) +
  lighthouse(-50, 22) +
  hut(-8, 22, RED) +
  hut(34, 26, DEEP) +
  hut(12, 34, '#e8902c') +
  rod('M66 40L112 48M88 44V56M108 48V58', WOOD, 6);

/**
 * Only the wreck is inside the tilted group. The rocks and the gilded piece come after it,
 * upright, and overlap the hull.
 */
const reef = (): Ink =>
  islet(0, 36, 100, 26) +
  at(
    [-8, 14, 1, -16],
    piece('M-62-2H62Q54 34 30 38H-34Q-56 30-62-2Z', '#9a5a30', line('M-56 12H56', '#5a3018', 4)),
    rod('M-10-2V-66M-34-44H16', WOOD, 7),
    piece('M-32-42H14L6-8L-6-16L-18-6L-26-16Z', '#e8dcc0'),
  ) +
  piece('M42 44L50 6L66-10L82 12L94 46Z', '#6a7a98') +
  piece('M-98 46L-88 18L-74 8L-62 46Z', '#7a8aa8') +
  gilded('M14 50V34Q28 22 42 34V50Z');

/**
 * Passes its own dark ground in place of sand. The lava is laid over the cone, and the flame at
 * the crater's rim follows so that it isn't cut off by either.
 */
const volcano = (): Ink =>
  islet(0, 40, 106, 28, '#7a5a6a') +
  spots('#5a4a5acc', [-6, -82, 15], [14, -94, 18], [-10, -104, 12]) +
  piece('M-84 44L-26-62Q0-50 26-62L84 44Q0 60-84 44Z', '#6a3a4a', folds('M-40 0L-54 40M40-8L58 38', '#6a3a4a')) +
  piece('M-25-60Q0-50 25-60L17-28L22 4L8-10L0 22L-8-14L-20-4L-14-30Z', '#ff7a1c') +
  flame(0, -62, 1) +
  at([66, 30], rod('M0 10V-50', WOOD, 5), chip('M0-50H36L28-38L36-26H0Z', '#2a2a40'), spots('#fff', [14, -38, 6]));

/**
 * Four rings shrink evenly, from radii of 108 by 40 down to 42 by 16. Each takes its colour by
 * index, so the colour list must be as long as the number of rings. The glow and the palace cover
 * their middle.
 */
const realm = (): Ink =>
  times(4, i => line(oval(0, 30, 108 - i * 22, 40 - i * 8), ['#ffffff99', '#7ff0ff', '#ffffff88', '#7ff0ff'][i], 7)) +
  shape(oval(0, 0, 84), { radial: ['#fff6b0cc', '#fff6b000'] }) +
  at([0, 22, 0.95], palaceInk());

/**
 * The position is the number of the area, which `art.ts` also uses to pair each picture with its
 * name. Each entry is wrapped in a function, so nothing is drawn until it is called, and all share
 * one canvas and offset.
 */
export const areas = [harbour, reef, volcano, realm].map(draw => () => drawing([250, 220], at([0, 14], draw())));

/**
 * Draws only the water, the dashed routes and the compass rose; the areas are pictures of their
 * own. The rose is a four-pointed star with a smaller one over it, turned by 45 degrees to fill
 * the gaps, and the red ball hides where the points meet.
 */
export const chart = (): Picture =>
  drawing(
    SCENE_SIZE,
    sea('#3cc4dc', '#0f5aa4'),
    `<g stroke-dasharray="14 12">${line('M-296-60Q-60-180 256-100M-296-60Q-260 60-170 120Q60 200 282 110', '#fff6c899', 5)}</g>`,
    at(
      [36, 8],
      shape(oval(0, 0, 62), '#ffffff33'),
      around(4, chip('M0-74L11-11L0 0L-11-11Z', '#fff2c8')),
      at([0, 0, 0.6, 45], around(4, chip('M0-74L11-11L0 0L-11-11Z', '#e8b45a'))),
      ball(0, 0, 8, RED),
    ),
  );

// Wishes, the draw and the packs

const kelp = (x: number, height: number, colour: string): Ink =>
  line(`M${x} 240q-16-${height / 4} 0-${height / 2}t0-${height / 2}`, colour, 14);

/**
 * Built around its own axis and then moved to `x`. The shrine gives just the right-hand position,
 * 430, and has `bothSides` add the mirrored one.
 */
const pillar = (x: number): Ink =>
  at(
    [x, 0],
    chip('M-26 238V-200H26V238Z', '#c8f0f0'),
    line('M-10-190V230M10-190V230', '#7fc0d0', 4),
    gilded('M-36-206H36V-190H-36ZM-36 190H36V208H-36Z'),
  );

/** The hall below the waves where the god hears wishes. */
export const shrine = (): Picture =>
  drawing(
    SCENE_SIZE,
    shape('M-460-238H460V238H-460Z', ['#1ea0c8', '#0f62a8 0.5', '#0a2f6a']),
    times(5, i => shape(`M${i * 150 - 330}-238h70l${60 - i * 30} 476h-120Z`, ['#ffffff3a', '#ffffff00'])),
    bothSides(pillar(430)),
    shape('M-460 238V190Q-240 150 0 176T460 190V238Z', ['#ffe7b0', '#c8945a']),
    kelp(-372, 170, '#2fb08a') + kelp(-350, 120, '#1f8f78') + kelp(362, 150, '#2fb08a') + kelp(340, 100, '#1f8f78'),
    spots('#ffffff66', [-120, -150, 6], [-96, -190, 9], [140, -120, 7], [180, -176, 10], [30, -206, 5]),
  );

/** The shell that the lots are drawn from. */
export const urn = (): Picture => {
  // Seven ribs fan out from one point near the hinge, 34 apart at their tips. The tips follow the
  // rounded rim: the outermost end at x -102 and 102, y -55, and the middle one at x 0, y -94.
  const ribs = times(7, i => `M0 14L${(i - 3) * 34} ${13 * Math.abs(i - 3) - 94}`);
  // The pearls come between the two halves of the shell. The lower half is painted after them and
  // hides their undersides, so they seem to lie inside.
  return drawing(
    [260, 230],
    shape(oval(0, 0, 112), { radial: ['#fff6b0cc', '#fff6b000'] }),
    piece(
      'M-112 16C-128-42-92-74-70-68C-58-98-24-104 0-94C24-104 58-98 70-68C92-74 128-42 112 16Q0 48-112 16Z',
      '#ffa898',
      line(ribs, '#e0604c88', 4),
    ),
    ball(-44, 16, 19, '#ffb0d0') +
      ball(-8, 4, 22, '#fff2c8') +
      ball(34, 14, 20, '#a8e8ff') +
      ball(12, 26, 15, '#c8a8ff'),
    piece(
      'M-110 18Q0 52 110 18Q96 92 0 98Q-96 92-110 18Z',
      CORAL,
      folds('M-60 34L-36 92M-20 42L-10 96M20 42L10 96M60 34L36 92', CORAL, 4),
    ),
    glints([-70, -60, 12], [78, -46, 10], [4, -100, 9]),
  );
};

/**
 * Lid, band, lock plate and jewel are stacked in that order over the body. The box spans -48 to 48
 * across and about -38 to 36 in height, and the trimmings below are placed by those measures.
 */
const strongbox = (wood: string, jewel: string, metal = GILT): Ink =>
  piece('M-44-4H44V36H-44Z', wood, line('M-24-4V36M24-4V36', metal, 7)) +
  piece('M-46-4Q-46-38 0-38Q46-38 46-4Z', wood, line('M-24-4Q-24-30-20-36M24-4Q24-30 20-36', metal, 7)) +
  piece('M-48-8H48V2H-48Z', metal) +
  piece('M-10-10H10V12H-10Z', metal) +
  gem(0, 0, 5, jewel);

/**
 * A single box at full size, for a shop icon; the gift page uses the ranked set below.
 */
export const chest = (wood: string, jewel: string): Picture => drawing([104, 92], strongbox(wood, jewel));

/**
 * Only the right-hand fitting is written out; mirroring gives the left one.
 */
const corners = bothSides(gilded('M47 39V16Q30 20 26 39Z'));
/**
 * Eight places 12 apart along the metal band, from x -42 to 42. The two in the middle, at -6 and
 * 6, stay empty because the lock plate fills that stretch.
 */
const pearls = times(8, i => (i === 3 || i === 4 ? '' : ball((i - 3.5) * 12, -3, 4, SNOW)));
/**
 * Goes before the box in the sum, so the box covers its lower part and the shell rises from behind
 * the lid.
 */
const shell = at([0, -46, 0.52], scallop(['#fff3c0', '#ffb02e'], '#8a4a0a', '#c8741a88'));
/**
 * Also laid behind the box. The trident starts near the lid's top edge at -38 and reaches up to
 * -69.
 */
const crest = bothSides(gem(26, -38, 6, '#35c8ff')) + at([0, -37, 0.4], tridentHead());

/** The five of the gift page, each larger and richer than the one before. */
export const chests: readonly Picture[] = [
  strongbox('#a8642c', '#ffffff', STEEL),
  strongbox('#2fa868', '#ffe27a') + corners,
  strongbox('#2f7be0', '#ff7a9a') + corners + pearls,
  shell + strongbox('#8a4ae0', '#7ff0ff') + corners + pearls,
  crest + strongbox('#e2383c', '#ffe27a') + corners + pearls,
].map((ink, rank) => {
  // Runs from 0.88 for the first chest to 1.08 for the fifth.
  const scale = 0.88 + 0.05 * rank;
  // The offset shrinks as the scale grows, which keeps the chests on nearly the same floor. The
  // underside, 36 below the origin, lands at about 53 for both the smallest and the largest, so
  // they line up in a row and differ only in height.
  return drawing([112, 128], at([0, 56 - 39 * scale, scale], ink));
});
