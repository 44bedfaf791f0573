/*
 * Offers the wing skill effects as prefabs, each named after its export in shows, which is
 * imported only when one is built.
 */
import { prefabSeries } from '@game/assets/prefabSeries';

const NAMES = [
  'wingSkillText',
  'wingAssistSkill',
  'wingAssistBullet',
  'wingTaigerSkill',
  'wingLotusTips',
  'wingLotusSkill',
  'wingIceFireBullet',
  'wingIceFireQueen',
] as const;

export default prefabSeries(
  NAMES,
  name => `fish/game/wing/res/skill/${name}`,
  async name => (await import('./parts/shows'))[name],
);
