/** A fairground by the sea: tents, balloons and a big wheel, an otter who bakes, and five guests who play up. */

import { beam, canvas, clip, layers, type Picture, rect, type Size } from '@game/assets/art';
import { gilded } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  crown,
  drawing,
  eye,
  gem,
  GILDING,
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
import { front } from '../kit/place';

/**
 * layer() compares its cream with this very array to choose the outline. A copy with the same
 * colours would not be equal and would get the sponge's edge instead.
 */
const CREAM = ['#ffffff', '#ffe9cc'];
const SPONGE = ['#ffd890', '#e89a48'];
const RED = ['#ff8a7a', '#e2334a'];
/**
 * Outlines matched by position to CREAM, SPONGE and RED, followed by a general dark blue one.
 */
const [CREAM_EDGE, SPONGE_EDGE, RED_EDGE, INK] = ['#c8875a', '#8a4a18', '#7a1024', '#14406a'];
/**
 * Loops walk through these by remainder, other places pick a fixed index up to 4, so keep at least
 * five. balloon() and hall() append text to an entry, which works only with six-digit hex colours.
 */
const PARTY = ['#ff5a78', '#ffc42e', '#35c8ff', '#7ee05a', '#b478ff'];

/**
 * An SVG path for a rectangle from its upper left corner, as y grows downwards. box(-3, -24, 6,
 * 24) therefore stands on the origin.
 */
const box = (x: number, y: number, width: number, height: number) => `M${x} ${y}h${width}v${height}h${-width}Z`;

/**
 * Multiplying by fixed numbers and taking the remainder scatters the pieces without randomness, so
 * the picture is the same on each build. In a size of 1000 by 500, piece 7 lies at 1477 % 1000 -
 * 500 = -23 and 959 % 500 - 250 = 209.
 */
const confetti = ([width, height]: Size, count: number): Ink =>
  times(count, i =>
    at(
      [((i * 211) % width) - width / 2, ((i * 137) % height) - height / 2, 1, i * 53],
      shape(box(-5, -3, 10, 6), PARTY[i % PARTY.length]),
    ),
  );

/**
 * Runs from the lower tip (0, 34) over the left lobe to the notch at (0, -20) and back over the
 * right one. Both halves are written out, so a change on one side has to be mirrored on the other.
 */
const heartShape = 'M0 34C-50-2-40-38-16-34Q-4-32 0-20Q4-32 16-34C40-38 50-2 0 34Z';
export const heart = (): Picture =>
  drawing([92, 84], solid(heartShape, ['#ffb0c8', '#ff3a68'], '#8a0c3c', line('M-26-14Q-22-26-14-26', '#fff', 5)));

/**
 * Colours of one cake layer. Sponge and cream are gradients, jam is a flat band between them.
 */
interface Flavour {
  sponge: string[];
  /**
   * Outlines the sponge, and also the cream unless that is the shared CREAM array.
   */
  edge: string;
  jam: string;
  cream: string[];
}

/**
 * Edge and jam are both plain strings, so swapping them would still compile; keep to the order
 * sponge, edge, jam, cream.
 */
const flavour = (sponge: string[], edge: string, jam: string, cream: string[]): Flavour => ({
  sponge,
  edge,
  jam,
  cream,
});
/**
 * Serves both as the lowest of the FLAVOURS and as the default of layer(), which is why each tier
 * of towerCake() has this flavour.
 */
const STRAWBERRY = flavour(SPONGE, SPONGE_EDGE, '#ff7a92', CREAM);
/** From the bottom of a tower. */
const FLAVOURS = [
  STRAWBERRY,
  flavour(['#b87448', '#7a4020'], '#3c1a0a', '#ffd08a', ['#ffe4ee', '#ff9ac0']),
  flavour(['#ffe27a', '#f4b02c'], '#8a5a08', '#ffffff', ['#e4fff4', '#7ce0c0']),
  flavour(['#e8a0ff', '#a858e0'], '#4c1a80', '#fff0a0', ['#ffffff', '#d8e4ff']),
  flavour(['#a8ec8a', '#4cb858'], '#1c5a28', '#ff9ab0', ['#fffbe0', '#ffe08a']),
  flavour(['#8ad8ff', '#3a8ce8'], '#143c80', '#ffffff', ['#ffe4f0', '#ff8ab4']),
];

