import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/305', { TESTTREASURE: { file: 'testTreasure', singleton: true } });

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
