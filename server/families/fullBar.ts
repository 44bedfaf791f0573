/**
 * Takes a full bar out of what a player has collected, and gives the average stake of it. What has come on top, since
 * nobody stops firing for a full bar, stays for the next one with its stakes.
 */
export function takeFullBar<Measure extends string>(
  bar: Record<Measure | 'stakes', number>,
  measure: Measure,
  full: number,
): number {
  const stake = bar.stakes / bar[measure];
  bar[measure] -= full;
  bar.stakes -= full * stake;
  return Math.round(stake);
}
