import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/bag', {
  BAG: { file: 'bag', singleton: true },
  COMPOSE: 'compose',
  SENDPROP: 'sendProp',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
