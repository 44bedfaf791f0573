/*
 * Draws the small reef fish, an anglerfish and a golden carp as pictures, and can dress a finished
 * small fish as a king. A fish is layered from back to front: fins and tail first, then the trunk
 * that hides their roots, then the side fin, eye and mouth on top. Colours travel in a skin, which
 * several of the fish accept from the caller. Eyes, mouths and the king's crown also depend on the
 * pose held in the pen module, which is read while the markup is built. A fish and its regalia
 * must therefore be drawn within the same posed call, or their expressions will not agree.
 */
import { alpha, type Picture } from '@game/assets/art';
import {
  crown,
  drawing,
  eye,
  fan,
  fierceEye,
  fin,
  glints,
  GOLD,
  type Ink,
  isPosed,
  laugh,
  limb,
  line,
  oval,
  PUPIL,
  scales,
  shape,
  type Skin,
  skinOf,
  solid,
  spots,
  teeth,
  times,
  trunk,
  at,
  gem,
} from './pen';

/**
 * The root at x -24 lies inside the bodies that use it, which end between -28 and -32, so no gap
 * shows where they join.
 */
const FORKED_TAIL = 'M-24 0C-32-8-40-21-50-22C-48-11-44-4-42 0C-44 4-48 11-50 22C-40 21-32 8-24 0Z';
/**
 * Shares its root with the forked tail, so the two can be exchanged without moving anything.
 */
const ROUND_TAIL = 'M-24 0C-32-10-42-20-47-15C-52-6-52 6-47 15C-42 20-32 10-24 0Z';

/**
 * The rays start just inside the root and run 90 long, far past the tail; fin clips them to the
 * outline.
 */
const tail = (outline: string, skin: Skin) => fin(outline, skin, fan(-22, 0));
/**
 * The origin is the front of the fin, where it joins the body, and the blade runs backwards from
 * there. It has to follow the trunk in the drawing or it would be covered.
 */
const sideFin = (x: number, y: number, skin: Skin) =>
  at([x, y], fin('M0 0C-6-5-17-4-19 2C-16 10-5 8 0 0Z', skin, fan(0, 0, 20, 14)));
/**
 * The point given is the front corner of the mouth. The laugh is centred on its own origin and
 * 14.4 wide at this scale, so it moves back by 8: for x 46 it spans about 31 to 45 and stays
 * within the snout.
 */
const smile = (x: number, y: number, skin: Skin) =>
  isPosed('dazed') ? laugh([x - 8, y - 1, 0.72, -8]) : line(`M${x} ${y}q-4 3-9 1`, skin.edge, 1.8);
/**
 * Bands are passed as marks of the trunk, so their ends may overshoot the body and are clipped to
 * it.
 */
const band = (course: string, colour: string, width: number): Ink => limb(course, colour, PUPIL, width);

/**
 * A skin from the caller replaces the default as a whole; nothing is merged. The belly is not
 * named here, so it becomes the flank mixed three quarters towards white.
 */
export function minnow(skin = skinOf('#ffdd2e', { back: '#ffb014', fin: '#ff8f1f', edge: '#8a4a06' })): Picture {
  return drawing(
    [104, 66],
    fin('M22-17C14-33-6-33-17-12Z', skin, fan(6, 0)),
    fin('M10 18C6 29-6 31-11 13Z', skin),
    tail(FORKED_TAIL, skin),
    trunk(
      'M49 1C42-21 8-27-12-17C-22-12-28-5-32-3L-32 3C-22 13-8 24 14 22C31 20 45 13 49 1Z',
      skin,
      line('M2-24q-6 10-3 19M-10-20q-5 8-2 15', alpha(skin.fin, 0.7), 4),
    ),
    sideFin(12, 6, skin),
    eye(29, -4, 9),
    smile(46, 8, skin),
  );
}

/**
 * The long fin takes the back's colour, which leaves the skin's fin colour to the tail and the
 * side fin.
 */
export function tang(skin = skinOf('#5ee4ff', { back: '#2fa4ff', fin: '#ffd92e', edge: '#0c2a7a' })): Picture {
  return drawing(
    [104, 68],
    fin('M26-19C12-36-18-31-27-6L-27 6C-18 31 8 34 22 19Z', { ...skin, fin: skin.back }, fan(4, 0)),
    tail('M-26 0L-49-19C-45-6-45 6-49 19Z', skin),
    trunk(
      'M50 2C42-28-14-32-32-3L-32 3C-14 30 38 29 50 2Z',
      skin,
      shape('M22-16C4-24-20-16-33 0C-18-2-10 6 2 2C-10-6-2-14 22-16Z', skin.edge),
    ),
    sideFin(16, 8, skin),
    eye(31, -4, 9),
    smile(46, 9, skin),
  );
}

/**
 * No fin colour is named in the default, so the fins take the orange of the flank.
 */