/** One layer, standing on the origin: 100 wide and 40 high. */
const layer = ({ sponge, edge, jam, cream }: Flavour = STRAWBERRY): Ink =>
  solid('M-47-30Q-47-36-40-36H40Q47-36 47-30V-3Q47 0 43 0H-43Q-47 0-47-3Z', sponge, edge) +
  shape('M-46-17H46V-11H-46Z', jam) +
  solid(
    'M-49-32Q-49-39-41-39H41Q49-39 49-32V-26Q45-18 38-24Q31-14 23-23Q15-16 8-23Q0-12-8-23Q-16-16-23-23Q-31-14-38-24Q-45-18-49-26Z',
    cream,
    cream === CREAM ? CREAM_EDGE : edge,
  ) +
  spots(PARTY[0], [-28, -31, 3], [14, -32, 3]) +
  spots(PARTY[2], [-8, -33, 3], [34, -31, 3]);

/**
 * The leaves are drawn last so that they cover the top of the berry. It spans about -16 to 14
 * around the origin, so whoever places it must allow for the part below.
 */
const strawberry = (): Ink =>
  solid('M-11-8Q0-15 11-8Q11 6 0 14Q-11 6-11-8Z', RED, RED_EDGE) +
  spots('#ffe9a0', [-4, -2, 1.4], [4, -1, 1.4], [0, 5, 1.4]) +
  solid('M-9-9L0-16L9-9L0-6Z', ['#8be86a', '#2a9a48'], '#0e4a26');

/** The layers of a tower, each of a flavour of its own. */
export const cakes = (): Picture[] => FLAVOURS.map(each => drawing([100, 40], at([0, 20], layer(each))));

/**
 * The stick stands on the origin and is 24 high; the flame begins at -25, just clear of it, and
 * ends at -40.
 */
const candle = (colour: string): Ink =>
  solid(box(-3, -24, 6, 24), [colour, '#ffffff'], INK) + gilded('M0-40Q7-30 0-25Q-7-30 0-40Z');

/** The whole cake, standing on the origin. */
const towerCake = (tiers: number): Ink =>
  times(tiers, i => at([0, -i * 36, 1 - i * 0.24], layer())) +
  at([0, -tiers * 36 - 4], strawberry(), at([-17, 8], candle(PARTY[2])), at([17, 8], candle(PARTY[4])));

/**
 * The curves towards x = 40 and x = -40 bite a notch into each short side. Stub line and cake are
 * inside the rotated group, so they tilt with the ticket. The cake is the two-tier tower at half
 * size.
 */
export const cakeTicket = (): Picture =>
  drawing(
    [110, 100],
    moved(
      'rotate(-8)',
      solid('M-50-34H50V-10Q40 0 50 10V34H-50V10Q-40 0-50-10Z', ['#ffb0c4', '#f0507c'], '#7a1038'),
      line('M28-28V28', '#ffffffbb', 3),
      at([-12, 24, 0.5], towerCake(2)),
    ),
  );

/**
 * Ten corners, 36 degrees apart, alternate between the full radius and 0.48 of it, beginning
 * straight up. For r = 30 the first is (0, -30) and the second, at 14.4 from the centre, (8.5,
 * -11.6). In an SVG path, pairs after the first one of an M are taken as lines, so no L is needed.
 */
const star = (r: number): Ink =>
  gilded(
    `M${times(10, i => {
      const [angle, reach] = [(i * Math.PI) / 5 - Math.PI / 2, i % 2 ? r * 0.48 : r];
      return `${(reach * Math.cos(angle)).toFixed(1)} ${(reach * Math.sin(angle)).toFixed(1)} `;
    })}Z`,
  );

/**
 * The origin is the top of the stick, which runs down to 60. The star comes last and hides the
 * joint; the four stripes start at 18, 30, 42 and 54.
 */
const wand = (): Ink =>
  limb('M0 60V0', '#ffffff', RED_EDGE, 9) +
  times(4, i => line(`M-4 ${18 + i * 12}l8-6`, PARTY[0], 5)) +
  line('M-4 8Q-30 30-22 54M4 8Q30 26 24 50', PARTY[2], 5) +
  at([0, -14], star(30));

/**
 * The wand is shrunk a little and raised by 6 because its star and stick reach unequally far from
 * its origin.
 */
