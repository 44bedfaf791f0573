/*
 * Registers the views of the other mini games under their folder and merges them into the shared
 * `ViewTable`; none of them declares a data type here.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/miniGames', {
  LANDGODFISHRULEVIEW: 'landGodFishRuleView',
  LANDGODFISHVIEW: 'landGodFishView',
  LUCKCARPLOSEVIEW: 'luckCarpLoseView',
  LUCKCARPSTARTTIPSVIEW: 'luckCarpStartTipsView',
  LUCKCARPVIEW: 'luckCarpView',
  QQLEXCHANGE: 'qqlExchange',
  QQLVIEWLAYER: 'qqlViewLayer',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
