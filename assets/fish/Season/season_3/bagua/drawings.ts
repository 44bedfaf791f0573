/** The strategist's stone maze by starlight, with its wheels of trigrams. */

import { BACKDROP_SIZE, mix, type Picture } from '@game/assets/art';
import { dragonHead } from '@game/assets/fish/fish/drawings/figures/dragons';
import { yinYang } from '@game/assets/fish/fish/drawings/figures/kingdoms';
import { around, ball, gilded, GILT, piece, RED, SNOW } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  gem,
  type Ink,
  line,
  moved,
  oval,
  shape,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';
import { SEGMENTS } from './parts/look';

/** Three lines above the origin, whole or broken. */
const trigram = (bits: number, y: number, width: number, colour: string, thickness = 4): Ink =>
  times(3, row => {
    // Row 0 is the lowest line, and each further row rises by twice the thickness: at the default
    // 4 the rows lie at y, y - 8 and y - 16. The local "at" is a height and hides the imported
    // function of that name.
    const [half, at] = [width / 2, y - row * thickness * 2];
    // A set bit breaks its line, leaving 6 units open in the middle. Bits 5, binary 101, gives
    // broken lines at the bottom and top and a whole one between them; 0 gives three whole lines.
    return line(
      (bits >> row) & 1 ? `M${-half} ${at}H-3M3 ${at}H${half}` : `M${-half} ${at}H${half}`,
      colour,
      thickness,
    );
  });

/**
 * A standing slab with its trigram cut near the middle. The slab's foot is 90 units below the
 * given point, before scaling.
 */
const stone = (x: number, y: number, scale: number, bits: number): Ink =>
  at(
    [x, y, scale],
    piece('M-40 90L-34-60Q0-92 34-60L40 90Z', '#6a78a8'),
    at([0, -6], trigram(bits, 0, 40, '#9ff0ff', 6)),
  );

/**
 * The stars only look random: multiplying and taking remainders gives the same sky on each
 * drawing. Star 1 falls at (-362, -147) with radius 2, and each seventh star, from the first, is
 * yellowish. The eight faint trigrams lie between the rings of radius 270 and 330, 45 degrees
 * apart. The ground is drawn after them and hides the lower part of the rings, and the stones come
 * last to stand on it.
 */
export const maze = (): Picture =>
  drawing(
    BACKDROP_SIZE,
    shape('M-693-320H693V320H-693Z', ['#0c1244', '#2a3a8a 0.55', '#1a2458']),
    times(60, i =>
      spots(i % 7 ? '#ffffffcc' : '#ffe9a0', [((i * 331) % 1386) - 693, ((i * 173) % 380) - 320, 1 + (i % 3)]),
    ),
    shape(oval(0, 20, 420), { radial: ['#7fe6ff55', '#7fe6ff00'] }),
    line(oval(0, 20, 330), '#9ff0ff44', 3) + line(oval(0, 20, 270), '#9ff0ff33', 2),
    at(
      [0, 20],
      times(8, i => moved(`rotate(${i * 45})`, trigram(i, -290, 70, '#9ff0ff55', 8))),
    ),
    shape('M-693 190Q-300 130 0 170T693 180V320H-693Z', ['#3a4a8a', '#141c4a']),
    bothSides(stone(620, 130, 1.3, 5), stone(500, 190, 0.9, 2)),
    stone(-360, 230, 0.7, 6) + stone(370, 236, 0.7, 1),
  );

/** Five segments, the first upright. */
export const wheel = (colour: string): Picture => {
  // Half of one segment's angle: with five segments, 36 degrees.
  const [r, half] = [146, Math.PI / SEGMENTS];
  // The right-hand corner of the upright segment, about (86, -118). Its mirror image at -x is the
  // left-hand corner.
  const edge = [r * Math.sin(half), -r * Math.cos(half)];
  // A pie slice from the centre to the left corner, along the rim to the right corner and back.
  // The arc flags 0 and 1 pick the shorter way, clockwise, which holds as long as a slice is less
  // than half a turn.
  const segment = (fill: string) =>
    shape(
      `M0 0L${-edge[0]} ${edge[1]}A${r} ${r} 0 0 1 ${edge[0]} ${edge[1]}Z`,
      [mix(fill, '#fff', 0.35), fill],
      '#1a1440',
      2.5,
    );
  // Slices alternate between a mix with white and one with dark blue. As five is odd, slices 0 and
  // 4 are both even and lie side by side, so slice 4 gets a different weight to stay distinct from
  // its neighbour. Each slice carries trigram i + 1, turned together with it in steps of 72
  // degrees.
  return drawing(
    [330, 330],
    gilded(oval(0, 0, 160)),
    times(SEGMENTS, i =>
      moved(
        `rotate(${(360 * i) / SEGMENTS})`,
        segment(mix(colour, i % 2 ? '#fff' : '#1a1440', i === 4 ? 0.22 : 0.1)),
        trigram(i + 1, -52, 28, '#ffffff99', 4),
      ),
    ),
    line(oval(0, 0, 148), '#fff3a0', 4),
    around(10, ball(0, -154, 5, SNOW)),
  );
};

/**
 * Covers the point where the segments meet. The screen places it beside the wheel and not inside
 * it, so it stays still while the wheel turns.
 */
export const hub = (): Picture => drawing([90, 90], gilded(oval(0, 0, 38)), yinYang(29));
/**
 * Points down. Placed 158 above the wheel's centre, its tip reaches in to 130, past the rim and
 * into the segment at the top.
 */
export const pointer = (): Picture => drawing([60, 70], gilded('M-22-26H22L0 28Z'), gem(0, -12, 9, RED));
/** Turns behind the wheels while one of them spins. */
export const ring = (): Picture =>
  drawing(
    [620, 620],
    line(oval(0, 0, 296), '#9ff0ff', 5) + line(oval(0, 0, 216), '#9ff0ff', 4),
    times(8, i => moved(`rotate(${i * 45})`, trigram(i, -236, 76, '#c8f8ff', 10))),
  );
/**
 * The trigrams' lines lie 29 to about 39 units from the centre, outside the yin-yang and inside
 * the disc's edge at 44.
 */
export const token = (): Picture =>
  drawing(
    [96, 96],
    piece(oval(0, 0, 44), '#3a4a9a'),
    times(8, i => moved(`rotate(${i * 45})`, trigram(i, -29, 16, '#ffe680', 2.4))),
    yinYang(22),
  );
export const dragon = (): Picture => drawing([220, 200], at([0, 12, 0.8], dragonHead()));
/**
 * A wide panel for behind the three wheels, tinted with its set's colour. The gilt line follows
 * the outline 12 units further in at the sides and 10 at the top and bottom.
 */
export const frame = (colour: string): Picture =>
  drawing(
    [980, 340],
    piece(
      'M-466-160H466Q484-160 484-142V142Q484 160 466 160H-466Q-484 160-484 142V-142Q-484-160-466-160Z',
      mix(colour, '#0c1244', 0.72),
    ),
    line('M-456-150H456Q472-150 472-134V134Q472 150 456 150H-456Q-472 150-472 134V-134Q-472-150-456-150Z', GILT, 4),
  );
