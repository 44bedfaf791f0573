/** The views of the VIP's daily gift. */
export const VipDailyGiftViewConstantVals = {
  MAIN: { name: 'VIPDAILYGIFTLAYER', path: '/fish/vipDailyGift/vipDailyGiftView' },
  /** The gift's button in the room's left column. */
  ENTERANCE: { name: 'vipDailyGiftNode', path: '/fish/vipDailyGift/vipDailyGiftGameEntrance' },
} as const;
