/*
 * Describes the two views of fish/activity/308; the rule view is typed to take a string.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/activity/308', {
  LEVELUPWINAWARD: 'levelUpWinAward',
  LEVELUPWINAWARDRULE: typed<string>('levelUpWinAwardRule'),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