export function clownfish(skin = skinOf('#ff8420', { back: '#ff6410', belly: '#ffc070', edge: '#4a1a08' })): Picture {
  return drawing(
    [104, 74],
    fin('M26-20C20-37 2-36-2-25C-10-32-24-26-24-8Z', skin, fan(2, 0)),
    fin('M18 20C14 36 0 35 0 23C-8 31-22 24-22 8Z', skin),
    tail(ROUND_TAIL, skin),
    trunk(
      'M50 2C48-30-6-36-31-6L-31 6C-8 32 46 32 50 2Z',
      skin,
      band('M20-30Q9 0 21 30', '#fff', 8),
      band('M-6-30Q2 0-8 30', '#fff', 9),
      band('M-28-14V14', '#fff', 4),
    ),
    sideFin(10, 8, skin),
    eye(34, -5, 8.5),
    smile(47, 10, skin),
  );
}

/**
 * The yellow of tail, side fin and stripes is fixed and stays the same whatever skin is passed.
 */
export function angelfish(skin = skinOf('#ff6fc8', { back: '#b84cf0', fin: '#9a6bff', edge: '#451470' })): Picture {
  return drawing(
    [104, 86],
    fin(
      'M28-20C16-40-10-44-32-39C-18-30-16-18-22-4L-22 4C-16 18-18 30-32 39C-10 44 16 40 28 20Z',
      skin,
      fan(18, 0, 90, 30),
    ),
    tail(FORKED_TAIL, { ...skin, fin: '#ffd23a' }),
    trunk(
      'M50 2C42-12 32-29 10-28C-8-27-20-12-28-3L-28 3C-20 12-8 28 10 28C32 28 43 14 50 2Z',
      skin,
      line('M14-30Q4 0 14 30M0-30Q-9 0 0 30M-13-24Q-19 0-13 24', '#fff3a8', 4),
    ),
    sideFin(20, 9, { ...skin, fin: '#ffd23a' }),
    eye(31, -5, 8),
    smile(46, 8, skin),
  );
}

export function butterflyfish(): Picture {
  const skin = skinOf('#fff6d0', { back: '#ffd21f', belly: '#ffffff', fin: '#ffc400', edge: '#5a3a08' });
  // The dark band passes x 29.75 at its middle and so runs behind the eye at 30. The spot near the
  // tail is made of plain circles and does not blink.
  return drawing(
    [104, 82],
    tail(ROUND_TAIL, skin),
    fin('M22-24C8-44-34-44-33-14L-27 0L-33 14C-34 42 6 43 20 24Z', skin, fan(4, 0, 60, 34)),
    trunk(
      'M51 4L41-4C34-36-20-40-29-3L-29 3C-20 38 30 36 41 11Z',
      skin,
      line(
        times(5, i => `M${14 - i * 9} -32l-12 32l12 32`),
        '#ff9a1f',
        2,
      ),
      line('M26-30Q34-4 25 30', PUPIL, 9),
    ),
    spots('#fff', [-16, -20, 7.5]) + spots(PUPIL, [-16, -20, 5.2]),
    sideFin(14, 9, skin),
    eye(30, -4, 6.5),
  );
}

export function puffer(skin = skinOf('#8fe04a', { back: '#3fb548', belly: '#fffbe0', fin: '#ffd23a' })): Picture {
  // Points straight up, from 34 to 47 away from the centre. The body's radii are 39 and 37, so the
  // base is hidden and the tip stands out; fifteen turns of 24 degrees complete the ring.
  const spine = shape('M-5-34L0-47L5-34Z', skin.belly, skin.edge, 1.6);
  return drawing(
    [108, 98],
    at([-2, 0], tail(ROUND_TAIL, skin)),
    times(15, i => at([7, 0, 1, i * 24 + 8], spine)),
    trunk(
      oval(7, 0, 39, 37),
      skin,
      shape('M-34 8Q8 22 48 6V40H-34Z', skin.belly),
      spots(alpha(skin.edge, 0.3), [-4, -24, 4], [-17, -12, 4], [10, -29, 3], [-2, -10, 3], [-22, 0, 2.5]),
    ),
    sideFin(4, 8, skin),
    eye(26, -9, 10.5),
    spots('#ff8a8a88', [24, 9, 5.5]),
    shape(oval(45, 7, 5, 5.5), '#ff7a8a', skin.edge, 1.6) + spots(skin.edge, [46, 7, 1.8]),
  );
}

