/** The sun-shooter's bow and its arrows, which point up. As with the pen, y points down. */

import { adjust, type Picture } from '@game/assets/art';
import { chip, flame, gilded, GILT, piece, RED, rod } from '@game/assets/fish/fish/drawings/figures/strokes';
import { at, bothSides, drawing, gem, type Ink, line, shape, times } from '@game/assets/fish/fish/drawings/pen';

/** Its point is 60 above the origin and its nock 60 below. */
export const arrow = (): Ink =>
  rod('M0 58V-38', GILT, 4) + bothSides(chip('M1 56L12 64V44L1 34Z', RED)) + gilded('M0-64L11-34L0-40L-11-34Z');

/** About 190 wide. `pull` draws the string back. */
export const bow = (pull = 22): Ink =>
  line(`M-86 14L0 ${pull}L86 14`, '#7a3b00', 4) +
  line(`M-86 14L0 ${pull}L86 14`, '#fff6c8', 2) +
  bothSides(
    flame(48, -32, 0.5, 38) + flame(68, -14, 0.42, 56),
    piece(
      'M0-34C34-44 62-30 72 0C76 10 84 10 92 2C98 20 70 30 62 8C54-16 30-22 0-18Z',
      RED,
      line('M0-26C34-34 58-22 67 4', GILT, 3),
    ),
    gem(91, 5, 5, '#35c8ff'),
  ) +
  gilded('M-16-38H16L19-26L16-14H-16L-19-26Z');

/** With an arrow more for each barrel level. */
export const drawnBow = (level: number): Picture =>
  adjust(
    drawing(
      [200, 150],
      at([0, 4], bow(58)),
      times(level + 1, i => at([0, 56, 1, (i - level / 2) * 13], at([0, -60], arrow()))),
    ),
    { shadow: 2 },
  );

export function arrows(level: number): Picture {
  const trail = shape('M-9-30H9L0 70Z', ['#fff3a0', '#ff8a1c99', '#ff4a1c00']);
  return adjust(
    drawing(
      [84, 150],
      times(level + 1, i => at([(i - level / 2) * 20, 24, 0.72], trail, arrow())),
    ),
    { glow: '#ffb02e' },
  );
}
