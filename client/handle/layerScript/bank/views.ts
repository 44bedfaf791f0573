import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/bank', {
  BANK: { file: 'bank', singleton: true },
  GAMEBANK: typed<number | { bankScore: number }>({ file: 'gameBank', singleton: true }),
  SAFECODELAYER: 'safeCodeLayer',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
