/** The hangar, the battleground, the world map and the things of the campaign. */

import { adjust, BACKDROP_SIZE, lettering, layers, mix, type Picture } from '@game/assets/art';
import { front } from '@game/assets/fish/activity/kit/place';
import {
  around,
  ball,
  chip,
  gilded,
  GILT,
  inks,
  piece,
  rod,
  spiky,
  STEEL,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  glints,
  type Ink,
  line,
  oval,
  shape,
  times,
  within,
} from '@game/assets/fish/fish/drawings/pen';

/** A page's. */
const PAGE_SIZE = [760, 484] as const;
/**
 * The hangar's floor lines spell this colour out with an alpha of their own, so a change here does
 * not reach them.
 */
const NEON = '#4ae8ff';
/**
 * The beacon's glow repeats this value as literals with alpha; change both together to keep lamp
 * and halo alike.
 */
const EMBER = '#ff8a2c';

/** A row of towers with lit windows, along the origin's height. Their heights follow from their places. */
const skyline = (width: number, step: number, tallest: number, colour: string, light: string): Ink =>
  times(Math.ceil(width / step), i => {
    // The remainder runs from 0 to 10, so a tower is 0.45 to 0.95 of the tallest. With 240 the
    // first three are 108, 156 and 204 high. No randomness is involved, so each drawing comes out
    // the same, and the pattern repeats after eleven towers.
    const height = tallest * (0.45 + ((i * 37) % 11) / 20);
    // Centres the row on the origin: for a width of 1400 the first tower starts at −700.
    const x = i * step - width / 2;
    // Two vertical strokes, one near each wall, which the dashes of the group below break into
    // windows 5 high with 11 dark between. They begin 16 and 22 below the roof, so the two columns
    // do not line up.
    const windows = `M${x + 10} ${16 - height}V-8M${x + step - 16} ${22 - height}V-8`;
    return (
      shape(`M${x} 0V${-height}h${step * 0.3}v-14h${step * 0.25}v14H${x + step - 5}V0Z`, [
        mix(colour, '#fff', 0.12),
        colour,
      ]) + `<g stroke-dasharray="5 11">${line(windows, light, 5)}</g>`
    );
  });

/**
 * The brace zigzags in steps of 60 over the full 660 height. The hangar's floor and wall span only
 * 640, so both ends of a girder run 10 past them.
 */
const girder = (x: number): Ink =>
  at(
    [x, 0],
    shape('M-16-330H16V330H-16Z', ['#2c4a78', '#14264c'], '#0a1430'),
    line('M-14-330L14-270L-14-210L14-150L-14-90L14-30L-14 30L14 90L-14 150L14 210L-14 270L14 330', '#4a78b8', 5),
  );

/** Where the mechas stand between their marches. */
export const hangar = (): Picture =>
  drawing(
    BACKDROP_SIZE,
    shape('M-693-320H693V320H-693Z', ['#14264c', '#2a4a8a 0.55', '#101c3c']),
    at([0, 150], skyline(1400, 76, 240, '#1c3468', '#ffd86a')),
    shape('M-693 150H693V320H-693Z', ['#31508c', '#0e1a38']),
    line('M-693 152H693M-500 152L-693 300M-250 152L-420 320M250 152L420 320M500 152L693 300', '#4ae8ff66', 3),
    [-660, -420, 420, 660].map(girder).join(''),
    line('M-693-250H693', '#0a1430', 30) + `<g stroke-dasharray="40 40">${line('M-693-250H693', '#ffc21a', 14)}</g>`,
    bothSides(shape('M540-236L470 150H660L600-236Z', ['#8ae8ff55', '#8ae8ff00'])),
    glints([-560, -120, 7], [590, -60, 8], [-610, 60, 5], [360, -160, 5]),
  );

/** A lamp that warns of marching mechas. */
const beacon = (): Picture =>
  drawing(
    [90, 110],
    shape(oval(0, -8, 44), { radial: ['#ffc06acc', '#ff8a2c55 0.5', '#ff8a2c00'] }),
    piece('M-20 20V-10Q-20-32 0-32Q20-32 20-10V20Z', EMBER, line('M-8-20V14', '#fff0c0', 6)),
    piece('M-28 18H28V34H-28Z', STEEL),
    piece('M-16 34H16V54H-16Z', '#4a6ac0'),
  );

/** Where the mechanics walk, over pipes and lamps. */
export const gangway = (): Picture =>
  front(
    {
      panels: ['#4a6ac0', '#35509c'],
      marks: [
        shape(oval(0, 0, 22), { radial: ['#7af0ffaa', '#7af0ff00'] }) +
          piece(oval(0, 0, 11), STEEL) +
          shape(oval(0, 0, 7), ['#ffffff', NEON]),
        [-8, 6].map(y => rod(`M-25 ${y}H25`, STEEL, 7)).join(''),
      ],
      hanging: [shape('M-25 0H25V7H-25Z', GILT) + line('M-18 7L-11 0M-4 7L3 0M10 7L17 0', '#1c2440', 5)],
      posts: [rod('M0 4V-14', STEEL, 6) + ball(0, -17, 6, NEON), ''],
      rim: STEEL,
    },
    [beacon(), 74, 60],
  );

