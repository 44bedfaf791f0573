/** The cards with their monsters, each on a square of 160 around the origin. */

import type { Picture } from '@game/assets/art';
import {
  around,
  ball,
  chip,
  darker,
  edgeOf,
  flame,
  fluffy,
  folds,
  GILT,
  paler,
  piece,
  rod,
  spiky,
  STEEL,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  crown,
  drawing,
  eye,
  fierceEye,
  gem,
  GILDING,
  type Ink,
  line,
  oval,
  shape,
  spots,
  teeth,
  times,
  within,
} from '@game/assets/fish/fish/drawings/pen';

const BONE = '#f4ecd8';
/**
 * Later drawings use NIGHT for outlines, mouths, stripes and pupils alike, so a new value here
 * changes several monsters at once.
 */
const NIGHT = '#2c2450';
const BLOOD = '#d8283c';
const VENOM = '#8ae03c';

/**
 * The gap runs from the middle line to one eye, not from eye to eye. The eye is drawn on the left
 * and bothSides adds its mirror image, so glare(15, 2, 9, …) puts eyes at x -15 and 15.
 */
const glare = (gap: number, y: number, r: number, brow: string, white?: string): Ink =>
  bothSides(fierceEye(-gap, y, r, brow, white));
/** Two fangs that hang from an open mouth. */
const maw = (y: number, width: number, inside = '#5a1430'): Ink =>
  shape(
    `M${-width} ${y}Q0 ${y + 8} ${width} ${y}Q${width * 0.7} ${y + 22} 0 ${y + 23}Q${-width * 0.7} ${y + 22} ${-width} ${y}Z`,
    inside,
    NIGHT,
  ) +
  bothSides(shape(`M${width * 0.45} ${y + 3}L${width * 0.65} ${y + 15}L${width * 0.85} ${y + 1}Z`, '#fff', NIGHT, 1.2));
/**
 * The horn is drawn around its own root, then scaled, moved and mirrored, so x is the distance of
 * each root from the middle. The tip lies 22 right and 36 up before scaling: horns(28, -26, BONE,
 * 1.1) reaches about x 52, y -66.
 */
const horns = (x: number, y: number, colour: string, scale = 1): Ink =>
  bothSides(at([x, y, scale], piece('M-9 6Q-2-22 22-36Q20-10 9 8Z', colour, folds('M-4-6L8-2M2-18L13-12', colour))));
/**
 * Gives the right wing alone, from x 8 to 66, so callers wrap it in bothSides. The room outside it
 * is small: lostBat shifts it by 6 to x 72 and poisonTiger by 8 to x 74, while the square ends at
 * 80.
 */
const batWing = (colour: string): Ink =>
  piece(
    'M8-2Q34-52 66-40Q56-24 66-4Q50-8 46 12Q34 0 26 18Q18 6 8 12Z',
    colour,
    folds('M10 2L64-38M10 4L64-6M10 6L45 10', colour),
  );

/**
 * Ink is joined as text, and what comes later is painted on top. The fingers therefore come before
 * the palm, which hides their roots, and the eye in the palm comes last, from white to red to
 * pupil. The nails are placed by hand at the finger ends, so a moved finger needs its nail moved
 * too. The join with an empty string keeps the commas of an array out of the drawing.
 */
const ghostHand = (skin = '#5f94e0'): Ink =>
  times(3, i => at([-26 + i * 26, 60 + (i % 2) * 4], shape(oval(0, 0, 22, 12), '#8fb8ff55'))) +
  rod('M-30 22L-54 4L-58-14', skin, 16) +
  rod('M-22 2L-32-30L-26-50', skin, 16) +
  rod('M-2-2L-4-40L2-60', skin, 16) +
  rod('M18 2L26-32L34-50', skin, 16) +
  rod('M32 18L50-8L58-22', skin, 15) +
  [
    [-58, -18, -10],
    [-26, -54, 6],
    [2, -64, 6],
    [35, -54, 12],
    [60, -26, 18],
  ]
    .map(([x, y, tilt]) => at([x, y, 1, tilt], chip('M-7 6L0-13L7 6Z', NIGHT)))
    .join('') +
  piece('M-38 10Q0-16 38 8Q44 40 22 66H-22Q-44 42-38 10Z', skin, folds('M-26 50Q0 62 24 50', skin)) +
  shape('M-24 24Q0 2 24 24Q0 46-24 24Z', '#fff6b0', NIGHT) +
  spots(BLOOD, [0, 24, 10]) +
  spots(NIGHT, [0, 24, 5]) +
  spots('#fff', [3, 20, 2.5]);

