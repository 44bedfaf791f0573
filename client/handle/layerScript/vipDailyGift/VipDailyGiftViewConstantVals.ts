/** The views of the VIP's daily gift. */
export const VipDailyGiftViewConstantVals = {
  MAIN: { name: 'VIPDAILYGIFTLAYER', path: '/fish/vipDailyGift/vipDailyGiftView' },
  /** Its button in the room's left column. */
  ENTERANCE: { name: 'vipDailyGiftGameEntrance', path: '/fish/vipDailyGift/vipDailyGiftGameEntrance' },
} as const;
