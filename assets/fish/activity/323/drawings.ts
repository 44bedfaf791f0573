/** A gala by the harbour: banners and fireworks over the town, a zebra who leads the band, and a van full of gifts. */

import { lettering, type Picture, type Size } from '@game/assets/art';
import {
  at,
  bothSides,
  crown,
  drawing,
  eye,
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
  within,
} from '@game/assets/fish/fish/drawings/pen';
import {
  around,
  ball,
  chip,
  darker,
  gilded,
  GILT,
  paler,
  piece,
  RED,
  rod,
  SNOW,
  spiky,
  WOOD,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { STAGES } from './parts/colours';
import { REGIONS } from './parts/regions';
import { front } from '../kit/place';

/**
 * Colours the head and ears; the tail borrows its `flank` and `edge`, so a new tint here changes
 * them together.
 */
const COAT = skinOf('#f4f4fa', { back: '#cfd2e4', belly: '#ffffff', edge: '#2a2840' });
/**
 * Serves the hooves and the tuft of the tail, and its `edge` also colours the nostrils and the
 * mouth.
 */
const HOOF = skinOf('#54566e', { back: '#34364c', belly: '#8a8ca4', edge: '#1c1c2e' });
const STRIPE = '#34344c';
const NAVY = '#2f52c8';

/**
 * Drawn at full size for `r` 40 and scaled by r / 40, so `lantern(13)` is 0.325 of it. The body is
 * 44 wide to each side before scaling, so `r` sets the scale and is not the exact half width. The
 * cord comes first and the upper gilt cap hides its end.
 */
const lantern = (r: number): Ink =>
  at(
    [0, 0, r / 40],
    rod('M0-54V-36', GILT, 4),
    rod('M-8 44V66M0 44V74M8 44V66', GILT, 3),
    piece(oval(0, 0, 44, 36), RED, line('M-20-34Q-34 0-20 34M0-36V36M20-34Q34 0 20 34', '#ffb43a', 3)),
    gilded('M-18-40H18V-31H-18ZM-18 31H18V40H-18Z'),
  );

/**
 * The inner corners lie at 0.46 of the outer radius: 8.74 for `star(19)`.
 */
const star = (r: number): Ink => gilded(spiky(5, r, r * 0.46));

/**
 * The ribbon ends at y -8, while the rosette around y 20 reaches up to -18. Being drawn later, it
 * covers the ribbon's end. The star, with radius 19, stays 6 inside the disc of 25.
 */
const medalInk = (): Ink =>
  piece('M-26-56H26L10-8H-10Z', RED, line('M-13-56L-4-8M13-56L4-8', '#ffe680', 5)) +
  at([0, 20], gilded(spiky(12, 38, 33)), chip(oval(0, 0, 25), '#ff8a3a'), star(19));

export const medal = (): Picture => drawing([92, 122], at([0, 0], medalInk()), glints([22, 6, 9]));
export const festiveLantern = (): Picture => drawing([96, 136], at([0, -4], lantern(40)), glints([-20, -16, 9]));

/** For the first three places. */
export const placeMedal = (place: number): Picture =>
  drawing(
    [74, 82],
    bothSides(piece('M2 8L10 40L19 32L30 34L20 4Z', RED)),
    at([0, -6], piece(spiky(12, 33, 28), [GILT, '#c8d8ec', '#e8a06a'][place - 1]), chip(oval(0, 0, 22), '#fffdf0')),
    `<text y="6" font-family="GameLatin" font-size="34" text-anchor="middle" fill="#a8281c">${place}</text>`,
  );

/**
 * Built around the middle of the tube, with the fuse on top, so the whole is not centred: at
 * length 66 the body runs from -33 to 33, but the spark sits at -73. Callers move the tube down to
 * make up for it. The gilt bands come last and cover both ends.
 */
const tube = (colour: string, trim: string, length: number): Ink =>
  rod(`M0 ${-length / 2 - 14}q8-14-2-24`, WOOD, 3) +
  ball(-2, -length / 2 - 40, 6, '#ffd23c') +
  piece(
    `M-17 ${-length / 2}H17V${length / 2}H-17Z`,
    colour,
    line(`M-17 ${-length / 4}L17 ${-length / 4 - 12}M-17 ${length / 6}L17 ${length / 6 - 12}`, trim, 9),
  ) +
  gilded(`M-21 ${-length / 2 - 8}H21V${-length / 2 + 4}H-21ZM-21 ${length / 2 - 6}H21V${length / 2 + 6}H-21Z`);

/** One plain tube. */
/** A terrace of white marble, decked out for the parade. */
export const terrace = (): Picture =>
  front({
    panels: ['#f6ece4', '#ecdcd2'],
    marks: [at([0, 6], star(12)), at([0, 8], lantern(13))],
    hanging: [piece('M-25-2H25Q20 24 0 24T-25-2Z', RED, line('M-20 6Q0 24 20 6', GILT, 4)) + ball(-25, 2, 6, GILT)],
    posts: [piece('M-6 4V-12H6V4Z', '#f0dccc') + ball(0, -17, 8, '#f6ece4')],
    rim: '#f0dccc',
  });

/**
 * The first 16 moves the tube down to make room for the fuse, the second tilts it.
 */
export const firework = (): Picture => drawing([90, 134], at([0, 16, 1, 16], tube('#3aa8f0', '#ffffff', 66)));

/** A bundle with a star. */
export const grandFirework = (): Picture =>
  drawing(
    [128, 138],
    at(
      [0, 5, 0.9],
      at([-30, 18, 0.9, -20], tube('#8a4ae8', '#ffe680', 70)),
      at([30, 18, 0.9, 20], tube('#2ab86a', '#ffe680', 70)),
      at([0, 14, 1.05], tube(RED, '#ffe680', 78)),
      at([0, 30], star(28)),
      glints([34, -44, 10]),
    ),
  );

/**
 * The ears come first, so that the face covers their roots. The chin is at y 14 and the ears reach
 * up to -176, so the head lies mostly above its origin. The van therefore moves it down by 70
 * before shrinking it to 0.17 for the cab window.
 */
const head = (): Ink =>
  bothSides(
    shell('M22-116Q30-172 66-176Q86-146 66-96Z', COAT, shape('M36-118Q42-154 62-160Q72-138 58-106Z', '#ffb8c4')),
  ) +
  shell(
    'M0-132C50-132 74-104 72-70C70-50 60-40 62-24C62 6 36 14 0 14C-36 14-62 6-62-24C-60-40-70-50-72-70C-74-104-50-132 0-132Z',
    COAT,
    shape('M-11-134H11L6-62L0-50L-6-62Z', STRIPE),
    bothSides(
      shape(
        'M80-100Q50-92 42-106Q54-110 78-118ZM80-70Q60-64 52-52Q62-48 74-52ZM18-132Q22-104 32-96Q32-116 34-132Z',
        STRIPE,
      ),
    ),
    shape('M-70-30Q0-50 70-30V20H-70Z', ['#8a8ca4', '#5c5e78']),
  ) +
  bothSides(eye(32, -70, 14, '#fff', -0.1), spots(HOOF.edge, [20, -18, 5]), spots('#ff8fa899', [56, -44, 9])) +
  shape('M-22-6Q0 2 22-6Q12 12 0 12Q-12 12-22-6Z', '#ff8a9c', HOOF.edge);

/** A bandmaster's hat. */
const shako = (): Ink =>
  rod('M0-186Q-4-214 14-226', RED, 13) +
  piece('M-36-120L-42-184Q0-198 42-184L36-120Q0-134-36-120Z', SNOW, line('M-42-178Q0-192 42-178', RED, 12)) +
  gilded('M-44-118Q0-136 44-118L48-106Q0-124-48-106Z') +
  at([0, -154], star(17));

/**
 * The hooves come first, so that the hem covers their tops. The braids lie at y 12, 36 and 60; the
 * drum that `bandmaster` hangs at 78 reaches up to 39 and hides the last one.
 */
const coat = (): Ink =>
  bothSides(shell(oval(30, 160, 25, 13), HOOF)) +
  piece(
    'M-42-12H42Q66 54 64 146Q0 164-64 146Q-66 54-42-12Z',
    SNOW,
    line('M0-8V156', NAVY, 30),
    line('M-70 142Q0 162 70 142', NAVY, 18),
  ) +
  times(
    3,
    i => line(`M-30 ${12 + i * 24}H30`, GILT, 6) + ball(-30, 12 + i * 24, 5, GILT) + ball(30, 12 + i * 24, 5, GILT),
  );

/**
 * Starts at x 44, y 130, within the outline of the coat, so it has to be drawn before the coat to
 * seem to come from behind.
 */
const tail = (): Ink =>
  limb('M44 130Q100 140 108 84', COAT.flank, COAT.edge, 9) +
  shell('M96 92Q90 50 116 26Q138 56 122 94Q110 104 96 92Z', HOOF);

/**
 * The skin is drawn after the upper hoop and has the same half width of 60, so it hides the hoop's
 * far edge and leaves the near one showing.
 */
const drum = (): Ink =>
  piece('M-56-20V40Q0 62 56 40V-20Z', RED, line('M-56 30L-34-14L-12 44L10-10L32 42L56-14', '#ffe680', 4)) +
  gilded('M-60 30Q0 56 60 30V44Q0 70-60 44Z') +
  gilded('M-60-24Q0 2 60-24V-10Q0 16-60-10Z') +
  shape(oval(0, -22, 60, 17), ['#fffdf4', '#ffe7c8'], GOLD.edge);

/**
 * One arm, on the side of positive x; `bandmaster` mirrors it for the other. The hoof follows the
 * stick and covers its lower end, which makes it look held.
 */
const arm = (): Ink =>
  rod('M44 18Q86 20 90-14', SNOW, 26) +
  rod('M92-16L66-44', WOOD, 6) +
  ball(64, -46, 8, '#ffe0a0') +
  shell(oval(92, -16, 15), HOOF) +
  gilded('M30-6Q52-14 60 10Q46 22 32 14Z');

/** The zebra at his drum. */
export const bandmaster = (): Picture =>
  drawing(
    [290, 400],
    at([0, 5, 0.97], at([-4, 26], tail(), coat(), at([0, 78], drum()), bothSides(arm()), head(), shako())),
  );

/** Between -1 and 1, and always the same for the same number. */
const scatter = (i: number): number => (Math.sin(i * 91.7) * 4375.5) % 1;

/**
 * Needs `colour` as # and six digits, because two digits of opacity are appended: `#ffd84a`
 * becomes `#ffd84a88` in the middle and `#ffd84a00` at the rim. Streaks and lines append digits
 * too, so a short or named colour would break the bursts.
 */
const shimmer = (colour: string, r: number): Ink => shape(oval(0, 0, r), { radial: [`${colour}88`, `${colour}00`] });

/** A streak that glows towards its end, and a spark there. */
const streak = (colour: string, from: number, to: number, width: number): Ink =>
  shape(`M0 ${-from}L${width} ${-to}Q0 ${-to - 2 * width} ${-width} ${-to}Z`, [
    paler(colour, 0.75),
    colour,
    `${colour}00`,
  ]) + spots('#ffffff', [0, -to, width * 0.9]);

/** A ball of streaks, no two alike. */
const peonyInk = (colour: string, r: number, heart = '#fff3b0'): Ink =>
  shimmer(colour, r) +
  times(34, i => {
    // `scatter` can be negative, hence the absolute value. The length falls between 0.74 and 0.98
    // of `r`, or 103.6 and 137.2 for a radius of 140.
    const reach = r * (0.74 + 0.24 * Math.abs(scatter(i)));
    // 34 steps of 10.6 degrees make 360.4, so the ball closes. Up to 4 degrees of scatter either
    // way hides the even spacing, and the shifted index `i + 50` keeps the turn from following the
    // length.
    return moved(`rotate(${i * 10.6 + 4 * scatter(i + 50)})`, streak(colour, r * 0.2, reach, r / 34));
  }) +
  times(19, i =>
    moved(
      `rotate(${i * 19 + 6 * scatter(i)})`,
      streak(heart, r * 0.06, r * (0.36 + 0.14 * Math.abs(scatter(i + 9))), r / 44),
    ),
  );

/** Golden trails that droop like the boughs of a willow. */
const willowInk = (colour: string, r: number): Ink =>
  shimmer(colour, r) +
  times(23, i => {
    // From -1 at i 0 through 0 at i 11 to 1 at i 22; the count of 23 and the 11 here have to
    // change together.
    const side = (i - 11) / 11;
    // `top` is the control point of the curve, not a point on it. Up is negative: it is -r for the
    // middle trail and -0.55 r for the outermost ones.
    const [x, top] = [side * r * 0.95, -r * (1 - 0.45 * Math.abs(side))];
    // Trails in the middle hang lowest. With `r` 140 the middle one ends between 81.2 and 112, the
    // outermost between 11.2 and 42, depending on the scatter.
    const end = r * (0.8 - 0.5 * side * side - 0.22 * Math.abs(scatter(i)));
    const glitter = times(5, k => {
      // Puts the five sparks at 0.55, 0.65, 0.75, 0.85 and 0.95 of the curve, so the rising part
      // stays bare.
      const t = 0.55 + k * 0.1;
      // The formula of a quadratic Bézier curve through the start at -0.3 r, the control point
      // `top` and the end. These have to match the path drawn below, or the sparks leave their
      // trail.
      const y = (1 - t) ** 2 * -r * 0.3 + 2 * t * (1 - t) * top + t * t * end;
      // The start has x 0, so the first term of the formula drops out. At t 0.95 the spark is at
      // 0.9595 of `x`. That last one is also bigger: about 5.2 against 2.4 for `r` 140.
      return spots('#fffbe0', [2 * t * (1 - t) * x * 0.6 + t * t * x, y, r / 58 + (k === 4 ? r / 50 : 0)]);
    });
    // Odd trails are more opaque than even ones, so neighbours stand apart. The sparks are added
    // after the line to lie on top of it.
    return line(`M0 ${-r * 0.3}Q${x * 0.6} ${top} ${x} ${end}`, `${colour}${i % 2 ? 'cc' : '88'}`, r / 46) + glitter;
  });

/** Two rings of sparks around a star. */
const starburstInk = (colour: string, r: number): Ink =>
  shimmer(colour, r) +
  around(30, streak(colour, r * 0.72, r * 0.93, r / 36)) +
  moved('rotate(6)', around(30, spots(paler(colour, 0.6), [0, -r * 0.66, r / 50]))) +
  line(spiky(5, r * 0.54, r * 0.24), `${colour}88`, r / 9) +
  line(spiky(5, r * 0.54, r * 0.24), '#ffffff', r / 28);

/**
 * Half of 300 is 150, so the bursts of radius 140 below keep 10 free for the sparks that stick out
 * past the streaks.
 */
const BURST: Size = [300, 300];
export const peony = (colour: string): Picture => drawing(BURST, peonyInk(colour, 140));
export const willow = (colour: string): Picture => drawing(BURST, willowInk(colour, 140));
/**
 * Both rings hold 30 sparks, 12 degrees apart; the inner one is turned by 6 and so falls into the
 * gaps of the outer.
 */
export const starburst = (colour: string): Picture => drawing(BURST, starburstInk(colour, 140));

/**
 * Stands on y 0 and grows upwards. A window is left out when its sum divides by 4: at x -340, row
 * 0, column 0 gives 340 and stays dark, column 1 gives 343 and is lit. `x` has to be a whole
 * number for this; with a fraction no sum divides evenly and each window is lit.
 */
const house = (x: number, width: number, height: number, colour: string): Ink =>
  at(
    [x, 0],
    shape(`M${-width / 2} 0V${-height}H${width / 2}V0Z`, [colour, darker(colour, 0.4)]),
    times(Math.floor(height / 34), row =>
      times(Math.floor(width / 26), column =>
        (row * 5 + column * 3 + Math.abs(x)) % 4 === 0
          ? ''
          : shape(`M${column * 26 - width / 2 + 8} ${18 - height + row * 34}h11v15h-11Z`, '#ffe28a'),
      ),
    ),
  );

/**
 * `height` reaches to the middle of the top ball, and the mast adds 60: a tower of 200 takes up
 * 260. The lower ball sits at 0.72 of the height.
 */
const tower = (x: number, height: number): Ink =>
  at(
    [x, 0],
    rod(`M0 ${-height}V${-height - 60}`, RED, 5),
    shape(`M-16 0L-7 ${-height}H7L16 0Z`, ['#ff9a6a', '#7a2a5a']),
    piece(oval(0, -height * 0.72, 30, 22), '#ff7a5a', line(`M-30 ${-height * 0.72}H30`, '#ffe28a', 5)),
    piece(oval(0, -height, 17, 13), '#ff7a5a'),
  );

/**
 * Rounds the number of houses up so that the right end is not left bare: a width of 760 gives 8 of
 * them.
 */
const town = (width: number): Ink =>
  times(Math.ceil(width / 96), i => {
    // The first house has its middle 40 in from the left edge. For a width of 760 they run from
    // -340 to 332 in steps of 96.
    const x = i * 96 - width / 2 + 40;
    // Widths of 84, 70 and 56 go round in step with the colours, and being below 96 they leave
    // gaps between the houses. Heights stay between 90 and 199 and start with 90, 157, 114.
    return house(x, 84 - (i % 3) * 14, 90 + ((i * 67) % 110), ['#5a48a8', '#7a4aa0', '#48589c'][i % 3]);
  });

/** Small flags on a sagging string. */
function bunting(x: number, y: number, width: number, sag: number): Ink {
  // Gives the same curve as the string below, whose control point hangs 2 * sag down. With a sag
  // of 24, the middle is 4 * 24 * 0.25 = 24 below the ends. If the two differ, the flags come off
  // the string.
  const heightAt = (t: number) => y + 4 * sag * t * (1 - t);
  // About one flag for every 42 of width: 9 for 380, and 11 for both 450 and 470.
  const count = Math.round(width / 42);
  return (
    line(`M${x} ${y}Q${x + width / 2} ${y + 2 * sag} ${x + width} ${y}`, '#fff3c8', 3) +
    times(count, i => {
      // The half step keeps flags off the ends: with 9 of them on a width of 380 the first hangs
      // about 21 in.
      const t = (i + 0.5) / count;
      return at([x + width * t, heightAt(t)], chip('M-13 0H13L0 30Z', [RED, '#ffc83a', '#3ab8e8', '#ffffff'][i % 4]));
    })
  );
}

/**
 * Its foot is on y 190, the ground line of `harbour`. It widens from 16 to 140 over a height of
 * 620 and fades out towards the top.
 */
const beam = (x: number, tilt: number): Ink =>
  at([x, 190, 1, tilt], shape('M-8 0L-70-620H70L8 0Z', ['#ffffff00', '#fff3b055']));

function sky([width, height]: Size, colours: string[]): Ink {
  // The origin of a drawing is its middle, so the sky reaches half its size to each side.
  const [x, y] = [width / 2, height / 2];
  // Fixed multipliers and remainders scatter the stars, so each call with the same size gives the
  // same sky. They keep to the upper 0.6 of the height: for 484, from y -242 to about 48.
  const stars = times(60, i =>
    spots('#ffffff99', [((i * 197) % width) - x, ((i * 89) % (height * 0.6)) - y, 1 + (i % 3) * 0.7]),
  );
  return shape(`M${-x} ${-y}H${x}V${y}H${-x}Z`, colours) + stars;
}

/**
 * A number after a colour is its place in the gradient, from 0 at the top to 1 at the bottom.
 * `harbour` and `street` share these colours.
 */
const EVENING = ['#2a2a86', '#7a3a9c 0.4', '#f0707a 0.7', '#ffc878'];

/**
 * Painted from back to front; the water starts at y 186 and covers the feet of the town at 190.
 * The three strings of flags join at x -223 and 227. The sky, town and water follow `size`, but
 * beams, bursts, towers and flags have fixed places, so another size means moving them by hand.
 */
export const harbour = (size: Size): Picture =>
  drawing(
    size,
    sky(size, EVENING),
    beam(-560, -14),
    beam(520, 12),
    at([-470, -150], peonyInk('#ffd84a', 120)),
    at([500, -190], peonyInk('#ff6a8a', 110)),
    at([300, -250], starburstInk('#7af0e8', 64)),
    at([-200, -270], willowInk('#ffe9a0', 70)),
    at([0, 190], town(size[0])),
    at([0, 190], tower(-600, 260), tower(610, 220)),
    shape(`M${-size[0] / 2} 186H${size[0] / 2}V320H${-size[0] / 2}Z`, ['#5a3a9c', '#241a5c']),
    times(40, i =>
      line(`M${((i * 173) % size[0]) - size[0] / 2} ${200 + ((i * 31) % 110)}h${20 + (i % 4) * 14}`, '#ffc87877', 3),
    ),
    bunting(-693, -318, 470, 34),
    bunting(-223, -318, 450, 26),
    bunting(227, -318, 470, 34),
  );

/**
 * The scenes below repeat its halves, 380 and 242, as plain numbers in their paths, so a new size
 * has to be carried over there.
 */
const PAGE: Size = [760, 484];

/**
 * The water begins at 138, 2 above the ground line of the town, so no strip of sky shows between
 * them.
 */
export const night = (): Picture =>
  drawing(
    PAGE,
    sky(PAGE, ['#14145a', '#3a2a8c 0.5', '#a8489c 0.85', '#f07a8a']),
    at([0, 140], town(PAGE[0])),
    at([0, 140], tower(-30, 200)),
    shape('M-380 138H380V242H-380Z', ['#4a2f94', '#1c144c']),
  );

/**
 * The pavement starts at 134 and covers the lowest 16 of the houses, which stand on 150. The two
 * strings of flags meet at x 0. The dashes on the road are 62 long with gaps of 54.
 */
export const street = (): Picture =>
  drawing(
    PAGE,
    sky(PAGE, EVENING),
    at([0, 150], town(PAGE[0])),
    bunting(-380, -180, 380, 24),
    bunting(0, -180, 380, 24),
    shape('M-380 134H380V160H-380Z', ['#ffd9a8', '#c98a6a']),
    shape('M-380 160H380V242H-380Z', ['#5a5488', '#3a3468']),
    times(7, i => shape(`M${i * 116 - 374} 196h62v7h-62Z`, '#ffe9a8')),
  );

/** Ripples on a blue sea, for the map to lie in. */
export const chart = (): Picture =>
  drawing(
    PAGE,
    shape('M-380-242H380V242H-380Z', { radial: ['#8af0f0', '#3ab8e0 0.6', '#1c7ac0'] }),
    times(48, i => {
      // Scatters the ripples by remainders, as `sky` does its stars: i 1 lands at -157, -145.
      const [x, y] = [((i * 223) % 760) - 380, ((i * 97) % 484) - 242];
      // The `t` part mirrors the first arc, which makes a crest and a trough, 36 wide together.
      return line(`M${x} ${y}q9-6 18 0t18 0`, '#ffffff55', 2.5);
    }),
    at(
      [-92, 74, 0.9],
      piece('M-26 4H26Q20 20 0 20Q-20 20-26 4Z', RED, line('M-22 10H22', '#ffe680', 4)),
      rod('M0 4V-34', WOOD, 4),
      piece('M4-32Q30-16 22 0H4Z', SNOW),
      piece('M-4-26Q-20-12-18 0H-4Z', '#ffd23c'),
    ),
  );

/** A van that drives to the right; its wheels are drawn apart. */
export const van = (): Picture =>
  drawing(
    [250, 190],
    at(
      [0, 6],
      at(
        [-46, -64],
        at(
          [0, 0, 0.62, -8],
          piece('M-40-34H40V34H-40Z', '#ffd23c', line('M0-34V34', RED, 13)),
          line('M0-34Q-30-62-24-38M0-34Q30-62 24-38', RED, 8),
        ),
      ),
      at(
        [10, -62],
        at(
          [0, 0, 0.5, 6],
          piece('M-40-34H40V34H-40Z', '#5ad0f0', line('M0-34V34', SNOW, 13)),
          line('M0-34Q-30-62-24-38M0-34Q30-62 24-38', SNOW, 8),
        ),
      ),
      piece(
        'M-108-44H42V-40H66Q88-38 96-6L112 10V56H-108Z',
        RED,
        shape('M-120 28H120V42H-120Z', '#ffe680'),
        line('M42-44V56', darker(RED, 0.4), 3),
      ),
      chip('M54-28H70Q80-26 86-2H54Z', '#c8f4ff'),
      at([-34, -6], star(26)),
      ball(106, 22, 8, '#fff3a0'),
      gilded('M-114 50H118V60H-114Z'),
      at([66, -12, 0.17], at([0, 70], head())),
    ),
  );

/**
 * Drawn around its own middle so that it turns without wobbling when the van's clips change its
 * angle. The spokes, 72 degrees apart, are what makes the turning visible.
 */
export const tyre = (): Picture =>
  drawing([56, 56], piece(oval(0, 0, 25), '#3a3450'), around(5, line('M0-4V-15', '#8a84a8', 5)), ball(0, 0, 8, GILT));

/**
 * `SIGHTS` calls this and the next six functions while the module loads, so these constants have
 * to stand above it. `y` is the origin of the figure, not its foot: `peak(16, -36, 1.3)` has its
 * lower corners at -36 + 18 * 1.3 = -12.6.
 */
const peak = (x: number, y: number, size: number): Ink =>
  at(
    [x, y, size],
    piece('M-28 18L-4-26Q0-31 4-26L28 18Q0 25-28 18Z', '#8a7ac8', shape('M0-30L28 18Q14 22 4 22Z', '#6a58aa88')),
    shape('M-11-13L-4-26Q0-31 4-26L11-13L5-16L0-9L-5-16Z', '#fff'),
  );
/**
 * The parameter `crown` hides the imported `crown` inside this function. The upper tier is made
 * paler from it, so one colour is enough to recolour the tree.
 */
const pine = (x: number, y: number, size: number, crown = '#2a9a6a'): Ink =>
  at(
    [x, y, size],
    rod('M0 22V6', WOOD, 5),
    piece('M-17 10Q0 15 17 10L0-14Z', crown),
    piece('M-12-4Q0 1 12-4L0-28Z', paler(crown, 0.15)),
  );
/**
 * The trunk bends to 3, -16, and the leaves are placed at that point; moving the top of one means
 * moving the other.
 */
const palm = (x: number, y: number, size: number): Ink =>
  at(
    [x, y, size],
    rod('M0 20Q-5 0 3-16', WOOD, 5),
    at([3, -16], around(6, chip('M0 0Q9-12 2-25Q-8-14 0 0Z', '#3ac07a'), 230), ball(0, 2, 4, '#a85a2c')),
  );
const parasol = (x: number, y: number, size: number): Ink =>
  at(
    [x, y, size, 12],
    rod('M0 24V-18', SNOW, 4),
    piece(
      'M-28-6Q-24-32 0-32Q24-32 28-6Q14-12 0-6Q-14-12-28-6Z',
      '#ff6a5a',
      shape('M-9-8Q-8-26 0-32Q8-26 9-8L0-6Z', SNOW),
    ),
  );
/**
 * The glow comes first, behind the tower, and is centred on y -23, halfway up the lamp room
 * between -28 and -18.
 */
const lighthouse = (x: number, y: number, size: number): Ink =>
  at(
    [x, y, size],
    shape(oval(0, -23, 22), { radial: ['#fff3a0dd', '#fff3a000'] }),
    piece('M-11 26L-7-18H7L11 26Q0 30-11 26Z', SNOW, line('M-14 14H14M-14-4H14', RED, 8)),
    gilded('M-8-18H8V-28H-8Z'),
    piece('M-11-28L0-39L11-28Z', RED),
  );
/**
 * Built from the ground up: each roof is drawn after the posts below it and hides their tops.
 */
const pavilion = (x: number, y: number, size: number): Ink =>
  at(
    [x, y, size],
    piece('M-28 20H28V27H-28Z', SNOW),
    rod('M-17 0V20M17 0V20', RED, 5),
    piece('M0-12Q12 0 36 2Q27 11 19 9H-19Q-27 11-36 2Q-12 0 0-12Z', '#2ab89a'),
    rod('M-8-14V-6M8-14V-6', RED, 4),
    piece('M0-36Q8-22 24-20Q18-12 12-13H-12Q-18-12-24-20Q-8-22 0-36Z', '#2ab89a'),
    ball(0, -37, 4, GILT),
  );
/**
 * The door comes last, so that it covers the joints between the blocks.
 */
const igloo = (x: number, y: number, size: number): Ink =>
  at(
    [x, y, size],
    piece(
      'M-28 16Q-28-20 0-20Q28-20 28 16Q0 22-28 16Z',
      SNOW,
      line('M-26-2H26M-10-20V-2M12-20V-2M-18-2V18M20-2V18', '#a8d0ec', 2.5),
    ),
    chip('M-10 18V6Q-10-6 0-6Q10-6 10 6V18Q0 20-10 18Z', '#3a5a8a'),
  );

/** What stands on each island, from its middle. */
const SIGHTS: Ink[] = [
  pine(-58, -12, 0.9) + pine(-34, -24, 1.1) + lighthouse(28, -32, 1.45),
  peak(16, -36, 1.3) + peak(-34, -30, 1.75) + pine(62, -14, 1) + pine(82, -2, 0.8),
  palm(-72, -18, 1.2) + palm(-46, -26, 1.5) + parasol(56, -18, 1.1),
  pine(-74, -12, 1, '#6ab8c8') + pine(-50, -22, 1.25, '#6ab8c8') + igloo(44, -16, 1.15),
  pavilion(0, -28, 1.4) + pine(-58, -8, 0.8) + pine(60, -8, 0.8),
];
/**
 * Goes by the index of `REGIONS`, as `SIGHTS` does: 0 east, 1 west, 2 south, 3 north, 4 middle.
 * The map page lists its pictures in the same order, so a change has to be made in all of them.
 */
const NAMES = ['东', '西', '南', '北', '中'];

/**
 * Turns y over, because the outline counts upwards, as the button on the map needs it, while a
 * path counts downwards: 10, 20 becomes 10.0 -20.0.
 */
const outlineOf = (region: number): string =>
  `M${REGIONS[region].outline.map(([x, y]) => `${x.toFixed(1)} ${(-y).toFixed(1)}`).join('L')}Z`;

/** An island in the colour of its blessings, with a lantern more for each stage. */
export function region(index: number, stage: number): Picture {
  const colour = STAGES[stage];
  const { size, radii } = REGIONS[index];
  const shore = outlineOf(index);
  const [x, y] = [radii[0] * 0.52, radii[1] * 0.42];
  // `stage` says how many of these are taken: none at 0, the left lantern at 1, both at 2, and the
  // glints as well at 3.
  const lanterns = [at([-x, y], lantern(13)), at([x, y], lantern(13)), glints([-x, -y, 10], [x, -y - 14, 12])];
  // Layers of the same shore, from the bottom up: two pale rims at 1.13 and 1.05 in the water, a
  // brown copy 10 lower that gives the sand its thickness, then the coloured ground at 0.86 with a
  // darker copy 6 below it.
  return drawing(
    size,
    at([0, 8, 1.13], shape(shore, '#ffffff55')),
    at([0, 9, 1.05], shape(shore, '#e8fffcaa')),
    at([0, 10], shape(shore, '#b07a3c', '#7a4a20', 3)),
    solid(shore, ['#fff2c8', '#f2c987'], '#8a5a2c'),
    at([0, 1, 0.86], shape(shore, darker(colour, 0.4))),
    at([0, -5, 0.86], solid(shore, [paler(colour, 0.4), colour], darker(colour, 0.5))),
    SIGHTS[index],
    ...lanterns.slice(0, stage),
    at([0, radii[1] * 0.5], piece(oval(0, 0, 20), SNOW), lettered(NAMES[index])),
  );
}

/**
 * Defined after `region`, which works because `region` needs it when called, not while the module
 * loads.
 */
const lettered = (text: string): Ink =>
  `<text y="9" font-family="GameHanzi" font-size="26" text-anchor="middle" fill="#a8281c">${text}</text>`;

/** The glowing shore of an island that is picked. */
export const pick = (index: number): Picture =>
  drawing(REGIONS[index].size, line(outlineOf(index), '#fff3a0aa', 13), line(outlineOf(index), '#ffffff', 5));

/**
 * The lanterns are 0.85 of full size, so each reaches about 37 from its middle and stays inside
 * the half width of 165.
 */
export const blessing = (): Picture =>
  drawing(
    [330, 150],
    at([-110, 0], lantern(34)),
    at([110, 0], lantern(34)),
    within('M-60-60H60V60H-60Z', spots('#ffe68055', [0, 0, 60])),
  );
export const blessingWords = (): Picture => lettering('祝福成功', 44, { tone: 'gold', shadow: 3 });

/** A lifebuoy full of crates, for the supply station. */
export const supplies = (): Picture =>
  drawing(
    [150, 150],
    at(
      [-24, 14, 0.9, -4],
      piece(
        'M-40-34H40V34H-40Z',
        '#d08a4a',
        line('M-40-34L40 34M40-34L-40 34', '#8a4a1c', 8),
        line('M-40-34H40V34H-40Z', '#8a4a1c', 12),
      ),
    ),
    at(
      [34, 34, 0.66, 6],
      piece(
        'M-40-34H40V34H-40Z',
        '#e0a45a',
        line('M-40-34L40 34', '#8a4a1c', 8),
        line('M-40-34H40V34H-40Z', '#8a4a1c', 12),
      ),
    ),
    crown(-24, -22, 0.5, -6),
  );
