/*
 * Makes one prefab for each worn title, with ids from 1, importing the component only when one is
 * built.
 */
import { prefabSeries } from '@game/assets/prefabSeries';
import { WORN_TITLES } from '@game/common/data/titles';

export default prefabSeries(
  WORN_TITLES.map((_, index) => index + 1),
  id => `fish/achievement/chenghao/node/${id}`,
  async id => (await import('./parts/WornTitle')).WornTitle({ id }),
);