/** Where a mecha stands for inspection: on a lift between two girders, in the light of a lamp. */
export const bay = (height: number, lift: number): Picture => {
  // Half the height less a margin, in ink coordinates where y grows downwards: 192 for the tall
  // bay of 396, 114 for the berth of 240.
  const foot = height / 2 - 6;
  // A rectangle with corners of radius 14, whose straight edges lie at 6 inside foot: ±186 for a
  // height of 396. It serves three times, as the fill, as the bound given to within, and as the
  // outline drawn last over the contents. That bound matters for the berth, where the lift's
  // shadow reaches 92 + 33 = 125, past the lower edge at 108.
  const frame = `M-111 ${20 - foot}a14 14 0 0 1 14-14H97a14 14 0 0 1 14 14V${foot - 20}a14 14 0 0 1-14 14H-97a14 14 0 0 1-14-14Z`;
  return drawing(
    [234, height],
    shape(frame, ['#3a66b4', '#1e3c80 0.5', '#0e1c48']),
    within(
      frame,
      line(
        times(Math.ceil(height / 42), i => `M-111 ${52 - foot + i * 42}H111`) +
          `M-44 ${-foot}V${lift}M44 ${-foot}V${lift}`,
        '#0a163a44',
        3,
      ),
      shape(`M-111 ${lift - 8}H111V${foot}H-111Z`, ['#2a4684', '#0a1434']),
      shape(oval(0, lift - 140, 128, 190), { radial: ['#c8f8ffcc', '#7adcff77 0.45', '#7adcff00'] }),
      bothSides(
        shape(`M92 ${-foot}H111V${foot}H92Z`, { across: ['#4a72b4', '#22407c'] }, '#0a1430'),
        line(
          times(Math.ceil(height / 36), i => `M94 ${2 - foot + i * 36}l15 18l-15 18`),
          '#6a94d0',
          2.6,
        ),
      ),
      shape(oval(0, lift + 8, 92, 25), '#081230'),
      shape(oval(0, lift + 1, 88, 23), ['#8ab0e0', '#3a5c9c'], '#0a1430'),
      line(oval(0, lift, 70, 17), NEON, 4),
      shape(oval(0, lift, 56, 13), { radial: ['#e8ffff', '#7aeaff88 0.6', '#7aeaff11'] }),
    ),
    line(frame, '#0a1430', 5),
    line(frame, '#7af0ff', 2.6),
    glints([-62, lift - 204, 6], [60, lift - 160, 5]),
  );
};

/** The street on which the mecha marches from the left to the monster at the right. */
export const battleground = (): Picture =>
  drawing(
    PAGE_SIZE,
    shape('M-380-242H380V242H-380Z', ['#2a1c58', '#a83a5a 0.45', '#ff9a4a 0.62', '#ffd88a']),
    shape(oval(210, 20, 86), { radial: ['#fff6c8', '#ffc85a 0.6', '#ff9a4a00'] }),
    at([0, 74], skyline(800, 62, 190, '#4a2a5c', '#ffb84a')),
    at([0, 86], skyline(820, 92, 110, '#2c1a44', '#ffe08a')),
    shape('M-380 78H380V242H-380Z', ['#6a5a7c', '#2c2444']),
    shape('M-380 112H380V196H-380Z', ['#4a4262', '#3a3250']),
    `<g stroke-dasharray="34 26">${line('M-380 200H380', '#ffd86a', 5)}</g>`,
    line('M-380 108H380', '#8a7aa8', 4),
    times(5, i => at([-300 + 160 * i, 226, 0.7, i * 40], piece('M-22 10L-14-14L8-18L24 4L10 14Z', '#5a4c70'))),
  );

/**
 * One tone for each face, and the count is tied to the fixed step of 60 degrees: a seventh would
 * land on the first. The place in this list also decides the number on the face.
 */
const FACE_TONES = ['#ff6a5a', '#ffa53a', '#ffe04a', '#5ad87a', '#4ab8ff', '#a87aff'];

