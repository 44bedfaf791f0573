/*
 * Describes the three bag views, with the data that two of them may be opened with, and adds them
 * to ViewTable.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/bag', {
  BAG: 'bag',
  COMPOSE: typed<{ clickID: number | string; nBagClickID: number } | undefined>('compose'),
  SENDPROP: typed<{ id: number; cnt: number } | undefined>('sendProp'),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
