/*
 * Makes a prefab for each wing kind, importing Wing on demand.
 */
import { prefabSeries } from '@game/assets/prefabSeries';
import { WING_KINDS, wingPath } from '@game/client/handle/Game/cannon/skinPaths';

export default prefabSeries(WING_KINDS, wingPath, async kind => (await import('./parts/Wing')).Wing({ kind }));