/**
 * The sword is drawn upright around its own origin and turned by 38 as one group, so blade, guard
 * and grip stay in line. It comes first and passes behind the body. Its tip ends near x 89, beyond
 * the square's edge at 80, which is why the list of cards shifts this figure 12 to the left, to
 * about 77.
 */
const bloodWarrior = (skin = '#a8b890'): Ink =>
  at(
    [46, -10, 1, 38],
    piece('M-7-58L0-70L7-58V40H-7Z', STEEL),
    piece('M-18 38H18V46H-18Z', GILT),
    rod('M0 48V62', BLOOD, 8),
  ) +
  piece('M-50 70Q-46 40 0 38Q46 40 50 70Z', '#7a2036', line('M-30 46V70M30 46V70', GILT, 4)) +
  piece(
    'M-38-10C-38-50 38-50 38-10C40 30 20 50 0 50C-20 50-40 30-38-10Z',
    skin,
    line('M14 6L30 26M16 16L26 10M22 24L32 18', '#5a2030', 2.6),
  ) +
  glare(15, 2, 9, '#3a1420', '#ffd0d0') +
  teeth(-14, 26, 4, 7, 9) +
  piece('M-44-6Q-46-56 0-58Q46-56 44-6Q22-20 0-18Q-22-20-44-6Z', BLOOD, line('M0-58V-18', GILT, 6)) +
  flame(0, -58, 0.5, 0, BLOOD);

/**
 * Wings and ears come before the round body so that the fur covers the places where they join.
 * Only right-hand parts and the left eye are written out; bothSides supplies their partners.
 */
const lostBat = (fur = '#8a6ad8'): Ink =>
  bothSides(at([6, 0], batWing('#5a3ca8'))) +
  bothSides(piece('M8-26L30-62Q38-40 32-14Z', fur, shape('M16-28L28-50Q32-36 28-20Z', '#ffb0d0'))) +
  piece(fluffy(13, 34, 36), fur) +
  at([0, 16], shape(oval(0, 0, 18, 14), paler(fur, 0.5))) +
  bothSides(eye(-14, -6, 12, '#fffbe0', -0.1)) +
  chip('M-5 6H5L0 12Z', NIGHT) +
  bothSides(shape('M3 16H11L7 27Z', '#fff', NIGHT, 1.4));

/**
 * Four legs are written for one side and mirrored to make eight. They go beneath both body parts,
 * and the lower oval overlaps the upper one, from y 0 to 14, so no gap opens between them.
 */
const abyssSpider = (shell = '#3f4a78'): Ink =>
  bothSides(
    rod('M18 4Q46-34 58-16L64 10', shell, 8),
    rod('M20 12Q52-8 62 14L60 40', shell, 8),
    rod('M18 20Q44 14 50 40L42 62', shell, 8),
    rod('M12 0Q26-52 46-50L60-40', shell, 8),
  ) +
  piece(oval(0, -22, 38, 36), shell, shape('M0-50L12-34L0-20L-12-34ZM0-20L9-9L0 2L-9-9Z', VENOM)) +
  piece(oval(0, 24, 27, 24), paler(shell, 0.15)) +
  glare(11, 20, 8, NIGHT, '#f6ffb0') +
  bothSides(spots(VENOM, [20, 10, 4], [9, 6, 3.4])) +
  bothSides(piece('M4 38Q16 42 10 60Q4 54 2 44Z', VENOM));

/**
 * The halo runs from a faint colour in the middle to the same colour with zero opacity, so it
 * fades out without a visible rim. The later glows with two stops that end in 00 work the same
 * way.
 */