export const cheerStick = (): Picture => drawing([100, 116], at([0, -6, 0.92, 14], wand()));

/**
 * The brim lies on the origin and the tip at -54, so a caller puts the origin where the hat
 * touches the head and scales it to fit.
 */
const partyHat = (colour: string): Ink =>
  solid('M-24 0L0-54L24 0Q0 9-24 0Z', [colour, '#ffffff'], INK, line('M-22-8L8-34M-8 4L18-16', '#ffffffaa', 7)) +
  spots(GILDING, [0, -56, 8]);

/**
 * A quadratic curve goes only half as far as its control point, so the mouth is 0.75 of the
 * half-width deep: smile(18) with 12 reaches down to 27.
 */
const smile = (y: number, width = 12): Ink =>
  solid(`M${-width} ${y}Q0 ${y + width * 1.5} ${width} ${y}Z`, '#d8344a', INK);

/**
 * The gap is measured from the middle to each eye, and the cheeks follow from it. For face(30,
 * -92, 12) they lie at x = -42 and 42, y = -76, with radius 7.2.
 */
const face = (gap: number, y: number, r: number): Ink =>
  eye(-gap, y, r, '#fff', -0.1) +
  eye(gap, y, r) +
  spots('#ff9db0aa', [-gap - r, y + r + 4, r * 0.6], [gap + r, y + r + 4, r * 0.6]);

/**
 * The edge colour is used again for the feet and whiskers, so changing it here keeps the outlines
 * alike. In baker() the arms come after the tray, which makes the paws overlap it.
 */
const FUR = skinOf('#b8764a', { back: '#8a4c2a', belly: '#ffe4c4', edge: '#4a2210' });

/** An otter who has baked the cake. */
export const baker = (): Picture =>
  drawing(
    [290, 380],
    shell('M60 120Q130 150 124 90Q142 150 96 172Q66 176 46 160Z', FUR),
    bothSides(solid('M14 166Q44 150 66 168Q72 184 42 184Q10 184 14 166Z', ['#c88a5c', '#8a4c2a'], FUR.edge)),
    shell('M0-60C60-60 82 20 78 92C76 148 50 172 0 172C-50 172-76 148-78 92C-82 20-60-60 0-60Z', FUR),
    solid(
      'M-54 22Q0 40 54 22Q66 90 56 142Q0 168-56 142Q-66 90-54 22Z',
      CREAM,
      CREAM_EDGE,
      line('M-60 60H60', '#ff9db0', 6),
    ),
    bothSides(shell(oval(58, -98, 15), FUR)),
    shell('M0-146C50-146 74-116 72-80C70-44 40-30 0-30C-40-30-70-44-72-80C-74-116-50-146 0-146Z', FUR),
    solid('M0-88C30-92 46-76 44-60Q38-36 0-36Q-38-36-44-60C-46-76-30-92 0-88Z', ['#fff6e8', '#ffdcb4'], '#a0643c'),
    face(30, -92, 12),
    smile(-58, 13),
    solid('M-13-74Q0-84 13-74Q10-60 0-60Q-10-60-13-74Z', ['#5a3a3a', '#2a1418'], '#140808'),
    line('M-28-62l-34-6M-28-56l-32 6M28-62l34-6M28-56l32 6', FUR.edge, 2),
    solid(
      'M-50-134Q-84-156-58-178Q-48-200-18-186Q6-204 30-186Q64-196 64-166Q78-146 50-134Q0-122-50-134Z',
      CREAM,
      CREAM_EDGE,
    ),
    solid('M-52-142Q0-128 52-142L50-122Q0-108-50-122Z', RED, RED_EDGE),
    at([0, 128], solid(oval(0, 2, 70, 12), ['#ffffff', '#bfe0f8'], INK), at([0, -2, 1.12], towerCake(2))),
    bothSides(shell('M70 14Q98 60 82 118Q70 134 54 120Q66 76 50 40Z', FUR)),
    glints([120, -120, 12], [-124, 40, 9], [126, 30, 7]),
  );

