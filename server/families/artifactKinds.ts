import { Realm } from '@game/common/data/artifacts';
import type { Player } from '../accounts/Player';
import type { World } from '../core/World';

export const BONUS_NAMES = {
  packs: '礼包幸运豆',
  online: '在线奖励',
  relief: '救济礼包',
  double: '购买翻倍几率',
  star: '炮台升星几率',
};
export type Bonus = keyof typeof BONUS_NAMES;

/** What a player must have reached, and how far he is. */
interface Goal {
  text: string;
  need: number;
  /** The text for a player who must reach a VIP level. */
  vip?: number;
  of(world: World, player: Player): number;
}

export interface ArtifactKind {
  sqId: number;
  realm: number;
  about: string;
  goal: Goal;
  /** In percent, at the first level. Each further level adds a twentieth. */
  bonuses: Partial<Record<Bonus, number>>;
  /** The artifact is lent for so many days, and can't be raised meanwhile. */
  days?: number;
  /** Each day the artifact fills the purse up to this amount, which grows with the level, too. */
  supply?: number;
}

const level = (need: number): Goal => ({ text: `等级达到${need}级`, need, of: (_, player) => player.level });
const vip = (need: number): Goal => ({ text: `VIP达到${need}级`, need, vip: need, of: (_, { record }) => record.vip });

const tallied = (measure: 'catches' | 'loginDays' | 'power.value', need: number, text: string): Goal => ({
  text,
  need,
  of: ({ tally }, player) => tally.count(player, 'life', measure),
});
const catches = (need: number) => tallied('catches', need, `累计捕鱼${need}条`);

/** The artifact that the view of the combat power offers. */
export const OF_POWER: ArtifactKind = {
  sqId: 2,
  realm: Realm.TianJie,
  about: '腹中另有乾坤，陪你出海越久，倒出的宝贝越多。',
  goal: tallied('power.value', 1500, '战力达到1500'),
  bonuses: { online: 10, relief: 2 },
};

export const ARTIFACTS: readonly ArtifactKind[] = [
  {
    sqId: 1,
    realm: Realm.TianJie,
    about: '龙宫镇海之宝，风浪再大，收成也稳稳当当。',
    goal: level(10),
    bonuses: { packs: 2, online: 5 },
  },
  OF_POWER,
  {
    sqId: 3,
    realm: Realm.TianJie,
    about: '钟声一响，买来的幸运豆便有机会翻上一倍。',
    goal: vip(3),
    bonuses: { packs: 1, double: 2 },
  },
  {
    sqId: 4,
    realm: Realm.FanJie,
    about: '鼎中财气不竭，每日登录为囊中羞涩的你补足幸运豆。',
    goal: tallied('loginDays', 3, '累计登录3天'),
    bonuses: { relief: 2 },
    supply: 20_000,
  },
  {
    sqId: 5,
    realm: Realm.FanJie,
    about: '持珠者入水不湿，落难时总有一线生机。',
    goal: catches(500),
    bonuses: { relief: 5 },
  },
  {
    sqId: 8,
    realm: Realm.FanJie,
    about: '仙人暂借的如意，七日之内事事称心。',
    goal: level(15),
    bonuses: { packs: 3, online: 20 },
    days: 7,
  },
  {
    sqId: 6,
    realm: Realm.MoJie,
    about: '剑下鱼魂无数，以之淬炼炮台，更易升星。',
    goal: catches(5000),
    bonuses: { packs: 1, star: 2 },
  },
  {
    sqId: 7,
    realm: Realm.MoJie,
    about: '深渊里长明的灯火，照亮每一条财路。',
    goal: level(30),
    bonuses: { packs: 1, online: 5, relief: 2, star: 1 },
  },
  { sqId: 9, realm: Realm.TianJie, about: '炮台星级越高，所有幸运豆加成越高', goal: level(12), bonuses: {} },
  { sqId: 10, realm: Realm.TianJie, about: '收集的翅膀越多，所有幸运豆加成越高', goal: level(18), bonuses: {} },
];
