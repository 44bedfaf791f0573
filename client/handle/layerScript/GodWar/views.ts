/*
 * Merges the entries of two prefab folders into one table, then adds that table's type to the
 * shared ViewTable. An entry is a bare file name, or an object when the view's name differs from
 * its key. GODWAR_RULE also carries string as its data type.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export const views = {
  ...viewsIn('fish/GodWar', {
    GODWAR_MAINVIEW: { file: 'godWarMainView', name: 'GODWAR_VIEW' },
    GODWAR_TASK: 'godWarTask',
    GODWAR_TOKEN: 'godWarToken',
    GODWAR_ROOMENTRANCE_1: { file: 'godWarEntrance1', name: 'GODWAR_ROOM_ENTRANCE1' },
    GODWAR_ROOMENTRANCE_2: { file: 'godWarEntrance2', name: 'GODWAR_ROOM_ENTRANCE2' },
    GODWAR_RULE: typed<string>('godWarRule'),
  }),
  ...viewsIn('fish/GodWar/final_result/view', {
    GODWAR_RESULT_MDS: 'final_result_mds',
    GODWAR_RESULT_YDN: 'final_result_ydn',
    GODWAR_RESULT_WRJL: 'final_result_wrjl',
    GODWAR_RESULT_HMDR: 'final_result_hmdr',
    GODWAR_RESULT_AD: 'final_result_ad',
    GODWAR_RESULT_ZS: 'final_result_zs',
  }),
};

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
