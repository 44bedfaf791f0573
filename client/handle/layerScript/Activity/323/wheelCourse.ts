/** The cells on the medal wheel. */
export const CELLS = 8;
const SHORTEST_RUN = CELLS / 2;

/**
 * The cells that the highlight visits on its way, the first and the last too. The first draw of a reply makes a lap
 * more, and no run is shorter than half the wheel, except one that ends beyond the wheel's beginning.
 */
export function wheelCourse(from: number, to: number, isFirst: boolean): number[] {
  let end = isFirst ? to + CELLS : to;
  if (end <= from || end - from < SHORTEST_RUN) end += CELLS;
  return Array.from({ length: end - from + 1 }, (_, step) => (from + step) % CELLS);
}
