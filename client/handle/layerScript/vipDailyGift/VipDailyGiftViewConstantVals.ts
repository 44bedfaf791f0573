/** The views of the VIP's daily gift. */
export const VipDailyGiftViewConstantVals = {
  MAIN: { name: 'VIPDAILYGIFTLAYER', path: '/fish/vipDailyGift/vipDailyGiftView' },
} as const;