const deadlyGhost = (sheet = '#a8f0e8'): Ink =>
  shape(oval(0, 4, 66, 64), { radial: ['#a8fff055', '#a8fff000'] }) +
  bothSides(piece('M30-2Q58-10 62 12Q54 26 34 22Z', sheet)) +
  piece(
    'M-42 8C-44-76 44-76 42 8L44 58Q34 46 26 62Q14 48 2 66Q-10 48-22 62Q-32 46-44 58Z',
    sheet,
    folds('M-26 20V50M0 34V56M26 20V50', sheet, 3),
  ) +
  bothSides(shape('M-26-24Q-8-26-8-8Q-20 2-28-8Z', NIGHT)) +
  bothSides(spots('#ff5a7a', [-17, -12, 4])) +
  shape('M-12 8Q0 2 12 8Q14 32 0 34Q-14 32-12 8Z', NIGHT) +
  shape('M-4 30Q0 18 6 30Z', '#ff7a9a');

/**
 * The five tufts fan out evenly: x goes from -32 to 32 and the tilt from -28 to 28, with each odd
 * one 8 higher. The eyes are drawn separately because they differ in size, 14 against 8, so
 * bothSides can't serve here. The mouth from maw(20, 21) reaches down to y 43, one unit above the
 * chin at 44.
 */
const mutantApe = (fur = '#5aa04c'): Ink =>
  bothSides(piece(oval(44, 2, 13, 15), '#c8e0a0')) +
  times(5, i => at([-32 + i * 16, -40 - (i % 2) * 8, 1, -28 + i * 14], chip('M-8 10L0-18L8 10Z', '#e05ac8'))) +
  piece(fluffy(15, 46, 46), fur) +
  piece('M-34-8Q-30-32 0-22Q30-32 34-8Q42 42 0 44Q-42 42-34-8Z', '#d8ecb0') +
  eye(-15, -6, 14, '#fff0a0') +
  fierceEye(17, -3, 8, darker(fur, 0.5)) +
  spots(NIGHT, [-5, 13, 2.6], [5, 13, 2.6]) +
  maw(20, 21);

/**
 * The stripes are a single line with both halves written out, so a change on one side must be
 * repeated on the other: M-46 4L-30 8 pairs with M46 4L30 8.
 */
const poisonTiger = (coat = '#ffa83c'): Ink =>
  bothSides(at([8, -12], batWing('#4cb848'))) +
  bothSides(piece(oval(32, -34, 13), coat, spots('#ffb0c0', [32, -34, 6]))) +
  piece(
    'M-46 0C-50-52 50-52 46 0C46 36 24 54 0 54C-24 54-46 36-46 0Z',
    coat,
    line('M0-44V-24M-12-42L-8-26M12-42L8-26M-46 4L-30 8M46 4L30 8M-42 20L-28 20M42 20L28 20', NIGHT, 5),
  ) +
  shape(oval(0, 28, 26, 20), '#fff6e0') +
  glare(18, 0, 11, NIGHT, '#d8ff90') +
  chip('M-8 14H8L0 22Z', '#4a2040') +
  bothSides(shape('M6 30H14L10 48Z', VENOM, '#2a5a14', 1.6)) +
  line('M-14 30Q0 36 14 30', NIGHT, 2.6);

/**
 * The larger, darker mane goes first and shows around the smaller one, which in turn shows around
 * the face. The scars sit on the right side only, so they stay outside any bothSides.
 */
const madLion = (coat = '#e8b06a'): Ink =>
  piece(spiky(17, 68, 50), '#a81c34') +
  piece(spiky(13, 54, 42), '#e0503c') +
  piece(
    'M-36-4C-38-44 38-44 36-4C36 30 20 44 0 44C-20 44-36 30-36-4Z',
    coat,
    line('M8-34L22-8M10-18L22-24M14-10L25-14', BLOOD, 2.8),
  ) +
  glare(15, -6, 9, '#5a0c1c', '#ffe0e0') +
  chip('M-9 6H9L0 15Z', '#4a1420') +
  maw(17, 20, BLOOD);

