/*
 * Makes one energy bar prefab per cannon skill, and imports the bar's code only when building one.
 */
import { prefabSeries } from '@game/assets/prefabSeries';
import { barPath } from '@game/client/handle/Game/paoTaiSkill/CannonSkillData';
import { CANNON_SKILLS } from '@game/common/data/cannonSkills';

export default prefabSeries(CANNON_SKILLS, barPath, async skill =>
  (await import('./parts/EnergyBar')).EnergyBar(skill),
);
