/** The river before dawn: one bank hidden by fog, the other lined with the watchfires of a camp. */

import { alpha, BACKDROP_SIZE, type Picture } from '@game/assets/art';
import {
  flame,
  folds,
  gilded,
  GILT,
  piece,
  RED,
  rod,
  WOOD,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  drawing,
  gem,
  type Ink,
  line,
  oval,
  shape,
  spots,
  times,
  within,
} from '@game/assets/fish/fish/drawings/pen';
import { STEPS } from './parts/podium';

/** Whatever stands on the banks ends at its edge. */
const river = (top: string, bottom: string): Ink =>
  shape('M-693 58Q0 44 693 58V320H-693Z', [top, bottom]) +
  times(5, row =>
    line(
      times(16, i => `M${-680 + i * 92 + (row % 2) * 46} ${96 + row * 48}q16-9 32 0`),
      '#ffffff33',
      3,
    ),
  );

/**
 * The rock reaches 40 below its own origin, which at scale 1.15 is y 106 in the picture. The
 * river's surface starts near y 58, so the river has to be drawn after the cliffs to cover their
 * feet.
 */
const cliff = (x: number, scale: number, colour: string): Ink =>
  at(
    [x, 60, scale],
    piece(
      'M-160 40L-130-120L-84-168L-40-110L0-190L46-130L92-150L150 40Z',
      colour,
      folds('M-84-160L-60 30M0-180L20 30M92-140L86 30', colour, 4),
    ),
  );

/** A bank of fog that thins out on all sides. */
const fogBank = (x: number, y: number, width: number, opacity: number): Ink =>
  shape(oval(x, y, width, width / 6), {
    radial: [alpha('#eef6ff', opacity), `${alpha('#eef6ff', opacity * 0.7)} 0.5`, '#eef6ff00'],
  });

/** A ridge of peaks whose feet the fog hides. */
const ridge = (height: number, shift: number, colour: string): Ink =>
  shape(
    'M-720 70' +
      times(13, i => {
        // The absolute sine keeps a peak between 0.45 and 1 of the full height, measured up from y
        // 70. For height 210 the tops lie between y -24.5 and -140; with shift 0.4 the first one
        // comes to about -69.5.
        const peak = 70 - height * (0.45 + 0.55 * Math.abs(Math.sin(i * 1.9 + shift)));
        // Past the top the line drops by 0.16 of the height and climbs again by 0.07, which makes
        // a shoulder before the next peak. The minus sign is written straight into the path, so
        // the height has to be positive.
        return `L${-690 + i * 110} ${peak}l34 ${height * 0.16}l22-${height * 0.07}`;
      }) +
      'L720 70Z',
    [colour, alpha(colour, 0.85), alpha(colour, 0.1)],
  );

/** Masts and watchfires of a fleet that can hardly be made out. */
const hiddenFleet = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    shape(oval(0, -8, 120, 50), { radial: ['#ffb45a66', '#ffb45a00'] }),
    shape('M-92 0Q0 14 92 0L74 22H-72Z', '#2a4468aa'),
    line('M-50 4V-78M0 8V-104M52 4V-70', '#2a4468aa', 5),
    shape('M-46-72L-8-30L-46-12ZM4-98L48-40L4-14ZM56-64L86-30L56-14Z', '#3a587eaa'),
    spots('#ffe0a0', [-70, -6, 3.4], [24, -2, 3.4], [80, -8, 3.4]),
  );

/**
 * A clump of nine stalks around x, rooted 40 below y. The pictures set y near their lower edge, so
 * the roots end outside the visible part.
 */
const reeds = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    times(9, i => {
      // Remainders scatter the stalks without chance, so the picture comes out the same each time.
      // The feet run from -60 to 60, the lean stays within -18 and 18 and the height within 96 and
      // 155. Stalk 1 stands at -45, has lean 0 and is 133 high.
      const [foot, lean, height] = [i * 15 - 60, ((i * 7) % 5) * 9 - 18, 96 + ((i * 37) % 60)];
      // The same curve is drawn twice, first broad and dark, then narrow and light, which leaves a
      // dark rim on both sides. Odd stalks also get a brown head at the tip.
      return (
        line(`M${foot} 40Q${foot} ${-height * 0.4} ${foot + lean} ${-height}`, '#0c3a4a', 6) +
        line(`M${foot} 40Q${foot} ${-height * 0.4} ${foot + lean} ${-height}`, '#3a7a74', 3) +
        (i % 2 ? piece(oval(foot + lean, -height, 6, 19), '#a8703a') : '')
      );
    }),
  );

/**
 * The foot lies on the origin, so a larger scale makes the tent grow upwards from y 62. In
 * guardedRiver nine of them stand 140 apart, from -560 to 560. The fires between them and the
 * reflections on the water use the same step from -490, so all three spacings have to change
 * together.
 */
const tent = (x: number, scale: number): Ink =>
  at(
    [x, 62, scale],
    piece('M-56 0Q-16-22 0-70Q16-22 56 0Z', '#8a9ac8', shape('M0-44L16 0H-16Z', '#2a3a6a')),
    rod('M0-66V-98', WOOD, 4),
    piece('M2-98L38-87L2-76Z', '#3a7ae0'),
  );