/**
 * Fire is built from the outside in: a fading glow, the orange body, then a smaller pale flame
 * that leaves an orange band around it. Eyes and mouth belong on the pale flame, where their dark
 * colour stands out.
 */
const flameDemon = (): Ink =>
  shape(oval(0, 6, 68, 62), { radial: ['#ff8a1c66', '#ff8a1c00'] }) +
  piece(
    'M-44 28C-66-10-38-20-42-50C-22-42-20-28-18-20C-16-46 0-54 2-70C18-54 14-36 20-24C24-34 28-42 42-48C36-22 66-6 44 30C34 62-34 62-44 28Z',
    '#ff6a1c',
  ) +
  shape('M-30 30C-44 6-20-4-20-16C-8-10-6-4-2-2C0-18 8-24 8-34C20-18 18-6 24 0C40 12 34 26 30 32C22 52-22 52-30 30Z', [
    '#fff29a',
    '#ffb42c',
  ]) +
  glare(14, 14, 9, '#7a1c0c', '#fff') +
  shape('M-16 30Q0 38 16 30L10 42L4 36L-2 43L-8 36Z', '#7a1c0c');

/**
 * The scythe goes first, the cloak over it, and the hand last, so that it seems to grip the shaft.
 * The shaft runs from (46, 66) to (28, -50) and passes x 37.6 at y 12, where the hand is set at
 * (37, 12); move one and the other must follow.
 */
const reaper = (cloak = '#4a3c88'): Ink =>
  rod('M46 66L28-50', '#8a5a3c', 6) +
  piece('M28-56Q-4-70-34-46Q-2-50 22-40Z', STEEL) +
  piece(
    'M-48 68Q-56 8-30-24Q0-66 30-24Q56 8 48 68Q34 58 24 68Q12 58 0 68Q-12 58-24 68Q-34 58-48 68Z',
    cloak,
    folds('M-26 30L-30 62M26 30L30 62M0 44V62', cloak, 3),
  ) +
  shape('M-24 6Q-26-32 0-36Q26-32 24 6Q12 24 0 24Q-12 24-24 6Z', ['#0c0820', '#241a4c'], NIGHT) +
  bothSides(shape('M-18-8L-4-2Q-8 8-17 2Z', '#7affea')) +
  line('M-8 13L0 10L8 13', '#7affea', 2.4) +
  ball(0, 38, 7, '#7affea') +
  piece(oval(37, 12, 9, 8), BONE);

/**
 * The horns come before the skull, which covers their roots, and the helmet comes after it to
 * cover the brow. The tooth lines end at y 44, exactly the lower edge of the jaw, so a longer jaw
 * needs longer lines.
 */
const deathGeneral = (): Ink =>
  bothSides(piece('M20 42Q58 32 62 68H16Z', '#5a4a8a', line('M24 50Q52 44 58 66', GILT, 4), spots(GILT, [44, 56, 4]))) +
  piece('M-20 40H20V70H-20Z', '#3c3068') +
  horns(28, -26, BONE, 1.1) +
  piece(
    'M-36-6C-38-48 38-48 36-6C36 14 26 20 24 28V44H-24V28C-26 20-36 14-36-6Z',
    BONE,
    line('M-14 34V44M-5 34V44M5 34V44M14 34V44', NIGHT, 2.6),
  ) +
  bothSides(shape('M-28-8Q-18-18-7-6Q-8 10-18 10Q-28 6-28-8Z', NIGHT), spots('#ff4a3c', [-17, 0, 4.6])) +
  shape('M0 8L6 20H-6Z', NIGHT) +
  piece('M-40-10Q-42-54 0-58Q42-54 40-10L26-20Q0-30-26-20Z', '#6a58a8', line('M0-58V-26', GILT, 7)) +
  gem(0, -34, 7, BLOOD);

/**
 * The crest rises towards the middle: Math.min(i, 5 - i) gives 0, 1, 2, 2, 1, 0, so the crystals
 * stand at y -34, -43, -52, -52, -43, -34. The 5 is the last index, and must change along with the
 * count of 6.
 */
