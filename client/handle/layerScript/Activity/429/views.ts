/*
 * Declares the main view of this activity and adds it to the shared view table's type.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/429', { ACTIVITY_429: '429Main' });

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
