/*
 * Makes a prefab for each listed type; the posters' module is imported inside the builder, not at
 * the top.
 */
import { prefabSeries } from '@game/assets/prefabSeries';
import type { PosterType } from './parts/posters';

const TYPES: PosterType[] = [22, 23, 25, 203, 211, 214, 215, 216, 222, 225, 226, 229, 230, 233, 238, 240, 300, 305];

export default prefabSeries(
  TYPES,
  type => `fish/activity/${type}/${type}Node`,
  async type => (await import('./parts/posters')).posterOf(type),
);
