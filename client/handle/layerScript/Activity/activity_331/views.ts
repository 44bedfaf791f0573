/*
 * Names the event's two views in their folder and merges their keys into ViewTable for the type
 * checker.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/331', {
  KPLJVIEW: 'kpljView',
  /** Its data is the rule's text. */
  KPLJVIEW_GZ: typed<string>('kpljViewGz'),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
