/*
 * Names the event's two views under their folder and adds them to the typed `ViewTable`.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/416', {
  ACTIVITY_416: 'JokerMainView',
  JOKER_SETTLEMENT: 'final_result_joker',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
