/** The cities of the march. Their roofs tell whose land they stand in; what the own camp has taken is lit, and flies its flag. */

import { alpha, mix, type Picture } from '@game/assets/art';
import { chip, folds, GILT, gilded, piece, RED, SNOW, WOOD } from '@game/assets/fish/fish/drawings/figures/strokes';
import { at, bothSides, drawing, gem, type Ink, line, oval, shape, times } from '@game/assets/fish/fish/drawings/pen';
import { gate, pennant, roof, wall } from '../../scenery';

const FORT_SIZE = [84, 84] as const;
/**
 * The two colours in which a fort differs from others of its build. The drawings take their walls
 * and roofs from here, so one drawing serves each land, free or taken.
 */
interface Livery {
  stone: string;
  tiles: string;
}

/**
 * Each build stands on y 0 and grows upwards into negative y; `fort` then sets it on the ground.
 * Parts are joined in the order of painting: the side towers come first, so that the main wall
 * covers their inner edges, and roofs follow the walls they rest on.
 */
const BUILDS = {
  /** Where the camp sets out. */
  home: ({ stone, tiles }: Livery): Ink =>
    bothSides(at([25, 0], wall(9, 22, stone), at([0, -22], roof(13, 9, tiles)))) +
    wall(20, 20, stone) +
    gate(6, 10) +
    at([0, -19], roof(25, 13, tiles)) +
    chip('M-11-31V-41H11V-31Z', stone) +
    at([0, -40], roof(17, 12, tiles)),
  // Plainer than the home: the side walls have no roofs, and the middle has one roof in place of
  // two.
  town: ({ stone, tiles }: Livery): Ink =>
    bothSides(at([21, 0], wall(9, 17, stone))) + wall(15, 23, stone) + gate(6, 10) + at([0, -22], roof(23, 14, tiles)),
  /** The last hold before the capital, between two cliffs. */
  pass: ({ stone, tiles }: Livery): Ink =>
    bothSides(chip('M17 2L20-22L27-32L35-16L40 2Z', '#a89a94') + line('M27-30L24-8', '#ffffff88', 3)) +
    wall(19, 20, stone) +
    gate(7, 11) +
    at([0, -20], roof(24, 14, tiles)),
};

/**
 * Follows the keys above, so a new build widens the type by itself. The list in the art and the
 * choice in `buildAt` do not follow, and need the new name as well.
 */
export type Build = keyof typeof BUILDS;

/**
 * A taken fort has the same cream walls and golden roofs in any land; its two pennants keep the
 * land's colour. A free one wears that colour on its roofs, and a mix of it with cream on its
 * walls.
 */
export function fort(build: Build, colour: string, isTaken: boolean): Picture {
  const livery = isTaken
    ? { stone: '#fff2cf', tiles: '#ffb81c' }
    : { stone: mix(colour, '#f4ece2', 0.84), tiles: colour };
  // Painted from back to front: glow, shadow on the ground, then pennants and building at y 23.
  // The plus binds closer than the &&, so both pennants depend on isTaken.
  return drawing(
    FORT_SIZE,
    isTaken && shape(oval(0, 10, 42, 32), { radial: ['#ffffff', '#fff4a0ee 0.65', '#ffe86a00'] }),
    shape(oval(3, 23, 36, 8), '#3a201055'),
    at([0, 23], isTaken && pennant(-28, -14, colour) + pennant(20, -14, colour), BUILDS[build](livery)),
  );
}

/** The old capital, which all of them want. */
export const capital = (): Picture =>
  drawing(
    [190, 160],
    shape(oval(0, 26, 94, 54), { radial: ['#fff3b0', '#ffe27a88 0.55', '#ffe27a00'] }),
    shape(oval(4, 58, 86, 13), '#3a201066'),
    bothSides(
      at([62, 56], wall(19, 40, '#f6ddb0'), gate(5, 12), at([0, -40], roof(26, 17, '#e8a01c'))),
      at([62, 56], chip('M-9-55V-63H9V-55Z', '#ffe9c0'), at([0, -62], roof(16, 12, '#e8a01c'))),
    ),
    piece('M-46 58V8H46V58Z', '#ffe9c0', folds('M-46 24H46', WOOD, 4)),
    times(4, i => chip(`M${-38 + i * 22} 58V10h6V58Z`, RED)),
    at([0, 58], gate(11, 24)),
    at([0, 9], roof(62, 24, '#d23a2a')),
    chip('M-28-13V-29H28V-13Z', '#ffe9c0') + times(5, i => chip(`M${-24 + i * 10.5}-14V-28h5V-14Z`, RED)),
    at([0, -27], roof(42, 22, '#d23a2a')) + gilded('M-12-48L-8-58H8L12-48Z') + gem(0, -62, 7, RED),
    line('M-26-47H26M-36-13H36', GILT, 3) + line('M-40 61H40', SNOW, 3) + line('M-40 64H40', alpha('#7a4a2c', 0.5), 2),
  );
