import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/collect', {
  COLLECTFIGHTVIEW: 'collectFightView',
  COLLECTRULEVIEW: 'collectRuleView',
  COLLECTTIPSERRORVIEW: 'collectTipsErrorView',
  COLLECTTIPSVIEW: 'collectTipsView',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
