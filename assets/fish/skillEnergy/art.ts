/*
 * Draws an icon for each cannon skill, with its skin's stage 1 crest on a purple medallion and its
 * title, keyed by iconPath.
 */
import { icon, medallion, oneByOne } from '@game/assets/art';
import { iconPath } from '@game/client/handle/Game/paoTaiSkill/CannonSkillData';
import { CANNON_SKILLS } from '@game/common/data/cannonSkills';
import { skinOf } from '../cannon/skin/recipe/skins';

const icons = CANNON_SKILLS.map(skill => [
  iconPath(skill),
  icon(medallion(skinOf({ kind: skill.kind, stage: 1 }).crest, 92, 'purple'), skill.title, 104),
]);

export default oneByOne(Object.fromEntries(icons));
