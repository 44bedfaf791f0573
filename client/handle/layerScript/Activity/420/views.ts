/*
 * Registers the single view of event 420 and adds its name to `ViewTable`.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/420', { ACTIVITY_420: 'multSendMainView' });

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
