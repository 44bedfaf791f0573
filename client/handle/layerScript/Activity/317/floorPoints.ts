/** Cut off after two decimals. */
export const floorPoints = (points: number): number => Math.floor(100 * points) / 100;
