/** The floors of heaven, and the other monkey who would be king. */

import { emoji, layers, type Picture, type Size } from '@game/assets/art';
import { cheeks, eyes, flesh, locks, mouth, SKINS } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  type Figure,
  fluffy,
  folds,
  gilded,
  GILT,
  JADE,
  piece,
  RED,
  rod,
  SNOW,
  spiky,
  STEEL,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { goldStarElder, luteKing, monkeyKing } from '@game/assets/fish/fish/drawings/figures/heaven';
import { armour, cape, cloud, person } from '@game/assets/fish/fish/drawings/figures/wardrobe';
import {
  at,
  bothSides,
  drawing,
  gem,
  glints,
  type Ink,
  line,
  moved,
  oval,
  shape,
  spots,
  times,
  within,
} from '@game/assets/fish/fish/drawings/pen';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';

/**
 * Colours the skin, the hair and the curl behind the back, so they change together.
 */
const FUR = '#8a8cb4';

/** The six-eared macaque, with whom no god could tell the king apart but for his ears. */
export const macaque = (): Figure =>
  person({
    outfit: armour(STEEL, '#6a3ab0', '#c8a0ff'),
    girth: 0.92,
    skin: FUR,
    head: [
      bothSides(
        ...[-16, 4, 24].map((y, ear) =>
          flesh(oval(57 - 3 * ear, y, 13, 12), SKINS.warm, spots('#e8806088', [58 - 3 * ear, y, 6])),
        ),
      ),
      at([0, -3], locks(spiky(14, 57, 44), FUR)),
      flesh(
        'M3-14C16-36 48-24 40 8C48 48-42 48-34 8C-42-24-10-36 3-14Z',
        SKINS.fair,
        bothSides(shape(oval(20, 2, 19, 17), '#6a4aff55')),
      ),
      at([3, 4], eyes({ eyes: 'fierce', iris: '#b050ff', brows: '#3a2a5a' }, 18)),
      spots('#6a3040', [0, 18, 1.6], [6, 18, 1.6]),
      at([3, 27], mouth('fangs')),
      cheeks(30, 18),
      piece('M-46-24Q0-52 50-24L46-38Q0-64-42-38Z', '#6a3ab0', folds('M-40-32Q2-56 44-32', '#6a3ab0')),
      gem(3, -46, 8, RED),
    ],
    holds: rod('M0 84V-130', '#4a3a7a', 9) + rod('M0 62V88M0-108V-138', '#c8a0ff', 12),
    carries: gilded(oval(-4, -20, 15), line(oval(-4, -20, 8), '#fff6c0', 3)),
    back: [cape('#4a2a8a'), rod('M-20 70C-70 96-120 70-104 30C-96 14-80 22-86 34', FUR, 8)],
    standsOn: cloud('#c8b0ff'),
  });

/**
 * Centred on x and y, with rx and ry as half sizes. The colour is listed twice so that the shade
 * comes in only towards the end of the gradient. Callers pass eight-digit colours, whose last two
 * digits are alpha, for thin or distant cloud.
 */
const puff = (x: number, y: number, rx: number, ry: number, colour = '#ffffff', shade = '#c9d3ff'): Ink =>
  at([x, y], shape(fluffy(11, rx, ry), [colour, colour, shade]));

/**
 * The width is half the span: 176 gives eaves from -176 to 176 and a ridge from -88 to 88. Nine
 * folds are centred by i - 4 and fan out from 0.11 to 0.2 of the width per step, so they follow
 * the slope.
 */
const roof = (y: number, width: number): Ink =>
  at(
    [0, y],
    gilded(
      `M${-width}-6Q${-width * 0.6} 0 ${-width * 0.5}-34H${width * 0.5}Q${width * 0.6} 0 ${width}-6L${width * 0.92} 14H${-width * 0.92}Z`,
      times(9, i => folds(`M${(i - 4) * width * 0.11}-32L${(i - 4) * width * 0.2} 12`, GILT, 3)),
    ),
  );

/**
 * Passed straight to map, which also hands over the index, so a second parameter added here would
 * be filled with it. The inner pair at 62, with bases 16 to each side, leaves a passage of 92.
 */
const pillar = (x: number): Ink =>
  at([x, 0], piece('M-11-78H11V92H-11Z', RED, line('M-4-74V88', '#ffffff55', 4)), gilded('M-16 78H16V96H-16Z'));

