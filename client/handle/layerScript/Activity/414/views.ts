/*
 * Names the level and gift views of event 414; the gift view has the key ACTIVITY_415.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/414', {
  ACTIVITY_414: { file: '414Lv', name: 'ACTIVITY_414_LEVEL' },
  ACTIVITY_415: '414Gift',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
