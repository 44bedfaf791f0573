/** Faces, hair and hats. The origin is the middle of the face, which is about 96 wide. */

import { mix } from '@game/assets/art';
import {
  at,
  bothSides,
  dizzyEye,
  gem,
  type Ink,
  isAgape,
  isPosed,
  line,
  oval,
  PUPIL,
  shape,
  solid,
  spots,
  teeth,
  times,
  within,
} from '../pen';
import { ball, chip, darker, folds, gilded, GILT, inks, moods, paler, piece, RED, rod } from './strokes';

export const SKINS = { fair: '#ffe2cc', warm: '#ffcfa4', tanned: '#e8a872', dark: '#b87848' };
/**
 * Serves as the fallback for hair throughout this module and for brows in eyes, so changing it
 * shifts both.
 */
export const BLACK_HAIR = '#342a52';

/** The right eye: its white, its upper lid, and its brow with that brow's width. */
const EYES = {
  bright: [oval(0, 0, 10.5, 12), 'M-10-4Q0-19 10-4', 'M-7-18Q2-23 10-18', 3.4],
  lashes: [oval(0, 0, 10.5, 12), 'M-10-3Q-2-18 10-6L16-9M10-3L15-3', 'M-6-19Q3-23 11-18', 1.8],
  proud: ['M-11 2Q-6-11 13-8C14 14-8 16-11 2Z', 'M-11 2Q-6-11 13-8L18-12', 'M-9-13Q4-21 14-19', 2],
  fierce: ['M-11-1L12-9C16 14-10 18-11-1Z', 'M-11-1L13-9', 'M-12-7L15-18', 6],
  keen: ['M-11-3Q0-11 12-8C14 15-11 16-11-3Z', 'M-11-3Q0-11 13-8', 'M-10-12L13-18', 4],
  sly: ['M-11-2L12-4C13 13-10 14-11-2Z', 'M-12-2L14-4', 'M-9-10Q4-21 13-13', 3.4],
  smiling: ['', 'M-10 4Q0-10 10 4', 'M-7-14Q2-19 11-12', 3.4],
} as const;

const LIP = '#a02838';
const OPEN_MOUTH = 'M-13-3Q0 0 13-3C13 17-13 17-13-3Z';
/**
 * Later ink paints over earlier ink: the dark cavity goes first, then the tongue and any extras,
 * and the rim last, to cover their edges. The extras go through within with the same outline, so a
 * new mouth needs only one path.
 */
const gaping = (outline: string, ...more: Ink[]) =>
  shape(outline, '#7a1028') + within(outline, spots('#ff7a8a', [0, 14, 9]), ...more) + line(outline, '#5a1020', 1.6);

/**
 * These strings are built once, at module load, so they can't follow a pose; mouth deals with
 * poses on each call. An empty entry draws nothing at rest.
 */
const MOUTHS = {
  smile: line('M-8 0Q0 8 8 0', LIP, 2.6),
  lips: shape('M-6 1Q-3-2 0 0Q3-2 6 1Q0 9-6 1Z', '#f0405e', LIP, 1),
  smirk: line('M-8 3Q4 6 11-3', LIP, 2.6),
  stern: line('M-8 4Q0 0 8 4', LIP, 2.8),
  laugh: gaping('M-11-2Q0 0 11-2C10 14-10 14-11-2Z'),
  grin: gaping('M-17-3Q0 1 17-3C14 15-14 15-17-3Z', line('M-17-1Q0 3 17-1', '#fff', 7)),
  fangs: gaping('M-18-3Q0 2 18-3C16 17-16 17-18-3Z') + bothSides(teeth(7, -1, 1, 8, 9, -1)),
  buck: shape('M-5 2H5V10H-5Z', '#fff', LIP, 1.2) + line('M-11-1Q-5 6 0 1Q5 6 11-1M0 2V9', LIP, 1.8),
  none: '',
};

