/** A winter night under the northern lights: firs, a ladder of ice, golden eggs, and a penguin in a red cap. */

import { adjust, type Picture, type Size } from '@game/assets/art';
import { gilded } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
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
import { front } from '../kit/place';

/**
 * A list of colours is a gradient that runs from top to bottom, here from light to shade.
 */
const SNOW = ['#ffffff', '#cfe4fb'];
const ICE = ['#f0fcff', '#8fd8ff', '#3f97e6'];
const RED = ['#ff6b6b', '#c81e3a'];
const FIR = ['#2fae84', '#0f5c54'];
/**
 * The edges stand in the order of the four fills above: snow, ice, red, fir.
 */
const [SNOW_EDGE, ICE_EDGE, RED_EDGE, FIR_EDGE] = ['#7d9ccf', '#1d4f9c', '#6e0c20', '#08363a'];
const COAT = skinOf('#3a4f8c', { back: '#1e2a5a', belly: '#7088c8', edge: '#0e1436' });
/**
 * Centred on the origin and 66 wide by 82 high, so it leaves a margin of 3 in a picture of 72 by
 * 88.
 */
const EGG = 'M0-41C20-41 33-10 33 10C33 30 18 41 0 41C-18 41-33 30-33 10C-33-10-20-41 0-41Z';

/** The same scatter at every bake, from -0.5 to 0.5. */
const scatter = (index: number, step: number) => ((index * step) % 1) - 0.5;
/**
 * Turns copies of the ink about the origin; a count of 6 gives 0, 60, 120, 180, 240 and 300
 * degrees.
 */
const around = (count: number, ink: Ink): Ink => times(count, i => moved(`rotate(${(360 * i) / count})`, ink));

/**
 * One arm of a snowflake, from the centre straight up to -40, with two barbs that branch off at
 * -22.
 */
const ARM = 'M0 0V-40M0-22l-11-10M0-22l11-10';
/**
 * All dark arms come before the pale ones. Drawn arm by arm, a dark stroke would cross the pale
 * arms already laid at the centre. The widths of 10 and 6 leave an edge of 2 on either side.
 */
const flake = (): Ink =>
  around(6, line(ARM, ICE_EDGE, 10)) +
  around(6, line(ARM, '#d8f6ff', 6)) +
  solid('M0-15l13 7.5v15L0 15l-13-7.5v-15Z', ICE, ICE_EDGE);

/**
 * Ten corners, outer and inner by turns, make the five points.
 */
const star = (): Ink => gilded('M0-20L6-7L20-6L10 4L13 18L0 11L-13 18L-10 4L-20-6L-6-7Z');

/** It stands on the origin. */
const fir = (): Ink =>
  solid('M-8 0V-24H8V0Z', '#7a4a2a', '#3a2010') +
  times(3, tier =>
    at(
      [0, -18 - tier * 36, 1 - tier * 0.22],
      solid(
        'M-58 0Q-22-30 0-72Q22-30 58 0Q0 16-58 0Z',
        FIR,
        FIR_EDGE,
        shape('M-40-80H40V-26q-10 10-20 0t-20 0t-20 0t-20 0Z', SNOW),
      ),
      spots('#ffd23c', [-26, -5, 4.5]) + spots('#ff5a6e', [20, -6, 4.5]),
    ),
  );

/**
 * Drawn upright and then tilted by 42 degrees to the left as a whole. The handle goes first so
 * that the head covers its upper end, and one gold cap is mirrored to make the other.
 */
const mallet = (): Ink =>
  moved(
    'rotate(-42)',
    limb('M0-14V48', '#fff', RED_EDGE, 9),
    line('M-4 8l8-5M-4 22l8-5M-4 36l8-5', '#e23a3c', 5),
    solid('M-26-42H26V-8H-26Z', RED, RED_EDGE),
    bothSides(gilded('M22-45h8q6 20 0 40h-8Z')),
    at([0, -25, 0.55], star()),
  );

/**
 * The ribbon runs from -36 to 36, past the outline's 33, so that it reaches the rim on both sides.
 * The gem and the gleam are added afterwards and lie on top.
 */
const goldenEgg = (): Ink =>
  gilded(EGG, line('M-36 8Q0 24 36 8', '#d8283c', 11), line('M-36-3Q0 13 36-3M-36 19Q0 35 36 19', '#fff6c4', 2)) +
  gem(0, 16, 7, '#35c8ff') +
  line('M-19-14Q-15-28-6-32', '#ffffffcc', 4.5);