/** The fair stands on a cake of its own. */
export const cakeFront = (): Picture =>
  front(
    {
      panels: ['#f4b868', '#eeaa58'],
      marks: [line('M-21 4H21', '#ff7a92', 9), line('M-21 4H21', '#ff7a92', 9) + at([0, 6, 0.9], strawberry())],
      hanging: [solid('M-25-2H25V8Q17 26 11 11Q3 0-2 16Q-8 32-14 12Q-18 4-25 10Z', CREAM, CREAM_EDGE)],
      posts: [PARTY[2], PARTY[0], PARTY[4]].map(colour => at([0, 6, 0.95], candle(colour))),
      rim: '#fff0e0',
    },
    [drawing([30, 36], strawberry()), 26, 28],
    [drawing([30, 36], strawberry()), 76, 34],
  );

/**
 * All five guests share this frame. Four of them are scaled to between 0.94 and 0.98 to fit, so a
 * figure that grows needs its factor in guests() checked.
 */
const GUEST: Size = [150, 190];

/**
 * Each guest has a skin like this one. Its flank and edge colours also go to the limbs, so that
 * they match the body.
 */
const CRAB = skinOf('#ff6a4a', { back: '#d8342a', belly: '#ffd8b0', edge: '#6a1010' });
/**
 * Legs, arms, claws and sticks are given for the right side only and mirrored. They come before
 * the body, which hides where they begin. The drum follows the body, and its oval skin covers the
 * upper rim of its side.
 */
const drummer = (): Ink =>
  bothSides(
    limb('M34 56Q64 58 62 84M28 64Q48 72 44 90', CRAB.flank, CRAB.edge, 8),
    limb('M40 8Q66 4 58-24', CRAB.flank, CRAB.edge, 10),
    limb('M16-16V-40', CRAB.flank, CRAB.edge, 6),
    limb('M58-34L30-2', '#ffe0a0', SPONGE_EDGE, 5),
    shell('M46-34Q38-62 58-70Q56-54 62-50Q66-60 72-62Q78-34 58-26Z', CRAB),
  ) +
  shell('M0-22C44-22 60 6 56 34C50 64 26 72 0 72C-26 72-50 64-56 34C-60 6-44-22 0-22Z', CRAB) +
  eye(-16, -44, 12, '#fff', -0.1) +
  eye(16, -44, 12) +
  smile(6) +
  solid(
    'M-36 36Q0 26 36 36V74Q0 88-36 74Z',
    ['#4ad0ff', '#1a78d0'],
    INK,
    line('M-36 40L-18 78L0 40L18 78L36 40', '#ffe27a', 4),
  ) +
  solid(oval(0, 36, 36, 9), CREAM, CREAM_EDGE) +
  at([0, -18, 0.5], partyHat(PARTY[3]));

const OCTOPUS = skinOf('#b478ff', { back: '#7a3cd0', belly: '#f4d8ff', edge: '#3a1270' });
/**
 * Three hanging arms and one raised arm per side make eight. The thrown gems are placed one by one
 * outside the mirrored parts, since their heights and colours differ.
 */
const juggler = (): Ink =>
  bothSides(
    limb('M16 50Q22 80 6 88M30 44Q52 66 40 88M38 30Q70 40 66 76', OCTOPUS.flank, OCTOPUS.edge, 14),
    limb('M42 10Q70 8 62-26', OCTOPUS.flank, OCTOPUS.edge, 13),
  ) +
  shell('M0-54C40-54 54-24 48 8C52 40 28 56 0 56C-28 56-52 40-48 8C-54-24-40-54 0-54Z', OCTOPUS) +
  face(19, -6, 13) +
  smile(18) +
  bothSides(solid('M0 42L22 32V54Z', RED, RED_EDGE)) +
  at([0, -46, 0.7, -8], partyHat(PARTY[1])) +
  at([-56, -56], gem(0, 0, 12, PARTY[0])) +
  at([56, -62], gem(0, 0, 12, PARTY[2])) +
  at([40, -84], gem(0, 0, 9, PARTY[3]));

const PUFFER = skinOf('#ffd23c', { back: '#f59a1a', belly: '#fffbe0', edge: '#7a4206' });
/**
 * The origin is in the middle of the balloon, and the string runs from 20 down to 70. The colour
 * is used twice in the gradient, once with a stop at 0.4, so that only the top is pale.
 */
const balloon = (colour: string): Ink =>
  solid('M0-22C18-22 20 0 0 20C-20 0-18-22 0-22Z', ['#ffffff', `${colour} 0.4`, colour], INK) +
  line('M0 20Q6 40 0 70', '#ffffff', 2);
