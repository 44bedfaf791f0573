/** The inn below the ridge, where three bowls are said to be enough. */

import { lantern } from '../../praysGift/drawings';
import { BACKDROP_SIZE, type Picture } from '@game/assets/art';
import {
  ball,
  chip,
  folds,
  gilded,
  GILT,
  JADE,
  piece,
  RED,
  rod,
  SNOW,
  WOOD,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  gem,
  glints,
  type Ink,
  line,
  oval,
  shape,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * The pole stands left of a swallow-tailed cloth. Its text has exactly five characters, one for
 * each pass of the loop; they are set 40 apart from y -136 down to 24, which keeps them between
 * the cloth's top at -160 and its bottom at 50.
 */
const flag = (): Ink =>
  rod('M0-170V60', WOOD, 7) +
  piece('M4-160H104L92-50L104 50Q54 40 4 50Z', '#f5e0b0', line('M100-160L88-50L100 50', RED, 8)) +
  times(5, i => written('三碗不过冈'[i], 50, -136 + i * 40, 36, '#8a2018'));

/**
 * Painted from back to front, so the order of the pieces is what layers them. The twelve wall
 * beams step by 126 from -693 and the last lands on 693, exactly the two edges of the backdrop.
 * The flag's pole at x 448 stays clear of the window, which ends at 420.
 */
export const inn = (): Picture =>
  drawing(
    BACKDROP_SIZE,
    shape('M-693-320H693V320H-693Z', ['#5a3018', '#8a5028 0.5', '#4a2410']),
    times(12, i => line(`M${-693 + i * 126}-320V180`, '#2a120866', 5)),
    piece(
      'M120-230H420V-30H120Z',
      '#1c2c6a',
      spots('#fff6c8', [350, -170, 34]),
      shape('M120-60L200-130L270-80L340-120L420-60V-30H120Z', '#0c1840'),
    ),
    line('M120-230H420V-30H120ZM270-230V-30M120-130H420', '#6a3a1c', 10),
    piece('M-693 150H693V200H-693Z', '#b8703a', line('M-693 154H693', '#ffd08a', 6)),
    shape('M-693 200H693V320H-693Z', ['#7a4020', '#4a2410']),
    times(11, i => line(`M${-640 + i * 128} 200V320`, '#2a120855', 5)),
    at([448, -40], flag()),
    lantern(40, -210) + lantern(-400, -224),
  );

/**
 * The paper label runs from y -10 to 44, and the name is centred at 17, its middle. At size 40 on
 * a label 60 wide there is room for one character; a longer name would spill over the jar.
 */
export const jar = (name: string, colour: string): Picture =>
  drawing(
    [150, 180],
    shape(oval(0, 78, 58, 10), '#1a080055'),
    piece(
      'M-22-46H22C66-34 70 40 44 78H-44C-70 40-66-34-22-46Z',
      colour,
      shape('M-30-10H30V44H-30Z', '#fff3d0'),
      line('M-30-10H30V44H-30Z', '#8a2018', 4),
    ),
    written(name, 0, 17, 40, '#8a2018'),
    piece('M-30-62Q0-78 30-62L34-44Q0-34-34-44Z', RED, folds('M-14-66L-16-42M14-66L16-42', RED)),
    rod('M-26-46Q0-38 26-46', GILT, 5) + ball(0, -72, 7, GILT),
    glints([-34, -24, 9]),
  );

/** Full, heading right. */
export const bowl = (): Picture =>
  drawing(
    [170, 120],
    piece('M-66-18H66Q60 46 20 48H-20Q-60 46-66-18Z', '#e8e0d0', line('M-58 8Q0 26 58 8', '#3a6ac8', 6)),
    piece(oval(0, -18, 66, 15), '#ffcf6a', shape(oval(-14, -20, 26, 4), '#ffffff88')),
    chip('M-22 46H22V54H-22Z', SNOW),
  );

/**
 * Nine drops in an arch, with a stroke of spray mirrored on both sides.
 */
export const splash = (): Picture =>
  drawing(
    [200, 160],
    times(9, i => {
      // Dividing by 10 while i + 1 runs from 1 to 9 gives 18 to 162 degrees, so no drop lies flat
      // at either end.
      const angle = (Math.PI * (i + 1)) / 10;
      // The minus signs start the arch at the left and lift it, since y grows downwards. For i = 4
      // the angle is 90 degrees: the drop sits at (0, -56) with radius 9. Radii repeat as 6, 9,
      // 12.
      return ball(-86 * Math.cos(angle), 40 - 96 * Math.sin(angle), 6 + (i % 3) * 3, '#ffd86a');
    }),
    bothSides(line('M16 30Q30-20 56-40', '#fff3c0', 5)),
  );

/**
 * The two bulbs overlap between y -6 and 1, and the red cord at y 1 is drawn after them to cover
 * the seam.
 */
export const gourd = (): Picture =>
  drawing(
    [96, 96],
    piece(oval(0, 18, 27, 24), '#e8902a') + piece(oval(0, -16, 18, 17), '#e8902a'),
    rod('M-14 1H14', RED, 5) + gilded('M-6-42H6V-30H-6Z'),
    gem(0, 20, 9, JADE),
    glints([-12, -22, 6]),
  );