/**
 * One leaf is mirrored for the pair, and the berries come last to cover the place where the two
 * meet.
 */
const holly = (): Ink =>
  bothSides(solid('M0 0q4-10 10-7q5-6 11-2q-1 8-6 9q-4 7-15 0Z', FIR, FIR_EDGE)) +
  spots('#ff3d4e', [-4, 1, 4.5], [4, 1, 4.5], [0, -4, 4.5]);

/**
 * The snowy brim hides the lower edge of the red cloth, and the bobble is put last over the end of
 * the drooping tip.
 */
const cap = (): Ink =>
  solid('M-58 0Q-50-76 20-76Q74-72 92-14L76-8Q66-34 52-36L58 0Z', RED, RED_EDGE) +
  solid('M-66-6Q0-32 66-6Q76 8 64 18Q0-6-64 18Q-76 8-66-6Z', SNOW, SNOW_EDGE) +
  solid(oval(88, -4, 17), SNOW, SNOW_EDGE);

/**
 * The order is from back to front. The mallet comes before the left wing and the egg before the
 * right one, so that each wing seems to hold what it covers. The turn of 28 adds to the mallet's
 * own -42, which leaves it tilted by 14 to the left.
 */
export const penguin = (): Picture =>
  drawing(
    [290, 380],
    bothSides(solid('M12 162Q40 146 68 164Q78 182 42 182Q8 182 12 162Z', ['#ffc04a', '#f0800a'], GOLD.edge)),
    at([-98, -34, 1.05], moved('rotate(28)', mallet())),
    shell('M-66 20Q-104 22-104-6Q-116 2-110 28Q-100 62-70 66Z', COAT),
    shell(
      'M0-118C58-118 78-70 76-20C104 40 108 168 0 168C-108 168-104 40-76-20C-78-70-58-118 0-118Z',
      COAT,
      shape(
        'M0-66C-14-98-62-92-60-44Q-60-20-50-4C-78 50-76 156 0 156C76 156 78 50 50-4Q60-20 60-44C62-92 14-98 0-66Z',
        ['#ffffff', '#ffffff', '#d4e4fb'],
      ),
    ),
    eye(-27, -54, 14, '#fff', -0.15),
    eye(27, -54, 14, '#fff', -0.15),
    spots('#ff9db0aa', [-46, -28, 10], [46, -28, 10]),
    solid('M-13-30Q0-8 13-30Z', '#d8483c', GOLD.edge),
    solid('M-20-34Q0-50 20-34Q0-18-20-34Z', ['#ffd35a', '#f58a0b'], GOLD.edge),
    solid('M-56 8L-62 80L-30 84L-24 14Z', FIR, FIR_EDGE, line('M-66 50l40 4M-66 66l40 4', '#fff', 6)),
    solid(
      'M-76-16Q0 10 76-16Q86-2 80 12Q0 40-80 12Q-86-2-76-16Z',
      FIR,
      FIR_EDGE,
      line('M-44-12l-4 40M0-4V30M44-12l4 40', '#fff', 7),
    ),
    at([62, 92, 1.1], moved('rotate(12)', goldenEgg())),
    shell('M78 24Q120 60 108 112Q96 136 74 126Q98 84 70 56Z', COAT),
    at([0, -104], cap(), at([-38, -2], holly())),
    glints([118, 30, 11], [-120, 90, 8]),
  );

/** Northern lights hang in folds, green at the hem and violet above. */
const curtain = (width: number, hem: number, length: number, opacity: string): Ink =>
  times(48, i => {
    // The curtain is cut into 48 upright strips from -width/2 onwards. Each is 1 wider than its
    // share, so neighbours overlap and no seam shows: at a width of 760 the step is 15.8 and the
    // strip 16.8.
    const [x, step] = [(i / 48 - 0.5) * width, width / 48 + 1];
    // Two waves move the hem by at most 52 up or down. The hem also shifts the phase of the slow
    // wave, so the two curtains don't fold alike.
    const y = hem + 40 * Math.sin(i * 0.31 + hem) + 12 * Math.sin(i * 1.7);
    // The factor runs from 0.5 to 1.1, so a length of 320 gives strips between 160 and 352 high.
    const reach = length * (0.8 + 0.3 * Math.sin(i * 0.9 + hem));
    // Strips 0, 3, 6 and so on have a fully opaque hem, which makes the rays.
    const bright = i % 3 ? opacity : 'ff';
    // The opacity is two hex digits put after the colour: '66' makes #b47cff66. Both ends of the
    // gradient are clear, so a strip has no hard edge at its top or bottom.
    return shape(`M${x} ${y - reach}h${step}v${reach}h${-step}Z`, [
      '#b47cff00',
      `#b47cff${opacity} 0.4`,
      `#3cf0b8${bright} 0.88`,
      '#3cf0b800',
    ]);
  });

