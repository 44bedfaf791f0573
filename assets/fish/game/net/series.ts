import { prefabSeries } from '@game/assets/prefabSeries';
import { NET_IDS, netPath } from '@game/client/handle/Game/cannon/skinPaths';

// Each net's picture has the path of its prefab.
export default prefabSeries(NET_IDS, netPath, async id => (await import('./parts/Net')).Net({ picture: netPath(id) }));
