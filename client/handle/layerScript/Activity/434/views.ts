/*
 * Registers the level and gift views of edition 434, the gift under the next number, and adds both
 * to ViewTable.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/434', {
  ACTIVITY_434: { file: '434Lv', name: 'ACTIVITY_434_LEVEL' },
  ACTIVITY_435: '434Gift',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