export interface Features {
  eyes?: keyof typeof EYES;
  iris?: string;
  brows?: string;
  mouth?: keyof typeof MOUTHS;
}

/**
 * The gap runs from the midline to one eye, so 20 puts the centres 40 apart. The pose is read
 * while this runs, so ink kept from an earlier call keeps its earlier pose.
 */
export function eyes({ eyes: kind = 'bright', iris = '#8a4a20', brows = BLACK_HAIR }: Features, gap = 20): Ink {
  const [white, lid, brow, browWidth] = EYES[kind];
  // Returning here skips the eyeball, the lights and moods, and lets blinking win over dazed. The
  // shut lid sags to about y 6, while the brow stays where the kind has it.
  if (isPosed('blinking'))
    return bothSides(at([gap, 0], line('M-10 2Q0 11 11 1', PUPIL, 3.2), line(brow, brows, browWidth)));
  if (isPosed('dazed')) return bothSides(at([gap, 0], dizzyEye(0, 0, 13), line('M-9-21Q2-27 11-20', brows, browWidth)));
  const pupil = shape(oval(-0.5, 1, 7.8, 10), [darker(iris, 0.6), iris, paler(iris)]) + spots(PUPIL, [-0.5, 0.5, 4.2]);
  // An empty white, as in smiling, is falsy, so eyeball and lights become '' and only lid and brow
  // remain. The iris is 20 tall, more than the narrow kinds can show, hence the pass through
  // within.
  const eyeball = white && shape(white, '#fff', PUPIL, 1.2) + within(white, pupil);
  // The lights are placed by hand instead of mirrored, so both eyes catch light from the same
  // side: with gap 20 the larger spots sit at x 22.6 and -17.4. Mirroring would put the second at
  // -22.6.
  const lights = white && times(2, i => at([i ? gap : -gap, 0], spots('#fff', [2.6, -1, 2.8], [-3, 6, 1.4])));
  return moods(
    bothSides(at([gap, 0], eyeball, line(lid, PUPIL, 3), line(brow, brows, browWidth))) + lights,
    bothSides(at([gap, 0], line('M10-8L-8 1L10 8', PUPIL, 4), line('M-8-17L11-14', brows, browWidth))),
  );
}

/**
 * An agape pose replaces the chosen mouth outright; otherwise the open mouth is the second ink
 * given to moods. Even the kind none therefore opens in those cases.
 */
export const mouth = (kind: keyof typeof MOUTHS): Ink =>
  isAgape() ? gaping(OPEN_MOUTH) : moods(MOUTHS[kind], gaping(OPEN_MOUTH));

export const cheeks = (x = 32, y = 21): Ink => bothSides(shape(oval(x, y, 8, 5), '#ff6a7a55'));

export const flesh = (outline: string, skin: string, ...marks: Ink[]): Ink =>
  solid(outline, [paler(skin, 0.2), skin, mix(skin, '#e06040', 0.14)], mix(skin, '#501410', 0.68), ...marks);

/**
 * The features don't move with the jaw, so a new outline must leave room for them. The fangs reach
 * 12 below their origin at y 28, so to y 40, just above the slim chin at 42. Crowns matter too:
 * the first three peak near y -44 and fit under the parted fringe's -48.5, but domed rises to
 * -82.5 and would show above it.
 */
const FACES = {
  slim: 'M-47-6C-47-56 47-56 47-6C49 26 24 42 0 42C-24 42-49 26-47-6Z',
  square: 'M-47-8C-47-56 47-56 47-8L46 22Q40 43 0 44Q-40 43-46 22Z',
  plump: 'M-45-10C-45-54 45-54 45-10C68 26 40 46 0 46C-40 46-68 26-45-10Z',
  domed: 'M-46-6C-66-108 66-108 46-6C54 28 26 42 0 42C-26 42-54 28-46-6Z',
};

