import { VISIT_CELLS } from '@game/common/data/threeVisits';
import type { Pair } from '@game/engine';

export const look = 'fish/Season/season_3/sangumaolu';

const [PER_ROW, STEP_X, STEP_Y] = [8, 98, 142];

/** The way winds up to the cottage: eight cells to a row, and one between two rows. */
export const cells: readonly Pair[] = Array.from({ length: VISIT_CELLS }, (_, position) => {
  const [row, place] = [Math.floor(position / (PER_ROW + 1)), position % (PER_ROW + 1)];
  const isBend = place === PER_ROW;
  const column = row % 2 ? PER_ROW - 1 - Math.min(place, PER_ROW - 1) : Math.min(place, PER_ROW - 1);
  const bend = isBend ? (row % 2 ? -34 : 34) : 0;
  return [-462 + column * STEP_X + bend, -182 + row * STEP_Y + (isBend ? STEP_Y / 2 : 0)];
});