const crystalApe = (fur = '#d4ecff'): Ink =>
  times(6, i =>
    at(
      [-40 + i * 16, -34 - Math.min(i, 5 - i) * 9, 1, -40 + i * 16],
      chip('M-9 16L-6-12L0-24L7-11L9 16Z', i % 2 ? '#5ac8ff' : '#9ae8ff'),
    ),
  ) +
  bothSides(piece('M38 20L62 8L56 34L66 52L38 50Z', '#7ad4ff')) +
  piece(fluffy(16, 46, 44), fur) +
  piece('M-32-10Q-26-30 0-20Q26-30 32-10Q40 40 0 42Q-40 40-32-10Z', '#5a8ad0') +
  glare(14, -4, 10, '#1a2c6a', '#e0ffff') +
  spots(NIGHT, [-5, 12, 2.4], [5, 12, 2.4]) +
  maw(19, 19, '#1a2c6a');

/**
 * Ten arms at steps of 36 close the full circle. They start at radius 40, inside the eyeball of
 * radius 50, which hides their roots. The lid is painted last; its edge crosses the middle at y
 * -30, just above the iris, whose top is at -29.
 */
const netherEye = (): Ink =>
  times(10, i => at([0, 0, 1, i * 36], rod('M0-40Q8-52-2-66', '#8a3ca8', 7))) +
  piece(
    oval(0, 0, 50),
    '#f0e0ff',
    line(
      'M-46-8Q-30-4-26-14M-44 14Q-32 10-28 18M46-8Q32-6 27-14M43 16Q30 12 27 18M-8 46Q-4 34-10 30M12 45Q8 36 13 30',
      '#e05a8a',
      2.4,
    ),
  ) +
  shape(oval(0, 0, 29), { radial: ['#fff29a', '#ffa01c 0.55', '#c03a0c'] }, NIGHT) +
  shape('M0-25Q11 0 0 25Q-11 0 0-25Z', '#1a0828') +
  spots('#ffffffdd', [-11, -12, 6], [9, 12, 3]) +
  piece('M-51-4Q-44-52 0-52Q44-52 51-4Q24-30 0-30Q-24-30-51-4Z', '#7a3498');

/**
 * The flames form an arch: 2 - Math.abs(i - 2) gives 0, 1, 2, 1, 0, so their feet stand at y -26,
 * -38, -50, -38, -26. This makes the figure tall, and the list of cards lowers it by 18 and
 * shrinks it to 0.94.
 */
const fireDragon = (scale = '#e8402c'): Ink =>
  times(5, i => flame(-48 + i * 24, -26 - (2 - Math.abs(i - 2)) * 12, 1.25, -36 + i * 18, '#ff8a1c')) +
  horns(20, -30, GILT, 1.15) +
  bothSides(piece('M32-12L62-24L52-4L64 10L36 14Z', '#ff9a3c')) +
  piece(
    'M-40-10Q-36-44 0-44Q36-44 40-10Q38 14 30 20Q34 56 0 58Q-34 56-30 20Q-38 14-40-10Z',
    scale,
    folds('M-14-34L0-24L14-34M-12-22L0-12L12-22', scale, 3),
  ) +
  glare(19, -6, 10, '#6a0c14', '#fff29a') +
  piece('M-26 18Q0 4 26 18Q30 36 0 38Q-30 36-26 18Z', '#ff8a5c') +
  spots(NIGHT, [-10, 20, 3.6], [10, 20, 3.6]) +
  teeth(-20, 36, 5, 8, 9) +
  bothSides(line('M26 26Q48 30 56 50', GILT, 4));

/**
 * Four arms a side are mirrored to eight and tucked beneath the head, which is painted over their
 * upper ends. The teeth start at y 17, on the corners of the mouth.
 */