const FRINGES = {
  parted: 'M-51 10C-64-68 64-68 51 10C44-12 18-16 0-34C-18-16-44-12-51 10Z',
  swept: 'M-51 12C-66-68 64-70 51 10C47-4 42-16 36-26C18-12-18-12-40-16C-45-8-48 2-51 12Z',
  bangs: 'M-51 12C-64-68 64-68 51 12L43-17Q32-14 24-17L20-26L16-16Q0-13-16-16L-20-26L-24-17Q-32-14-43-17Z',
  combed: 'M-50 6C-62-66 62-66 50 6L43-14Q40-30 14-30L0-24L-14-30Q-40-30-43-14Z',
  wild: 'M-50 8L-62-16L-53-22L-62-46L-40-46L-36-68L-14-56L2-78L16-56L40-66L41-45L62-42L53-22L62-14L50 8L43-20L31-16L22-29L9-18L-2-31L-15-18L-26-29L-42-18Z',
};

const MOUSTACHE = 'M0 19C10 13 18 24 31 20C26 32 8 30 0 23C-8 30-26 32-31 20C-18 24-10 13 0 19Z';
/**
 * Each pair is the chin piece, painted under the mouth, and the lip piece, painted over it. Either
 * may be empty, and face then skips it.
 */
const BEARDS = {
  long: ['M-36 22Q0 34 36 22C34 58 16 84 2 104C-16 84-34 58-36 22Z', MOUSTACHE],
  full: [
    'M-48 4Q-36 26 0 20Q36 26 48 4C60 34 46 52 36 56C34 72 16 74 12 72Q0 86-12 72C-16 74-34 72-36 56C-46 52-60 34-48 4Z',
    MOUSTACHE,
  ],
  bristly: [
    'M-47 2Q-36 26 0 19Q36 26 47 2L64 12L54 22L66 38L48 40L50 58L30 53L22 70L8 58L0 74L-8 58L-22 70L-30 53L-50 58L-48 40L-66 38L-54 22L-64 12Z',
    '',
  ],
  pointed: ['M-9 38H9Q8 56 0 68Q-8 56-9 38Z', MOUSTACHE],
  whiskers: ['', 'M2 20Q20 14 26 38Q16 24 2 23ZM-2 20Q-20 14-26 38Q-16 24-2 23Z'],
};

export interface Face extends Features {
  skin?: string;
  jaw?: keyof typeof FACES;
  hair?: string;
  /**
   * Without one there is no hair on the crown and no shine, which suits a figure whose helmet
   * covers it.
   */
  fringe?: keyof typeof FRINGES;
  beard?: keyof typeof BEARDS;
  /** Paint, scars and wrinkles. */
  marks?: Ink;
}

export const locks = (outline: string, hair = BLACK_HAIR, strands = ''): Ink =>
  piece(outline, hair, strands && folds(strands, hair));

/** It looks a little to the right, where the figure is going. */
export function face({
  skin = SKINS.fair,
  jaw = 'slim',
  hair = BLACK_HAIR,
  fringe,
  beard,
  marks = '',
  ...features
}: Face): Ink {
  // With no beard both names are undefined, and the && tests below drop their layers.
  const [chin, lip] = beard ? BEARDS[beard] : [];
  const shine = line('M-34-33Q-24-43-10-44M-2-45h6', '#ffffff70', 3.4);
  // The order is the layering. The ears span x 41 to 55, so the face hides their inner part; the
  // beard lies under the mouth and the moustache over it; the eyes come after the fringe, so hair
  // can't cover the brows. In the last line the spread comes after the derived brow colour, so a
  // caller's own brows win.
  return inks(
    bothSides(flesh(oval(48, 7, 7, 10), skin)),
    flesh(FACES[jaw], skin, at([3, 0], cheeks(), marks)),
    chin && at([1, 0], locks(chin, hair, 'M-18 40Q-16 58-8 74M18 40Q16 58 8 74M0 46V84')),
    at([3, 17], line('M-2 0q2 2 4 0', mix(skin, '#802010', 0.5), 2)),
    at([3, 28], mouth(features.mouth ?? 'smile')),
    lip && at([3, 0], chip(lip, hair)),
    fringe && locks(FRINGES[fringe], hair) + shine,
    at([3, 6], eyes({ brows: darker(hair, 0.2), ...features })),
  );
}

