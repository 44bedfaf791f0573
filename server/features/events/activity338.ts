/*
 * Runs a boss event whose prize pool grows with time and with the damage that players do. Damage
 * feeds the pool, counts towards a daily gift and gives the points of the ranking. Only the part
 * fed by damage is stored; the whole pool is worked out at each reading, so the main page, the
 * rank prizes and the timed push all follow the same formula.
 */
import { type Award, score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { claims, ClaimStatus } from '../../families/claims';
import { contest, runProgress } from '../../families/contest';
import { event } from '../../families/event';
import { BOSS_COMES, eventBoss } from '../../families/eventBoss';
import { brassMissiles, diamonds, lamps, silverMissiles } from '../../families/goods';
import { type Prizes, tiersOf } from '../../families/rank';

const BOSS = 107;
const LAST_SHOT_AWARDS = [brassMissiles(1), diamonds(5)];
const GIFT = { id: 1, need: 200_000, awards: [score(8000), lamps(2)] };
/** The shares of the prize pool that the first places win. */
const SHARES = [0.2, 0.12, 0.08];
/**
 * Each row starts with the last place it covers, so after the three shares these are places 4-10
 * and 11-30. Keep the rows ascending, because the main page takes its rank count from the last
 * one.
 */
const OTHER_PRIZES: Prizes = [
  [10, silverMissiles(1), score(50_000)],
  [30, brassMissiles(1), score(10_000)],
];
/** The pool when a run begins, what all other players add to it, and how much a player's damage adds. */
const POOL = { start: 1_200_000, growth: 600_000, ofDamage: 0.002 };
const TELL_POOL_EVERY_MS = 5000;
const TIMES_SHOWN = 6;

const percentText = (share: number) => `${Math.round(100 * share)}%`;

/**
 * The percentages follow SHARES, but the three and thirty winners are plain text and must be
 * changed along with the prize tables.
 */
const RULE = [
  `1. 活动期间，年兽${BOSS_COMES}。`,
  '2. 炮弹命中年兽即可累计伤害，当日伤害达标可领取年兽宝箱。',
  '3. 完成最后一击的玩家捕获年兽，并额外获得最后一击奖励。',
  `4. 命中年兽会使奖池增长。活动结束时，累计伤害前三名分别赢得奖池的${SHARES.map(percentText).join('、')}，前三十名均有奖励，通过邮件发放。`,
].join('<br/>');

const placesText = (first: number, last: number) => (first === last ? `${first}` : `${first}-${last}`);

/** The pursuit battle against the Nian beast. */
export const activity338 = event(
  { type: 338, name: '年兽追击战', runs: 'headline', side: 'right', greets: true },
  kit => {
    const { world, occasion } = kit;
    const poolOf = kit.shared(() => ({ fed: 0 }), { key: 'pool' });
    // At a progress of 0.5 with 20,000 fed, this is 1,200,000 + 300,000 + 20,000 = 1,520,000.
    // Fractions stay in `fed` and are cut only here, so small hits still add up.
    const pool = () => Math.floor(POOL.start + POOL.growth * runProgress(occasion) + poolOf().fed);

    const boss = eventBoss(kit, {
      name: 'the Nian beast',
      kind: BOSS,
      deathCommand: CmdCode.BFISH_DEAD,
      onDamage: (_player, damage) => (poolOf().fed += damage * POOL.ofDamage),
    });
    for (const award of LAST_SHOT_AWARDS) kit.drop({ kinds: [BOSS], chance: 1, awards: [award] });

    const gift = claims(kit, {
      per: 'day',
      goals: [GIFT],
      progress: player => world.tally.count(player, 'day', boss.damage),
    });
    /** The gift's name also says how much is still missing today, since the page has no other place for it. */
    function giftName(player: Player): string {
      // There is one goal, hence one row. Rounding down keeps an unfinished gift below 100%:
      // 199,999 of 200,000 shows 99%.
      const [{ done, need, status }] = gift.rows(player);
      return status === ClaimStatus.UNFINISHED ? `年兽宝箱（今日${Math.floor((100 * done) / need)}%）` : '年兽宝箱';
    }
    // A function, not a list, because the shares depend on the pool at the time of the call. A
    // pool of 1,200,000 gives the first place 240,000.
    const prizes = (): Prizes => [
      ...SHARES.map((share, index): [number, Award] => [index + 1, score(Math.floor(pool() * share))]),
      ...OTHER_PRIZES,
    ];
    const ranking = contest(kit, {
      points: boss.damageOf,
      rivals: { count: 60, best: 30_000_000, least: 150_000 },
      prizes,
    });
    kit.dots([gift.isDue]);

    // In `showRankAwards` the first three rows carry just a share, since their amount moves with
    // the pool, and the rows after them carry fixed awards.
    kit.page(CmdCode.ZHUI_JI_ZHAN_MAIN_PAGE, buildProto.ZhuiJiZhanMainPageResp, player => ({
      dayShowTimes: boss.nextTimes(TIMES_SHOWN),
      awardPool: pool(),
      actTimes: occasion.timeText(player),
      lastShotAwards: LAST_SHOT_AWARDS,
      showRankAwards: [...SHARES.map(prob => ({ prob })), ...OTHER_PRIZES.map(([, ...awards]) => ({ awards }))],
      rankCount: OTHER_PRIZES.at(-1)?.[0],
      awardNeedDamage: GIFT.need,
      damageAwardStatus: gift.rows(player)[0].status,
      damageAwardName: giftName(player),
      playRule: RULE,
    }));
    kit.page(CmdCode.ZHUI_JI_ZHAN_AWARD_PAGE, buildProto.ZhuiJiZhangRankAwardPage, () => ({
      itemList: tiersOf(prizes()).map(({ first, last, awards }) => ({ rank: placesText(first, last), awards })),
    }));
    kit.page(CmdCode.ZHUI_JI_ZHAN_RANK_PAGE, buildProto.ZhuiJiZhanRankPageResp, ranking.page);
    kit.page(CmdCode.ZHUI_JI_ZHAN_TAKE_AWARD, buildProto.ActAwardResp, player => ({ awards: gift.claimAll(player) }));

    let told = 0;
    world.timers.every(TELL_POOL_EVERY_MS, () => {
      const awardPool = pool();
      // The pool is a whole number, so a tick in which it gained less than one sends nothing.
      if (!occasion.isOpen() || awardPool === told) return;
      told = awardPool;
      for (const player of world.accounts.online)
        player.push(CmdCode.ZHUI_JI_ZHAN_AWARD_POOL, buildProto.ZhuiJiZhanAwardPoolResp, { awardPool });
    });
  },
);