const poisonOctopod = (skin = '#a44cc8'): Ink =>
  bothSides(
    rod('M12 30Q18 56 4 66', skin, 12),
    rod('M22 26Q42 44 30 64', skin, 12),
    rod('M28 18Q60 28 56 56', skin, 12),
    rod('M30 8Q64 0 64 26', skin, 11),
  ) +
  piece(
    'M-40 6C-52-66 52-66 40 6Q36 36 0 38Q-36 36-40 6Z',
    skin,
    shape('M-40-30Q-20-12-14-34Q-4-14 6-36Q14-8 40-34L30-64H-30Z', VENOM),
  ) +
  glare(15, 0, 11, '#3c0c58', '#f6ffb0') +
  spots(VENOM, [0, -26, 5]) +
  shape('M-16 17Q0 12 16 17Q12 32 0 32Q-12 32-16 17Z', '#3c0c58') +
  teeth(-12, 17, 4, 6, 7);

/**
 * The same arch as the dragon's, with seven flames around index 3: x runs from -51 to 51 and y
 * climbs from -8 to -47 in the middle. The crown comes last so that it sits on top of the flames
 * and rock. With the crown and wide fire the figure is shown at 0.85.
 */
const lordOfFlames = (rock = '#5a3448'): Ink =>
  shape(oval(0, 0, 70, 68), { radial: ['#ffb01c77', '#ff5a1c00'] }) +
  times(7, i => flame(-51 + i * 17, -8 - (3 - Math.abs(i - 3)) * 13, 1.3, -48 + i * 16, '#ff5a1c')) +
  horns(30, -18, '#3c2030', 1.2) +
  piece(
    'M-42-12L-28-38H28L42-12L38 24L18 50L0 62L-18 50L-38 24Z',
    rock,
    line('M-34 10L-22 20L-26 34M34 8L24 22L28 32M-6-38L0-24L8-30M0 62L-4 48L4 42', '#ff9a2c', 3.4),
  ) +
  glare(17, -4, 11, '#200c18', '#ffe04a') +
  shape('M-20 24L-10 18L0 24L10 18L20 24L12 38L4 32L-4 38L-12 32Z', ['#fff29a', '#ff8a1c'], '#200c18') +
  crown(0, -36, 1.15);

/** A monster looks out of its card, over a ground that sets it off. */
function card(monster: Ink, ground: string): Picture {
  // One outline serves as ground, as clip and as the path of both rims, so they can't drift apart.
  // It stops at 76 because the outer rim is 7 wide and reaches 3.5 further, to 79.5, just within
  // the square's 80.
  const window = 'M-76-54Q-76-74-56-74H56Q76-74 76-54V56Q76 76 56 76H-56Q-76 76-76 56Z';
  // The rays run out to 130, far past the card, so they need the clip. The monster is added after
  // the rims and outside the clip, which lets horns or wings cross the frame; 0.96 and the shift
  // of 2 apply on top of any placing done in the list.
  return drawing(
    [160, 160],
    shape(window, [paler(ground, 0.3), ground, darker(ground, 0.55)]),
    within(
      window,
      around(9, shape('M-11-20L-26-130H26L11-20Z', '#ffffff1f')),
      shape(oval(0, 0, 74, 70), { radial: ['#ffffffaa', '#ffffff00'] }),
      shape(oval(0, 72, 86, 20), darker(ground, 0.7)),
    ),
    line(window, edgeOf(ground), 7),
    line(window, GILDING[0], 3.6),
    at([0, 2, 0.96], monster),
  );
}

/** By card, from the first. */
export const monsters: readonly Picture[] = [
  card(ghostHand(), '#8a48c8'),
  card(at([-12, 0], bloodWarrior()), '#2a98a8'),
  card(lostBat(), '#f0a02c'),
  card(abyssSpider(), '#7ac03c'),
  card(deadlyGhost(), '#5a4ad8'),
  card(mutantApe(), '#e05ab0'),
  card(poisonTiger(), '#2f88e0'),
  card(madLion(), '#f4b83c'),
  card(flameDemon(), '#6a34b0'),
  card(reaper(), '#2ab8a0'),
  card(deathGeneral(), '#e0485a'),
  card(crystalApe(), '#2c5cd8'),
  card(netherEye(), '#f0883c'),
  card(at([-6, 18, 0.94], fireDragon()), '#1fa898'),
  card(poisonOctopod(), '#a0cc3c'),
  card(at([-6, 7, 0.85], lordOfFlames()), '#ffc42c'),
];
