/** A ship's company in port at dusk: mahogany and brass, pennants, and a walrus for a captain. */

import type { Picture, Size, Tone } from '@game/assets/art';
import type { Figure } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  sized,
  at,
  bothSides,
  crown,
  drawing,
  eye,
  gem,
  glints,
  GOLD,
  type Ink,
  limb,
  line,
  moved,
  oval,
  shape,
  shell,
  skinOf,
  solid,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * The walrus's skin. Its edge colour also outlines the wheel, so changing it alters the badges
 * from level 3 up as well.
 */
const HIDE = skinOf('#c08a68', { back: '#96603f', belly: '#ecc9a4', edge: '#4e2a12' });
const COAT = skinOf('#2f5fb0', { back: '#1a3578', belly: '#7fa8e8', edge: '#0b1c48' });
const BRASS = ['#fff3a0', '#ffc21a', '#e08a0a'];
const WOOD = ['#c9803f', '#7a3a1c'];
const DUSK = '#2a1c4e';
/**
 * Pennants pick their colour with i % 4, so the list's length and that 4 have to change together.
 */
const FLAG_COLORS = ['#ff5c5c', '#ffd23c', '#4fd0e8', '#fff6e4'];

/**
 * Shank, stock and curved arms as open lines, meant to be stroked. The ring is joined on in
 * anchor() as more path text, so one limb call strokes the whole.
 */
const ANCHOR = 'M0-13V22M-11-6H11M-19 8Q-16 23 0 23Q16 23 19 8';
const anchor = (): Ink =>
  limb(ANCHOR + oval(0, -19, 5.5), '#ffe680', GOLD.edge, 4) +
  bothSides(shape('M13 12L21 2L25 15Z', BRASS, GOLD.edge, 1.6));

/**
 * Two nested outlines: the brass one reaches from -46 to 49 and the coloured field from -37 to 40,
 * which leaves a rim of 9 at the top and bottom. It asks for just three colours of a Tone, so
 * crest can pass plain values and badge a whole tone.
 */
const shield = ({ top, bottom, edge }: Pick<Tone, 'top' | 'bottom' | 'edge'>): Ink =>
  solid('M0-46Q20-34 41-37Q46 26 0 49Q-46 26-41-37Q-20-34 0-46Z', BRASS, GOLD.edge) +
  solid('M0-37Q17-28 33-29Q35 21 0 40Q-35 21-33-29Q-17-28 0-37Z', [top, bottom], edge) +
  moved('scale(0.95)', anchor());

export const crest = (): Picture => drawing([96, 102], shield({ top: '#ff7a6b', bottom: '#a81f2a', edge: '#5a0e14' }));

/**
 * Eight spokes stand 45 degrees apart, from 22 to 337, so none points straight up. The rim and the
 * hub come after them and cover the crossings.
 */
const wheel = (): Ink =>
  times(8, i =>
    moved(
      `rotate(${i * 45 + 22})`,
      limb('M0 0V-58', WOOD[0], HIDE.edge, 5),
      solid(oval(0, -62, 6, 8), WOOD, HIDE.edge),
    ),
  ) +
  limb(oval(0, 0, 45), WOOD[0], HIDE.edge, 9) +
  line(oval(0, 0, 45), '#ffd65a', 2) +
  gem(0, 0, 12, '#ffc21a');

/**
 * The turns are 4, -18 and -40 degrees for i = 0, 1 and 2, which fans the feathers out from one
 * root. The badge draws them before the shield, so it hides the roots.
 */
const feather = (i: number): Ink =>
  at([26, 20, 1, 4 - i * 22], solid('M0 0Q24-22 54-14Q38 10 0 0Z', ['#fff', '#ffd873'], GOLD.edge));

/** Every level adds to the one before: a star, then the wheel, wings and a crown. */
export const badge = (level: number, tone: Tone): Picture =>
  drawing(
    [170, 160],
    level >= 3 && moved('scale(0.95)', wheel()),
    level >= 4 && bothSides(times(3, feather)),
    shield(tone),
    level >= 5 && crown(0, -40, 1),
    times(level, i => gem((i - (level - 1) / 2) * 19, 58 - Math.abs(i - (level - 1) / 2) * 5, 8, '#ffc21a')),
    glints([-30, -34, 8]),
  );

