/*
 * Runs the season's shops: the exchange, where coins or spar buy props, and the gifts, with packs
 * for coins or tickets and a VIP pack that brings a gift each day. The tables at the top hold the
 * goods; `counter` turns a table of `Sale` rows into a shop by splitting it into one exchange per
 * limit period and joining the rows again, filtered by season and marked with their state. Both
 * listing and selling pass through those rows, so what a player isn't shown he can't buy there.
 * Ticket packs go through `packs` instead, with one call for each.
 */
import { voucherFor } from '@game/common/data/gear';
import { amountOf, type Award, PropId, score } from '@game/common/data/props';
import { LimitType, SaleState } from '@game/common/data/seasonCentre';
import { props as campProps } from '@game/common/props/seasonCamps';
import { props as playProps } from '@game/common/props/seasonPlays';
import { props } from '@game/common/props/seasons';
import { props as climbProps } from '@game/common/props/skyClimb';
import { CLIMB_SEASON } from '@game/common/data/skyClimb';
import { DAY_MS } from '@game/common/days';
import { markedBeans } from '@game/common/markedBeans';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import type { Period } from '../../calendar/Calendar';
import { multiplied } from '../../families/awards';
import { exchange } from '../../families/exchange';
import { SEASON_WINGS } from '../../families/gearStock';
import {
  brassMissiles,
  diamonds,
  freezes,
  goldMissiles,
  lamps,
  locks,
  silverMissiles,
  worthOf,
} from '../../families/goods';
import { mailLeftovers, mailMissedDays } from '../../families/leftovers';
import { type NumberedPack, packs } from '../../families/packs';
import { pricesFor } from '../../families/prices';
import { SEASON_VIP_PACK, type SeasonKit, seasonKit, seasonLevelOf } from '../../families/season';
import { feature, Refusal } from '../../feature';

const [coins, spars, horns, drums, weekKeys, flasks, challenges, pills, sandals] = [
  props.COIN.id,
  PropId.SPAR,
  props.HORN.id,
  props.DRUM.id,
  props.WEEK_KEY.id,
  campProps.FLASK.id,
  climbProps.CHALLENGE.id,
  climbProps.PILL.id,
  climbProps.SANDAL.id,
].map(amountOf);
const [incense, wine, visitingCards] = [playProps.INCENSE, playProps.WINE, playProps.VISITING_CARD].map(({ id }) =>
  amountOf(id),
);

/**
 * These values also serve as indexes into `LIMITS` and into the parts of a `counter`, so both must
 * keep the same order.
 */
const { DAY: DAILY, WEEK: WEEKLY, SEASON: ONCE } = LimitType;
/** The periods by `LimitType`. The last limit holds for the whole season. */
const LIMITS: readonly (Period | undefined)[] = ['day', 'week', undefined];

interface Sale {
  id: number;
  cost: Award;
  awards: readonly Award[];
  limit: number;
  limitType: number;
  name?: string;
  /** The only season in which it is sold. Without one it is always sold. */
  season?: number;
  /** The level of the season's pass that unlocks it. */
  zhanling?: number;
  /** The prop that the row shows. Unless said, that is the first award. */
  itemId?: number;
}

/**
 * `goods` is a function rather than an award, as `page` asks it for one piece. What `more` holds
 * overrides the fields that `page` derives, as the row of ten pills does with its awards.
 */
type Row = [cost: Award, goods: (count: number) => Award, limitType: number, limit: number, more?: Partial<Sale>];

/** Rows of the exchange. They show no count, so each sells a single prop, or its name tells how many. */
const page = (firstId: number, rows: Row[]): Sale[] =>
  rows.map(([cost, goods, limitType, limit, more], index) => ({
    id: firstId + index,
    cost,
    awards: [goods(1)],
    limitType,
    limit,
    ...more,
  }));

/** What players need for the plays of the first seasons. */
const PLAY_OFFERS = page(91, [
  [coins(12), incense, DAILY, 5, { season: 1 }],
  [coins(8), wine, DAILY, 10, { season: 2 }],
  [coins(8), visitingCards, DAILY, 10, { season: 3 }],
]);

