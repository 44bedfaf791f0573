import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/431', {
  ACTIVITY_431: '431Main',
  ACTIVITY_431GETTIPS: 'getTips',
  ACTIVITY_431AD: 'adNode',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