/**
 * The strand spans 1.2 r and crests 0.4 r above the centre. For r 26 at y -62 it runs from x -15.6
 * to 15.6 and peaks at y -72.4.
 */
export const bun = (x: number, y: number, r: number, hair = BLACK_HAIR): Ink =>
  locks(oval(x, y, r), hair, `M${x - r * 0.6} ${y}q${r * 0.6} ${-r * 0.8} ${r * 1.2} 0`);

/** Hair that falls over the shoulders; it goes behind the face. */
export const tresses = (hair = BLACK_HAIR): Ink =>
  bothSides(locks('M30-36C70-34 62 10 68 34C72 52 64 62 52 68C56 54 40 46 38 24Z', hair, 'M54-4Q54 30 60 52'));

export const hairpin = (colour: string): Ink =>
  rod('M20-48L64-62', GILT, 3) +
  line('M62-60V-30', GILT, 1.6) +
  ball(64, -62, 6, colour) +
  ball(62, -44, 3, colour) +
  ball(62, -32, 4, colour);

export const headband = (colour: string): Ink => piece('M-50-14Q0-34 50-14L48-28Q0-48-48-28Z', colour);

/**
 * The side flaps and dome are painted before the brim, which hides where they join, and the jewel
 * goes on top. Add this after face, or the hair will cover it.
 */
export const helmet = (colour: string, trim = GILT, jewel = RED): Ink =>
  bothSides(piece('M40-22L56-24C60 0 64 14 70 28Q52 32 46 18Z', colour, folds('M46-4H62M48 10H66', colour))) +
  piece('M-53-16C-58-78 58-78 53-16Q0-34-53-16Z', colour, line('M0-66V-24', trim, 7)) +
  piece('M-56-12L-55-25Q-20-32 0-44Q20-32 55-25L56-12Q20-24 0-16Q-20-24-56-12Z', trim) +
  gem(0, -29, 6.5, jewel);

export const plume = (colour: string): Ink =>
  piece('M2-60C14-96-30-104-58-72C-44-78-40-74-46-62C-30-74-18-72-8-58Z', colour, folds('M-2-66Q-14-92-42-82', colour));

/** The small crown that a lord wears on his topknot. */
export const coronet = (colour: string, jewel: string): Ink =>
  rod('M-32-56H32', GILT, 3.4) +
  piece('M-17-44L-21-70Q0-86 21-70L17-44Q0-39-17-44Z', colour, folds('M-9-76L-7-44M9-76L7-44', colour)) +
  gem(0, -56, 5.5, jewel);

/** A crown of leaves or points, as the heavenly kings wear. */
export const diadem = (count: number, leaf: Ink, spread = 96): Ink =>
  times(count, i => `<g transform="rotate(${spread * (i / (count - 1) - 0.5)} 0 24)">${at([0, -32], leaf)}</g>`) +
  gilded('M-51-14Q0-38 51-14L49-25Q0-50-49-25Z');

/** Two pheasant's feathers, the pride of a champion. */
export const pheasantPlumes = (colour: string): Ink => {
  // One path serves as both the shaft and the bars. The dashes are set on the group because SVG
  // children inherit them: 2 drawn and 10 skipped gives a dark bar every 12 units.
  const course = 'M8-52C18-104 84-110 104-58';
  return bothSides(rod(course, colour, 6), `<g stroke-dasharray="2 10">${line(course, darker(colour, 0.6), 5)}</g>`);
};
