import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/coupons', {
  EXCHANGEGAMEPROPTIPS: 'exchangeGamePropTips',
  EXCHANGEGAMEPROPLACK: 'exchangeGamePropLack',
  MALLGIFTBUYSUCESS: 'mallGiftBuySuccess',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