/** The southern gate. Beyond it, the next floor. */
const gate = (): Ink =>
  [
    shape('M-92-70H92V94H-92Z', { radial: ['#ffffff', '#fff3b0', '#ffd86a00'] }),
    ...[-120, -62, 62, 120].map(pillar),
    piece('M-140-96H140V-66H-140Z', '#2a5ac8', line('M-130-81H130', GILT, 4)),
    roof(-100, 176),
    roof(-140, 118),
    gilded(
      'M-34-94H34V-62H-34Z',
      `<text x="0" y="-70" font-family="GameHanzi" font-size="24" text-anchor="middle" fill="#8a2a10">天门</text>`,
    ),
  ].join('');

/**
 * The gate reaches from -174 to 96, off centre. Scaled by 0.9 and lowered by 36 it runs from about
 * -121 to 122, inside the half height of 130.
 */
export const gatePicture = (): Picture => drawing([360, 260], at([0, 36, 0.9], gate()));

/** The field of clouds on which a floor's guardian waits. */
export function heaven([width, height]: Size): Picture {
  // Odd puffs shift right by 40 and heights cycle through 40, 66 and 92, which breaks up the row.
  // Both colours are translucent, so the sky shows through.
  const far = times(9, i => puff((i - 4) * 170 + (i % 2) * 40, 40 + (i % 3) * 26, 120, 46, '#fff8ecaa', '#d9ccffaa'));
  // Seven puffs from -186 to 186 hide the feet of the gate, whose pillars end at 96 - 34 = 62.
  const doorstep = times(7, i => puff((i - 3) * 62, 60 + (i % 2) * 8, 54, 24));
  // An even count is centred by 5.5, from -715 to 715. Puffs 236 wide at steps of 130 overlap, so
  // no gap opens. These positions are fixed, so a backdrop reaching beyond about 833 to each side
  // would outrun them.
  const floor = times(12, i => puff((i - 5.5) * 130, 190 + (i % 2) * 18, 118, 52));
  // Painted from back to front: sky, rays, glow, far clouds, gate, doorstep, floor and haze.
  // Eighteen rays at 20 degrees make the full circle. Sky and ground follow the given size, but
  // the ground starts at a fixed 200, so the height must be more than 400 for it to lie below that
  // line.
  return drawing(
    [width, height],
    shape(`M${-width / 2}${-height / 2}h${width}v${height}h${-width}Z`, ['#4f7cf0', '#8fb0ff', '#f9d9f0', '#ffe9b0']),
    at(
      [0, -40],
      times(18, i => moved(`rotate(${i * 20})`, shape('M-16 0L-60-900H60L16 0Z', '#ffffff1c'))),
    ),
    shape(oval(0, -40, 250), { radial: ['#ffffffee', '#fff6c088', '#ffffff00'] }),
    puff(-520, -190, 110, 40),
    puff(500, -210, 130, 44),
    puff(330, -120, 70, 24, '#ffffffcc'),
    far,
    at([0, -34], gate()),
    doorstep,
    floor,
    shape(`M${-width / 2} 200h${width}V${height / 2}H${-width / 2}Z`, ['#eef1ff', '#b9c4ff', '#7a86e0']),
    times(10, i => puff((i - 4.5) * 150, 236 + (i % 2) * 12, 110, 26, '#ffffffcc', '#dfe5ffaa')),
  );
}

/** A window on the sky, with the figure that gives out the tasks. */
const vignette = (sky: string[], ...inks: Ink[]): Picture => {
  const frame = 'M-96-118H96Q114-118 114-100V100Q114 118 96 118H-96Q-114 118-114 100V-100Q-114-118-96-118Z';
  // The clouds come after the figure and cover its lower edge. The border is drawn outside the
  // clip, which would otherwise cut away half its width.
  return drawing(
    [234, 242],
    within(
      frame,
      shape('M-114-118H114V118H-114Z', sky),
      ...inks,
      times(5, i => puff((i - 2) * 56, 116 + (i % 2) * 8, 46, 24)),
    ),
    line(frame, '#ffe9a0', 4),
  );
};

/**
 * Order matters: the line joins the stars in turn and then returns to index 3, which closes the
 * bowl. The first three points form the handle, so a star added before the fourth would move the
 * closing point.
 */
const PLOUGH = [
  [-92, -72],
  [-62, -92],
  [-34, -86],
  [-4, -78],
  [62, -92],
  [54, -68],
  [8, -60],
] as const;

