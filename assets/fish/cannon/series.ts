/*
 * Registers the cannon prefabs, keyed by the skin path of each look and part. Seat looks get a
 * whole cannon and an icon; bases, heads and single-level barrels are made for first-stage looks
 * alone, and heads just where the kind has one.
 */
import { prefabSeries } from '@game/assets/prefabSeries';
import {
  BARREL_LEVELS,
  hasHead,
  LOOKS,
  type Look,
  SEAT_LOOKS,
  skinPath,
} from '@game/client/handle/Game/cannon/skinPaths';
import type { Element } from '@game/engine';

type Pieces = typeof import('./parts/cannons');

const firstStages = LOOKS.filter(({ stage }) => stage === 1);

/**
 * The parts are imported inside the builder, so their module is loaded when a prefab is built, not
 * when the series are listed.
 */
const series = (looks: readonly Look[], part: string, build: (pieces: Pieces, look: Look) => Element) =>
  prefabSeries(
    looks,
    ({ id }) => skinPath(id, part),
    async look => build(await import('./parts/cannons'), look),
  );

export default Object.assign(
  series(SEAT_LOOKS, 'cannon', ({ WholeCannon }, look) => WholeCannon({ look })),
  series(SEAT_LOOKS, 'icon', ({ CannonIcon }, look) => CannonIcon({ look })),
  series(firstStages, 'base', ({ Base }, look) => Base({ look })),
  series(
    firstStages.filter(({ kind }) => hasHead(kind)),
    'head',
    ({ Hub }, look) => Hub({ look }),
  ),
  ...BARREL_LEVELS.map(level => series(firstStages, `barrel_${level}`, ({ Barrel }, look) => Barrel({ look, level }))),
);
