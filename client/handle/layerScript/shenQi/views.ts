import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('/fish/shenQi/prefabs', {
  SHENQILISTVIEW: 'ShenQiListView',
  SHENQIMAINVIEW: 'ShenQiMainView',
  SHENQIMOONVIEW: 'ShenQiMoonView',
  SHENQITIPSVIEW: 'ShenQiTipsView',
  SHENQIBONUSVIEW: 'ShenQiBonusView',
  SHENQIGIFTVIEW: 'ShenQiGiftView',
  SHENQILOGINVIEW: 'ShenQiLoginView',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