/**
 * Fills any size, for the backdrop as well as for the ladder's sky. The stars are spread by fixed
 * steps and not by chance: star 1 lies at 0.118 of the width and -0.123 of the height from the
 * centre, with a radius of 2.
 */
function night([width, height]: Size): Ink {
  // The origin is the centre of the picture, so these are half the width and half the height.
  const [x, y] = [width / 2, height / 2];
  // The lights are a drawing of their own so that the blur softens them alone and leaves the stars
  // sharp.
  const lights = drawing([width, height], curtain(width, 30, 320, '66'), curtain(width, -120, 240, '88'));
  return (
    shape(`M${-x} ${-y}H${x}V${y}H${-x}Z`, ['#080e3c', '#1c2c7c', '#4a68bc']) +
    times(90, i => spots('#ffffffbb', [scatter(i, 0.618) * width, scatter(i, 0.377) * height, 1 + (i % 3)])) +
    adjust(lights, { blur: 7 }).svg
  );
}

/**
 * It stands on the origin like the fir. The snow on the roof reaches 14 past the walls on each
 * side and covers the edge of the gable.
 */
const cabin = (): Ink =>
  solid('M-50 0V-60L0-98L50-60V0Z', ['#c8784a', '#7a3c22'], '#3a1a0c') +
  limb('M-64-54L0-104L64-54', '#fff', SNOW_EDGE, 15) +
  shape('M-18-56h36v34h-36Z', ['#fff3a0', '#ffb02e'], '#3a1a0c') +
  line('M0-56v34M-18-39h36', '#3a1a0c');

/**
 * Painted from far to near: sky, moon, mountains, snow, trees and cabin, then the nearest snow.
 * The size reaches only the frame and the night; the land is drawn with fixed numbers, from -700
 * to 700 across and down to 320, so a larger picture would show bare sky at its edges. The flakes
 * use i + 1 because index 0 would land on the far left edge.
 */
export const winterNight = (size: Size): Picture =>
  drawing(
    size,
    night(size),
    spots('#fff8d433', [470, -150, 70]),
    spots(['#fffdf0', '#ffe9a8'], [470, -150, 48]),
    shape('M-700 160L-590-20L-500 70L-400-40L-200 150L200 120L400-10L480 60L580-60L700 90V320H-700Z', [
      '#dcebff',
      '#5670c4 0.45',
      '#4058ac',
    ]),
    shape('M-700 190Q-480 130-200 210T300 190T700 170V320H-700Z', SNOW),
    at([-630, 250, 1.7], fir()),
    at([400, 190, 0.9], fir()),
    at([520, 110, 0.8], fir()),
    at([630, 220, 1.2], cabin()),
    shape('M-700 280Q-400 240 0 290T700 260V320H-700Z', SNOW),
    times(9, i => at([scatter(i + 1, 0.618) * 1300, -290 + (i % 3) * 34, 0.24], flake())),
  );

/**
 * The red stripes are laid over the white cane and follow it round the bend.
 */
const candyCane = (): Ink =>
  limb('M0 6V-18Q0-30 9-30T18-20', '#ffffff', RED_EDGE, 6) +
  line('M-3 0L3-5M-3-11L3-16M2-27L8-32M15-30L20-25', '#e23a3c', 4);

/** Blocks of ice for the next floor, decked for the feast. */
export const iceWall = (): Picture =>
  front(
    {
      panels: ['#7cc8f4', '#98d8fa'],
      marks: [at([0, 12, 0.42], flake()), line('M-16 18L-4 2M-8 24L12-2M10 22L18 12', '#ffffffcc', 4)],
      hanging: [
        line('M-25 2Q0 26 25 2', FIR_EDGE, 10) +
          line('M-25 2Q0 26 25 2', '#2fae84', 6) +
          spots('#ffd23c', [-14, 10, 4]) +
          spots('#ff5a6e', [0, 14, 4]) +
          spots('#5ac8ff', [14, 10, 4]),
      ],
      posts: [candyCane(), ''],
      rim: '#f2f8ff',
    },
    [drawing([130, 200], at([0, 92], fir()), at([0, -44, 0.9], star())), 40, 64],
    [egg(), 80, 44],
  );

