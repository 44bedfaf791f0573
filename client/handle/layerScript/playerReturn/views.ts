import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/11', {
  /** True if the player leaves it for a room. */
  PLAYERRETURN: typed<undefined, boolean>('playerReturn'),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
