import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/mail', {
  MAIL: { file: 'mail', singleton: true },
  THANKINFOLAYER: 'thankInfoLayer',
  THANKLAYER: 'thankLayer',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
