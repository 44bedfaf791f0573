/*
 * Runs the noble centre, where a player's rank decides the welfare, the rebate on packs and the
 * access to daily tasks. Ranks rest on the medals gained, while the medals still in the wallet are
 * a currency for two of the three shelves. The page handlers only read this state; claims and
 * exchanges go through one command, NOBLE_OPT, whose options are declared one by one with
 * option(). Packs and rank cards are sold by the mall, and this feature joins in through its
 * checks and the 'buying' event.
 */
import { HonourNobleEnum, NobleOpt, NobleShelf, WeekWelfareStatus } from '@game/common/data/nobles';
import type { Award } from '@game/common/data/props';
import { PropId, score } from '@game/common/data/props';
import { props } from '@game/common/props/nobles';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { allowance } from '../../families/allowance';
import { ClaimStatus } from '../../families/claims';
import { exchange } from '../../families/exchange';
import { brassMissiles, chests, diamonds, freezes, lamps, lasers, locks, silverMissiles } from '../../families/goods';
import {
  doubleCards,
  medals,
  nobleExpOf,
  nobleRankOf,
  points,
  privilegesOf,
  RANKS,
  weeklyWelfareOf,
} from '../../families/nobleRanks';
import type { Pack } from '../../families/Mall';
import { mailLeftovers } from '../../families/leftovers';
import { tasks } from '../../families/tasks';
import { feature, Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';

const { CIVILIAN, QISHI, ZIJUE, GONGJUE } = HonourNobleEnum;
/**
 * The rate at which medals turn into beans, used for the shelf and shown on the welfare page: 50
 * medals bring 10,000 beans.
 */
const BEANS_PER_MEDAL = 200;

/**
 * Players read these rules as they stand. They restate what rebateOn, checkNoble and
 * isSuperGiftDue do, so a change there needs a change here.
 */
const RULE = [
  '1. 累计获得荣耀勋章即可提升爵位，消耗勋章不会降低爵位。',
  '2. 荣耀勋章来自贵族礼包、爵位卡和每日免费礼包。',
  '3. 贵族购买贵族礼包时，按爵位额外获得幸运豆返利。',
  '4. 骑士及以上可完成每日任务获得贵族积分，并领取每周福利。',
  '5. 每达到一个新爵位，可领取一次晋爵大礼。',
  '6. 对面座位空闲时，贵族可锁定房间，次数每月重置。北海、俱乐部、比赛和私人房间除外。',
].join('<br/>');

/**
 * Here lv is the rank from which the card is no longer sold. The card itself raises nobody: it
 * gives medals, and the rank follows from those.
 */
const RANK_CARDS = [
  { lv: QISHI, cid: 'DJ_93001', name: '骑士卡', price: 60, awards: [medals(100), score(60_000), locks(10)] },
  { lv: ZIJUE, cid: 'DJ_93002', name: '子爵卡', price: 300, awards: [medals(500), score(300_000), lasers(5)] },
];
/**
 * The rebate is worked out from the beans listed here, so a pack without beans would earn none.
 */
const PACKS = [
  { cid: 'DJ_93011', name: '荣耀礼包', price: 120, awards: [score(120_000), medals(120), locks(10), freezes(10)] },
  { cid: 'DJ_93012', name: '尊贵礼包', price: 680, awards: [score(680_000), medals(700), lasers(10), lamps(10)] },
  {
    cid: 'DJ_93013',
    name: '皇家礼包',
    price: 1980,
    awards: [score(1_980_000), medals(2100), diamonds(200), chests(3)],
  },
];
const FREE_GIFT = [score(5000), medals(10)];
/**
 * The gift grows with the rank: for 2 it is 200,000 beans, 100 points and 2 chests.
 */
const superGiftOf = (lv: number) => [score(100_000 * lv), points(50 * lv), chests(lv)];

/** Offers, numbered from 1: the cost, the day's limit and the goods. A row shows no count, so it sells one prop. */
const shelf = (currency: (count: number) => Award, rows: [cost: number, limit: number, ...awards: Award[]][]) =>
  rows.map(([cost, limit, ...awards], index) => ({ id: index + 1, cost: currency(cost), limit, awards }));

/**
 * The type selects a shelf's page and opt its purchase. Ids start at 1 on each shelf, so an id
 * means something only together with its shelf. The first three medal offers are computed from the
 * rate: 50, 250 and 1000 medals for 10,000, 50,000 and 200,000 beans.
 */
const SHELVES = [
  {
    type: NobleShelf.MEDAL_GOODS,
    opt: NobleOpt.MEDAL_GOODS,
    offers: shelf(medals, [
      ...[50, 250, 1000].map((cost): [number, number, Award] => [cost, 5, score(cost * BEANS_PER_MEDAL)]),
      [3, 10, lamps(1)],
      [80, 3, chests(1)],
      [25, 5, brassMissiles(1)],
    ]),
  },
  {
    type: NobleShelf.MEDAL_PACKS,
    opt: NobleOpt.MEDAL_PACK,
    offers: shelf(medals, [
      [100, 3, score(20_000), locks(5), freezes(5)],
      [400, 2, score(80_000), diamonds(20), lamps(5), lasers(3)],
      [1500, 1, score(300_000), diamonds(80), chests(2), silverMissiles(1)],
    ]),
  },
  {
    type: NobleShelf.SCORE_GOODS,
    opt: NobleOpt.SCORE_GOODS,
    offers: shelf(points, [
      [20, 5, score(20_000)],
      [90, 3, score(100_000)],
      [2, 10, lasers(1)],
      [30, 3, chests(1)],
      [150, 1, doubleCards(1)],
      [15, 3, silverMissiles(1)],
    ]),
  },
];

/** The noble centre: the ranks' welfare, their packs and their exchanges. */
export const nobles = feature('nobles', kit => {
  const { world, onPlayer } = kit;
  const rankOf = (player: Player) => nobleRankOf(world, player);

  const weekly = allowance(kit, { key: 'week', per: 'week', awardsOf: player => weeklyWelfareOf(rankOf(player)) });
  const monthly = allowance(kit, {
    key: 'month',
    per: 'month',
    awardsOf: player => [doubleCards(RANKS[rankOf(player)].cards)],
  });
  // The free gift isn't mailed: it is only for players who ask for it.
  const freeGift = allowance(kit, { key: 'free', per: 'day', awardsOf: () => FREE_GIFT });
  // The period named here has to match the allowance's own, since settling belongs to the end of
  // that period.
  mailLeftovers(kit, 'week', weekly.settle);
  mailLeftovers(kit, 'month', monthly.settle);
  // The highest rank whose gift has been claimed. Gifts are claimed one rank at a time, so a
  // player who rises by two ranks at once has two claims due.
  const honoursOf = kit.state(() => ({ giftedRank: 0 }), { key: 'honours' });
  const isSuperGiftDue = (player: Player) => rankOf(player) > honoursOf(player).giftedRank;
  // Rewards rise with the step: 50 fish bring 10 points and 10,000 beans, 200 fish 20 and 20,000,
  // and 500 fish 30 and 30,000.
  const chain = tasks(kit, {
    per: 'day',
    isOpen: player => rankOf(player) > CIVILIAN,
    list: [50, 200, 500].map((need, step) => ({
      name: `捕获${need}条鱼`,
      measure: 'catches',
      need,
      awards: [points(10 * (step + 1)), score(10_000 * (step + 1))],
    })),
  });

  /** The day's tasks show one after the other. The last one stays when it is done. */
  function dayTaskOf(player: Player) {
    // The order matters, because the first unclaimed task is the one shown. With the first
    // claimed, the second appears even if its fish aren't caught yet; with all claimed, the search
    // finds nothing and the last row stands in.
    const rows = chain.rows(player).sort((a, b) => a.id - b.id);
    const task = rows.find(({ status }) => status !== ClaimStatus.CLAIMED) ?? rows[rows.length - 1];
    return { task, currentIndex: task.id, totalSize: rows.length };
  }

  // The main page sends these by position, so their order is fixed. The first needs a rank,
  // whatever the allowances say, while the free gift is open to civilians as well.
  function dotsOf(player: Player): boolean[] {
    const hasWelfare = [weekly, monthly, chain].some(({ isDue }) => isDue(player));
    const isNoble = rankOf(player) > CIVILIAN;
    return [isNoble && (hasWelfare || isSuperGiftDue(player)), freeGift.isDue(player), false, false];
  }

  // Takes the pack's own awards, not the list of the running sale, so beans added by other
  // features earn no rebate. At a rebate of 5 percent, 120,000 beans would give 6,000. Rounding
  // down happens per pack and before multiplying, so three packs pay exactly three times what the
  // page shows for one. A rebate of zero gives an empty list rather than an award of no beans.
  function rebateOn(player: Player, { awards }: Pick<Pack, 'awards'>, times = 1): Award[] {
    const beans = awards.find(({ id }) => id === PropId.SCORE)?.count ?? 0;
    const rebate = times * Math.floor((beans * RANKS[rankOf(player)].rebate) / 100);
    return rebate > 0 ? [score(rebate)] : [];
  }

  function checkNoble(player: Player): void {
    if (rankOf(player) === CIVILIAN) throw new Refusal('升至骑士可拥有此特权');
  }

  /** Declares one option of the centre's claim command. */
  function option(opt: NobleOpt, claim: (player: Player, param: number) => Award[]): void {
    // The options share one command, and the opt in the request picks the handler. A claim has to
    // hand out its awards itself, as the reply only shows them. The param is a task's or an
    // offer's id, and some claims ignore it.
    onPlayer(
      CmdCode.NOBLE_OPT,
      { request: buildProto.NobleOptReq, reply: buildProto.NobleOptRes, only: request => request.opt === opt },
      ({ player, request, reply }) => reply({ opt, awards: claim(player, request.param) }),
    );
  }

  for (const { lv, ...card } of RANK_CARDS) {
    kit.offer({
      ...card,
      check(player, times) {
        // One card per purchase, and none for a rank already reached or passed. The welfare page
        // lists cards by the same comparison, so it shows only those that this check lets through.
        if (times > 1 || rankOf(player) >= lv) throw new Refusal('您已拥有该爵位');
      },
    });
  }
  kit.offer(...PACKS.map(pack => ({ ...pack, limit: { times: 3, per: 'day' as const } })));
  // The awards are still being put together at this point, so the rebate follows the rank held
  // before the pack's medals arrive. Rank cards aren't in PACKS and get none.
  kit.when('buying', (player, { pack, times, awards }) => {
    if (PACKS.some(({ cid }) => cid === pack.cid)) awards.push(...rebateOn(player, pack, times));
  });
  // The nobles' board needs a measure of its own.
  kit.when('walletChanged', (player, way, { id, count }) => {
    // Only gains are added, so spending medals doesn't lower a player's place.
    if (way === 'gained' && id === props.HONOUR_MEDAL.id) world.tally.add(player, 'noble.medals', count);
  });
  kit.when('configure', config => (config.feature_honour_noble = 1));
  kit.when('redPoints', (dots, player) => (dots.nobleRp = dotsOf(player).includes(true)));

  onPlayer(CmdCode.NOBLE_QUERY_INFO, { reply: buildProto.NobleInfoRes }, ({ player, reply }) =>
    reply({ show: true, lv: rankOf(player), rp: dotsOf(player).includes(true) }),
  );

  onPlayer(CmdCode.NOBLE_MAIN_PAGE, { reply: buildProto.NobleMainPageRes }, ({ player, reply }) => {
    const [lv, exp] = [rankOf(player), nobleExpOf(world, player)];
    // The top rank has no next one. Its need becomes 0, and the missing medals below are then held
    // at 0 instead of turning negative.
    const needExp = RANKS[lv + 1]?.need ?? 0;
    const media = held(player, props.HONOUR_MEDAL.id);
    reply({
      rp: dotsOf(player).map(Number),
      lv,
      exp,
      needExp,
      upNeedMedia: Math.max(0, needExp - exp),
      media,
      rule: RULE,
    });
  });

  onPlayer(CmdCode.NOBLE_WELFARE_PAGE, { reply: buildProto.NobleWelfarePageRes }, ({ player, reply }) => {
    const lv = rankOf(player);
    const { CLAIMABLE, CLAIMED, RANK_TOO_LOW } = WeekWelfareStatus;
    // Not due is taken to mean claimed, which holds for nobles only. For a civilian the reply
    // replaces this by RANK_TOO_LOW and shows the welfare of the first noble rank as a preview.
    const nobleStatus = weekly.isDue(player) ? CLAIMABLE : CLAIMED;
    reply({
      lv,
      libaoCard: RANK_CARDS.filter(card => card.lv > lv).map(card => ({ lv: card.lv, libaoId: card.cid })),
      allPrivilege: RANKS.map((_, rank) => ({ lv: rank, privilege: privilegesOf(rank) })),
      mediaPrice: BEANS_PER_MEDAL,
      powerValue: world.tally.count(player, 'life', 'power.value'),
      media: held(player, props.HONOUR_MEDAL.id),
      score: held(player, props.NOBLE_SCORE.id),
      doubleScoreItem: { awards: monthly.shownTo(player), canAward: monthly.isDue(player) },
      weekWelfare: {
        status: lv === CIVILIAN ? RANK_TOO_LOW : nobleStatus,
        awards: lv === CIVILIAN ? weeklyWelfareOf(QISHI) : weekly.shownTo(player),
      },
      dayTask: dayTaskOf(player),
      superGiftDue: isSuperGiftDue(player),
    });
  });

  // The extra is the rebate for a single pack, from the same function that the sale uses, so
  // promise and payment can't drift apart.
  onPlayer(CmdCode.NOBLE_LIBAO_PAGE_NEW, { reply: buildProto.NobleLibaoPageRes }, ({ player, reply }) =>
    reply({
      lv: rankOf(player),
      add: RANKS[rankOf(player)].rebate,
      libao: PACKS.map(pack => ({
        id: pack.cid,
        remain: world.mall.left(player, pack.cid),
        extra: rebateOn(player, pack),
      })),
      freeLibao: { awards: FREE_GIFT, remain: Number(freeGift.isDue(player)) },
    }),
  );

  onPlayer(
    CmdCode.QUERY_PROP_COUNT,
    { request: buildProto.QueryItemCountReq, reply: buildProto.QueryItemCountRes },
    ({ player, request: { itemId }, reply }) => reply({ itemId, count: player.wallet.count(itemId) }),
  );

  option(NobleOpt.WEEK, weekly.take);
  option(NobleOpt.DOUBLE_CARD, monthly.take);
  option(NobleOpt.FREE_GIFT, freeGift.take);
  option(NobleOpt.TASK, (player, taskId) => {
    // The check comes first, so a civilian reads that a rank is needed whatever task was asked
    // for.
    checkNoble(player);
    return chain.claim(player, taskId);
  });
  option(NobleOpt.SUPER_GIFT, player => {
    if (!isSuperGiftDue(player)) throw new Refusal('晋升新的爵位后即可领取');
    // The count goes up before it is used, so the gift is for the lowest rank not yet claimed. At
    // a count of 0 the first claim pays the gift of 1, and a player of rank 3 can claim twice
    // more.
    const awards = superGiftOf(++honoursOf(player).giftedRank);
    player.wallet.give(...awards);
    return awards;
  });

  for (const { type, opt, offers } of SHELVES) {
    // The key keeps the shelves' counts apart. Without it, offer 1 of one shelf could use up the
    // limit of offer 1 of another.
    const counter = exchange(kit, { key: `shelf${type}`, per: 'day', offers });
    option(opt, (player, id) => counter.trade(player, id));
    onPlayer(
      CmdCode.NOBLE_NOBLE_EXCHANGE_PAGE,
      {
        request: buildProto.NobleExchangePageReq,
        reply: buildProto.NobleExchangePageRes,
        only: request => request.type === type,
      },
      ({ player, reply }) => {
        const exchanges = counter
          .rows(player)
          .map(row => ({ ...row, remainTimes: row.limit - row.bought, costCount: row.cost.count }));
        // The first offer's currency stands for the whole shelf, which works because shelf()
        // prices all its rows in one currency. A shelf must therefore have at least one offer.
        reply({ type, have: held(player, offers[0].cost.id), exchanges });
      },
    );
  }

  kit.scenario('civilian', { ...VETERAN, about: 'The noble centre before the first rank: it offers the rank cards' });
  kit.scenario('noble', {
    ...VETERAN,
    about: 'A duke with medals and points to spend, who may lock the opposite seat',
    // The medals reach the duke's threshold with 1500 to spare. Spending them leaves the rank as
    // it is.
    arrange: ({ wallet }) => wallet.give(medals(RANKS[GONGJUE].need + 1500), points(120)),
  });
  // Giving the medals through the wallet also raises the board's measure, as any other gain does.
  // The backpack is pushed afterwards so that the client shows the new count.
  kit.cue(
    'gain honour medals',
    (player, count = 500) => {
      player.wallet.give(medals(count));
      player.pushBackpack();
    },
    'count',
  );
});

/**
 * As a const at the end of the module, this can be used only once the module has loaded. The calls
 * above sit inside handlers, which run later.
 */
const held = ({ wallet }: Player, id: number): Award => ({ id, count: wallet.count(id) });
