/*
 * Makes a boss prefab for each level in the range, loading the component only when one is built.
 */
import { prefabSeries } from '@game/assets/prefabSeries';
import { range } from '@game/common/range';

export default prefabSeries(
  range(1, 10),
  level => `fish/common3/boss/${level}`,
  async level => (await import('./parts/CaveBoss')).CaveBoss({ level }),
);
