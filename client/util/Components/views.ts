import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/common3/rule', { RULE: 'rule', RULE1: 'rule1' });

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
