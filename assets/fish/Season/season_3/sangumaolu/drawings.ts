/** The snowy way up to the thatched cottage. */

import { BACKDROP_SIZE, type Picture } from '@game/assets/art';
import {
  blossom,
  chip,
  folds,
  gilded,
  GILT,
  piece,
  RED,
  rod,
  SNOW,
  WOOD,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { at, bothSides, drawing, type Ink, line, oval, shape, spots, times } from '@game/assets/fish/fish/drawings/pen';

const plumTree = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    rod('M0 90Q-14 20 6-30Q20-60 60-80M2-10Q-30-40-64-44M4-34Q10-74-14-104', '#5a3a4a', 10),
    times(11, i =>
      blossom(
        [60, 36, -64, -40, -14, 6, 20, -26, 46, -52, 0][i],
        [-80, -62, -44, -56, -104, -78, -40, -34, -96, -28, -56][i],
        12,
        '#ff7aa0',
      ),
    ),
  );

const cottage = (): Ink =>
  piece('M-78 50V-14H78V50Z', '#e8d0a0', folds('M-40-14V50M40-14V50', WOOD), shape('M-20 50V4H20V50Z', '#7a4a2a')) +
  piece(
    'M-112-8Q-70-84-50-92H50Q70-84 112-8Q0 14-112-8Z',
    '#c8923a',
    folds('M-70-14L-44-84M-30-8L-20-90M10-6L8-90M50-10L36-86', '#8a5a1c'),
  ) +
  line('M-60-72Q0-100 60-72', SNOW, 14) +
  piece('M-32-54H32V-22H-32Z', '#fff0c8') +
  written('茅庐', 0, -38, 25, '#5a3018');

export const valley = (): Picture =>
  drawing(
    BACKDROP_SIZE,
    shape('M-693-320H693V320H-693Z', ['#b8d8f8', '#e8f0ff 0.4', '#c0d4f0']),
    shape('M-693-130L-520-260L-380-160L-200-280L-30-150L140-260L300-160L480-290L693-150V0H-693Z', [
      '#ffffff',
      '#a8c0e0',
    ]),
    shape('M-693-110Q-300-190 0-120T693-130V320H-693Z', ['#f8fcff', '#d0e0f8']),
    shape('M-693 60Q-260 0 80 70T693 50V320H-693Z', ['#ffffff', '#c0d4f0']),
    plumTree(-630, -80, 1) + plumTree(640, 60, 1.1) + plumTree(-650, 220, 0.8),
    at([258, -140, 0.86], cottage()),
    times(50, i => spots('#ffffff', [((i * 337) % 1386) - 693, ((i * 211) % 640) - 320, 2 + (i % 3)])),
  );

const slab = (top: string, side: string, mark: Ink = ''): Picture =>
  drawing(
    [96, 74],
    shape(oval(0, 20, 44, 13), '#3a4a7a33'),
    piece('M-42 0V12Q0 36 42 12V0Z', side),
    piece(oval(0, 0, 42, 21), top, mark),
  );

export const stone = (): Picture => slab('#d8e4f4', '#8a9ac0', line(oval(0, 0, 28, 13), '#ffffff', 3));
export const goldStone = (): Picture => slab('#ffe08a', '#d8902a', line(oval(0, 0, 28, 13), '#fffbe0', 3));

export const card = (): Picture =>
  drawing(
    [96, 96],
    piece('M-30-40H30V40H-30Z', RED, line('M-22-32H22V32H-22Z', GILT, 3)),
    written('拜', 0, -10, 30, '#ffe9a0'),
    written('帖', 0, 18, 26, '#ffe9a0'),
  );

/** The gift of the day. */
export const scroll = (): Picture =>
  drawing(
    [110, 110],
    piece('M-34-34H34V34H-34Z', '#fff6e0', blossom(0, 0, 20, '#ff7aa0')),
    gilded('M-44-44H44V-32H-44Z') + gilded('M-44 32H44V44H-44Z'),
    bothSides(chip(oval(48, -38, 6), RED), chip(oval(48, 38, 6), RED)),
  );
