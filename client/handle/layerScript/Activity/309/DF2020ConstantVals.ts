/** The pages, in the order of the hub's buttons. */
export enum DF2020SubContent {
  CreditReward,
  DailyTask,
  Recharge,
  LuckyDraw,
  DoubleFestival,
}

export const DF2020ItemId = { Credit: 100584, LuckyDrawCard: 100585, Leaves: 100583 };

/** The card that opens the paid rewards. Its price is in money. */
export const DF2020Config = { upgradePropPrice: 30, upgradePropDesc: '豪华版积分卡' };

export const DF2020RedPoint = {
  DoubleFestivalActivity: 'ACT_309',
  [DF2020SubContent.CreditReward]: 'DaKuangHuanPointsAward',
  [DF2020SubContent.DailyTask]: 'DaKuangHuanTask',
  [DF2020SubContent.Recharge]: 'DaKuangHuanCharge',
  [DF2020SubContent.LuckyDraw]: 'DaKuangHuanLuckyDraw',
  [DF2020SubContent.DoubleFestival]: 'DaKuangHuanSignIn',
  /** The names of the two festivals' tabs. */
  DoubleFestival_Zq: 'DaKuangHuanSignInZq',
  DoubleFestival_Gq: 'DaKuangHuanSignInGq',
} as const;
