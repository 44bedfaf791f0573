/*
 * Draws the single tubes of the cannons, pointing up from a pivot at the centre of the picture. A
 * form is a stack of layers in which later ones cover earlier ones: mostly a body made from a
 * profile of heights and half widths, then bands, slits, orbs or a mouth. Profiles become outlines
 * in a square box, shaded from side to side to look round. The skin supplies the colours, and its
 * tube name picks the form.
 */
import { adjust, circle, glow, layers, mix, path, rect, type Paint, type Picture, type Tone } from '@game/assets/art';
import { bothSides } from './leaves';
import type { Skin } from './skins';

/** Half the width at each height above the pivot. */
type Profile = readonly (readonly [y: number, half: number])[];

/**
 * The pivot is at the box's centre, so a profile has 120 units above it; the tallest form here,
 * the brush, reaches 118.
 */
const BOX = 240;
/**
 * Heights count upwards but path coordinates run downwards, hence the minus: a half width of 15 at
 * height 98 gives "135 22".
 */
const corner = (x: number, y: number) => `${BOX / 2 + x} ${BOX / 2 - y}`;

/** The light on a cylinder. */
const turned = (color: string): Paint => ({
  across: [
    mix(color, '#001', 0.42),
    `${color} 0.16`,
    `${mix(color, '#fff', 0.68)} 0.36`,
    `${color} 0.6`,
    mix(color, '#001', 0.52),
  ],
});

export const metalOf = ({ top, bottom }: Tone): string => mix(top, bottom, 0.6);

function solid(points: Profile, color: string): Picture {
  // A profile holds the height first, so the pair is swapped here. For a lathe the mirrored half
  // comes in reverse order: [[0, 21], [98, 15]] runs up through x 21 and 15, then down through -15
  // and -21. Without the reversal the outline would cross itself.
  const outline = `M${points.map(([y, x]) => corner(x, y)).join('L')}Z`;
  return path(BOX, outline, turned(color), { stroke: mix(color, '#05051e', 0.7), strokeWidth: 1.6 });
}

/** A body turned on a lathe. */
const lathe = (profile: Profile, color: string): Picture =>
  solid([...profile, ...profile.map(([y, half]) => [y, -half] as const).toReversed()], color);

export const band = (y: number, half: number, { trim }: Skin, height = 8): Picture =>
  rect([2 * half, height], turned(metalOf(trim)), { corner: 3.5, stroke: trim.edge, strokeWidth: 1.4, at: [0, y] });

/** A glowing slit. */
const core = (from: number, to: number, width: number, { light }: Skin) =>
  rect(
    [width, to - from],
    { across: [light, '#fff', light] },
    { corner: width, glow: light, at: [0, (from + to) / 2] },
  );

const orb = (y: number, size: number, { light, trim }: Skin) =>
  layers(
    glow(size * 1.6, light, { at: [0, y] }),
    circle(
      size,
      { radial: ['#fff', `${light} 0.55`, mix(light, '#003', 0.4)] },
      { stroke: trim.edge, strokeWidth: 1.4, at: [0, y] },
    ),
  );

/** The ring at the end of a tube, and the fire within. */
const mouth = (half: number, skin: Skin) =>
  layers(
    band(101, half, skin, 13),
    circle(
      [2 * half - 5, 8],
      { radial: ['#fff', `${skin.light} 0.4`, '#1a0c10'] },
      { stroke: skin.trim.edge, strokeWidth: 1.2, at: [0, 106] },
    ),
  );

/**
 * The shaft starts at height 40, so the tip must be above 66 for the shaft to rise. With tip 114
 * and half 10 it is 4 to each side up to 88, widens to 10 at 90 and ends in a point.
 */
const pike = (tip: number, half: number, color: string) =>
  lathe(
    [
      [40, half * 0.4],
      [tip - 26, half * 0.4],
      [tip - 24, half],
      [tip, 0],
    ],
    color,
  );

