/*
 * Registers the campaign's views and merges their names into ViewTable, so that other files can
 * use them through ViewConstantVals with types.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/MeCha', {
  MECHA_MAIN: 'MeChaMainView',
  MECHA_ROOMPLAY_ENTRANCE: { file: 'mechaRoomPlayEntrance', name: 'MECHA_ENTRANCE' },
  MECHA_SELECT: 'MechaSelectView',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
