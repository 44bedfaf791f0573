/** The immortals' peaks by night: floating islands, a sea of clouds, and three disciples of one school. */

import { alpha, type Picture, type Size } from '@game/assets/art';
import {
  BLACK_HAIR,
  bun,
  coronet,
  diadem,
  face,
  hairpin,
  tresses,
} from '@game/assets/fish/fish/drawings/figures/faces';
import { muzzle } from '@game/assets/fish/fish/drawings/figures/beasts';
import {
  around,
  ball,
  blossom,
  chip,
  type Figure,
  flame,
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
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  cape,
  cloud,
  crag,
  foldingFan,
  gown,
  halo,
  lotus,
  person,
  robe,
  streamer,
  sword,
  tassel,
  wings,
} from '@game/assets/fish/fish/drawings/figures/wardrobe';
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
} from '@game/assets/fish/fish/drawings/pen';

/**
 * Drawn about the origin, from -66 at the stem to 20 at the base, because both the little sister's
 * hands and the experience icon place it themselves.
 */
const gourd = (): Ink =>
  piece('M0-58C20-58 20-34 10-28C38-18 34 20 0 20C-34 20-38-18-10-28C-20-34-20-58 0-58Z', '#ffa53a') +
  rod('M0-58V-66', JADE, 6) +
  rod('M-11-28H11Q24-24 28-8', RED, 3);

/**
 * The head is painted in list order: the buns go before the face so that it overlaps them, and the
 * blossoms after it so that they stay visible.
 */
const littleSister = (): Figure =>
  person({
    outfit: gown('#6fe0b8', '#fffbe8', '#ff8ab0', blossom(-34, 84, 9, '#fff'), blossom(30, 80, 7, '#fff')),
    head: [
      bothSides(rod('M50-34Q76-14 66 26', '#ff8ab0', 5), bun(42, -48, 21, '#6a3a2a')),
      face({ hair: '#6a3a2a', fringe: 'bangs', eyes: 'lashes', iris: '#20a878', mouth: 'laugh' }),
      bothSides(blossom(32, -38, 9, '#ffd0e4')),
    ],
    holds: at([2, -8], gourd()),
    back: [streamer('#ffb8d4')],
    standsOn: lotus('#ffa8cc'),
  });

/**
 * The loose hair and bun lie behind the face, while the diadem, hairpin and forehead spots must
 * follow it or the fringe would cover them.
 */
const elderSister = (): Figure =>
  person({
    outfit: gown('#e8405a', '#fff0f0', GILT, flame(-40, 86, 0.5, -20, GILT), flame(30, 84, 0.45, 10, GILT)),
    head: [
      bun(0, -64, 25),
      tresses(),
      face({ fringe: 'parted', eyes: 'proud', iris: '#d03058', mouth: 'lips' }),
      diadem(3, gilded('M-7 0L-10-18L0-34L10-18L7 0Z') + gem(0, -16, 4, RED), 50),
      hairpin(RED),
      spots(RED, [3, -15, 3]),
    ],
    holds: foldingFan('#ffe8a0', blossom(6, -44, 10, RED)),
    back: [halo('#ffd870'), streamer('#ffd24a')],
    standsOn: cloud('#fff0e8'),
  });

/**
 * The brows get their own black because they would hardly show in the pale hair colour. One sword
 * shape serves three times: in the hand, as five small copies behind the back, and turned by 90
 * degrees and enlarged to 1.7 as the thing he stands on.
 */
const swordBrother = (): Figure =>
  person({
    outfit: robe('#f0f6ff', '#3a8af0', '#2a4ab0', line('M-40 74q10-14 20 0t20 0t20 0t20 0', '#7ac0ff', 3)),
    head: [
      tresses('#dfe6fa'),
      bun(0, -58, 16, '#dfe6fa'),
      face({ hair: '#dfe6fa', brows: BLACK_HAIR, fringe: 'swept', eyes: 'keen', iris: '#2a8af0', mouth: 'smirk' }),
      coronet('#3a8af0', '#8ff0ff'),
    ],
    holds: sword('#b8f0ff', '#3a8af0'),
    back: [at([0, 10], around(5, at([0, -84, 0.46], sword('#8fe0ff', '#3a8af0')), 130)), cape('#3a6ae0')],
    standsOn: at([-84, 112, 1.7, 90], sword(STEEL, '#3a8af0')),
  });

