/*
 * Registers the game's two views and merges them into the shared view table; only the end view
 * declares its data.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { Winnings } from './events';

export const views = viewsIn('fish/qmfd', {
  QMFDNEWENDVIEW: typed<Winnings>({ file: 'qmfdNewEndView', banEscKey: true }),
  QMFDSTARTTIPS: 'qmfdStartTips',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
