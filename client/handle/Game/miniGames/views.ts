import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/miniGames', {
  LANDGODFISHRULEVIEW: 'landGodFishRuleView',
  LANDGODFISHVIEW: 'landGodFishView',
  LUCKCARPLOSEVIEW: 'luckCarpLoseView',
  LUCKCARPSTARTTIPSVIEW: 'luckCarpStartTipsView',
  LUCKCARPVIEW: 'luckCarpView',
  QMFDNEWENDVIEW: 'qmfdNewEndView',
  QMFDSTARTTIPS: 'qmfdStartTips',
  QQLEXCHANGE: 'qqlExchange',
  QQLVIEWLAYER: 'qqlViewLayer',
  RICHMAN: 'richman',
  RICHMANAD: 'richmanAd',
  RICHMANGAMEATTACKTASK: 'richmanGameAttackTask',
  RICHMANGAMENORMALTASK: 'richmanGameNormalTask',
  RICHMANNEXTLEVELLAYER: 'richmanNextLevelLayer',
  RICHMANRULELAYER: 'richmanRuleLayer',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