/**
 * Later parts cover earlier ones, so the order matters: the tusks come before the whisker pads
 * that hide their roots, and the cap is built last from crown, band, peak and anchor.
 */
const head = (): Ink =>
  shell('M0-124C52-124 72-92 74-56C76-22 44-4 0-4C-44-4-76-22-74-56C-72-92-52-124 0-124Z', HIDE) +
  eye(-27, -82, 11, '#fff', -0.15) +
  eye(27, -82, 11, '#fff', -0.15) +
  shape('M-14-28Q0-2 14-28Z', '#c8384e', HIDE.edge) +
  bothSides(
    spots('#ff8f9c88', [54, -62, 10]),
    solid('M16-32Q18 6 26 28Q38-2 36-36Z', ['#fff', '#f0dcb0'], '#8a6a3c'),
    solid('M0-60C20-74 52-62 50-42C48-22 12-20 0-36Z', ['#fff6e4', '#e8c9a0'], HIDE.edge),
    spots(HIDE.back, [20, -48, 1.8], [32, -50, 1.8], [27, -39, 1.8], [39, -42, 1.8]),
  ) +
  solid('M-13-68Q0-75 13-68Q11-55 0-54Q-11-55-13-68Z', ['#5a3424', '#24100e'], '#24100e') +
  solid('M-56-118Q-84-140-60-154Q0-180 60-154Q84-140 56-118Z', ['#fff', '#d5deee'], COAT.edge) +
  solid(
    'M-56-124Q0-136 56-124V-108H-56Z',
    [COAT.flank, COAT.back],
    COAT.edge,
    line('M-56-116Q0-127 56-116', '#ffd65a', 3),
  ) +
  solid('M-58-109Q0-120 58-109Q40-95 0-97Q-40-95-58-109Z', ['#39436a', '#10142c'], '#10142c') +
  at([0, -146, 0.55], anchor());

/**
 * The feet come first so that the coat overlaps them. The two gems are written for one side and
 * mirrored, which makes two rows of buttons.
 */
const body = (): Ink =>
  bothSides(shell('M10 140Q50 128 82 158Q44 172 8 162Z', HIDE)) +
  shell(
    'M-58-26H58Q104 50 84 136Q0 164-84 136Q-104 50-58-26Z',
    COAT,
    shape('M-34-26L0 56L34-26Z', '#fff6e4', COAT.edge),
    line('M-26-2H26M-18 16H18M-10 34H10', '#e0523c', 6),
    line('M-88 128Q0 156 88 128', '#ffd65a', 5),
  ) +
  bothSides(gem(20, 70, 6, '#ffc21a'), gem(20, 100, 6, '#ffc21a'));

/**
 * The hand is drawn before the sleeve, whose cuff covers the wrist. The brass shoulder piece stays
 * outside at(), so it keeps its place whatever the turn.
 */
const arm = (turn: number): Ink =>
  at(
    [62, 6, 1, turn],
    shell('M44-14Q84-22 90 4Q76 22 44 14Z', HIDE),
    shell('M-6-20L52-18V18L-6 22Z', COAT, line('M40-20V20M31-20V20', '#ffd65a', 4)),
  ) + solid('M46-22Q74-28 86-6L80 4Q64-10 46-8Z', BRASS, GOLD.edge);

/**
 * One arm is raised by -58 degrees. The mirrored one, turned by 72, brings its hand to about (-83,
 * 70), near the upper rim of the wheel centred on (-72, 104). The wheel is drawn last and so lies
 * in front of the hand.
 */
export const captain = (): Picture =>
  drawing([290, 350], body(), arm(-58), moved('scale(-1 1)', arm(72)), head(), at([-72, 104, 0.88], wheel()));

/** The head of one of the room's figures, dropped by so much into the middle. */
export const portrait = ({ head }: Figure, side: number, drop = 40): Picture =>
  sized(drawing([210, 210], at([0, drop], head)), side);

