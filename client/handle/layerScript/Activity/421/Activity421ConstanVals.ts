import { viewsIn } from '@game/client/util/views/viewsIn';

/** The views that only the hub opens. */
export const Activity421ConstanVals = viewsIn('fish/activity/421', {
  RANK: { name: 'ACTIVITY421RANK', file: 'rank' },
  ACTIVITY_421RUEL: { name: 'ACTIVITY_421RUEL', file: 'rule' },
});
