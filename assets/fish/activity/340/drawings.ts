/** A temple at New Year, whose tigers spit balls of luck. */

import { mix, type Picture, type Size } from '@game/assets/art';
import { cheeks } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  ball,
  blossom,
  chip,
  darker,
  folds,
  gilded,
  GILT,
  inks,
  paler,
  piece,
  RED,
  rod,
  spiky,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  eye,
  gem,
  glints,
  type Ink,
  line,
  oval,
  shape,
  solid,
  spots,
  times,
  within,
} from '@game/assets/fish/fish/drawings/pen';

/** Copper, silver, gold. */
export const METALS = ['#d9793c', '#b9cbe4', GILT];

/**
 * Used for the cub's head, tail and body. The launchers pass no stripe, so theirs is their own
 * metal darkened.
 */
const STRIPE = '#5a2410';
/**
 * The face runs from about -50 to 50 across and from -44 to 36 down, even about x = 0, so the
 * mirrored ears, eyes and cheeks sit alike on both halves.
 */
const OUTLINE = 'M0-44C34-46 50-28 50-6C58 10 44 34 0 36C-44 34-58 10-50-6C-50-28-34-46 0-44Z';

/** It is about 110 wide, and its mouth stands open for a ball. */
const tigerHead = (fur: string, stripe = darker(fur, 0.6)): Ink =>
  inks(
    bothSides(piece(oval(36, -36, 15), fur, shape(oval(37, -34, 8), '#ffb0a0'))),
    piece(
      OUTLINE,
      fur,
      bothSides(shape('M52-2C40 2 34 12 38 28L60 34Z', paler(fur, 0.8))),
      shape('M-9-46H9L5-40H-5ZM-14-36H14L9-30H-9ZM-8-26H8L4-21H-4ZM-3-44H3V-22H-3Z', stripe),
      bothSides(shape('M54-12Q42-12 36-6Q44-4 54-4ZM56 4Q46 4 40 9Q48 12 56 11Z', stripe)),
    ),
    bothSides(eye(21, -8, 10, '#fff', -0.1), line('M9-19Q20-26 33-18', stripe, 4)),
    bothSides(piece(oval(11, 10, 15, 11), paler(fur, 0.85), spots(stripe, [10, 10, 1.5], [16, 7, 1.5], [17, 13, 1.5]))),
    chip('M-8-1Q0-6 8-1Q4 8 0 8Q-4 8-8-1Z', '#e0485a'),
    solid('M-15 17Q0 12 15 17Q17 37 0 38Q-17 37-15 17Z', '#5a0c1c', '#3a0610', spots('#ff7a8a', [0, 37, 9])),
    bothSides(shape('M7 16L13 17L10 25Z', '#fff', '#7a4030', 1)),
  );

/** The ring that a tiger holds. */
export const collar = (metal: string): Picture =>
  drawing(
    [96, 96],
    piece(oval(0, 4, 43), metal),
    line(oval(0, 4, 35), darker(metal, 0.5), 3),
    times(8, i => spots('#fff6c8', [39 * Math.sin((i * Math.PI) / 4), 4 - 39 * Math.cos((i * Math.PI) / 4), 3])),
  );

/**
 * At 0.82 the head of about 110 becomes about 90 wide, which fits the 96 of the picture. It is
 * lowered by 4 because the ears reach further from the origin than the chin does.
 */
export const launcher = (metal: string): Picture => drawing([96, 88], at([0, 4, 0.82], tigerHead(metal)));

/**
 * The character is sized from the radius, so it keeps its share of the ball: a radius of 42 gives
 * lettering of 48.3. It follows the ball in the string and is therefore painted over it.
 */
const luckyBall = (metal: string, r: number): Ink =>
  ball(0, 0, r, metal) + written('福', 0, 0, r * 1.15, darker(metal, 0.75));

/**
 * The ball is 84 across in a picture of 96, which leaves a margin of 6 on each side.
 */
export const ballPicture = (metal: string): Picture => drawing([96, 96], luckyBall(metal, 42), glints([-22, -26, 9]));

/**
 * Both states have the same 44 by 44 size, so exchanging one picture for the other does not shift
 * or resize a peg. The glow has a radius of 22 and fades to nothing just at the picture's edge. An
 * unlit peg is a ball of 6 on a blue disc of 7.6, which shows as a thin rim.
 */
export const peg = (isLit: boolean): Picture =>
  drawing(
    [44, 44],
    isLit && spots({ radial: ['#ffffff', '#fff08acc 0.4', '#ffd23c00'] }, [0, 0, 22]),
    spots('#0a2a6a44', [1, 4, 8]),
    isLit ? gilded(spiky(5, 13, 6.5)) : spots('#2a6ab4', [0, 0, 7.6]) + ball(0, 0, 6, '#d8f0ff'),
  );

/**
 * The gem's radius of 14 leaves 4 free on each side of the 36 square.
 */
export const awardPeg = (): Picture => drawing([36, 36], gem(0, 0, 14, '#ff5a7a'), glints([5, -6, 5]));