/** Shu and Wu set out in the fog, towards the fires of a camp that can't see them. */
export const foggyRiver = (): Picture =>
  drawing(
    BACKDROP_SIZE,
    shape('M-693-320H693V320H-693Z', ['#1c2f6a', '#4a78b4 0.3', '#b4d4e8 0.56', '#b4d4e8']),
    shape(oval(-380, -210, 170), { radial: ['#fff6d8', '#fff6d844 0.4', '#fff6d800'] }),
    spots('#fffbe8', [-380, -210, 40]),
    ridge(210, 0.4, '#7a9cc8') + ridge(150, 2, '#5a80b0'),
    cliff(-620, 1.15, '#42598c') + cliff(610, 1.3, '#4c6496'),
    river('#6aa8c0', '#0c2a4a'),
    hiddenFleet(90, 36, 0.7) + hiddenFleet(330, 44, 1) + hiddenFleet(-210, 34, 0.55),
    times(7, i => line(`M${-410 + (i % 2) * 14} ${84 + i * 20}h${64 - i * 5}`, '#fff6d877', 4)),
    fogBank(-480, 60, 330, 0.85) + fogBank(40, 52, 380, 0.8) + fogBank(500, 66, 340, 0.85),
    fogBank(-200, 118, 300, 0.5) + fogBank(360, 136, 320, 0.5),
    reeds(-640, 300, 1.2) + reeds(600, 290, 1.35) + reeds(470, 320, 0.9),
  );

/** Wei's camp on its own bank. */
export const guardedRiver = (): Picture =>
  drawing(
    BACKDROP_SIZE,
    shape('M-693-320H693V320H-693Z', ['#1c1a4a', '#8a4a6a 0.4', '#3a4a7a 0.55', '#0c1a3a']),
    times(40, i => spots('#ffffffaa', [((i * 331) % 1386) - 693, -((i * 73) % 260) - 50, 1 + (i % 3) * 0.7])),
    ridge(190, 1.2, '#5a4a86') + ridge(120, 3, '#46407a'),
    cliff(-600, 1, '#3a3a6a') + cliff(590, 1.1, '#3a3a6a'),
    shape(oval(0, 30, 680, 120), { radial: ['#ffa05a66', '#ffa05a00'] }),
    shape('M-693 30Q0-6 693 30V84H-693Z', ['#7a5a5a', '#2a2a4a']),
    times(60, i => piece(`M${i * 24 - 716} 70V${34 + (i % 2) * 4}l7-10l7 10V70Z`, '#6a4a4a')),
    times(9, i => tent(-560 + i * 140, 0.8 + (i % 3) * 0.16)),
    times(8, i =>
      at([-490 + i * 140, 54], shape(oval(0, -18, 54), { radial: ['#ffb45a88', '#ffb45a00'] }), flame(0, 0, 1.1)),
    ),
    river('#46508a', '#0c1a3a'),
    times(8, i =>
      line(
        times(4, row => `M${-506 + i * 140 + row * 4} ${78 + row * 17}h${32 - row * 8}`),
        '#ffb86a77',
        4,
      ),
    ),
    reeds(-640, 310, 1.1) + reeds(610, 290, 1.35) + reeds(480, 320, 0.9),
  );

/** The order that sends a ship out. */
export const order = (): Picture =>
  drawing(
    [96, 96],
    at(
      [0, 0, 1, 10],
      piece('M-22-36H22L28-26V32L0 42L-28 32V-26Z', '#2a6a9a', line('M-18-30H18L22-22V28L0 36L-22 28V-22Z', GILT, 4)),
      written('令', 0, 2, 34, '#ffe680'),
      gem(0, -36, 7, RED),
    ),
  );

/** Three steps on the deck of a ship, before the river. */
export const podium = (): Picture => {
  // The outline serves twice, as the clipping edge and as the visible rim. It reaches 146 and 218
  // from the middle; half of the 4 wide rim makes that 148 and 220, exactly half of the canvas.
  const frame = 'M-126-218H126Q146-218 146-198V198Q146 218 126 218H-126Q-146 218-146 198V-198Q-146-218-126-218Z';
  // STEPS counts upwards while y in a drawing grows downwards, hence the minus sign: rank 0 with
  // 22 has its top at y -22, rank 2 with -50 at y 50. Ranks count from 0, and the medal shows one
  // more.
  const step = (x: number, rank: number, colour: string) =>
    at(
      [x, -STEPS[rank]],
      piece('M-46 0H46V180H-46Z', colour, folds('M-46 44H46M-46 88H46', colour)),
      piece('M-49-7H49V9H-49Z', '#ffe0a0'),
      at([0, 40], gilded(oval(0, 0, 19)), written(`${rank + 1}`, 0, 0, 26, '#8a4504')),
    );
  // The order matters here. The first step comes after its neighbours because their edges overlap
  // by 4 units. The deck follows, since the first step ends at y 158 and the deck's upper edge in
  // the middle is at 144, which hides the cut. The rim is drawn outside the clipping, which would
  // otherwise take away its outer half.
  return drawing(
    [296, 440],
    within(
      frame,
      shape('M-160-218H160V218H-160Z', ['#1c2f6a', '#5a88c0 0.4', '#c4e0ee 0.62', '#3a7a9a 0.66', '#0c2a4a']),
      shape(oval(70, -150, 90), { radial: ['#fff6d8', '#fff6d800'] }) + spots('#fffbe8', [70, -150, 24]),
      at([-20, 20, 0.5], ridge(210, 0.4, '#6a90c0')),
      fogBank(-60, 60, 170, 0.8) + fogBank(110, 74, 150, 0.7),
      step(-94, 1, '#5a9ad0') + step(94, 2, '#c87a4a') + step(0, 0, '#f0a83c'),
      piece('M-190 128Q0 160 190 128L170 240H-170Z', WOOD, line('M-190 142Q0 174 190 142', GILT, 7)),
      folds('M-170 190Q0 214 170 190', WOOD, 4),
    ),
    line(frame, '#bfe8ff', 4),
  );
};
