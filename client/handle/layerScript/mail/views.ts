/*
 * Names three mail views, types the data that two of them open with, and merges them into the
 * shared ViewTable.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/mail', {
  MAIL: 'mail',
  THANKINFOLAYER: typed<{ id?: string; name?: string; propName?: string; count?: string; leftCount?: number }>(
    'thankInfoLayer',
  ),
  THANKLAYER: typed<{ itemID: number; cnt: number }>('thankLayer'),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
