import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/game/bossWar', {
  BOSSWARAWARD: 'bossWarAward',
  BOSSWARENDANIMATION: 'bossWarEndAnimation',
  BOSSWARENDAWARD: 'bossWarEndAward',
  BOSSWARSTARTTIPS: 'bossWarStartTips',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
