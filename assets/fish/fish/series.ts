/*
 * Maps the prefab paths of each ordinary kind, in and out of boss play, to the kind to draw. Equal
 * paths collapse in the map, so none is listed twice; the drawing module loads only when the build
 * callback runs.
 */
import { RARE_KINDS } from '@game/common/fish/rarities';
import { prefabSeries } from '@game/assets/prefabSeries';
import { FIGURE_KINDS } from '@game/common/fish/figures';
import { prefabKindOf, prefabPathOf } from '@game/common/fish/prefabs';
import { SPECIES } from '@game/common/fish/species';

/** A boss-play room names other prefabs for some kinds; they look the same here. */
const kindsByPath = new Map(
  [...SPECIES.keys()]
    .filter(kind => !FIGURE_KINDS.has(kind) && !RARE_KINDS.has(kind))
    .flatMap(kind => [false, true].map(inBossPlay => [prefabPathOf(kind, inBossPlay), prefabKindOf(kind)])),
);

export default prefabSeries(
  [...kindsByPath],
  ([path]) => path.slice(1),
  async ([, kind]) => (await import('./parts/FishFigure')).FishFigure({ kind }),
);