/**
 * Balloons, spines and fins come before the body, which hides their ends. The first string ends at
 * -58 + 70 = 12, at the body's edge. The 14 spines are about 25.7 degrees apart and start 48 from
 * the centre, inside the body's radii of 52 and 50, so no gap shows.
 */
const floater = (): Ink =>
  at([-44, -58], balloon(PARTY[0])) +
  at([-16, -72], balloon(PARTY[2])) +
  at([14, -60], balloon(PARTY[4])) +
  times(14, i => at([2, 36, 1, (i * 360) / 14], solid('M-7-48L0-64L7-48Z', GILDING, PUFFER.edge))) +
  bothSides(solid('M48 34Q78 14 72 44Q74 62 50 50Z', ['#ffb43c', '#f0780a'], PUFFER.edge)) +
  at(
    [2, 36],
    shell(oval(0, 0, 52, 50), PUFFER, shape(oval(0, 30, 40, 28), '#fffbe0')),
    face(20, -8, 14),
    smile(16, 10),
  );

const TURTLE = skinOf('#7ee05a', { back: '#3aa040', belly: '#f4ffc8', edge: '#14501c' });
/**
 * The red cape comes first and so lies behind everything. The brim follows the hat's crown to
 * cover its lower edge. The arms are written out separately because they end at different heights,
 * and the wand is drawn last, over the right hand.
 */
const conjurer = (): Ink =>
  solid('M-52-4Q0-30 52-4Q70 50 54 86Q0 98-54 86Q-70 50-52-4Z', RED, RED_EDGE) +
  bothSides(shell('M14 78Q36 66 46 82Q46 94 26 94Q10 94 14 78Z', TURTLE)) +
  shell('M0-10C34-10 44 20 42 46C40 76 22 84 0 84C-22 84-40 76-42 46C-44 20-34-10 0-10Z', TURTLE) +
  solid(
    'M0 4C24 4 30 26 28 46Q22 72 0 72Q-22 72-28 46C-30 26-24 4 0 4Z',
    ['#fff0a8', '#e8b450'],
    SPONGE_EDGE,
    line('M-30 28H30M-30 50H30M0 4V72', SPONGE_EDGE, 2),
  ) +
  shell('M0-58C30-58 40-38 38-20C36 0 20 8 0 8C-20 8-36 0-38-20C-40-38-30-58 0-58Z', TURTLE) +
  face(16, -26, 11) +
  smile(-10, 9) +
  solid(
    'M-26-54L-22-90Q0-98 22-90L26-54Q0-46-26-54Z',
    ['#5a4aa0', '#2a1c60'],
    '#140a38',
    line('M-26-62Q0-54 26-62', PARTY[0], 8),
  ) +
  solid(oval(0, -53, 42, 8), ['#5a4aa0', '#2a1c60'], '#140a38') +
  limb('M-38 24Q-62 22-60 2', TURTLE.flank, TURTLE.edge, 11) +
  limb('M38 24Q60 24 58 4', TURTLE.flank, TURTLE.edge, 11) +
  at([58, -10, 0.44, 18], wand());

const SEAL = skinOf('#7ab4f0', { back: '#3a6ac0', belly: '#f0f8ff', edge: '#142c68' });
/**
 * The order makes the seal hold the microphone: body, handle, head of the microphone, and only
 * then the right flipper, which passes over the handle. The flippers are not mirrored, as the left
 * one hangs free.
 */
const singer = (): Ink =>
  bothSides(shell('M10 78Q50 66 62 92Q30 98 8 90Z', SEAL)) +
  shell(
    'M0-66C36-66 44-36 42-14C58 20 62 86 0 88C-62 86-58 20-42-14C-44-36-36-66 0-66Z',
    SEAL,
    shape('M0-4Q36 10 34 50Q28 86 0 86Q-28 86-34 50Q-36 10 0-4Z', '#f0f8ff'),
  ) +
  face(17, -36, 12) +
  solid('M-8-22Q0-28 8-22Q6-14 0-14Q-6-14-8-22Z', '#2a2450', '#140a38') +
  solid(oval(0, -4, 10, 12), '#d8344a', INK) +
  line('M-18-14l-20-4M-18-9l-20 4M18-14l20-4M18-9l20 4', SEAL.edge, 2) +
  crown(0, -60, 1.05) +
  shell('M-44 8Q-76 20-70 50Q-50 48-38 34Z', SEAL) +
  limb('M32 50L20 12', '#5a5a80', '#1a1a38', 8) +
  solid(oval(17, 4, 10), ['#ffffff', '#9aa8c8'], '#1a1a38') +
  shell('M46 10Q66 40 34 58Q22 50 30 38Z', SEAL) +
  at([-56, -40], line('M0 0V-22L14-26V-4', PARTY[1], 4), spots(PARTY[1], [-4, 0, 6], [10, -4, 6]));

