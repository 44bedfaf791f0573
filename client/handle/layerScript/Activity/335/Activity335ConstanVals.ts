/*
 * Names the ranking and task layers, which share one prefab folder.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const Activity335ViewConstanVals = viewsIn('fish/activity/335/prefabs', {
  RANK: { file: 'rank', name: 'ACTIVITY335RANK' },
  TASK: { file: 'task', name: 'ACTIVITY335TASK' },
});
