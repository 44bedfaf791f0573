/** The dragon king's palace on the sea floor. */

import type { Picture, Size } from '@game/assets/art';
import { gilded } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  gem,
  glints,
  GOLD,
  type Ink,
  limb,
  line,
  oval,
  shape,
  solid,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * Dark at both sides and bright in the middle, which makes the pillar look round.
 */
const LACQUER = { across: ['#9c1620', '#ee4a3c', '#9c1620'] };

/**
 * Reaches from -330 to 330, 10 past the backdrop at both ends, so no end shows. The six bands
 * start at -250 and follow every 110, and each sweeps from one `width` left of the axis to one
 * right of it.
 */
const pillar = (x: number, width: number): Ink =>
  at(
    [x, 0],
    solid(
      `M${-width / 2}-330h${width}V330h${-width}Z`,
      LACQUER,
      '#4a0810',
      times(6, i => limb(`M${-width} ${i * 110 - 250}q${width} 44 ${2 * width} -44`, '#ffc21a', GOLD.edge, 9)),
    ),
    solid(`M${-width * 0.7} 330v-44q${width * 0.7}-26 ${width * 1.4} 0v44Z`, ['#d8fff4', '#4fae9e'], '#0c443e'),
  );

/**
 * `width` is half the span from tip to tip, and `y` is the height of the eaves. The 41 ribs fan
 * out from the ridge: at 800 the outermost runs from 20 * 0.036 * 800 = 576 at the top to 736 at
 * the eaves.
 */
const roof = (width: number, y: number): Ink =>
  solid(
    `M${-width * 0.72} ${y - 74}H${width * 0.72}Q${width * 0.82} ${y - 20} ${width} ${y - 42}Q${width * 0.96} ${y} ${width * 0.84} ${y}H${-width * 0.84}Q${-width * 0.96} ${y} ${-width} ${y - 42}Q${-width * 0.82} ${y - 20} ${-width * 0.72} ${y - 74}Z`,
    ['#2fc0a8', '#0f6a6c'],
    '#06363c',
    line(
      times(41, i => `M${(i - 20) * width * 0.036} ${y - 74}L${(i - 20) * width * 0.046} ${y}`),
      '#06363c66',
      3,
    ),
    line(`M${-width} ${y - 3}H${width}`, '#ffc21a', 9),
  );

/**
 * Rooted at 330, below the picture's lower edge at 320, so the foot of the stem is cut off.
 */
const coral = (x: number, colour: string): Ink =>
  at([x, 330], limb('M0 0V-70M0-30Q-34-40-36-84M0-44Q30-56 30-100M-20-42L-56-50M22-62L54-70', colour, '#5a1440', 11));

/**
 * Painted from the water at the back to the bubbles in front. The shapes keep to fixed
 * coordinates, 693 to each side and 320 up and down, whatever `size` is. Remainders spread the
 * bubbles evenly but the same on each run: bubble 1 lies at 263 - 670 = -407, 151 - 210 = -59,
 * with radius 7.
 */
export const palace = (size: Size): Picture =>
  drawing(
    size,
    shape('M-693-320H693V320H-693Z', ['#1fa6b8', '#0b5c84', '#07264e']),
    times(7, i => shape(`M${i * 210 - 700}-320h70l150 640h-130Z`, ['#ffffff22', '#ffffff00'])),
    shape('M-693 320L-520 210H520L693 320Z', ['#1c8a8c', '#0a3f56']),
    line(times(9, i => `M${i * 130 - 520} 210L${i * 173 - 693} 320`) + 'M-600 260H600', '#7fe8dc33'),
    bothSides(pillar(612, 64), coral(672, '#ffa53a')),
    coral(540, '#ff7aa8'),
    roof(800, -268),
    times(22, i => line(oval(((i * 263) % 1340) - 670, ((i * 151) % 480) - 210, 4 + (i % 4) * 3), '#ffffff55', 1.6)),
  );

/** The left wing of the palace's gate. */
export const gate = (): Picture =>
  drawing(
    [694, 640],
    shape('M-347-320H347V320H-347Z', ['#e0382e', '#8a1214'], '#4a0810', 6),
    line('M-310-284H318V284H-310Z', '#ffc21a', 9),
    times(30, i => gem((i % 6) * 84 - 250, Math.floor(i / 6) * 112 - 224, 15, '#ffc21a')),
    gilded('M347-110A110 110 0 0 0 347 110Z', line('M347-88A88 88 0 0 0 347 88', GOLD.edge, 3)),
    limb(oval(300, 34, 30), '#ffe680', GOLD.edge, 8),
    gem(300, 2, 14, '#2fc0a8'),
  );

/**
 * The shell is one half mirrored, and the pearl is drawn after it so that it rests on top.
 */
export const pearl = (): Picture =>
  drawing(
    [96, 96],
    at([0, 20], bothSides(gilded('M0 22Q40 22 46-14Q32-6 26-16Q16-4 0-10Z'))),
    shape(oval(0, -8, 30), { radial: ['#ffffff', '#d8f6ff', '#6fc8f0'] }, '#1c5a90'),
    spots('#ffffff', [-10, -19, 7]),
    glints([30, -34, 10], [-36, -12, 6]),
  );
