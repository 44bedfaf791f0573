/*
 * Registers the event's main view, and merges its key into the global table of views.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/343', {
  ACTIVITY_343: { file: 'CarpJumpDoorMainView', name: 'CarpJumpDoor' },
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
