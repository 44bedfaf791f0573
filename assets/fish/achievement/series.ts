import { prefabSeries } from '@game/assets/prefabSeries';
import { TITLES } from './parts/titles';

export default prefabSeries(
  TITLES.map((_, index) => index + 1),
  id => `fish/achievement/chenghao/node/${id}`,
  async id => (await import('./parts/WornTitle')).WornTitle({ id }),
);
