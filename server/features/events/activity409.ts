/*
 * Builds an event around one currency, the mallet: sign-in, tasks, packs and drops give it,
 * `theTree` spends it on random prizes, and `theMarket` trades the fruit won for other goods. The
 * setup joins these parts with a ranking and sends the single option command to the right one.
 * Strokes are counted twice: per player in the tally, for the ranking, and for all players
 * together in `harvest`, which swells the prize pool. That pool in turn sets what the places of
 * the ranking are worth.
 */
import { Option } from '@game/common/data/activity409';
import { SignState } from '@game/common/data/claims';
import { amountOf, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity409';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { awardName, merged } from '../../families/awards';
import { type Chance, chances } from '../../families/chances';
import { ClaimStatus } from '../../families/claims';
import { contest, runProgress } from '../../families/contest';
import { draw } from '../../families/draw';
import { byWorth } from '../../families/Drops';
import { event, type EventKit } from '../../families/event';
import { exchange } from '../../families/exchange';
import { brassMissiles, diamonds, goldMissiles, lamps, locks, silverMissiles } from '../../families/goods';
import { packs } from '../../families/packs';
import { signIn } from '../../families/signIn';
import { tasks } from '../../families/tasks';
import { Refusal } from '../../feature';

/**
 * Position decides which prop each name makes, so the list must follow the key order of `props`.
 */
const [mallets, apples, pears, chestnuts] = Object.values(props).map(({ id }) => amountOf(id));

const RULE = [
  '1. 每日收获、帮助果农、购买礼包及捕鱼可获得金果槌，任务每日0点重置。',
  '2. 每次敲打果树消耗1把金果槌，必得一份奖励。',
  '3. 掉落的苹果、雪梨和板栗可在风调雨顺中兑换奖励。',
  '4. 每次敲打都会让丰收奖池增长。活动结束时，丰收榜前30名按比例瓜分奖池，并通过邮件发放。',
].join('<br/>');

/**
 * Holds only the two states with a direct counterpart; the sign page turns the rest into
 * UNFINISHED.
 */
const SIGN_STATUS: Partial<Record<number, number>> = {
  [SignState.CLAIMABLE]: ClaimStatus.CLAIMABLE,
  [SignState.CLAIMED]: ClaimStatus.CLAIMED,
};

/** The golden autumn in the orchard. */
export const activity409 = event(
  {
    type: 409,
    name: '金秋丰收',
    runs: 'headline',
    side: 'left',
    scenario: { props: [mallets(60), apples(40), pears(25), chestnuts(25)] },
  },
  kit => {
    const calendar = signIn(kit, {
      days: [
        [mallets(2), score(2000)],
        [mallets(2), apples(5)],
        [mallets(3), diamonds(10)],
        [mallets(3), pears(4)],
        [mallets(4), locks(5)],
        [mallets(4), chestnuts(4)],
        [mallets(6), silverMissiles(1)],
      ],
    });
    const chores = tasks(kit, {
      per: 'day',
      list: [
        { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [mallets(2), score(500)] },
        { name: '捕获60条鱼', measure: 'catches', need: 60, awards: [mallets(3), apples(2)] },
        { name: '开炮600次', measure: 'shots', need: 600, awards: [mallets(3), pears(1)] },
        { name: '在渔场游玩15分钟', measure: 'minutes', need: 15, awards: [mallets(3), diamonds(5)] },
        { name: '购买任意1个礼包', measure: 'packs', need: 1, awards: [mallets(4), chestnuts(1)] },
      ],
    });
    const gifts = packs(kit, {
      per: 'day',
      list: [
        { id: 40901, name: '果篮礼包', price: 60, limit: 3, awards: [score(60_000), mallets(5), apples(3)] },
        {
          id: 40902,
          name: '满仓礼包',
          price: 300,
          limit: 2,
          awards: [score(300_000), mallets(26), pears(8), lamps(5)],
        },
        {
          id: 40903,
          name: '丰年礼包',
          price: 680,
          awards: [score(680_000), mallets(60), chestnuts(15), brassMissiles(2)],
        },
      ],
    });
    const orchard = theTree(kit);
    const market = theMarket(kit);
    const ranking = contest(kit, {
      points: orchard.strokes,
      rivals: { count: 40, best: 320, least: 6 },
      // Being a function, it takes the pool as it stands at each call. Place 1 gets 20%, places 2
      // and 3 get 10% each, 4 to 10 get 5% each and 11 to 30 get 1% each, 95% in all. A pool of
      // 1,200,000 gives the first place 240,000.
      prizes: () => SHARES.map(([last, share]) => [last, score(Math.floor(share * orchard.pool()))]),
    });

    kit.drop({ chance: byWorth(0.0005), awards: [mallets(1)] });
    // The places match the numbers in the commands JIN_QIU1 to JIN_QIU6; the nulls stand for the
    // packs and the ranking, which have no check here.
    const flagsOf = kit.dots([calendar.isDue, market.isDue, orchard.isDue, null, chores.isDue, null]);
    kit.page(CmdCode.JIN_QIU0_PAGE, buildProto.JinQiu0MainPage, player => ({
      actTime: `活动时间:${kit.occasion.timeText(player)}`,
      rpList: flagsOf(player),
      playRule: RULE,
    }));
    kit.page(CmdCode.JIN_QIU1_SIGN_PAGE, buildProto.JinQiu1SignPage, player => ({
      itemList: calendar.rows(player).map(({ day, state, awards }) => ({
        dayId: day,
        awards,
        status: SIGN_STATUS[state] ?? ClaimStatus.UNFINISHED,
      })),
    }));
    kit.page(CmdCode.JIN_QIU2_EXCHANGE_PAGE, buildProto.JinQiu2ExchangePage, player => ({
      itemList: market.rows(player),
      poolVal: orchard.pool(),
      playRule: RULE,
    }));
    kit.page(CmdCode.JIN_QIU4_LI_BAO_PAGE, buildProto.JinQiu4LiBaoPage, player => ({
      leftRefreshSeconds: kit.occasion.secondsToRefresh(player),
      itemList: gifts.rows(player).map(({ id, remain, total }) => ({
        liBaoId: `${id}`,
        leftCount: remain,
        maxCount: total,
      })),
    }));
    kit.page(CmdCode.JIN_QIU5_TASK_PAGE, buildProto.JinQiu5TaskPage, player => ({ itemList: chores.rows(player) }));
    kit.page(CmdCode.JIN_QIU6_RANK_PAGE, buildProto.JinQiu6RankPage, player => {
      const { rankList, myRank } = ranking.page(player);
      return { rankList: rankList.map(withShare), myRank: withShare(myRank) };
    });
    kit.options(
      CmdCode.JIN_QIU_OPT,
      {
        request: buildProto.JinQiuOptReq,
        reply: buildProto.JinQiuOptResp,
        // The option id picks the handler and the value becomes its argument after the player: an
        // offer's id for exchange, the number of strokes for dazao.
        read: ({ optId, optVal }) => [optId, optVal],
        answer: (_option, awards) => ({ awards }),
      },
      {
        [Option.sing]: calendar.sign,
        [Option.exchange]: (player, id) => market.trade(player, id),
        [Option.dazao]: orchard.strike,
        [Option.task]: chores.claim,
      },
    );
  },
);

/** The prize pool's share for each of the places up to the named one. */
const SHARES = [
  [1, 0.2],
  [3, 0.1],
  [10, 0.05],
  [30, 0.01],
] as const;

function withShare<Row extends { rank: number }>(row: Row): Row & { percentage: number } {
  // Takes the first bracket that reaches the rank, so SHARES must stay sorted by place. Rank 5
  // passes over 1 and 3 and stops at 10, giving 0.05. Rank 0 and ranks beyond 30 match nothing and
  // get 0.
  const [, percentage] = SHARES.find(([last]) => row.rank > 0 && row.rank <= last) ?? [0, 0];
  return { ...row, percentage };
}

/** The finest prizes, which the list shows apart. */
const SPECIAL_PRIZES = chances([1, goldMissiles(1)], [2, score(50_000)], [3, silverMissiles(1)]);
/**
 * The special prizes are spread in as the same objects, because the page marks them with
 * `includes`, which compares by identity; copies would lose the mark. All weights add up to 220,
 * so the gold missile's chance is 1 in 220, shown as 0.45%.
 */
const PRIZES: readonly Chance[] = [
  ...SPECIAL_PRIZES,
  ...chances(
    [10, brassMissiles(1)],
    [14, score(5000)],
    [20, diamonds(5)],
    [20, chestnuts(1)],
    [30, pears(1)],
    [40, apples(2)],
    [30, locks(2)],
    [20, lamps(2)],
    [30, score(1000)],
  ),
];

/** The prize pool when a run begins, what it gains until the end, and what each stroke adds. */
const POOL = { first: 500_000, growth: 1_000_000, perStroke: 200 };

function theTree(kit: EventKit) {
  const tree = draw(kit, { cost: mallets(1), pool: PRIZES });
  const harvest = kit.shared(() => ({ strokes: 0 }), { key: 'harvest' });
  const whole = PRIZES.reduce((sum, { weight }) => sum + weight, 0);
  const probDesc = PRIZES.map(prize => `${awardName(prize)}: ${+((100 * prize.weight) / whole).toFixed(2)}%`).join(
    '\n',
  );

  kit.page(CmdCode.JIN_QIU3_DA_ZAO_PAGE, buildProto.JinQiu3DaZaoPage, player => ({
    itemList: PRIZES.map(prize => ({
      itemId: prize.id,
      itemCount: prize.count,
      special: SPECIAL_PRIZES.includes(prize),
    })),
    userItemCount: player.wallet.count(props.MALLET.id),
    daZao1Cost: 1,
    costItemId: props.MALLET.id,
    probDesc,
  }));

  return {
    // The roll comes before the shared count rises, so a roll that throws leaves the pool as it
    // was. The option table passes this method on without its object, which works because it uses
    // `tree` and `harvest` from the closure and not `this`.
    strike(player: Player, times: number) {
      if (times !== 1 && times !== 10) throw new Refusal(Refusal.INVALID);
      const won = tree.roll(player, times);
      harvest().strokes += times;
      return merged(won);
    },
    // A stroke costs one mallet, so the mallets spent during the occasion serve as the player's
    // number of strokes.
    strokes: (player: Player) => kit.world.tally.count(player, kit.occasion, 'spent', { kinds: [props.MALLET.id] }),
    // Halfway through a run with 1000 strokes, this gives 500,000 + 500,000 + 200,000 = 1,200,000.
    pool: () => Math.floor(POOL.first + POOL.growth * runProgress(kit.occasion) + POOL.perStroke * harvest().strokes),
    isDue: (player: Player) => player.wallet.count(props.MALLET.id) > 0,
  };
}

/**
 * Ids come from position, 1 to 7, and are what the client sends back to trade, so a new offer
 * belongs at the end.
 */
const OFFERS = [
  { cost: [apples(5)], awards: [score(2000)], limit: 10 },
  { cost: [apples(4)], awards: [locks(3)], limit: 10 },
  { cost: [pears(4)], awards: [diamonds(6)], limit: 10 },
  { cost: [apples(2), pears(2)], awards: [mallets(1)], limit: 10 },
  { cost: [apples(3), chestnuts(4)], awards: [brassMissiles(1)], limit: 5 },
  { cost: [apples(10), pears(6), chestnuts(7)], awards: [silverMissiles(1)], limit: 2 },
  { cost: [apples(20), pears(15), chestnuts(20)], awards: [goldMissiles(1)], limit: 1 },
].map((offer, index) => ({ ...offer, id: index + 1 }));

function theMarket(kit: EventKit) {
  const market = exchange(kit, { offers: OFFERS });

  return {
    ...market,
    // Must stand after the spread, since it replaces the `rows` of `market` while the other
    // members pass through. With a limit of 10 and 3 bought, `leftCount` is 7; each price also
    // gets the amount the player holds.
    rows: (player: Player) =>
      market.rows(player).map(({ id, cost, awards, bought, limit }) => ({
        exId: id,
        costs: cost.map(price => ({ ...price, myCount: player.wallet.count(price.id) })),
        gets: awards,
        leftCount: limit - bought,
        maxCount: limit,
      })),
  };
}
