/*
 * Builds one prefab entry per lottery cannon, joining its kind to a path by position, and imports
 * the cannon part only when an entry is built.
 */
import { prefabSeries } from '@game/assets/prefabSeries';
import { LOTTERY_CANNONS } from '@game/common/data/lotteryCannons';

/**
 * Matched by index, so a further cannon needs a further name here or its path ends in `undefined`.
 */
const NAMES = ['paotai', 'paotai2', 'paotai3'];

/** The cannon of each lottery. */
export default prefabSeries(
  LOTTERY_CANNONS.map(({ kind }, tab) => ({ kind, path: `fish/activity/318/prefabs/${NAMES[tab]}` })),
  ({ path }) => path,
  async ({ kind }) => (await import('./parts/Cannon')).Cannon({ kind }),
);
