/*
 * Registers the three coupon views under 'fish/coupons', each tied to the type of data it opens
 * with, and merges them into the global ViewTable so that their names are typed there too.
 */
import type { Goods } from '@game/client/util/gameutil/purchase';
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { Shortage } from './ExchangeGmaePropLackScript';
import type { BoughtCoupons } from './MallGiftBuySucessScript';

export const views = viewsIn('fish/coupons', {
  EXCHANGEGAMEPROPTIPS: typed<Goods>('exchangeGamePropTips'),
  EXCHANGEGAMEPROPLACK: typed<Shortage>('exchangeGamePropLack'),
  MALLGIFTBUYSUCESS: typed<BoughtCoupons | undefined>({ file: 'mallGiftBuySuccess', stacks: true }),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
