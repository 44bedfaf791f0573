/*
 * Maps prefab paths to the pieces of the energy plays, joining for each series a list of types, a
 * function that gives a type's path, and the piece to build.
 */
import { prefabSeries } from '@game/assets/prefabSeries';
import { boomFolderOf, ENERGY_TYPES, type EnergyType, rulePathOf, widgetPathOf } from '@game/common/data/energyPlays';

type Pieces = typeof import('./parts/energyPlays');

/**
 * The import sits inside the loader, so the parts module is fetched when a loader runs.
 */
const ofTypes = (types: readonly EnergyType[], pathOf: (type: EnergyType) => string, piece: keyof Pieces) =>
  prefabSeries(types, pathOf, async type => (await import('./parts/energyPlays'))[piece](type));
const inFolder = (file: string) => (type: EnergyType) => `${boomFolderOf(type)}/${file}`;

export default {
  ...ofTypes(ENERGY_TYPES, widgetPathOf, 'widget'),
  ...ofTypes(ENERGY_TYPES, rulePathOf, 'rule'),
  ...ofTypes(ENERGY_TYPES, inFolder('boom'), 'boom'),
  ...ofTypes([401, 406, 411], inFolder('watermelon_mouse'), 'eater'),
  ...ofTypes([413], inFolder('peach_eff'), 'eater'),
  ...ofTypes([401, 406], inFolder('peel2'), 'peel'),
  ...ofTypes([411], inFolder('peel3'), 'snowman'),
  ...ofTypes([401], inFolder('dizziness'), 'dizziness'),
};