/** In the order in which they join in. */
export const guests = (): Record<string, Picture> => ({
  drummer: drawing(GUEST, at([0, -2, 0.98], drummer())),
  juggler: drawing(GUEST, at([0, -2, 0.96], juggler())),
  floater: drawing(GUEST, at([0, -4, 0.94], floater())),
  conjurer: drawing(GUEST, conjurer()),
  singer: drawing(GUEST, at([0, 1, 0.95], singer())),
});

/**
 * Stands on the origin. The roof is drawn after the wall and covers its upper edge, where the
 * stripes begin. The feet of the four stripes shift by -2, 2, 6 and 10, so they spread towards the
 * right.
 */
const tent = (colour: string): Ink =>
  solid(
    'M-90 0L-74-84H74L90 0Z',
    ['#fff8e8', '#ffe0c0'],
    CREAM_EDGE,
    times(4, i => shape(`M${-66 + i * 40}-90h20l${(i - 1) * 4 + 2} 96h-22Z`, colour)),
  ) +
  solid(
    'M-100-78Q-40-96 0-160Q40-96 100-78Q0-60-100-78Z',
    [colour, '#ffffff'],
    INK,
    shape('M-30-60L0-160L30-60Z', '#ffffffcc'),
  ) +
  limb('M0-156V-186', '#ffffff', INK, 4) +
  gilded('M2-186L34-176L2-166Z');

/**
 * Drawn from back to front: legs, rim, spokes, cabins, hub. The rim is a dark line of 12 under a
 * white one of 7, which leaves a dark outline of 2.5 on either side.
 */
const bigWheel = (): Ink =>
  limb('M-70 150L0 0L70 150', '#ffffff', INK, 9) +
  line(oval(0, 0, 120), INK, 12) +
  line(oval(0, 0, 120), '#ffffff', 7) +
  times(8, i => moved(`rotate(${i * 45})`, line('M0 0V-120', '#ffffffcc', 4))) +
  times(8, i => {
    // Counted clockwise from the top: cabin 0 is at (0, -120), cabin 2 at (120, 0). These are the
    // ends of the spokes, but the cabins are moved there without being turned, so they hang
    // upright.
    const angle = (i * Math.PI) / 4;
    // Eight cabins share five colours; the last gets the third colour and the first cabin the
    // first, so neighbours differ all the way round.
    const colour = PARTY[i % PARTY.length];
    return at(
      [120 * Math.sin(angle), -120 * Math.cos(angle)],
      solid('M-18 0H18Q18 26 0 26Q-18 26-18 0Z', [colour, '#ffffff'], INK),
    );
  }) +
  star(24);

/**
 * A string of 21 pennants between two points of equal height; the sag is the drop at the middle.
 */
const bunting = (width: number, y: number, sag: number): Ink => {
  // Follows the same curve as the string below, whose control point lies at twice the sag. With y
  // = -316 and a sag of 46, the middle is at -270 in both. Change the two together, or the flags
  // come off the string.
  const heightAt = (t: number) => y + sag * 4 * t * (1 - t);
  return (
    line(`M${-width / 2} ${y}Q0 ${y + sag * 2} ${width / 2} ${y}`, '#ffffff', 4) +
    times(21, i => {
      // The half step keeps flags off the string's ends: they run from 1/42 to 41/42, and flag 10
      // is exactly in the middle.
      const t = (i + 0.5) / 21;
      return at([(t - 0.5) * width, heightAt(t)], solid('M-17 0H17L0 32Z', [PARTY[i % PARTY.length], '#ffffff'], INK));
    })
  );
};

