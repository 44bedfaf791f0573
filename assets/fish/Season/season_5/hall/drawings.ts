import type { Picture } from '@game/assets/art';
import { ball, folds, GILT, piece, rod, WOOD, written } from '@game/assets/fish/fish/drawings/figures/strokes';
import { at, drawing, line } from '@game/assets/fish/fish/drawings/pen';

/** A side's war banner. */
export const banner = (colour: string, name: string): Picture =>
  drawing(
    [210, 300],
    at(
      [0, 0, 0.95],
      rod('M-96-126H96', WOOD, 9) + ball(-98, -126, 9, GILT) + ball(98, -126, 9, GILT),
      piece(
        'M-84-122H84V92L42 132L0 96L-42 132L-84 92Z',
        colour,
        line('M-72-122V88L-42 114L0 80L42 114L72 88V-122', GILT, 6),
        folds('M-36-118V70M36-118V70', colour, 4),
      ),
      written(name, 0, -24, 66, '#fff6d8'),
    ),
  );