const pennants = (x: number, y: number, width: number, count: number): Ink =>
  line(`M${x} ${y}q${width / 2} 70 ${width} 0`, '#fff3c0', 2) +
  times(count, i => {
    // The half step centres each flag in its share of the string: with 11 flags, the first is at
    // 0.045 and the sixth at 0.5.
    const share = (i + 0.5) / count;
    // Follows the string's own curve. A quadratic curve with its control point 70 down at
    // mid-width lies 2 * 70 * t * (1 - t) below its ends, hence the 140; the middle flag hangs 35
    // down. Change the 70 in the string and this must follow.
    return at(
      [x + width * share, y + 140 * share * (1 - share)],
      shape('M-12 0H12L0 28Z', FLAG_COLORS[i % 4], '#00000044', 1.2),
    );
  });

/**
 * The origin is on the deck amidships. Masts and sails come before the hull, which therefore
 * covers the mast feet.
 */
const ship = (): Ink =>
  times(3, i => {
    // Masts stand at -52, 0 and 52, the middle one 150 tall and the others 116.
    const [x, tall] = [(i - 1) * 52, i === 1 ? 150 : 116];
    // y is the top edge and half is half the width. A sail is 42 high, so tops at 14 - tall and 62
    // - tall leave 6 between the two.
    const sail = (y: number, half: number) =>
      shape(
        `M${x - half} ${y}h${2 * half}q12 22 0 42q${-half}-10 ${-2 * half} 0q12-20 0-42Z`,
        ['#fff0dc', '#f0a890'],
        DUSK,
        1.5,
      );
    return (
      line(`M${x} 0V${-tall}`, DUSK, 4) +
      sail(14 - tall, 18) +
      sail(62 - tall, 24) +
      shape(`M${x} ${-tall}l24 5l-24 6Z`, '#ff5c5c')
    );
  }) +
  shape('M-104-20H-62V-8H80L122-22Q98 30 70 30H-76Q-100 20-104-20Z', ['#6a3428', DUSK], DUSK) +
  times(6, i => spots('#ffd65a', [i * 26 - 62, 8, 3.5]));

/**
 * The beam is first, behind the tower, and fades from the lamp to fully transparent at its far
 * left end.
 */
const lighthouse = (): Ink =>
  shape('M0-150L-330-200V-96Z', { across: ['#fff3a000', '#fff3a088'] }) +
  shape('M-90 40Q-60-14 0-6Q70-10 110 40Z', ['#4a3568', DUSK]) +
  solid('M-17-130H17L30 0H-30Z', ['#fff6e4', '#d9b8c0'], DUSK, line('M-40-100H40M-40-40H40', '#d9443c', 26)) +
  shape('M-14-164H14V-132H-14Z', '#fff3a0', DUSK) +
  shape('M-24-164L0-188L24-164ZM-25-134H25V-127H-25Z', '#d9443c', DUSK);

/**
 * Coordinates run from -693 to 693 and -320 to 320, painted from back to front. The sea starts at
 * y 30 and so cuts off the lower part of the sun. The glitter is scattered by multiplying and
 * taking remainders, which gives the same picture each time: i = 6 lands at x 1398 % 1386 - 693 =
 * -681 and y 48 + 282 % 190 = 140. The three strings of pennants, 462 wide each, fill the 1386
 * exactly.
 */
export const harbour = (size: Size): Picture =>
  drawing(
    size,
    shape('M-693-320H693V40H-693Z', ['#2a2a78', '#8a4a9a 0.35', '#ff8a6a 0.72', '#ffd98a']),
    glints([-620, -280, 6], [-150, -300, 5], [120, -268, 7], [300, -296, 5], [640, -250, 6]),
    spots({ radial: ['#fffbe0', '#ffe680 0.35', '#ffb46a00'] }, [-590, 10, 170]),
    shape('M-693 30H693V320H-693Z', ['#f09a7a', '#4a5aa8 0.3', '#16265e']),
    line(
      times(30, i => `M${((i * 233) % 1386) - 693} ${48 + ((i * 47) % 190)}h${30 + (i % 4) * 16}`),
      '#ffe6c066',
      3,
    ),
    at([-440, 50, 1.35], ship()),
    at([120, 30, 0.6], ship()),
    at([610, 10], lighthouse()),
    shape('M-693 250H693V320H-693Z', ['#b5703c', '#5e2a1c'], '#35150c', 3),
    line(
      times(20, i => `M${i * 70 - 665} 250l${(i - 9.5) * 3} 70`),
      '#35150c88',
      2,
    ),
    times(3, i => pennants(i * 462 - 693, -326, 462, 11)),
  );
