import { PROP_IDS } from '../ids';

/** An amount of one prop. */
export interface Award {
  readonly id: number;
  readonly count: number;
}

export const PropId = {
  /** The room score itself. It has no entry in the catalogue. */
  SCORE: PROP_IDS.PROPDATA_LUCKYSCORE,
  DIAMOND: PROP_IDS.PROPDATA_DIMAONDID,
  TICKET: PROP_IDS.PROPDATA_GIFTID,
  SPAR: PROP_IDS.SPAR_ID,
  HOUSE_CARD: PROP_IDS.PROPDATA_HOUSECARD,
  HAMMER: PROP_IDS.PROPDATA_HAMMER,
  TREASURE_CARD: PROP_IDS.PROPDATA_TREASURECARD,
  MATCH_CARD: 100145,
  MONTH_CARD: 100165,
  LOCK: 100202,
  FREEZE: 100203,
  QUICK_BULLET: 100204,
  LAMP: 100205,
  ADVANCED_LAMP: 100206,
  TRIAL_MONTH_CARD: 100257,
  BRASS_MISSILE: 100265,
  SILVER_MISSILE: 100266,
  GOLD_MISSILE: 100267,
  PLATINUM_MISSILE: 100268,
  NUCLEAR_MISSILE: 100269,
  CRYSTAL: PROP_IDS.PROPDATA_SJLQ,
  GIFT_COUPON: 100558,
  ROSEFINCH_MISSILE: 100678,
  WEEK_CARD: 100701,
  DOUBLE_LASER: 100846,
  FOURFOLD_LASER: 100847,
  LUCKY_CHEST: 100901,
} as const;

/** The backpack has a tab for each. */
export const PropType = { TOOL: 0, MATERIAL: 1, OTHER: 2 } as const;

/** A catalogue entry, as it travels in the configuration. Its icon is "/fish/bag/icon/" + `displayid`. */
export interface PropRecord {
  readonly id: number;
  readonly fullname: string;
  readonly displayid: string;
  /** 0 to 3: the prop's frame is plain, green, purple or golden. */
  readonly quality: number;
  readonly description: string;
  /** Minutes of automatic fire that one unit gives. */
  readonly validMinute?: number;
  readonly itemlevel: number;
  /** 1 for a prop that the player can open. */
  readonly canuse: number;
  /** The least number that one use takes. */
  readonly perconsume: number;
  /** A `PropType`. */
  readonly type: number;
  /** The most that one cell of the backpack holds. */
  readonly stackable: number;
  /** 1 for a prop that may be discarded, which pays `sellprice` beans a piece. */
  readonly sell: number;
  readonly sellprice: number;
  /** 1 for a prop that is not bound to its owner, and so may be given away. */
  readonly bonding: number;
  /** 1 for a prop that others are composed from. */
  readonly canCompose: number;
  /** What one piece holds, as `contentsText` writes it. */
  readonly quantity?: string;
}

/** A keepsake, with which the backpack can do nothing. */
const PLAIN = {
  canuse: 0,
  perconsume: 1,
  type: PropType.OTHER,
  stackable: 999_999,
  sell: 0,
  sellprice: 0,
  bonding: 0,
  canCompose: 0,
};

export const soldFor = (sellprice: number) => ({ sell: 1, sellprice });

/** An entry of the catalogue. A feature exports its own as `props` from `common/props/<feature>.ts`. */
export function prop(
  id: number,
  fullname: string,
  quality: number,
  description: string,
  more?: Partial<PropRecord>,
): PropRecord {
  return { id, fullname, displayid: String(id), quality, description, itemlevel: quality, ...PLAIN, ...more };
}

const DAY_IN_MINUTES = 24 * 60;

const TOOL = { type: PropType.TOOL, stackable: 999 };
const SKILL = { ...TOOL, ...soldFor(100) };
const MISSILE = { ...TOOL, bonding: 1 };
/** For a shop's currency: a player with less than one use takes is led straight to the shop. */
const SHOP_MONEY = { canuse: 1, perconsume: 999_999 };