/**
 * The position is the number in role/N and avatar/N, and the first figure also stands for the
 * whole event, so a new order changes all of these pictures.
 */
export const ASSISTANTS = [littleSister(), elderSister(), swordBrother()];

/**
 * The tassel comes first so that the disc covers its upper end. The eight dots turn about the
 * origin and are then moved by -8 to the disc's centre; their radius of 19 falls between the gilt
 * middle of 12 and the pale ring of 26.
 */
export const jadeDisc = (): Picture =>
  drawing(
    [96, 96],
    tassel(18),
    piece(
      oval(0, -8, 36),
      JADE,
      line(oval(0, -8, 26), '#ffffff88', 2),
      at([0, -8], around(8, spots('#0c7a58', [0, -19, 2.2]))),
    ),
    gilded(oval(0, -8, 12)),
    gem(0, -8, 6, RED),
    glints([-24, -30, 8]),
  );

/**
 * The tilt of 12 is applied to plate and character together. The red plate is 21 to each side
 * against 28 for the gilt one, which leaves a golden border 7 wide.
 */
export const writ = (): Picture =>
  drawing(
    [96, 96],
    at(
      [0, 0, 1, 12],
      gilded('M0-45L28-28V40H-28V-28Z'),
      piece('M0-36L21-23V33H-21V-23Z', '#c8303c'),
      written('令', 0, 4, 34, '#ffe680'),
    ),
  );

/**
 * Each seam runs from 14 to 28, slightly past the patch tips at 15 and 27, so no gap shows where
 * they join.
 */
const leatherBall = (): Ink =>
  piece(
    oval(0, 0, 38),
    SNOW,
    around(5, line('M0-14V-28', '#4a3090', 2.4) + chip('M0-27L13-36L0-50L-13-36Z', '#7a54e0')),
    chip('M0-15L14-5L9 12H-9L-14-5Z', '#7a54e0'),
  );

/**
 * The ball is 76 across, so the canvas leaves 4 free on each side.
 */
export const kickBall = (): Picture => drawing([84, 84], leatherBall());
/**
 * Moving the gourd down by 22 centres it: its span of -66 to 20 becomes -44 to 42 before the tilt.
 */
export const expGourd = (): Picture =>
  drawing([96, 96], at([-4, 22, 1, 14], gourd()), glints([-30, -24, 9], [34, 22, 7]));
/**
 * The gold disc's radius of 27 stays inside the star's inner radius of 34, so a blue edge remains
 * between the points too.
 */
export const trialSeal = (): Picture =>
  drawing([96, 96], piece(spiky(8, 46, 34), '#3ab0f5'), gilded(oval(0, 0, 27)), written('炼', 0, 0, 32, '#8a3a00'));

/**
 * One sword is drawn and mirrored. Its offset of 36 across and 40 down matches the lean of 42
 * degrees, so the two cross at the origin, where the gem, painted last, hides the joint.
 */
export const crossedSwords = (): Picture =>
  drawing([150, 150], bothSides(at([-36, 40, 1.05, 42], sword('#d8f4ff'))), gem(0, 0, 10, RED));

/**
 * Indexed by stage. The colour fills the inner disc and the ribbons, and each sign is drawn about
 * the origin to fit that disc's radius of 34.
 */
const STAGE_LOOKS: [colour: string, sign: Ink][] = [
  ['#9a96b0', at([0, -40, 0.34], cloud())],
  ['#e08a3a', ball(0, 0, 19, GILT) + glints([13, -14, 8])],
  ['#2fc09a', at([0, -32, 0.32], lotus('#ffc0dc')) + ball(0, -10, 11, '#d8fff0')],
  ['#3a8af0', flame(0, 11, 0.95, 0, '#8ff0ff')],
  [
    '#9a54e8',
    around(8, rod('M0 0V-22', GILT, 2.5) + ball(0, -23, 3.5, GILT)) + line(oval(0, 0, 16), GILT, 4) + gem(0, 0, 7, RED),
  ],
  ['#f0384a', gilded('M-19 16L-25-14L-11-2L0-23L11-2L25-14L19 16Z') + gem(0, 6, 5, '#35c8ff')],
];

