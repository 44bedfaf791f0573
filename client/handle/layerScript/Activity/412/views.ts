/*
 * Names the views of event 412, with the type of the data that some of them take, and merges them
 * into ViewTable.
 */
import type { Award } from '@game/common/proto';
import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/412', {
  ACTIVITY_412: 'nyx2024MainView',
  ACTIVITY_412_RULE: typed<string>('subView/ruleView'),
  ACTIVITY_412_CHOOSE: typed<{ maxCount: number; propID: number }>('subView/make_sub_view'),
  ACTIVITY_412_SELECT: typed<readonly Award[]>('subView/selectRes'),
  ACTIVITY_412_PORB: typed<string>('subView/probFormula'),
  ACTIVITY_412AD: 'adNode',
  SSYX_RESULT: 'ssyx_result',
});

/**
 * An interface can't extend a typeof directly, so this alias stands between.
 */
type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
