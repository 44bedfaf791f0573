import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/331', {
  KPLJVIEW: { file: 'kpljView', singleton: true },
  /** Its data is the rule's text. */
  KPLJVIEW_GZ: typed<string>({ file: 'kpljViewGz', singleton: true }),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