/** From stage 0; each has more ornament than the one before. */
export function badge(stage: number): Picture {
  // Only 0 to 5 are valid; for another number there is no entry and the destructuring throws.
  const [colour, sign] = STAGE_LOOKS[stage];
  // Back to front: wings, ribbons, rim, disc, sign. Stage 0 is a plain steel round, stage 1 adds
  // ribbons and gilt, and stage 2 adds white wings at 0.44. Stage 3 turns the rim into a star of 8
  // points, and stage 4 has 12 points and golden wings at 0.52.
  return drawing(
    [150, 120],
    stage > 1 && at([0, 4, 0.36 + stage * 0.04], wings(stage > 3 ? GILT : SNOW)),
    stage > 0 && bothSides(chip('M6 30L12 56L21 46L33 50L24 24Z', colour)),
    piece(stage > 2 ? spiky(4 * stage - 4, 50, 40) : oval(0, 0, 43), stage ? GILT : STEEL),
    piece(oval(0, 0, 34), colour),
    sign,
  );
}

/**
 * The rock hangs from y 104 down to 186, far below the origin, so the throne and the terrace shift
 * it up. The crag is painted last to cover the upper edge.
 */
const island = (): Ink =>
  piece(
    'M-82 104L-58 138L-38 142L-8 186L18 152L40 156L82 104Z',
    '#5a4a9c',
    folds('M-44 110L-38 142M0 112L-8 186M44 110L40 156', '#5a4a9c'),
  ) + crag('#7464b8', '#8fe0c0');

/**
 * The island moves up by 69 in all, which puts its top edge at 35, right under the seat. The seat
 * follows the back so that it hides the back's lower edge.
 */
export const throne = (): Picture =>
  drawing(
    [190, 240],
    at(
      [0, -5],
      at([0, -64], island()),
      bothSides(rod('M54 32V-50', GILT, 8), gem(54, -58, 8, '#35c8ff')),
      gilded('M-48 24V-52Q-44-78-20-78Q0-104 20-78Q44-78 48-52V24Z'),
      piece('M-39 20V-50Q-36-69-16-69Q0-88 16-69Q36-69 39-50V20Z', '#c8303c'),
      gilded('M-62 16H62L56 42H-56Z', line('M-44 30q7-8 14 0t15 0t15 0t15 0t15 0t14 0', '#a85a08', 2)),
    ),
  );

/**
 * The unequal scale makes a broad, flat island: the half width of 82 becomes about 180, and the
 * top edge at 104 lands near -49, where the two rings are drawn.
 */
export const terrace = (): Picture =>
  drawing(
    [400, 190],
    moved('translate(0 -210) scale(2.2 1.55)', island()),
    line(oval(0, -52, 150, 13) + oval(0, -52, 110, 8), '#ffffffaa', 2.5),
  );

/**
 * One storey, where y is the top of the wall and width is half the span of the eaves. The wall is
 * 26 high and comes first, so the roof overlaps its upper edge.
 */
const roof = (y: number, width: number): Ink =>
  piece(
    `M${-width * 0.6} ${y}h${width * 1.2}v26h${-width * 1.2}Z`,
    '#d8484c',
    shape(`M-6 ${y + 9}h12v17h-12Z`, '#ffe9a0'),
  ) +
  piece(
    `M0 ${y - 24}Q${width * 0.4} ${y - 2} ${width} ${y - 10}Q${width * 0.8} ${y + 6} 0 ${y + 5}Q${-width * 0.8} ${y + 6} ${-width} ${y - 10}Q${-width * 0.4} ${y - 2} 0 ${y - 24}Z`,
    '#3a58c0',
  );

/**
 * Built from the ground up, each floor 33 higher and 10 narrower to each side, so that an upper
 * wall stands on the roof already painted. Six floors are the limit, as a seventh would get a
 * width of -2.
 */
const pagoda = (floors: number): Ink => island() + times(floors, i => roof(76 - i * 33, 58 - i * 10));

/**
 * Nine puffs 180 apart. The remainder scatters them by up to 37 in height, yet gives the same
 * picture on every run, which a random number would not.
 */
const cloudBank = (y: number, colour: string, shift: number): Ink =>
  times(9, i =>
    at([i * 180 - 720 + shift, y + ((i * 37) % 40)], shape(fluffy(11, 130, 56), [colour, alpha(colour, 0.55)])),
  );

/**
 * The foot is fixed at 260 and the colour fades to nothing there, so the mountain melts into the
 * haze instead of ending in a hard edge.
 */