/** The forms of a single tube, from the pivot to the muzzle. */
// oxfmt-ignore
export const TUBES = {
  // The body is about 16 to each side at height 78, so the band of 19 stands out by some 3. The
  // mouth's band covers heights 94.5 to 107.5 and hides the body's end at 98.
  cannon: skin => layers(lathe([[0, 21], [98, 15]], skin.hull), band(78, 19, skin), mouth(21, skin)),
  flask: skin => layers(lathe([[0, 16], [98, 10]], skin.hull), orb(80, 32, skin), mouth(15, skin)),
  horn: skin => layers(lathe([[0, 17], [68, 12], [82, 14], [91, 18], [98, 24]], skin.hull), band(75, 16, skin, 6), mouth(26, skin)),
  staff: skin => layers(lathe([[0, 14], [98, 14]], skin.hull), band(74, 16, skin, 5), band(88, 17, skin, 16), mouth(18, skin)),
  // It has no mouth: the orb spans 92.5 to 111.5 and covers the end at 96.
  coil: skin => layers(lathe([[0, 15], [96, 7]], skin.hull), band(72, 22, skin, 6), band(81, 18, skin, 6), band(90, 14, skin, 6), orb(102, 19, skin)),
  rails: skin => layers(core(40, 102, 9, skin), bothSides(solid([[20, 7], [96, 7], [111, 11], [92, 21], [20, 23]], skin.hull)), band(76, 24, skin, 7)),
  jaws: skin => layers(
    bothSides(solid([[70, 10], [86, 25], [100, 24], [113, 13], [98, 15], [88, 6]], metalOf(skin.trim))),
    lathe([[0, 20], [76, 17], [92, 12]], skin.hull), band(76, 19, skin, 6), orb(97, 18, skin),
  ),
  pagoda: skin => layers(
    lathe([[0, 19], [104, 10]], skin.hull), core(60, 108, 7, skin),
    ...[[70, 27], [84, 23], [98, 19]].map(([y, half]) => lathe([[y, half - 4], [y + 5, half], [y + 4, half - 7], [y + 9, half - 12]], metalOf(skin.trim))),
  ),
  lute: skin => layers(lathe([[0, 22], [52, 25], [68, 19], [82, 10], [98, 8]], skin.hull), band(86, 17, skin, 4), band(93, 15, skin, 4), core(60, 100, 4, skin), mouth(12, skin)),
  trident: skin => layers(
    bothSides(adjust(pike(102, 8, metalOf(skin.trim)), { at: [15, 0] })), pike(114, 10, metalOf(skin.trim)),
    lathe([[0, 18], [70, 18]], skin.hull), band(72, 23, skin),
  ),
  arrow: skin => layers(lathe([[0, 18], [82, 9]], skin.hull), lathe([[78, 5], [86, 19], [113, 0]], mix(skin.light, skin.hull, 0.3)), band(78, 14, skin, 6)),
  rocket: skin => layers(bothSides(solid([[40, 12], [74, 12], [62, 25], [40, 25]], metalOf(skin.trim))), lathe([[0, 15], [84, 15]], skin.hull), lathe([[84, 18], [116, 0]], metalOf(skin.trim)), band(70, 17, skin, 6)),
  // The body and stripes have fixed colours, so the hull colour has no effect here. Each stripe is
  // tilted first and moved to its height afterwards.
  candy: skin => layers(lathe([[0, 16], [98, 14]], '#ffffff'), ...[54, 68, 82].map(y => adjust(rect([31, 8], turned('#e8303c'), { rotate: 16 }), { at: [0, y] })), mouth(18, skin)),
  carrot: skin => layers(...[-26, 0, 26].map(rotate => adjust(path([14, 34], 'M7 34Q-6 14 7 0Q20 14 7 34Z', ['#9af06a', '#2fa84a'], { stroke: '#14502a', strokeWidth: 1.5 }), { rotate, at: [-rotate / 2.4, 104] })), lathe([[0, 8], [50, 16], [86, 20], [94, 15]], '#ff8a1c'), band(72, 19, skin, 5)),
  brush: skin => layers(lathe([[0, 12], [84, 12]], '#b8763c'), band(82, 14, skin, 8), lathe([[86, 12], [95, 14], [104, 9], [118, 0]], '#2a2c40')),
} satisfies Record<string, (skin: Skin) => Picture>;

/**
 * `satisfies` keeps the exact keys of TUBES, which a Record annotation would widen to string.
 */
export type TubeName = keyof typeof TUBES;
