/*
 * Pairs the picture paths of activity 447 with the functions that draw them, for three groups: the
 * dragons, the growth stages and the main picture.
 */
import { prefabSeries } from '@game/assets/prefabSeries';
import { DRAGONS, look } from './parts/look';

/**
 * The drawing code is imported only when a picture is first drawn; later calls get the same loaded
 * module.
 */
const figures = () => import('./parts/figures');

/**
 * The scale of the pass dragon grows with its stage: 0.82, 0.92 and 1.02 for stages 1 to 3.
 */
export default {
  ...prefabSeries(
    DRAGONS,
    name => `${look}/res/methodSpine/${name}`,
    async name => (await figures()).livingDragon(`dragon/${name}`),
  ),
  // The dragon of the pass by how far it has grown.
  ...prefabSeries(
    [1, 2, 3],
    stage => `${look}/res/spine/long${stage}`,
    async stage => (await figures()).livingDragon(`growth/long${stage}`, 0.72 + stage * 0.1),
  ),
  ...prefabSeries(
    ['ln_zjm'],
    name => `${look}/res/spine/${name}`,
    async () => (await figures()).mainPicture(),
  ),
};
