import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/dragonTreasure', {
  DRAGONTREASURE: 'dragonTreasure',
  DRAGONTREASUREANI: 'dragonTreasureAni',
  DRAGONTREASUREFRAME: 'dragonTreasureFrame',
  DRAGONTREASURERESULT: 'dragonTreasureResult',
  DRAGONTREASURETIPS: 'dragonTreasureTips',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
