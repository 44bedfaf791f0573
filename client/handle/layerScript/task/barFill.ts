/** The fill reaches this far beyond the middle of a box that is reached. */
const _progressOffSet = 15;
export const _boxInterval = 112;

/** The length of the bar's fill: it grows evenly from box to box, whatever lies between their thresholds. */
export function barFill(points: number, thresholds: readonly number[], fullLength: number): number {
  const next = thresholds.findIndex(threshold => points < threshold);
  if (next < 0) return thresholds.length > 0 ? fullLength : 0;
  const reachOf = (box: number) => (box < 0 ? 0 : _boxInterval * (box + 1) + _progressOffSet);
  const passed = thresholds[next - 1] ?? 0;
  return reachOf(next - 1) + ((points - passed) / (thresholds[next] - passed)) * (reachOf(next) - reachOf(next - 1));
}