/** At dawn, under the seven stars of a week, and before the gate. */
export const taskGivers = (): Picture[] => [
  vignette(
    ['#5a8cf4', '#ffc8a0 0.6', '#fff0b0'],
    at(
      [0, 20],
      times(16, i => moved(`rotate(${i * 22.5})`, shape('M-8 0L-30-260H30L8 0Z', '#ffffff2c'))),
    ),
    shape(oval(0, 20, 110), { radial: ['#fffbe0', '#ffe08acc 0.5', '#ffe08a00'] }),
    at([0, 18, 0.68], portrait(goldStarElder()).svg),
  ),
  vignette(
    ['#16124c', '#4a3ab0 0.6', '#b090f0'],
    times(24, i => spots('#ffffffaa', [((i * 89) % 220) - 110, ((i * 47) % 190) - 112, 1 + (i % 2)])),
    line(`M${PLOUGH.map(([x, y]) => `${x} ${y}`).join('L')}L${PLOUGH[3].join(' ')}`, '#ffe9a088', 3),
    ...PLOUGH.map(([x, y]) =>
      at([x, y], shape(oval(0, 0, 16), { radial: ['#fff3a0', '#fff3a000'] }), gilded(spiky(5, 9, 4))),
    ),
    at([0, 30, 0.62], portrait(luteKing()).svg),
  ),
  vignette(
    ['#3f6cf0', '#9ab8ff 0.6', '#ffe9d0'],
    at([0, -12, 0.72], gate()),
    at([0, 38, 0.58], portrait(monkeyKing()).svg),
  ),
];

/** The club that grows as long as its master wishes. It lies along the x axis. */
export const club = (): Picture =>
  drawing(
    [640, 60],
    at(
      [0, 0, 0.97],
      rod('M-290 0H290', RED, 30),
      line('M-250-7H250', '#ffffff66', 6),
      rod('M-306 0H-240M240 0H306', GILT, 40),
      glints([-270, -10, 10], [274, -10, 12]),
    ),
  );

/** What the lady of lightning throws. */
export const thunderbolt = (): Picture =>
  drawing(
    [360, 90],
    shape('M-176-6L-60-34L-40-6L60-36L74-8L176 4L40 36L30 8L-70 36L-84 6Z', ['#ffffff', '#ffe53a'], '#8a3ad0', 4),
  );

/**
 * The rim's radius of 43 leaves a margin of 3 in a picture of 92, and the face inside it has 36.
 * The gloss is drawn last so that it lies over the device as well.
 */
const button = (colour: string, ...device: Ink[]): Picture =>
  drawing(
    [92, 92],
    gilded(oval(0, 0, 43)),
    shape(oval(0, 0, 36), { radial: ['#ffffff', colour] }, '#00000044', 2),
    ...device,
    shape('M-26-14Q0-40 26-14Q0-26-26-14Z', '#ffffff88'),
  );

/** The icons of the three skills: the club, the golden body and the cloud. */
export const skillIcons = (): Picture[] => [
  button('#ff7a4a', moved('rotate(40)', rod('M0-26V26', RED, 9), rod('M0-30V-20M0 20V30', GILT, 13))),
  button(
    '#ffc83a',
    at([0, 2], piece('M0-28L24-18V2Q22 20 0 28Q-22 20-24 2V-18Z', GILT, folds('M0-24V24', GILT, 4))),
    gem(0, 0, 7, RED),
  ),
  button(
    '#5ab8ff',
    at([0, 6], shape(fluffy(9, 27, 14), ['#ffffff', '#cfe4ff'], '#3a6ab0', 2.4)),
    line('M-26-14H2M-18-4H-30', '#ffffff', 4),
  ),
];

/** An order of the heavenly court. */
export const order = (): Picture =>
  drawing(
    [92, 92],
    moved(
      'rotate(8)',
      gilded('M-24-24L0-40L24-24V34H-24Z', line('M-17-18L0-30L17-18V27H-17Z', '#8a4504', 2.4)),
      `<text x="0" y="14" font-family="GameHanzi" font-size="32" text-anchor="middle" fill="#b8281c">战</text>`,
    ),
  );

/**
 * The glow ends in a colour with zero alpha, so it fades out at radius 42, before the edge at 46.
 * The gold band is drawn after the ball and its highlight, and so crosses both.
 */
export const pill = (): Picture =>
  drawing(
    [92, 92],
    shape(oval(0, 0, 42), { radial: ['#fff3a0cc', '#ffc83a00'] }),
    piece(oval(0, 2, 28), RED, shape(oval(-9, -8, 10, 7), '#ffffffaa')),
    line('M-16 8Q0-14 16 8Q0 22-16 8Z', GILT, 4),
    glints([24, -24, 11], [-26, 20, 8]),
  );

/** Shoes that walk on clouds. */
export const sandal = (): Picture =>
  layers(
    drawing([92, 92], at([0, 20], shape(fluffy(10, 40, 17), ['#ffffff', '#c8d8ff'], '#5a78c8', 2.6))),
    emoji('running-shoe', 62, { at: [0, 8], hue: 40 }),
    drawing([92, 92], piece('M-34-14C-44-34-22-34-12-22C-12-36 6-34 6-20L-8-8Z', SNOW, folds('M-32-22L-14-14', JADE))),
  );
