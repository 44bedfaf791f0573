/*
 * Makes one role prefab for each entry of FIGHTERS, importing Fighter only on demand.
 */
import { prefabSeries } from '@game/assets/prefabSeries';
import { FIGHTERS } from './parts/fighters';

export default prefabSeries(
  FIGHTERS,
  ({ file }) => `fish/Season/season_1007/role/${file}`,
  async look => (await import('./parts/Fighter')).Fighter(look),
);