/**
 * Ids follow from the position, beginning at 101, so a row added before others shifts theirs; the
 * wings come first, and each further one moves all the rows below. The ids must stay clear of 201,
 * where the spar offers begin, because a purchase names only the id.
 */
const COIN_OFFERS = page(101, [
  ...Object.entries(SEASON_WINGS).map(([id, season]): Row => [
    coins(600),
    () => voucherFor(id, 7),
    ONCE,
    4,
    { season },
  ]),
  [coins(25), flasks, DAILY, 5, { season: 6 }],
  [coins(30), horns, DAILY, 2],
  [coins(55), drums, DAILY, 1],
  [coins(150), weekKeys, WEEKLY, 1],
  [coins(5), locks, DAILY, 10],
  [coins(5), freezes, DAILY, 10],
  [coins(50), brassMissiles, DAILY, 3],
  [coins(150), silverMissiles, WEEKLY, 3, { zhanling: 10 }],
  [coins(400), goldMissiles, ONCE, 3, { zhanling: 20 }],
]);

/** The climb's season has a shop of its own. All its limits are for the day. */
const CLIMB_OFFERS = page(301, [
  [coins(8), challenges, DAILY, 10],
  [coins(10), pills, DAILY, 15, { awards: [pills(10)], itemId: climbProps.TEN_PILLS.id }],
  [coins(12), sandals, DAILY, 10],
  [coins(5), locks, DAILY, 10],
  [coins(5), freezes, DAILY, 10],
  [coins(50), brassMissiles, DAILY, 3, { zhanling: 5 }],
  [coins(150), weekKeys, DAILY, 1, { zhanling: 10 }],
  [coins(150), silverMissiles, DAILY, 1, { zhanling: 20 }],
  [coins(400), goldMissiles, DAILY, 1, { zhanling: 40 }],
]);

const SPAR_OFFERS = page(201, [
  [spars(10), lamps, DAILY, 3],
  [spars(70), brassMissiles, DAILY, 2],
  [spars(210), silverMissiles, WEEKLY, 2],
  [spars(560), goldMissiles, ONCE, 2, { zhanling: 20 }],
  [spars(50), horns, WEEKLY, 3],
]);

/**
 * The id is the position plus one. It needs to be unique only within this table, since these packs
 * have a counter and messages of their own.
 */
const COIN_PACKS: Sale[] = (
  [
    ['每日征战包', 45, DAILY, 1, [score(4000), locks(1), freezes(1)]],
    ['每周补给包', 180, WEEKLY, 2, [score(10_000), brassMissiles(1), diamonds(10)]],
    ['号令三军包', 110, WEEKLY, 1, [horns(2), drums(1), lamps(1)]],
    ['赛季典藏包', 1000, ONCE, 1, [goldMissiles(1), silverMissiles(2), score(40_000), diamonds(50)]],
  ] as const
).map(([name, price, limitType, limit, awards], index) => ({
  id: index + 1,
  name,
  cost: coins(price),
  limitType,
  limit,
  awards,
}));

type TicketPack = NumberedPack & Pick<Sale, 'limitType' | 'season'>;

/** A pack with what players need for a season's own play. */
const playPack = (id: number, name: string, season: number, goods: Award): TicketPack => ({
  id,
  name,
  season,
  price: 120,
  limit: 3,
  limitType: DAILY,
  awards: [score(120_000), goods],
});

const TICKET_PACKS: TicketPack[] = [
  playPack(408_104, '清泉礼包', 6, flasks(10)),
  playPack(408_105, '祈福礼包', 1, incense(10)),
  playPack(408_106, '佳酿礼包', 2, wine(15)),
  playPack(408_107, '拜帖礼包', 3, visitingCards(15)),
  {
    id: 408_101,
    name: '每日赛季包',
    price: 60,
    limit: 2,
    limitType: DAILY,
    awards: [score(60_000), coins(60), horns(1)],
  },
  {
    id: 408_102,
    name: '每周赛季包',
    price: 300,
    limit: 2,
    limitType: WEEKLY,
    awards: [score(300_000), coins(300), drums(2)],
  },
  {
    id: 408_103,
    name: '赛季豪华包',
    price: 980,
    limit: 3,
    limitType: ONCE,
    awards: [score(980_000), coins(1200), goldMissiles(1), weekKeys(1)],
  },
];

