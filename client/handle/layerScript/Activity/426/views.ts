/*
 * Registers the main view and the exchange of activity 426 and adds their keys to ViewTable.
 */
import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/426', {
  ACTIVITY_426: 'callbackAward',
  ACTIVITY_426_EXCHANGE: 'callbackExchange',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
