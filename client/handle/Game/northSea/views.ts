import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/northSea', {
  NORTHSEAMONSTER: 'northSeaMain',
  NORTHSEAMONSTER_POWERTIPS: 'additiveTips',
  NORTHSEAMONSTER_RESULTTIPS: 'northSeaMonsterResult',
  NORTHSEAMONSTER_STARTTIPS: 'startTips',
  NORTHSEAMONSTER_SELECT: 'northSeaMonsterSelect',
  NORTHSEAMONSTER_RULE: 'rule',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
