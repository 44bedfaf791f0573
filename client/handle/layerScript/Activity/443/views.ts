/*
 * Registers the rule view of activity 443 and merges its key into the typed view table.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/443', { ACTIVITY_443_RULE: 'act443Rule' });

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
