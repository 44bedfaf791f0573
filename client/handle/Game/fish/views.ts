/*
 * Builds the table entry for the view under fish/game/tips and adds its type to ViewTable.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/game/tips', {
  INFISHARRAYVIEW: { file: 'inFishArrayView', isBanner: true },
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
