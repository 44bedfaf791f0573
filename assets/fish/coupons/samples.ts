/*
 * Opens the coupon dialogs with sample goods: confirming, confirming with a double card, falling
 * short and having bought.
 */
import type { Samples } from '@game/assets/Sample';
import { goodsNameOf } from '@game/client/handle/layerScript/coupons/goods';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';

/**
 * One purchase shared by three samples, so their dialogs can be compared on the same goods and
 * price.
 */
const beans = {
  cid: 'SC_300',
  giftCount: 300,
  propName: '32万幸运豆',
  realScore: 320_000,
  image: `${ConstantVals.MALL_SCOREICON_PATH}3`,
};

export const samples: Samples = {
  couponsConfirm: { loggedIn: true, view: Views.EXCHANGEGAMEPROPTIPS, data: () => beans },
  couponsDouble: { scenario: 'doubleCard', view: Views.EXCHANGEGAMEPROPTIPS, data: () => beans },
  couponsShort: {
    loggedIn: true,
    view: Views.EXCHANGEGAMEPROPLACK,
    // Copies the goods and replaces the plain name with the one goodsNameOf makes; the shared
    // object stays unchanged.
    data: () => ({ ...beans, propName: goodsNameOf(beans) }),
  },
  couponsBought: {
    loggedIn: true,
    view: Views.MALLGIFTBUYSUCESS,
    data: () => ({ id: PropId.TICKET, count: 300, hmoney: 20, nmember: 2 }),
  },
};
