/*
 * Opens the VIP view for preview, using the "vip" scenario and its main view id.
 */
import type { Samples } from '@game/assets/Sample';
import { VipDailyGiftViewConstantVals } from '@game/client/handle/layerScript/vipDailyGift/VipDailyGiftViewConstantVals';

export const samples: Samples = {
  vipCentre: { scenario: 'vip', view: VipDailyGiftViewConstantVals.MAIN },
};
