/*
 * Makes four skill prefabs out of two effects.
 */
import { prefabSeries } from '@game/assets/prefabSeries';

export default prefabSeries(
  ['worldboss_skill1', 'worldboss_skill2', 'worldboss_skill_other1', 'worldboss_skill_other2'],
  name => `fish/game/world_boss/${name}`,
  async name => {
    const { Thunder, Ice } = await import('./parts/weather');
    // Names ending in 1 get Thunder, and the two ending in 2 get Ice.
    return (name.endsWith('1') ? Thunder : Ice)({ name });
  },
);