/**
 * The cloud has a flat foot at y = 16 and is about 150 wide before scaling. Its colour may carry
 * its own opacity, as the sky's clouds do, while the white curls keep theirs.
 */
const luckyCloud = (x: number, y: number, scale: number, colour: string): Ink =>
  at(
    [x, y, scale],
    shape('M-70 16Q-84-8-54-12Q-50-40-20-32Q0-54 24-32Q54-38 54-10Q84-6 70 16Z', colour),
    line('M-54 2Q-50-14-36-8Q-28 2-38 6M-4-8Q-2-28 16-22Q26-10 12-6M34 4Q40-10 52-2', '#ffffff77', 3.4),
  );

/**
 * The branch starts near the origin and grows to the left, down to x = -150, so it suits a
 * right-hand corner. The blossoms come after the wood to lie on top of it. Those at index 0, 3 and
 * 6 are the pale ones.
 */
const plumBranch = (): Ink =>
  rod('M40-30Q-30-20-70 12T-150 22M-70 12Q-84 44-74 70M-24-10Q-40-30-66-32', '#8a4a34', 7) +
  [
    [-66, -32, 15],
    [-34, -8, 17],
    [-72, 66, 15],
    [-82, 34, 11],
    [-112, 20, 16],
    [-150, 24, 13],
    [4, -18, 14],
  ]
    .map(([x, y, r], i) => blossom(x, y, r, i % 3 ? '#ff7a9a' : '#ffb8c8'))
    .join('');

/** The New Year's sky behind the pegs: all in blue, so that a ball of any metal is easy to follow. */
export function sky([width, height]: Size): Picture {
  // Half the width and height, as the origin is the middle of the picture. The board's 884 by 482
  // gives 442 and 241.
  const [x, y] = [width / 2, height / 2];
  // A rectangle of the full size with corners rounded by 30. It serves three times: to clip the
  // scene, then as a dark line of 9 and a gold line of 5 over it, which leaves 2 of the dark
  // showing on either side of the gold.
  const frame = `M${-x + 30} ${-y}H${x - 30}Q${x} ${-y} ${x} ${30 - y}V${y - 30}Q${x} ${y} ${x - 30} ${y}H${30 - x}Q${-x} ${y} ${-x} ${y - 30}V${30 - y}Q${-x} ${-y} ${30 - x} ${-y}Z`;
  // The course follows a V, so it must begin with the height at the left edge and must end at the
  // right edge x. The path then drops to the lower edge and closes, which fills the land below the
  // course.
  const hill = (course: string, colour: string) => shape(`M${-x} ${y}V${course}V${y}Z`, [colour, '#58c8c0']);
  // Painted from back to front: sky, rays, glow, hills, clouds, branch. Sixteen rays at 22.5
  // degrees make the full circle, and their length of 560 passes the farthest corner, about 513
  // from their centre. Rays, clouds and branch all run over the edge, so they have to stay inside
  // the clip, with the border lines after it.
  return drawing(
    [width, height],
    within(
      frame,
      shape(`M${-x} ${-y}H${x}V${y}H${-x}Z`, ['#2a6ad8', '#3aa4ec 0.45', '#5ad0ea 0.8', '#8ae8dc']),
      times(16, i => at([0, 20, 1, i * 22.5], shape('M0 0L-34-560H34Z', '#ffffff1c'))),
      spots({ radial: ['#d8fff8aa', '#a8f0f800'] }, [0, 20, 190]),
      hill(`90Q-330 10-220 84T20 70T230 80T${x} 30`, '#3a9cd8'),
      hill(`150Q-300 90-120 150T170 140T${x} 120`, '#3ab4c8'),
      luckyCloud(-330, -20, 1.1, '#ffffff44') +
        luckyCloud(320, 20, 1.2, '#ffffff44') +
        luckyCloud(-130, 120, 0.9, '#ffffff33'),
      luckyCloud(160, 150, 1, '#ffffff33') + luckyCloud(-390, 150, 1, '#ffffff44'),
      at([x - 26, 44 - y, 0.86], plumBranch()),
    ),
    line(frame, '#8a2a10', 9),
    line(frame, '#ffd65a', 5),
  );
}

/** A plain bucket: a bag, whose beans are written on it. */
export const bag = (): Picture =>
  drawing(
    [72, 70],
    piece('M-16-20C-44-2-38 32 0 32C38 32 44-2 16-20Z', RED, folds('M-20-8Q-30 12-18 28M20-8Q30 12 18 28', RED)),
    piece('M-20-30Q-8-24 0-31Q8-24 20-30L15-17H-15Z', '#ff6a5a'),
    rod('M-16-18H16', GILT, 6),
  );

/**
 * Two digits of opacity are appended to the colour, so it has to be a six-digit hex: '#3a9cf0'
 * becomes '#3a9cf000' at the outer end of the glow. The size equals that of the bag, so either can
 * stand in the same bucket.
 */
