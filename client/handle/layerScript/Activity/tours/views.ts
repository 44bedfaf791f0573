/*
 * Gathers the views of the events 432 to 441 in one table, a folder for each call of `viewsIn`.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

/**
 * The tables are spread into one object, so a key used twice would silently keep the later view.
 */
export const views = {
  ...viewsIn('fish/activity/432', {
    ACTIVITY_432: { file: 'act432MainView', singleton: true },
    ACTIVITY_432AD: 'act432AD',
    GQHC_RESULT: 'gqhc_result',
  }),
  ...viewsIn('fish/activity/433', {
    ACTIVITY_433: { file: 'act433MainView', singleton: true },
    ACTIVITY_433AD: 'act433AD',
  }),
  ...viewsIn('fish/activity/434', {
    ACTIVITY_434: { file: '434Lv', name: 'ACTIVITY_434_LEVEL' },
    ACTIVITY_435: '434Gift',
  }),
  ...viewsIn('fish/activity/436', {
    ACTIVITY_436: { file: '436Lv', name: 'ACTIVITY_436_LEVEL' },
    ACTIVITY_437: '436Gift',
  }),
  ...viewsIn('fish/activity/438', { ACTIVITY_438: '438Lv', ACTIVITY_439: '438Gift' }),
  ...viewsIn('fish/activity/440', { ACTIVITY_440: 'act440MainView' }),
  ...viewsIn('fish/activity/441', { ACTIVITY_441: '441Main', ACTIVITY_441RUEL: '441Rule' }),
};

type Views = typeof views;
/**
 * Adds these keys to the shared `ViewTable` type, which follows the object above without further
 * edits.
 */
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
