import { PACK_PREFIXES, PROP_IDS } from '@game/common/ids';

/** Ids of awards that bring their own picture and name. Activities add a day or a score to them: they stay negative. */
const pseudoProps = {
  PROPDATA_CHENGJIUZL: -10,
  PROPDATA_FUKA: -11,
  PROPDATA_336MONSTER: -336_000,
  PROPDATA_339ACT: -339_000,
  PROPDATA_419ACT: -419_000_000,
  PROPDATA_427ACT_XY: -427_000,
  PROPDATA_429ACT_XY: -429_000,
  PROPDATA_448ACT_LOVE: -448_000,
  PROPDATA_451ACT_EXP: -451_000,
};

/** Props, packs and the kinds of money. */
export const goods = {
  ...PROP_IDS,
  ...pseudoProps,
  ...PACK_PREFIXES,
  /** A host with a currency of its own replaces the names and factors at start. */
  MONEY_NAME: '元',
  MONEY_CONVERSION: 1,
  MONEY_NAME_GIFT: '点券',
  MONEY_CONVERSION_GIFT: 10,
  MONEY_NAME_CONST_GIFT: '点券',
  SCORE_NAME: '幸运豆',
  /** The price kind of what is paid in gift coupons. */
  CHARGE_GIFTFLAG: 2,
  MALL_SCOREICON_PATH: '/fish/mall/res/pay_xingyundou_',
  COMMON2VIPPATH: '/fish/common2/vip/vip',
};