const VIP_PACK: NumberedPack = {
  id: Number(SEASON_VIP_PACK),
  name: '赛季尊享礼包',
  price: 680,
  awards: [score(680_000), coins(500)],
};
const VIP_GIFT = [score(10_000), coins(30), locks(1)];
/**
 * The amounts repeat the score and the coins of `VIP_GIFT` by hand, so a change there has to be
 * made here too.
 */
const VIP_TEXT = `<color=#d2521b>每日再领</color>${markedBeans(10_000)}豆与30通宝，战令任务经验加成`;

/**
 * A row without a season passes at once. Otherwise the player's season must match, and if he has
 * none, the row is hidden.
 */
const isSoldTo = (player: Player, { occasion }: SeasonKit, { season }: Pick<Sale, 'season'>): boolean =>
  !season || season === occasion.seasonOf(player)?.id;

/** Limited sales for props. The rows say how many the player has bought in the running period. */
function counter(kit: SeasonKit, key: string, sales: readonly Sale[]) {
  // One exchange for each period, each with a key of its own: `page1` gives `page10`, `page11` and
  // `page12`. The index in this list equals the `limitType` of its sales, which `sell` relies on.
  const parts = LIMITS.map((per, limitType) =>
    exchange(kit, { key: `${key}${limitType}`, per, offers: sales.filter(sale => sale.limitType === limitType) }),
  );

  function stateOf(player: Player, { bought, limit, zhanling = 0 }: Sale & { bought: number }): number {
    // A used-up limit is told before a lock. Without `zhanling` the needed level is 0, so the row
    // isn't locked; with 20, level 19 finds it locked and level 20 on sale.
    if (bought >= limit) return SaleState.FINISHED;
    return seasonLevelOf(kit.world, player) < zhanling ? SaleState.LOCKED : SaleState.ON_SALE;
  }

  function rows(player: Player) {
    return parts
      .flatMap(part => part.rows(player))
      .filter(row => isSoldTo(player, kit, row))
      .sort((a, b) => a.id - b.id)
      .map(row => ({ ...row, state: stateOf(player, row) }));
  }

  function sell(player: Player, id: number): Award[] {
    const sale = rows(player).find(row => row.id === id);
    if (!sale) throw new Refusal('商品不存在');
    if (sale.state === SaleState.LOCKED) throw new Refusal(`战令达到${sale.zhanling}级解锁`);
    return parts[sale.limitType].trade(player, id);
  }

  return { rows, sell };
}

/** The season's exchange shop: its own coins and spar for props. */
export const seasonExchange = feature('seasonExchange', owner => {
  const kit = seasonKit(owner);
  const [coinPage, sparPage] = [[...PLAY_OFFERS, ...COIN_OFFERS], SPAR_OFFERS].map((offers, i) =>
    counter(kit, `page${i + 1}`, offers),
  );
  const climbPage = counter(kit, 'climb', CLIMB_OFFERS);
  // The position is the page type that the client asks for, less one. The climb's shop takes the
  // place of the coin page during its season, so a player never has its offers and the ordinary
  // coin offers together.
  const pagesFor = (player: Player) => [
    kit.occasion.seasonOf(player)?.id === CLIMB_SEASON ? climbPage : coinPage,
    sparPage,
  ];

  const list = { request: buildProto.SeasonExchangeInfoReq, reply: buildProto.SeasonExchangeInfoResp };
  kit.onPlayer(CmdCode.SEASON_EXCHANGE_INFO, list, ({ player, request, reply }) => {
    // A type other than 1 or 2 finds no page, which leaves `rows` undefined and ends in a refusal.
    // An empty page still gets a reply, with no rows.
    const rows = pagesFor(player)[request.type - 1]?.rows(player);
    if (!rows) throw new Refusal(Refusal.INVALID);
    reply({ itemList: rows.map(row => ({ ...row, itemId: row.itemId ?? row.awards[0].id })) });
  });

  const item = { request: buildProto.SeasonExchangeItemReq, reply: buildProto.SeasonExchangeItemResp };
  kit.onPlayer(CmdCode.SEASON_EXCHANGE_ITEM, item, ({ player, request: { id }, reply }) => {
    const shop = pagesFor(player).find(it => it.rows(player).some(row => row.id === id));
    if (!shop) throw new Refusal('商品不存在');
    reply({ awards: shop.sell(player, id) });
  });
});

