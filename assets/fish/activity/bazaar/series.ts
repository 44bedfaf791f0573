import { prefabSeries } from '@game/assets/prefabSeries';
import { ENERGY_TYPES, hubPathOf } from '@game/common/data/energyPlays';

/** The hubs of the four bazaars. Their widgets and rules come with the energy plays. */
export default prefabSeries(ENERGY_TYPES, hubPathOf, async type => (await import('./parts/bazaar')).bazaar(type));
