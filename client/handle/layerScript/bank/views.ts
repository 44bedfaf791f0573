/*
 * Names the bank's views and adds their types to `ViewTable`, including the two forms of data
 * GAMEBANK accepts.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/bank', {
  BANK: 'bank',
  GAMEBANK: typed<number | { bankScore: number; reason?: string }>('gameBank'),
  SAFECODELAYER: 'safeCodeLayer',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