/**
 * Twelve pale rays, 30 degrees apart, fan out from a point below the middle. Each is about 7
 * degrees wide, so more sky than ray is left between them.
 */
const sky = ([width, height]: Size): Ink =>
  shape(box(-width / 2, -height / 2, width, height), ['#1aa6e0', '#7fe0f0 0.5', '#fff2c0']) +
  times(12, i => at([0, height * 0.3, 1, i * 30], shape('M0 0L-60-1000H60Z', '#ffffff22')));

/**
 * Drawn from the sky forward to the confetti, so the order is also the depth. Only the sky and the
 * confetti follow the given size. The sea, sand, tents, stage and bunting have fixed coordinates
 * reaching roughly 700 to each side, so a wider backdrop needs them extended too.
 */
export const fairground = (size: Size): Picture =>
  drawing(
    size,
    sky(size),
    at([-430, 20, 1.15], bigWheel()),
    shape('M-693 70Q-300 40 0 76T693 60V320H-693Z', ['#3ac0d8', '#1a86b8']),
    shape('M-693 130Q-360 90-40 124T693 116V320H-693Z', ['#ffe9a8', '#f4c070']),
    at([-210, 136], tent(PARTY[0])),
    at([240, 132, 1.1], tent(PARTY[4])),
    at([540, 150, 1.4], tent(PARTY[2])),
    at([-610, 160, 1.3], tent(PARTY[1])),
    solid('M-720 200H720V330H-720Z', ['#ff8a6a', '#d8445a'], RED_EDGE),
    times(16, i => line(`M${-690 + i * 92} 204l${(i - 8) * 14} 120`, '#a8283e88', 3)),
    shape(box(-700, 196, 1400, 12), GILDING),
    bunting(1440, -316, 46),
    times(7, i => at([-600 + i * 200, -150 + (i % 3) * 46, 1.1, (i % 3) * 6 - 6], balloon(PARTY[i % PARTY.length]))),
    confetti(size, 60),
  );

/** A light from above for whom the party waits. */
export const spotlight = (): Picture =>
  layers(
    clip(beam([190, 330], '#fff6b0', { head: 0.3 }), rect([190, 330], ['#fff0', '#fff 0.3'])),
    drawing([190, 330], shape(oval(0, 140, 92, 22), { radial: ['#fff6b0ee', '#fff6b088 0.6', '#fff6b000'] })),
  );

/**
 * The top is drawn last to cover the upper edge of the drum. The seven stripes start at -63 and
 * the last ends at 57 + 8 = 65, just inside the drum's edge at 66.
 */
export const pedestal = (): Picture =>
  drawing(
    [150, 56],
    solid(
      'M-66-10V12Q0 38 66 12V-10Z',
      RED,
      RED_EDGE,
      times(7, i => shape(box(-63 + i * 20, -12, 8, 50), '#ffffff55')),
    ),
    solid(oval(0, -10, 68, 15), ['#fff8e0', '#ffd890'], GOLD.edge),
  );

/**
 * Size of the hall, whose width the crowd and the counters share. Some shapes repeat it as plain
 * numbers, such as -380 and 242 for half of each side, and must be changed along with it.
 */
const PAGE: Size = [760, 484];
/** Where the table's top lies, and its two ends. */
export const TABLE = { y: 150, from: 46, to: 344 };

/**
 * A dark outline with a coloured hat, its shoulders ending flat at y = 60. In crowd(), those of
 * one half stand 176 apart and the other half is shifted by 88, so they fill each other's gaps.
 */
const spectator = (x: number, y: number, scale: number, hat: string): Ink =>
  at(
    [x, y, scale],
    shape('M-34 60Q-40-6 0-8Q40-6 34 60Z', '#3a1c6a'),
    bothSides(spots('#3a1c6a', [22, -4, 9])),
    shape('M-15-5L2-44L15-5Q0 0-15-5Z', hat),
    spots('#ffe08a', [2, -45, 5]),
  );

