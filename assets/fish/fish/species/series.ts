/*
 * Gathers three series of prefabs into one export: the figures, the deaths and the result views.
 * Each series turns its keys into paths and builds a prefab from its key. The parts are imported
 * inside the builders, so listing the paths doesn't load them.
 */
import { prefabSeries } from '@game/assets/prefabSeries';
import { RESULT_VIEWS, resultViewOf } from '@game/client/handle/Game/fishKinds/results/resultViews';
import { FIGURE_KINDS } from '@game/common/fish/figures';
import { prefabPathOf } from '@game/common/fish/prefabs';
import { normalizePath } from '@game/engine';

/**
 * The second name must be an export of `parts/deaths` that takes no arguments; `as const` keeps it
 * literal, so a misspelt one fails to compile.
 */
const DEATHS = [
  ['fish170/fish170Bom', 'Fireworks'],
  ['fish187/fish187_die', 'BurningFleet'],
  ['fish211/fish211Die', 'DragonsDeath'],
] as const;

export default {
  ...prefabSeries(
    [...FIGURE_KINDS],
    kind => normalizePath(prefabPathOf(kind)),
    async kind => (await import('./parts/SpeciesFigure')).SpeciesFigure({ kind }),
  ),
  ...prefabSeries(
    DEATHS,
    ([path]) => `fish/fish/${path}`,
    async ([, name]) => (await import('./parts/deaths'))[name](),
  ),
  ...prefabSeries(
    [...RESULT_VIEWS.keys()],
    kind => normalizePath(resultViewOf(kind).path),
    async kind => (await import('./parts/Result')).Result({ kind }),
  ),
};
