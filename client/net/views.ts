import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/netCut', {
  // This view makes the attempts: closed by the back key, it would leave the player offline for good.
  LOGINNETCUTVIEW: { file: 'loginNetCutView', banEscKey: true },
  GAMENETCUTVIEW: 'gameNetCutView',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
