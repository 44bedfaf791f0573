/** The temple hall with its great burner, and the incense that is lit there. */

import { BACKDROP_SIZE, type Picture } from '@game/assets/art';
import {
  blossom,
  folds,
  gilded,
  GILT,
  JADE,
  piece,
  RED,
  rod,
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
  moved,
  oval,
  shape,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * The halo goes under the body so that it shows just around it, and the gilded caps come later to
 * cover the end of the cord and the rims of the paper. In `hall` the cord's top is at -190 - 70 =
 * -260, still within the blue valance, so the lantern seems to hang from it.
 */
export const lantern = (x: number, y: number): Ink =>
  at(
    [x, y],
    line('M0-70V-34', GILT, 3),
    shape(oval(0, 0, 70), { radial: ['#ffb84a88', '#ffb84a00'] }),
    piece(oval(0, 0, 30, 34), '#ff5a3c', folds('M-14-30Q-22 0-14 30M14-30Q22 0 14 30M0-34V34', '#ff5a3c')),
    gilded('M-14-38H14V-30H-14Z') + gilded('M-14 30H14V38H-14Z') + line('M0 38V60', RED, 6),
  );

/**
 * Moved sideways only, so its heights are those of the hall itself. The shaft stops at 300, and
 * the gilded base from 276 to 320 hides its end.
 */
const pillar = (x: number): Ink =>
  at(
    [x, 0],
    piece('M-30-320H30V300H-30Z', '#b8282a', line('M-16-320V300', '#ffffff33', 8)),
    gilded('M-38-250H38V-226H-38Z') + gilded('M-42 276H42V320H-42Z'),
  );

/**
 * Painted from back to front. The wall's lines run down to 200 and the floor, which starts at 180,
 * covers their ends. The floor's lines spread from steps of 90 at the back to 220 at the front,
 * which gives the depth: the line next to the middle goes from x 90 to x 220, and the outermost
 * ones run out of the picture. The pillars and lanterns come after the valance and so stand in
 * front of it.
 */
export const hall = (): Picture =>
  drawing(
    BACKDROP_SIZE,
    shape('M-693-320H693V320H-693Z', ['#4a1420', '#8a2a2a 0.5', '#5a1c1c']),
    times(14, i => line(`M${-693 + i * 106}-320V200`, '#2a081044', 5)),
    shape('M-693 180H693V320H-693Z', ['#a85a30', '#5a2814']),
    times(9, i => line(`M${(i - 4) * 90} 180L${(i - 4) * 220} 320`, '#4a200e66', 4)),
    shape(oval(0, -60, 300, 230), { radial: ['#ffd06a66', '#ffd06a00'] }),
    piece('M-693-320H693V-262Q0-232-693-262Z', '#2a5a8a', line('M-693-266Q0-236 693-266', GILT, 10)),
    times(11, i => at([(i - 5) * 126, -284], blossom(0, 0, 16, '#ffb03a'))),
    bothSides(pillar(600), pillar(272)),
    bothSides(lantern(430, -190)),
  );

/** The bronze burner with its three sticks. */
export const burner = (): Picture =>
  drawing(
    [210, 230],
    times(3, i =>
      moved(
        `rotate(${(i - 1) * 9} 0 20)`,
        rod(`M${(i - 1) * 16} 20V-62`, '#e8443a', 6),
        spots('#fff0a0', [(i - 1) * 16, -66, 5]),
        line(`M${(i - 1) * 16}-74q-12-14 0-26`, '#ffffffaa', 4),
      ),
    ),
    bothSides(rod('M66 0Q104-10 94-46', GILT, 11)),
    bothSides(piece('M34 74H58L52 104H40Z', '#c8862a')),
    piece('M-78 0H78Q84 78 0 82Q-84 78-78 0Z', '#d8962a', folds('M-66 24Q0 40 66 24', '#d8962a', 4)),
    gilded('M-88-12H88Q92 2 78 8H-78Q-92 2-88-12Z'),
    piece(oval(0, 42, 22), RED) + written('福', 0, 42, 28, '#ffe680'),
    bothSides(gem(50, 40, 7, JADE)),
    glints([-70, -20, 10], [72, 20, 8]),
  );

/**
 * The same stick is drawn three times, turned by -14, 0 and 14 degrees around its foot at (0, 40),
 * so the ember and smoke turn with it and the sticks fan out from one point. The band is painted
 * last to tie them together. `burner` uses the same method but also sets its sticks 16 apart.
 */
export const incense = (): Picture =>
  drawing(
    [96, 96],
    times(3, i =>
      moved(
        `rotate(${(i - 1) * 14} 0 40)`,
        rod('M0 40V-18', '#e8443a', 6),
        spots('#fff0a0', [0, -21, 4.4]),
        line('M0-28q-8-8 0-14', '#ffffff', 3),
      ),
    ),
    piece('M-18 12H18V30H-18Z', '#ffd24a', line('M-18 21H18', RED, 4)),
  );

/**
 * Each pair is a ground and its rim, in the order of the kinds; `cards` keeps that order and
 * `art.ts` names the pictures by it. The rim must be a six-digit colour, because `cards` appends
 * an opacity to it: `#c8d4e8` becomes `#c8d4e8aa` at the middle of the glow and `#c8d4e800` at its
 * edge.
 */
const GROUNDS = [
  ['#6a7a9a', '#c8d4e8'],
  ['#3a8ac8', '#bfe9ff'],
  ['#e8902a', '#fff0a0'],
];

/** The cards of the heroes, by the kind. */
export const cards = (): Picture[] =>
  GROUNDS.map(([ground, rim]) =>
    drawing(
      [166, 216],
      piece('M-72-100H72Q80-100 80-92V92Q80 100 72 100H-72Q-80 100-80 92V-92Q-80-100-72-100Z', ground),
      shape(oval(0, -10, 74, 84), { radial: [`${rim}aa`, `${rim}00`] }),
      line('M-66-92H66Q72-92 72-86V86Q72 92 66 92H-66Q-72 92-72 86V-86Q-72-92-66-92Z', rim, 4),
    ),
  );

/**
 * The lettering has a fixed size of 34 on a tag 68 wide, which suits the single character that
 * `art.ts` passes. The ring comes last, unfilled and centred just above the tag's top edge at -36,
 * so it looks threaded through the wood.
 */
export const token = (name: string): Picture =>
  drawing(
    [96, 96],
    piece('M-26-36H26L34-24V28L0 44L-34 28V-24Z', WOOD, line('M-22-30H22L28-20V24L0 36L-28 24V-20Z', GILT, 4)),
    written(name, 0, 0, 34, '#fff0b8'),
    shape(oval(0, -37, 6), 'none', GILT, 4),
  );
