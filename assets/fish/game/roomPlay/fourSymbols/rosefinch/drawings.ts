/*
 * Draws the rose finch event's pictures from strokes placed round a centre at 0, 0, with y growing
 * downwards. Parts are painted in the order given, so later ones cover earlier ones. Repeated
 * parts are placed by arithmetic on their index and not by chance, so a picture comes out the same
 * each time: spark 1 of the volcano lands at 389 - 693 = -304 across and 157 - 320 = -163 down.
 * The remainders keep the sparks' centres inside the 1386 by 640 backdrop.
 */
import type { Picture } from '@game/assets/art';
import {
  ball,
  bolt,
  flame,
  folds,
  gilded,
  GILT,
  piece,
  RED,
  rod,
  spiky,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  gem,
  glints,
  line,
  oval,
  shape,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';
import { BACKDROP_SIZE } from '@game/assets/theme/tokens';
import { front } from '@game/assets/fish/activity/kit/place';

/**
 * Size shared by the three item pictures, which leaves 42 units on either side of the centre.
 */
const ICON = [84, 84] as const;
const BASALT = '#4a1c2c';

/**
 * The feather is drawn upright and then turned by 36 degrees as a whole, quill and gem included.
 * Upright it runs from -48 to 46, taller than the 84 unit tile; turned, the quill's end lies at
 * about 46 × cos 36° = 37.
 */
export const fireFeather = (): Picture =>
  drawing(
    ICON,
    at(
      [0, 0, 1, 36],
      piece(
        'M0 32C-26 14-24-10-14-22L-11-12C-12-30-2-40 4-48C6-34 16-30 14-12L20-20C26 0 20 18 0 32Z',
        '#ff5a1c',
        shape('M0 26C-14 10-10-12 2-28C12-10 12 10 0 26Z', '#ffd21f'),
      ),
      rod('M0 46V0', '#fff3c0', 2.4) + gem(1, -6, 6, '#35d8c8'),
    ),
  );

/**
 * Just the right half of the golden cradle is outlined, closing along x = 0, so that the mirrored
 * half meets it without a gap. It follows the pearl in order to lie over its lower edge.
 */
export const soulPearl = (): Picture =>
  drawing(
    ICON,
    piece(oval(0, -4, 30), '#28b8e8', line('M-16 8C-26-16 4-28 12-12C16 2-4 6-4-6', '#ffffffbb', 5)),
    bothSides(gilded('M0 38H22Q40 16 32-4Q28 20 14 24Q10 14 0 18Z')),
    glints([20, -28, 10]),
  );

/**
 * The fuse goes first and the tilted cap after the body, so that the cap hides the fuse's foot at
 * 12, -18. The second flame comes last to burn on the front of the shell.
 */
export const godBomb = (): Picture =>
  drawing(
    ICON,
    rod('M12-18Q18-30 26-26', '#e8c890', 3) + flame(28, -26, 0.38),
    piece(oval(-4, 10, 30), '#b8182c', line('M-36 0Q-4-14 28 0M-34 24Q-4 38 26 24', GILT, 4)),
    at([9, -16, 1, 28], gilded('M-9-6H9V5H-9Z')),
    flame(-4, 16, 0.48, 0, '#ff9a1c'),
  );

/** It falls towards its lower left corner, where its stone is. */
export const meteorite = (): Picture =>
  drawing(
    [200, 200],
    at(
      [7, -7, 0.94],
      flame(-44, 44, 4, 45),
      piece(oval(-52, 52, 28), BASALT, spots('#ff7a1c', [-60, 44, 6], [-42, 58, 8], [-58, 66, 4])),
    ),
  );

/** The ring of fire in which the thunder is forged. */
export const forgeRing = (): Picture =>
  drawing(
    [240, 240],
    times(14, i => at([0, 0, 1, (360 * i) / 14], flame(0, -84, 0.85))),
    gilded(spiky(24, 90, 82)),
    piece(oval(0, 0, 74), '#6a1020', shape(oval(0, 0, 74), { radial: ['#fffbe0', '#ffe680 0.6', '#ff8a1c'] })),
    bothSides(bolt(54, 0, 0.4, 0, RED)),
  );

/** Blocks of basalt over which the fire runs. */
export const lavaEdge = () =>
  front(
    {
      panels: [BASALT, '#5a2434'],
      marks: [line('M-12-10L-2 2L-8 14M-2 2L12 8', '#ff8a2c', 3.4), flame(0, 16, 0.5)],
      hanging: [
        shape('M-25-2H25V4Q18 24 12 8Q4-2-2 12Q-8 30-14 10Q-18 2-25 6Z', ['#ffe680', '#ff8a1c', '#e83a1c'], '#6a0a14'),
      ],
      lifts: [0, 14, 5],
      posts: [flame(0, 6, 0.9), ''],
    },
    [drawing([60, 80], flame(0, 36, 1)), 74, 56],
  );

/** Basalt peaks above a lake of fire. */
export const volcano = (): Picture =>
  drawing(
    BACKDROP_SIZE,
    shape('M-693-320H693V320H-693Z', ['#2c0818', '#8a1420 0.45', '#f0601c 0.85', '#ffc83a']),
    shape(oval(-400, 60, 330), { radial: ['#ffc83a99', '#ff6a1c00'] }),
    shape('M-693 20L-560-40L-330 10L-150 150L60 40L300 130L480-60L693 90V320H-693Z', ['#5a1428', '#c8381c']),
    bothSides(
      piece(
        'M700-120L640-40L650 60L580 150L590 230L470 290L420 330H700Z',
        BASALT,
        folds('M680-20L670 90L620 170L630 280', '#ff7a1c', 5),
      ),
    ),
    times(16, i => flame(-660 + i * 88, 326, 1.6 + (i % 3) * 0.5, (i % 5) * 6 - 12, RED)),
    times(44, i => at([((i * 389) % 1386) - 693, ((i * 157) % 600) - 320], ball(0, 0, 1.6 + (i % 3), '#ffc83a'))),
  );