export function anglerfish(): Picture {
  const skin = skinOf('#a06cf5', { back: '#6234c4', belly: '#e3c4ff', fin: '#ff6fb8', edge: '#26104f' });
  // The mouth is a notch in the trunk's outline, so its lining and teeth are painted first and the
  // jaws cover their roots. The slopes follow the jaws: four upper teeth of 7 with -2.6 each lead
  // from (24, 8) to (52, -2.4), beside the lip at (53, -2).
  return drawing(
    [144, 124],
    at([-16, 8], tail(FORKED_TAIL, skin)),
    fin('M4-28L-6-46L-13-31L-26-40L-27-22L-42-26L-38-4Z', skin),
    line('M18-30C22-58 48-58 53-42', skin.edge, 3),
    shape(oval(54, -36, 18), { radial: ['#fff9b0', '#ffe95a99 0.45', '#ffe95a00'] }) +
      shape(oval(54, -36, 7), '#fffbd0', '#e0a010', 1.2),
    shape('M12 14L51-2L57 24L20 34Z', '#5c0f33'),
    teeth(24, 8, 4, 7, 9, -2.6) + teeth(25, 28, 4, 8, -12, -1.6),
    trunk(
      'M53-2C44-44-22-46-46 4L-46 12C-28 54 48 62 60 19C44 27 26 29 14 16C24 7 40 3 53-2Z',
      skin,
      spots('#8ff6ff', [-28, 4, 2.4], [-19, -4, 2.8], [-9, -12, 3], [-8, 0, 2]),
    ),
    sideFin(-2, 20, skin),
    fierceEye(24, -14, 9.5, skin.edge, '#fff7b0'),
  );
}

const ERMINE = '#fff6e4';

/** Small fish are drawn at this length. */
export const SUBJECT_LENGTH = 104;

/** The king of a small kind: a cloak of red and ermine that flies from his neck, and a great crown. */
export function king(fish: Picture, neck: number, reach: number, brow: readonly [x: number, y: number]): Picture {
  // The trailing edge of the cloak, kept apart because it both begins the cloak's outline and is
  // stroked as its fur trim. With a reach of 30 it runs from (-60, -42) to (-42, 10.2).
  const hem = `M-60 ${-reach - 12}C-48 ${-reach}-58 ${-reach * 0.6}-47 ${-reach * 0.3}C-54 0-46 6-42 ${reach * 0.34}`;
  // Goes on from the end of the hem to the neck, up along it and back over the top. It must close
  // on the hem's first point, so both use the same expression for that corner.
  const cloak = `${hem}C-26 ${reach * 0.5}-10 ${reach * 0.66} ${neck - 3} ${reach * 0.8}Q${neck - 11} 0 ${neck} ${-reach}C${neck - 22} ${-reach - 12}-34 ${-reach + 2}-60 ${-reach - 12}Z`;
  // The origin stays in the middle, so the height is twice the larger need, cloak or crown. A
  // reach of 30 and a brow at -20 give 2 * max(46, 66) = 132. Only the fish's markup is taken, not
  // its size, and the width is fixed to suit a fish of about 104. When dazed, the crown slips back
  // and tips over.
  return drawing(
    [124, 2 * Math.max(reach + 16, 46 - brow[1])],
    fish.svg,
    solid(
      cloak,
      ['#ff5a48', '#d8142c', '#a00a24'],
      '#5a0814',
      line(
        `M${neck - 14} ${-reach * 0.9}Q${neck - 26} ${-reach * 0.3}-50 ${-reach * 0.7}M${neck - 14} ${reach * 0.4}Q${neck - 30} 0-46 0`,
        '#7a061899',
        3,
      ),
      line(hem, ERMINE, 9),
    ),
    limb(`M${neck} ${-reach}Q${neck - 12} 0 ${neck - 3} ${reach * 0.84}`, ERMINE, '#7a5a48', 6.5),
    isPosed('dazed') ? crown(brow[0] - 12, brow[1] - 5, 0.8, -24) : crown(brow[0], brow[1], 1.05, 12),
  );
}

/** The prize fish: a golden carp with a coin on its flank. */
export function prizeCarp(): Picture {
  const skin = { ...GOLD, fin: '#ff4d3d' };
  // The coin is laid on after the trunk and so hides the scales beneath it; its hole is 18 square
  // around the coin's centre at (8, 0). The mouth is drawn here because the laugh in smile has a
  // fixed size, too small for this head.
  return drawing(
    [236, 156],
    fin(
      'M-48 0C-64-30-88-62-114-54C-100-40-110-22-92 0C-110 22-100 40-114 54C-88 62-64 30-48 0Z',
      skin,
      fan(-44, 0, 110, 40),
    ),
    fin('M56-36C40-76-10-76-44-52C-30-46-32-32-40-16Z', skin, fan(24, 0, 110, 44)),
    fin('M30 38C22 70-8 76-28 68C-14 58-12 46-16 30Z', skin, fan(20, 20, 80, 30)),
    trunk(
      'M108 4C100-50 10-66-62-9L-62 9C0 60 96 56 108 4Z',
      skin,
      scales(-56, 58, 110, 15, '#d9700a99'),
      line('M64-44Q48 0 64 44', skin.back, 3),
    ),
    shape(oval(8, 0, 25), ['#ff6a55', '#d81e2c'], '#fff3a0', 4) + shape('M-1-9H17V9H-1Z', '#ffe680', skin.edge),
    eye(80, -9, 11),
    limb('M102 14C110 32 98 44 84 46', skin.belly, skin.edge, 1.6),
    isPosed('dazed') ? laugh([92, 13, 1.1, -14]) : line('M106 11q-7 6-16 3', skin.edge),
    gem(74, -32, 5, '#ff3d5e') + glints([44, -26, 9], [-30, 8, 7]),
  );
}
