/*
 * Names the combat power view by its path and adds it to the typed view table.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('/fish/combatPower', { COMBATPOWERVIEW: 'combatPowerView' });

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
