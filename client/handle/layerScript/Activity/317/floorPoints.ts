import { roundFun } from '@game/client/util/math/amounts';

/** Cut off after two decimals. A sum such as 1.13 is a trifle less in binary, and must not lose its last one. */
export const floorPoints = (points: number): number => Math.floor(roundFun(100 * points, 4)) / 100;
