/*
 * Generates three prefabs for each configured boss, a fish, a portrait and a wheel, at the paths
 * the game's own data names.
 */
import { prefabSeries } from '@game/assets/prefabSeries';
import { CannonExtraData, CannonExtraUtil } from '@game/client/handle/Game/cannonExtra/CannonExtraData';
import { prefabPathOf } from '@game/common/fish/prefabs';

const BOSS_IDS = [...CannonExtraData.keys()];
/**
 * Imported on demand, so listing the paths does not load the components.
 */
const bosses = () => import('./parts/bosses');
const configOf = (bossId: number) => CannonExtraUtil.getBossConfigByID(bossId);

/**
 * The fish path loses its first character through slice(1), while the other two are used as
 * configured.
 */
export default {
  ...prefabSeries(
    BOSS_IDS,
    bossId => prefabPathOf(configOf(bossId).fishType).slice(1),
    async bossId => (await bosses()).BossFish({ bossId }),
  ),
  ...prefabSeries(
    BOSS_IDS,
    bossId => configOf(bossId).display,
    async bossId => (await bosses()).Portrait({ bossId }),
  ),
  ...prefabSeries(
    BOSS_IDS,
    bossId => configOf(bossId).turntable,
    async bossId => (await bosses()).HitWheel({ bossId }),
  ),
};