const ROWS: [id: number, fullname: string, quality: number, description: string, more?: Partial<PropRecord>][] = [
  [PropId.DIAMOND, '绿钻', 2, '珍贵的宝石，可用来释放技能和抽奖'],
  [PropId.TICKET, '点券', 2, '可购买礼包、道具、炮台和翅膀'],
  [PropId.SPAR, '晶石', 2, '可在晶石商城兑换奖励', { canuse: 1 }],
  [PropId.HOUSE_CARD, '房卡', 1, '用于创建私人房间', TOOL],
  [PropId.HAMMER, '锤子', 1, '用于敲敲乐玩法', { ...TOOL, ...soldFor(300) }],
  [PropId.TREASURE_CARD, '夺宝卡', 2, '用于参与夺宝', { ...TOOL, canuse: 1 }],
  [PropId.MATCH_CARD, '初级参赛卡', 1, '用于报名精英赛和大师赛，解锁和挑战竞技场', TOOL],
  [PropId.MONTH_CARD, '月卡', 3, '30天内每天可领取奖励', { ...TOOL, validMinute: 30 * DAY_IN_MINUTES }],
  [PropId.LOCK, '锁定', 1, '炮弹紧追选中的鱼', SKILL],
  [PropId.FREEZE, '定屏', 1, '冻住全屏的鱼', SKILL],
  [PropId.QUICK_BULLET, '加速', 1, '短时间内提高射速', SKILL],
  [PropId.LAMP, '神灯', 1, '召唤一条大鱼', SKILL],
  [PropId.ADVANCED_LAMP, '高级神灯', 2, '召唤海盗船', SKILL],
  [PropId.TRIAL_MONTH_CARD, '体验月卡', 2, '一天内可使用自动开炮', { ...TOOL, validMinute: DAY_IN_MINUTES }],
  [PropId.BRASS_MISSILE, '青铜弹头', 1, '轰炸一条鱼，获得幸运豆', MISSILE],
  [PropId.SILVER_MISSILE, '白银弹头', 2, '轰炸一条鱼，获得较多幸运豆', MISSILE],
  [PropId.GOLD_MISSILE, '黄金弹头', 3, '轰炸一条鱼，获得大量幸运豆', MISSILE],
  [PropId.PLATINUM_MISSILE, '白金弹头', 3, '轰炸一条鱼，获得海量幸运豆', MISSILE],
  [PropId.NUCLEAR_MISSILE, '核弹头', 3, '轰炸全屏的鱼', MISSILE],
  [PropId.CRYSTAL, '水晶礼券', 3, '在背包中使用，可到礼品商城兑换奖品', SHOP_MONEY],
  [PropId.GIFT_COUPON, '礼券', 2, '可兑换奖品', { canuse: 1 }],
  [PropId.ROSEFINCH_MISSILE, '朱雀神雷', 3, '朱雀之火席卷全屏，在天命玄鸟中有机会爆发数倍威力', MISSILE],
  [PropId.WEEK_CARD, '周卡', 2, '7天内每天可领取奖励', TOOL],
  [PropId.DOUBLE_LASER, '双倍狂暴', 2, '以激光攻击，每炮消耗与威力x2', SKILL],
  [PropId.FOURFOLD_LASER, '四倍狂暴', 3, '以激光攻击，每炮消耗与威力x4', SKILL],
  [PropId.LUCKY_CHEST, '幸运宝箱', 3, '打开可获得幸运豆、绿钻和技能道具', { ...TOOL, ...soldFor(5000), canuse: 1 }],
];

/** The props of the game itself. `CATALOGUE` has those of the features too. */
export const PROPS: readonly PropRecord[] = ROWS.map(row => prop(...row));

/** The backpack's operations. */
export const USE_OPERATION = 2;
export const DISCARD_OPERATION = 3;

export const score = (count: number): Award => ({ id: PropId.SCORE, count });

/** The text form of an award list: "id,count;id,count". */
export const awardsToText = (awards: readonly Award[]): string =>
  awards.map(({ id, count }) => `${id},${count}`).join(';');

/** Gives the short way to write so many of one prop. */
export const amountOf =
  (id: number) =>
  (count: number): Award => ({ id, count });
