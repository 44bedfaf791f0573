/*
 * Pairs each artifact view's key with its prefab, and with the type of its data where it is opened
 * with some.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { ShenQiSupplyPage } from '@game/common/proto';
import type { BonusDetail } from './ShenQiBonusView';
import type { UpgradeResult } from './ShenQiTipsView';

export const views = viewsIn('/fish/shenQi/prefabs', {
  SHENQILISTVIEW: 'ShenQiListView',
  SHENQIMAINVIEW: typed<number>('ShenQiMainView'),
  SHENQIMOONVIEW: typed<number>('ShenQiMoonView'),
  SHENQITIPSVIEW: typed<UpgradeResult>('ShenQiTipsView'),
  SHENQIBONUSVIEW: typed<BonusDetail>('ShenQiBonusView'),
  SHENQIGIFTVIEW: 'ShenQiGiftView',
  SHENQILOGINVIEW: typed<ShenQiSupplyPage>('ShenQiLoginView'),
});

type Views = typeof views;
/**
 * Merges the table into the shared one, so a new entry above is typed everywhere without a change
 * here.
 */
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
