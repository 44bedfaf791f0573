import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/bag', {
  BAG: { file: 'bag', singleton: true },
  COMPOSE: typed<{ clickID: number | string; nBagClickID: number } | undefined>({ file: 'compose', singleton: true }),
  SENDPROP: typed<{ id: number; cnt: number } | undefined>('sendProp'),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
