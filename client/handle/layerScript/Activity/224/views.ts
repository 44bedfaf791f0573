import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/224/game', {
  QQLVIEWLAYER: { file: 'qqlViewLayer', singleton: true },
  QQLEXCHANGE: typed<{ itemID: number; totalCount: number }>({ file: 'qqlExchange', singleton: true }),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
