/**
 * Takes a full bar out of what a player has collected, and returns the bar's average stake. Players go on firing when a
 * bar is full, so the surplus stays for the next bar, with its stakes.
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