export const chest = (colour: string): Picture =>
  drawing(
    [72, 70],
    spots({ radial: [`${paler(colour, 0.5)}cc`, `${colour}00`] }, [0, -8, 36]),
    piece('M-31 0H31V30H-31Z', colour),
    piece('M-33-2C-33-30 33-30 33-2Z', paler(colour, 0.15)),
    bothSides(gilded('M20-20Q27-14 27-2V30H19V-22Z')),
    gilded('M-34-4H34V4H-34Z'),
    gilded('M-9-8H9V12Q0 18-9 12Z'),
    gem(0, 1, 5, colour),
  );

/**
 * Head, body, feet, arms and tail are separate pieces, and this one fur colour makes them read as
 * a single animal.
 */
const CUB = '#ffb03a';

/** The cub who guards the balls. */
export const cub = (): Picture =>
  drawing(
    [280, 340],
    at(
      [-6, 0],
      rod('M70 120C130 130 128 60 104 40', CUB, 22),
      line('M112 112l14 8M122 84l18 0M114 54l14-10', STRIPE, 7),
      bothSides(piece(oval(56, 134, 38, 20), CUB, spots('#fff2d8', [48, 142, 6], [62, 144, 6], [76, 140, 5]))),
      piece(
        'M-62 20C-92 90-70 150 0 150C70 150 92 90 62 20Z',
        CUB,
        shape(oval(0, 96, 44, 54), '#fff2d8'),
        bothSides(line('M84 64Q66 60 58 70M86 90Q68 86 60 96M80 116Q66 112 60 120', STRIPE, 8)),
      ),
      piece('M-58 12Q0 44 58 12L64 34Q0 66-64 34Z', RED, folds('M-50 26Q0 54 50 26', '#ffd65a', 4)),
      at([0, -46, 1.86], tigerHead(CUB, STRIPE), cheeks(34, 14)),
      at([0, 92], luckyBall(GILT, 42), glints([-20, -24, 10])),
      bothSides(rod('M66 50Q92 84 44 104', CUB, 26), spots('#fff2d8', [40, 96, 5], [36, 106, 5])),
    ),
  );

/**
 * The cord is drawn outside the scaled group, so it keeps its thickness and starts 400 above the
 * middle at either size. Only its lower end follows the scale: at 0.7 it stops at -23.8, where the
 * scaled gilt cap hides it.
 */
const lantern = (x: number, y: number, scale: number): Ink =>
  at([x, y], line(`M0-400V${-34 * scale}`, '#7a2a14', 3)) +
  at(
    [x, y, scale],
    spots({ radial: ['#ffb04a88', '#ff7a2a00'] }, [0, 0, 90]),
    rod('M0 34V74', '#ffb02a', 5),
    piece(oval(0, 0, 44, 34), RED, folds('M-22-30Q-34 0-22 30M0-34V34M22-30Q34 0 22 30', RED, 3)),
    gilded('M-20-38H20V-29H-20Z'),
    gilded('M-20 29H20V38H-20Z'),
    written('福', 0, 0, 34, '#ffe680'),
  );

/**
 * The sky, the sparks, the feet of the pillars and the lights at the bottom follow the given size.
 * Roofs, pillars and lanterns have fixed places, reaching out to 660 from the middle at the
 * pillars, so a much narrower size would lose the outer ones.
 */
export function temple([width, height]: Size): Picture {
  const [x, y] = [width / 2, height / 2];
  // Eleven tile lines stand 20 apart at the ridge and 30 apart at the eaves, so they fan out from
  // -100 to 100 above and from -150 to 150 below.
  const roof = (side: number, top: number) =>
    at(
      [side, top],
      piece('M-200 30Q-130 10-110-40H110Q130 10 200 30Q100 24 0 24Q-100 24-200 30Z', '#1f8a72'),
      times(11, i => line(`M${-100 + i * 20}-36L${-150 + i * 30} 24`, '#0c4a40', 3)),
      gilded('M-120-52H120V-38H-120Z'),
    );
  // The sparks are scattered by remainders instead of chance, so the picture comes out the same at
  // each build. They stay within the top 300: for i = 2, 422 % 300 puts one 122 below the upper
  // edge. The pillars come after the roofs to stand in front of them. The last lights are centred
  // 40 below the lower edge, so just their upper part shows.
  return drawing(
    [width, height],
    shape(`M${-x}${-y}H${x}V${y}H${-x}Z`, ['#4a0c34', '#a01c38 0.45', '#e8602a']),
    times(50, i => spots('#ffe9a0aa', [((i * 397) % width) - x, ((i * 211) % 300) - y, 1.2 + (i % 3)])),
    roof(-520, -70),
    roof(520, -70),
    ...[-640, -420, 420, 640].map(place => piece(`M${place - 20}-46H${place + 20}V${y}H${place - 20}Z`, '#b8202c')),
    lantern(-530, 20, 1),
    lantern(530, 20, 1),
    lantern(-250, -230, 0.7),
    lantern(250, -230, 0.7),
    times(8, i => spots(mix('#ffb04a', '#ff5a2a', i / 8), [i * 200 - 700, y + 40, 120])),
  );
}
