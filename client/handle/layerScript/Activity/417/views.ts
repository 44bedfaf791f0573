/*
 * Names the offer's one view and adds it to the typed `ViewTable`.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/417', { ACTIVITY_417: 'DragonTreasure' });

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