const peak = (x: number, top: number, width: number): Ink =>
  shape(
    `M${x - width} 260C${x - width * 0.6} ${top + 60} ${x - width * 0.4} ${top} ${x} ${top}S${x + width * 0.6} ${top + 90} ${x + width} 260Z`,
    ['#4a3c9c', '#b890dc00'],
  );

/**
 * Painted from far to near: sky, stars, glow, peaks, pagodas, clouds. The sky is fixed at 1386 by
 * 640, so a larger size would leave bare edges. The fifth peak, at x -10, starts from 120 instead
 * of -30 and tops out at 222, which keeps it clear of the bright disc reaching down to 160.
 */
export const peaks = (size: Size): Picture =>
  drawing(
    size,
    shape('M-693-320H693V320H-693Z', ['#17124a', '#43309a 0.4', '#a868c8 0.75', '#ffc0c8']),
    times(70, i => spots('#ffffffb0', [((i * 389) % 1386) - 693, ((i * i * 31) % 330) - 320, 1 + (i % 3) * 0.5])),
    shape(oval(0, -30, 330), { radial: ['#fff0c8aa', '#fff0c855 0.55', '#fff0c800'] }),
    shape(oval(0, -30, 190), ['#fffdf0', '#ffe2b0 0.6', '#ffc8c000']),
    times(9, i => peak(i * 170 - 690, (i === 4 ? 120 : -30) + ((i * 53) % 110), 120)),
    `<g opacity="0.7">${at([-620, -170, 0.75], pagoda(3))}${at([625, -110, 0.85], pagoda(4))}${at([-260, -190, 0.36], pagoda(2))}${at([290, -170, 0.3], pagoda(3))}</g>`,
    cloudBank(230, '#c8a4ec', 60),
    cloudBank(300, '#fbe4fa', -20),
    glints([-420, -230, 9], [470, -250, 7], [-130, -270, 6]),
  );

/** A panda in goalkeeper's gloves. */
export const keeper = (): Picture =>
  drawing(
    [170, 150],
    bothSides(
      rod('M30 22Q58 12 62-22', '#3a3458', 15),
      piece(oval(64, -34, 16, 18), GILT, line('M58-46V-34M66-48V-35', '#a85a08', 2.4)),
      piece(oval(22, 64, 17, 9), '#3a3458'),
    ),
    piece('M-34 12H34C48 44 36 64 0 64C-36 64-48 44-34 12Z', RED, line('M-42 42Q0 54 42 42', GILT, 6)),
    bothSides(piece(oval(34, -52, 14), '#3a3458')),
    piece(oval(0, -22, 46, 38), SNOW, bothSides(shape(oval(19, -22, 15, 17), '#3a3458'))),
    at([0, -22, 0.8], muzzle({ eyes: 'keen', iris: '#20a878', mouth: 'smirk' }, '#2a2448')),
    piece('M-43-36Q0-56 43-36L40-48Q0-68-40-48Z', GILT),
  );

/**
 * The goal sits 50 left of the middle, with posts at -162 and 62 and its bar 78 above the centre;
 * the kick page's ball and keeper positions rely on this. The stars end at -35, above the grass,
 * and the light bands grow from 16 to 28 high towards the viewer to give depth.
 */
export const pitch = (): Picture =>
  drawing(
    [570, 296],
    shape('M-285-148H285V148H-285Z', ['#2a1c74', '#9a62c8 0.5']),
    times(24, i => spots('#ffffffb0', [((i * 151) % 570) - 285, ((i * i * 17) % 110) - 144, 1.2])),
    shape('M-285 0H285V148H-285Z', ['#58c890', '#2a9a6c']),
    times(3, i => shape(`M-285 ${14 + i * 46}h570v${16 + i * 6}h-570Z`, '#ffffff18')),
    at(
      [-50, 0],
      line('M-150 6L-190 62H190L150 6', '#ffffffaa', 3),
      shape('M-110 8V-76H110V8Z', '#1a105066'),
      line(times(11, i => `M${i * 20 - 100} -76V8`) + times(4, i => `M-110 ${i * 20 - 60}H110`), '#ffffff66', 1.4),
      rod('M-112 10V-78H112V10', RED, 8),
      bothSides(ball(112, -80, 9, GILT)),
    ),
  );
