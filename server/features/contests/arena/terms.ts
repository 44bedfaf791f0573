/*
 * Holds the arena's numbers, prizes and help page, from which the other parts take their rules.
 * The order of two tables matters: `POWER_BONUSES` must fall, because the first match counts, and
 * `THRESHOLDS` must rise, because they are paid by index.
 */
import { UNLOCK_CARDS } from '@game/common/data/arena';
import { amountOf, PropId, score } from '@game/common/data/props';
import { levelForRoom, ModuleId } from '@game/common/data/rooms';
import { awardName } from '../../../families/awards';
import { beansTerm } from '../../../families/entryFee';
import type { Prizes } from '../../../families/rank';

/**
 * `amountOf` turns a prop into a function from a count to an award, so `cards(3)` is three match
 * cards.
 */
export const cards = amountOf(PropId.MATCH_CARD);
const [houseCards, diamonds, locks, freezes] = [PropId.HOUSE_CARD, PropId.DIAMOND, PropId.LOCK, PropId.FREEZE].map(
  amountOf,
);

/**
 * The room itself asks for no beans; `LEAST_SCORE` is applied at sign-up.
 */
export const ROOM = {
  typeId: 5,
  serverId: 501,
  name: '竞技场',
  moduleId: ModuleId.ROOM_MATCH,
  minScore: 0,
  multiples: [100],
  expRate: 1,
};
export const LEVEL = levelForRoom(ROOM);

/**
 * A power of 8001 starts with 880 bullets, but exactly 8000 with 840, as the comparison is strict.
 */
export const BULLETS = 800;
/** The extra bullets for a high combat power. The first row that the player's power exceeds counts. */
export const POWER_BONUSES = [
  { power: 8000, addBullet: 80 },
  { power: 5000, addBullet: 40 },
];
export const POINTS_PER_WORTH = 2;

/**
 * The free attempt is included, so at most four a day are paid for.
 */
export const ATTEMPTS_A_DAY = 5;
/** The beans that a player must have to begin an attempt. */
export const LEAST_SCORE = 20_000;
export const UNLOCK_PRICE = cards(UNLOCK_CARDS);
export const ENTRY_PRICE = cards(1);

/** The points that win a prize during an attempt. */
export const THRESHOLDS = [
  { integral: 300, award: locks(2) },
  { integral: 700, award: freezes(2) },
  { integral: 1200, award: houseCards(1) },
  { integral: 1700, award: cards(1) },
  { integral: 2200, award: diamonds(30) },
];
/**
 * A row starts with the last rank it covers, so the row of 10 serves ranks 4 to 10.
 */
export const DAY_PRIZES: Prizes = [
  [1, score(200_000), cards(3)],
  [2, score(100_000), cards(2)],
  [3, score(50_000), cards(1)],
  [10, score(20_000)],
  [30, score(5000)],
];
export const WEEK_PRIZES: Prizes = [
  [1, score(1_000_000), diamonds(200)],
  [2, score(500_000), diamonds(100)],
  [3, score(300_000), diamonds(50)],
  [10, score(100_000)],
];

const section = (title: string, rows: Record<string, string>) => ({
  title,
  row: Object.entries(rows).map(([name, text]) => ({ name, content: [text] })),
});

/**
 * The bonus percentages are written out here, so they must be changed together with `arenaBonusAt`
 * and `settle`.
 */
export const README = [
  section('如何参赛', {
    次数: `每天可挑战${ATTEMPTS_A_DAY}次，0点重置。`,
    费用: `每天首次免费，之后每次消耗${awardName(ENTRY_PRICE)}。`,
    条件: `${beansTerm(LEAST_SCORE)}。`,
  }),
  section('积分加成', { VIP: '每级VIP加成2%。', 等级: '每5级加成1%。', 勤奋: '当天每多挑战一次，加成3%。' }),
  section('比赛规则', {
    子弹: `每局${BULLETS}发，打完即结算。开炮照常消耗、赢得幸运豆。`,
    积分: `捕获的鱼每1倍得${POINTS_PER_WORTH}分。`,
    中断: '中途离开不影响成绩，可随时继续。',
  }),
  section('奖励发放', {
    阶段奖励: '积分达标后立即放入背包。',
    排行奖励: '按单局最高分排名，每日、每周结算后由邮件发放。',
  }),
];
