/*
 * Registers one prefab path per artifact id, counting from 1, and imports the drawing code only
 * when a figure is requested.
 */
import { prefabSeries } from '@game/assets/prefabSeries';
import { ARTIFACT_NAMES } from '@game/common/data/artifacts';
import { range } from '@game/common/range';

export default prefabSeries(
  range(1, ARTIFACT_NAMES.length),
  sqId => `fish/shenQi/res/prefabs/${sqId}`,
  async sqId => (await import('./parts/figure')).figureOf(sqId),
);