/** The faces follow each other clockwise, with the first at the top. */
export const wheel = (): Picture =>
  layers(
    drawing(
      [380, 380],
      gilded(oval(0, 0, 184)),
      FACE_TONES.map(
        (tone, i) => `<g transform="rotate(${60 * i})">${piece('M0 0L-84-145.5A168 168 0 0 1 84-145.5Z', tone)}</g>`,
      ).join(''),
      around(12, ball(0, -176, 6, '#fff6c8')),
    ),
    ...FACE_TONES.map((_, i) => {
      // Sixty degrees for each face, in radians for the sine and cosine, while the rotations take
      // degrees.
      const angle = (Math.PI * i) / 3;
      // Here y counts upwards, unlike in the ink of a drawing, so the cosine is not negated. Face
      // 2 goes to about (97, 56), the upper right, where its wedge was rotated by 60 degrees.
      const at = [112 * Math.sin(angle), 112 * Math.cos(angle)] as const;
      // The numeral leans with its wedge, so it stands upright once that wedge is turned to the
      // top. Face 3 sits 120 degrees clockwise and needs another 240 to get there.
      return adjust(lettering(String(i + 1), 74, { tone: 'silver', outline: '#23305c' }), { at, rotate: 60 * i });
    }),
    drawing([90, 90], gilded(oval(0, 0, 40)), piece(oval(0, 0, 28), '#2a4a8a'), piece(spiky(3, 18, 16), NEON)),
  );

/**
 * The tip is at the bottom, 32 below the middle. The wheel's view sets it at 186, so the tip ends
 * at 154, inside the wedges' radius of 168.
 */
export const pointer = (): Picture =>
  drawing([60, 74], piece('M-22-30H22L0 32Z', '#ff3d4a', line('M-14-24H14', '#fff', 4)));

/**
 * Both pads share these outlines and differ in colours alone, so exchanging one picture for the
 * other shifts no edge.
 */
const pad = (plate: string, light: string): Picture =>
  drawing([66, 40], piece('M-30 0L-16-15H16L30 0L16 15H-16Z', plate, shape('M-19 0L-10-9H10L19 0L10 9H-10Z', light)));
/**
 * Dull plate with a light darker than itself, for the unlit look.
 */
export const darkPad = (): Picture => pad('#5a6a94', '#2a3458');
/**
 * Gilt plate with a pale light, on the same 66 by 40 canvas as the dark one.
 */
export const litPad = (): Picture => pad(GILT, '#fffbd0');

/**
 * The handle comes first so that the can's body, drawn next, covers its lower ends; the bolt goes
 * on last at 0.62 of its size.
 */
export const fuelCan = (): Picture =>
  drawing(
    [96, 96],
    rod('M-16-30V-40H12V-30', '#6a788c', 7) + piece('M20-34L34-44L40-36L28-24Z', GILT),
    piece('M-30-30H26L32-18V38H-30Z', '#ff5a3a', line('M-20-20V28', '#ffb0a0', 5)),
    at([2, 8, 0.62], chip('M10-44L-16 4H-2L-10 44L18-10H3Z', '#ffe53a')),
  );

/**
 * The three clamps are drawn before the disc. They reach from 22 to 44 off the centre, so the disc
 * of radius 29 hides their inner ends and makes them look fixed to it.
 */
export const core = (): Picture =>
  drawing(
    [96, 96],
    around(3, at([0, -30], piece('M-15 8L-10-14H10L15 8Z', STEEL))),
    piece(oval(0, 0, 29), '#2a3a6a') + ball(0, 0, 20, NEON) + piece(spiky(4, 14, 5), '#ffffff'),
  );

/**
 * Teeth stand out 9 beyond the radius and sink 8 into the disc that is drawn over them, so a
 * canvas needs r + 9 on each side. The hub scales with the gear: 10.5 for a radius of 25.
 */
const gear = (teeth: number, r: number, colour: string): Ink =>
  around(teeth, at([0, -r], piece('M-7 8L-5-9H5L7 8Z', colour))) +
  piece(oval(0, 0, r), colour) +
  piece(oval(0, 0, r * 0.42), '#33415e');

/**
 * The centres are about 44 apart and the radii add up to 40, so the discs stay clear while the
 * teeth bridge the gap. The larger gear reaches −44 and the smaller one 46, both inside the
 * canvas's half of 48.
 */
export const part = (): Picture =>
  drawing([96, 96], at([-10, -8], gear(8, 25, STEEL)), at([22, 22], gear(7, 15, EMBER)));

/** A blow that lands. */
export const impact = (): Picture =>
  drawing(
    [240, 240],
    piece(spiky(11, 112, 56), EMBER),
    piece(spiky(9, 76, 38), '#ffe04a'),
    piece(spiky(7, 42, 22), '#ffffff'),
  );

/** The three mechas as one, for the cannon's view. */
export const union = (mechas: readonly Picture[]): Picture =>
  layers(
    adjust(mechas[0], { at: [-96, -6], scale: 0.74 }),
    adjust(mechas[2], { at: [96, -6], scale: 0.74 }),
    adjust(mechas[1], { at: [0, 14] }),
  );

/**
 * The gear reaches 32 + 9 = 41 from the middle. Scaled by 0.8 for the entrance picture that is
 * about 33, which fits a canvas of 76.
 */
export const emblem = (): Picture =>
  drawing([96, 96], inks(gear(10, 32, GILT), at([0, 0], piece(spiky(3, 17, 15), NEON))));
