import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/11', {
  /** With `isPop`, it is one of the start-up pop-ups, and the next follows it. */
  PLAYERRETURN: typed<{ isPop: boolean } | undefined>('playerReturn'),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