/**
 * The snow reaches down to 242, half of the height of 484, and so closes the lower edge.
 */
export const sky = (): Picture =>
  drawing([760, 484], night([760, 484]), shape('M-380 178Q-300 166-200 176T0 174T200 176T380 172V242H-380Z', SNOW));

/** One floor with its stretch of both rails, which joins the next without a seam. */
export const rung = (): Picture =>
  drawing(
    [540, 126],
    bothSides(shape('M224-63h14V63h-14Z', { across: ['#e4f8ff', '#5fb4f0'] })),
    times(16, i => shape(`M${-248 + i * 32} 42l7 ${12 + (i % 3) * 4}l7 ${-12 - (i % 3) * 4}Z`, ICE)),
    solid('M-256 24H256Q266 34 256 45H-256Q-266 34-256 24Z', ICE, ICE_EDGE),
    shape(`M-256 20H256q8 5 0 10${'q-16 10-32 0'.repeat(16)}q-8-5 0-10Z`, SNOW),
  );

/**
 * The whole, frozen and broken eggs share this size, so one can take the place of another without
 * a shift.
 */
export const egg = (): Picture => drawing([72, 88], goldenEgg());

/**
 * The same outline without gold. The six arms at a scale of 0.4 reach 16 from their centre and
 * stay inside the shell.
 */
export const frozenEgg = (): Picture =>
  drawing(
    [72, 88],
    solid(EGG, ['#9cc0f4', '#4a62b8'], '#22307c'),
    at([0, 6, 0.4], around(6, line(ARM, '#ffffff88', 6))),
  );

/**
 * The dark oval is the hollow inside; the jagged shell covers its front half. The bottom lies at
 * 41, as in the whole egg.
 */
export const brokenEgg = (): Picture =>
  drawing(
    [72, 88],
    shape(oval(0, 10, 31, 9), '#8a4504'),
    gilded('M-33 6L-22 18L-12 6L0 20L11 7L22 18L33 4C34 30 18 41 0 41C-18 41-34 30-33 6Z'),
  );

/**
 * The piece is 23 wide and high, which leaves room for its edge within 28.
 */
export const shard = (): Picture => drawing([28, 28], gilded('M-11-6L2-12L12 2L-2 11Z'));
/**
 * The tilted head lies up and to the left of the origin, so the whole is moved by 4 both ways.
 */
export const hammer = (): Picture => drawing([110, 110], at([4, 4], mallet()));
/**
 * The red disc leaves 9 of the gold as a rim, and at 0.68 the flake's arms reach 27 of the disc's
 * 36.
 */
export const snowCoin = (): Picture =>
  drawing([96, 96], gilded(oval(0, 0, 45)), solid(oval(0, 0, 36), RED, RED_EDGE), at([0, 0, 0.68], flake()));
export const crystal = (): Picture => drawing([96, 96], flake());

/**
 * The ring is drawn after the shaft, so it covers the shaft's upper end. All parts share one turn
 * of 40 degrees, while the glints stay outside it and keep upright.
 */
export const key = (): Picture =>
  drawing(
    [110, 110],
    moved(
      'rotate(40)',
      gilded('M-6-10H6V24H22V33H14V39H22V50H-6Z'),
      gilded(oval(0, -26, 24)),
      gem(0, -26, 12, '#35c8ff'),
    ),
    glints([-26, -26, 11], [34, 24, 8]),
  );

/** The snow on a tab. */
export const snowCap = (hasHolly: boolean): Picture =>
  drawing(
    [150, 36],
    shape('M-73 6Q-72-8-52-8H68q8 3 2 8q-12 6-24 0t-24 0t-24 0t-24 1t-22 3q-14 10-25 2Z', SNOW, SNOW_EDGE, 1),
    hasHolly && at([48, -2], holly()),
  );

/**
 * The fir's foot lies at 76, the middle of the mound, so it stands in the snow. The egg comes last
 * and is therefore in front of the tree.
 */
export const vignette = (): Picture =>
  drawing(
    [178, 190],
    shape(oval(0, 76, 86, 15), SNOW, SNOW_EDGE, 1),
    at([-18, 76, 0.98], fir()),
    at([-18, -72, 0.7], star()),
    at([50, 50, 0.75], goldenEgg()),
  );
