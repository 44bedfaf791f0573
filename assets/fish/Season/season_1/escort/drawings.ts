/** The road to the capital: hills at sunset, walled cities, and the carts with their horse. */

import { BACKDROP_SIZE, type Picture } from '@game/assets/art';
import {
  around,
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
import { steed, sword } from '@game/assets/fish/fish/drawings/figures/wardrobe';
import {
  at,
  bothSides,
  drawing,
  gem,
  type Ink,
  line,
  oval,
  shape,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

const pine = (x: number, y: number, scale: number, colour: string): Ink =>
  at(
    [x, y, scale],
    rod('M0 0V-20', '#5a3a2a', 7),
    times(3, tier =>
      piece(`M${tier * 9 - 38} ${-12 - tier * 22}L0 ${-62 - tier * 22}L${38 - tier * 9} ${-12 - tier * 22}Z`, colour),
    ),
  );

const cloud = (x: number, y: number, scale: number): Ink =>
  at([x, y, scale], shape('M-70 12Q-84-8-52-10Q-40-34-10-22Q14-42 32-16Q66-20 66 12Z', '#fff2d8aa'));

/** Its lower half lies in the shade, behind the packs. */
export const country = (): Picture =>
  drawing(
    BACKDROP_SIZE,
    shape('M-693-320H693V320H-693Z', ['#ff9a5a', '#ffd08a 0.3', '#7a4a3a']),
    shape(oval(420, -210, 150), { radial: ['#fff6c8', '#fff6c800'] }) + spots('#fff3c0', [420, -210, 44]),
    cloud(-430, -250, 1.3) + cloud(-80, -276, 0.9) + cloud(220, -260, 1.1),
    shape('M-693-120L-520-220L-380-140L-200-236L-20-130L160-214L330-140L520-230L693-130V60H-693Z', [
      '#b878a0',
      '#e8a080',
    ]),
    shape('M-693-90Q-480-190-260-96T180-104T693-120V160H-693Z', ['#8ac060', '#3a8a4a']),
    shape('M-693 10Q-400-70-60-6T693-30V320H-693Z', ['#6ab04a', '#2a6a3a 0.4', '#1c3a2a']),
    shape('M-693 30Q-300 60 60 28T693 40V320H-693Z', ['#6a4028', '#3a2018']),
    line('M-693 32Q-300 62 60 30T693 42', '#ffd08a', 5),
    pine(-620, -40, 1.1, '#2f8a4a') +
      pine(-560, -20, 0.8, '#3a9a50') +
      pine(610, -50, 1.1, '#2f8a4a') +
      pine(556, -20, 0.8, '#3a9a50'),
  );

const tower = (roof: string): Ink =>
  piece('M-22-20H22V-46H-22Z', '#fff0d0', shape('M-7-20V-38Q0-44 7-38V-20Z', '#7a3a2a')) +
  piece('M-42-44Q-26-48-20-66H20Q26-48 42-44Q30-38 20-40H-20Q-30-38-42-44Z', roof, line('M-24-56H24', GILT, 3));

/** The last one is the capital. */
export const city = (isCapital: boolean): Picture =>
  drawing(
    [124, 116],
    at(
      [0, 17, 0.96],
      shape(oval(0, 38, 56, 10), '#2a402a55'),
      bothSides(at([38, 16], piece('M-16 20V-16H16V20Z', '#d8c0a0', line('M-16-18H16', '#fff0d0', 6)))),
      piece(
        'M-34 38V-22H34V38Z',
        '#e8d0a8',
        folds('M-34-4H34M-34 14H34M-12-22V-4M14-4V14', '#a08060'),
        shape('M-13 38V14Q0-2 13 14V38Z', '#5a3020'),
      ),
      tower(isCapital ? '#e8a01c' : '#c8382a'),
      isCapital ? gem(0, -68, 7, RED) : ball(0, -68, 5, GILT),
    ),
  );

/** A stretch of road, 200 long. */
export const leg = (isTravelled: boolean): Picture =>
  drawing(
    [212, 30],
    at(
      [0, 0, 0.95],
      line('M-98 0H98', isTravelled ? '#a85a08' : '#5a4a30', 22),
      line('M-98 0H98', isTravelled ? '#ffe680' : '#b8a078', 15),
      `<g stroke-dasharray="10 12">${line('M-94 0H94', isTravelled ? '#ffffff' : '#8a7450', 3)}</g>`,
    ),
  );

export const flag = (colour: string): Picture =>
  drawing([34, 46], rod('M-10 20V-18', WOOD, 3.4), piece('M-10-20L16-12L-10-2Z', colour), ball(-10, -20, 3, GILT));

/** Without its wheel, heading right. */
export const cart = (colour: string, jewel: string): Picture =>
  drawing(
    [260, 150],
    at(
      [-17, 0],
      at([52, -40, 0.6], steed('#c88a5a', '#5a3020', colour)),
      rod('M-10 20L50 14', WOOD, 6),
      piece('M-84 30V-6H4V30Z', WOOD, folds('M-84 12H4', WOOD)),
      piece('M-92-8C-92-64 12-64 12-8Z', colour, folds('M-66-10Q-62-46-56-50M-40-10V-54M-14-10Q-16-46-22-50', colour)),
      line('M-94-8H14', GILT, 6),
      piece(oval(-40, -26, 17), '#fff6d8') + written('镖', -40, -26, 22, jewel),
      ball(-40, -56, 6, GILT),
    ),
  );

export const wheel = (): Picture =>
  drawing(
    [58, 58],
    piece(oval(0, 0, 26), WOOD) + piece(oval(0, 0, 18), '#f0d8a8'),
    around(6, rod('M0 0V-18', WOOD, 4)),
    ball(0, 0, 6, GILT),
  );

/** The final award's strongbox, shut or open. */
export const strongbox = (isOpen: boolean): Picture =>
  drawing(
    [92, 84],
    isOpen && piece('M-34-2L-28-34H28L34-2Z', '#8a3a1c', line('M-30-18H30', GILT, 5)),
    isOpen && times(5, i => chip(oval(-22 + i * 11, -6 - (i % 2) * 5, 9, 8), GILT)),
    piece('M-36 0H36L32 32H-32Z', '#a8502a', line('M-20 0L-18 32M20 0L18 32', GILT, 6)),
    !isOpen &&
      piece('M-38 2C-38-30 38-30 38 2Z', '#a8502a', line('M-20 2C-20-26-16-22-14-24M20 2C20-26 16-22 14-24', GILT, 6)),
    gilded('M-9-4H9V12L0 18L-9 12Z') + spots('#5a2b00', [0, 5, 3]),
  );

export const token = (): Picture =>
  drawing(
    [96, 96],
    piece('M-24-38H24L30-26V34L0 44L-30 34V-26Z', '#b8382a', line('M-20-30H20L24-22V28L0 36L-24 28V-22Z', GILT, 4)),
    bothSides(at([0, 2, 0.3, 38], sword(SNOW))),
    gem(0, 2, 9, JADE),
    shape(oval(0, -38, 7), 'none', GILT, 4),
    at([0, 42], rod('M0 0V4', SNOW, 3)),
  );