/** The party's hall at night, dark around the table so that the tower shines. */
export const hall = (): Picture =>
  canvas(
    PAGE,
    drawing(
      PAGE,
      shape(box(-380, -242, 760, 484), ['#2c1a6a', '#6a34a8 0.5', '#d0508a']),
      times(26, i =>
        spots(`${PARTY[i % PARTY.length]}55`, [((i * 137) % 740) - 370, ((i * 89) % 300) - 200, 5 + (i % 4) * 4]),
      ),
    ),
    beam([250, 520], '#fff6c0', { at: [100, 20], rotate: 20, head: 0.3, opacity: 0.6 }),
    beam([210, 520], '#fff6c0', { at: [290, 20], rotate: -20, head: 0.3, opacity: 0.5 }),
    drawing(PAGE, shape(oval(195, 40, 190, 170), { radial: ['#fff0b888', '#ffd0a000'] }), bunting(800, -236, 22)),
  );

/** Every other guest who looks on, so that the two halves can dance by turns. */
export const crowd = (half: number): Picture =>
  drawing(
    [PAGE[0], 140],
    times(5, i =>
      spectator(
        -330 + half * 88 + i * 176,
        -6 + ((i + half) % 3) * 12,
        0.8 + half * 0.16,
        PARTY[(i * 2 + half) % PARTY.length],
      ),
    ),
  );

/**
 * Only the bottom strip of the page. Its shapes keep the page's coordinates and are moved as a
 * whole by 50 - 242 = -192, which puts the page's lower edge on the strip's and the table top,
 * 150, at -42. The table's eight stripes run from 54 to 336, matching its narrowed foot.
 */
const COUNTERS: Size = [PAGE[0], 100];
/** The floor with the table, and the oven from which cakes come. */
export const counters = (): Picture =>
  drawing(
    COUNTERS,
    at(
      [0, COUNTERS[1] / 2 - PAGE[1] / 2],
      shape(box(-380, 196, 760, 46), ['#a8387a', '#6a2060']),
      solid(
        `M${TABLE.from} ${TABLE.y + 8}H${TABLE.to}L${TABLE.to - 8} 242H${TABLE.from + 8}Z`,
        ['#ff8ab0', '#d83a70'],
        '#6a1038',
        times(8, i => shape(box(TABLE.from + 8 + i * 38, TABLE.y, 16, 100), '#ffffff44')),
      ),
      solid(
        `M${TABLE.from - 8} ${TABLE.y}H${TABLE.to + 8}Q${TABLE.to + 10} ${TABLE.y + 18} ${TABLE.to} ${TABLE.y + 18}H${TABLE.from}Q${TABLE.from - 10} ${TABLE.y + 18} ${TABLE.from - 8} ${TABLE.y}Z`,
        GILDING,
        GOLD.edge,
      ),
      solid(`M-176 ${TABLE.y}H-44V242H-176Z`, ['#5ad0e0', '#1a80a8'], INK),
      solid(box(-160, TABLE.y + 28, 100, 54), ['#ffe27a', '#ff7a2a'], INK, shape(oval(-110, 228, 40, 14), '#fff6c0aa')),
      times(3, i => spots(GILDING, [-146 + i * 18, TABLE.y + 15, 5])),
    ),
  );

/** The claw's trolley with its rope, which hangs down to the hand. */
export const trolley = (): Picture =>
  drawing(
    [90, 360],
    at(
      [0, 7],
      limb('M0-180V150', '#ffe27a', GOLD.edge, 6),
      solid(
        'M-30 124H30Q36 150 18 160H-18Q-36 150-30 124Z',
        ['#4ad0ff', '#1a78d0'],
        INK,
        spots('#ffffff', [0, 142, 7]),
      ),
    ),
  );

/** The left half of the hand, which hangs from the origin. */
export const finger = (): Picture =>
  drawing([60, 90], limb('M22-36Q-22-26-20 8Q-20 26-4 34', '#dfe8f8', '#3a4a78', 10), spots(GILDING, [22, -36, 8]));

/**
 * Takes the sponge colours of the default layer, with a pale band over the upper part, from -12 to
 * -4, as its icing.
 */
export const crumb = (): Picture =>
  drawing(
    [30, 26],
    solid('M-11-4Q-4-12 6-8Q14-2 8 7Q-4 12-11 5Z', SPONGE, SPONGE_EDGE, shape(box(-12, -12, 24, 8), '#fff4e0')),
  );

/** Points down at the prize. */
export const pointer = (): Picture =>
  drawing([50, 44], solid('M-20-16H20Q26-14 22-8L5 16Q0 21-5 16L-22-8Q-26-14-20-16Z', RED, RED_EDGE));