/** The season's packs, for tickets and for its own coins. */
export const seasonGifts = feature('seasonGifts', owner => {
  const kit = seasonKit(owner);
  const coinPacks = counter(kit, 'coins', COIN_PACKS);
  // Each pack has its own `packs`, because the period differs from pack to pack. The season is
  // checked at the purchase as well as in the list below.
  const ticketPacks = TICKET_PACKS.map(pack => {
    function check(player: Player): void {
      if (!isSoldTo(player, kit, pack)) throw new Refusal('商品不存在');
    }
    return { ...pack, sale: packs(kit, { per: LIMITS[pack.limitType], list: [{ ...pack, check }] }) };
  });
  const vipPack = packs(kit, { list: [VIP_PACK] });
  const today = kit.state(() => ({ isClaimed: false }), { key: 'vip', per: 'day' });

  function vipState(player: Player): number {
    // The pack is the only one in its list, and what remains of it tells whether the player can
    // still buy it. The daily claim matters only once nothing remains.
    if (vipPack.rows(player)[0].remain > 0) return SaleState.ON_SALE;
    return today(player).isClaimed ? SaleState.FINISHED : SaleState.CLAIMABLE;
  }

  // Marks the day as claimed and returns the gift without paying it out, so each caller must
  // deliver what it gets, by wallet or by mail.
  function takeVipGift(player: Player): Award[] {
    if (vipState(player) !== SaleState.CLAIMABLE) throw new Refusal(Refusal.NOT_DUE);
    today(player).isClaimed = true;
    return VIP_GIFT;
  }

  // Where `takeVipGift` would refuse, this yields an empty list, so the mails can ask for any
  // player without a check of their own.
  const takeDue = (player: Player) => (vipState(player) === SaleState.CLAIMABLE ? takeVipGift(player) : []);
  mailLeftovers(kit, 'day', takeDue);
  mailMissedDays(kit, takeDue);
  kit.dot('gift', player => vipState(player) === SaleState.CLAIMABLE);

  kit.page(CmdCode.SEASON_LIBAO_RMB_LIST, buildProto.RmbItemsResp, player => {
    const rows = ticketPacks
      .filter(pack => isSoldTo(player, kit, pack))
      .map(({ id, limitType, sale: { rows: rowsOf } }) => {
        const [{ limit, bought, remain }] = rowsOf(player);
        return { id, limit, bought, limitType, state: remain > 0 ? SaleState.ON_SALE : SaleState.FINISHED };
      });
    // A begun day counts in full: 36 hours left make 2 days.
    const daysLeft = Math.ceil((kit.occasion.secondsLeft() * 1000) / DAY_MS);
    // The old price is what the pack and the gifts still to come are worth together, so it falls
    // as the season runs out.
    const worth = worthOf([...VIP_PACK.awards, ...multiplied(VIP_GIFT, daysLeft)]);
    const oldPrice = pricesFor(kit.world, player).amount(worth);
    const vip = { id: VIP_PACK.id, vip: true, state: vipState(player), oldPrice, desc: VIP_TEXT };
    return { lbList: [vip, ...rows] };
  });

  kit.page(CmdCode.SEASON_LIBAO_TB_LIST, buildProto.TbItemsResp, player => ({
    lbList: coinPacks.rows(player).map(row => ({ ...row, cost: [row.cost], desc: row.name })),
  }));

  const sale = { request: buildProto.BuyTbItemReq, reply: buildProto.BuyTbItemResp };
  kit.onPlayer(CmdCode.SEASON_LIBAO_TB_BUY, sale, ({ player, request, reply }) =>
    reply({ awards: coinPacks.sell(player, request.id) }),
  );

  kit.onPlayer(CmdCode.SEASON_LIBAO_VIP_AWARD, { reply: buildProto.VipAwardResp }, ({ player, reply }) => {
    const awards = takeVipGift(player);
    player.wallet.give(...awards);
    reply({ awards });
  });
});
