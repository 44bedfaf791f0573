/*
 * Registers the main view of activity 335 and merges its key into the shared `ViewTable` type.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('/fish/activity/335', {
  ACTIVITY_335: { file: 'prefabs/335MainView', name: 'NEZHAACTMAINLAYER' },
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
