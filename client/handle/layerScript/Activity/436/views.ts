/*
 * Registers the level and gift views of edition 436, the gift under 437, and adds both to
 * ViewTable.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/436', {
  ACTIVITY_436: { file: '436Lv', name: 'ACTIVITY_436_LEVEL' },
  ACTIVITY_437: '436Gift',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
