/*
 * Sells the packs around the season pass: levels for money or for the season's currency, and
 * advance packs that need an open line. The mall counts purchases for tickets or money, and
 * `boughtLevels` derives their levels from the tally, whereas a pack for the season's currency is
 * counted here by day and passes its levels to the caller through `addLevels`. The sales ask the
 * caller for the player's level through `levelOf` and refuse levels that would lead past `LEVELS`.
 */
import { score } from '@game/common/data/props';
import { PassPackState } from '@game/common/data/seasonCentre';
import { buildProto, CmdCode, type Draft, type SeasonZhanLingJjlb } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import type { Prices } from '../../../families/prices';
import type { SeasonKit } from '../../../families/season';
import { Refusal } from '../../../feature';
import { coins, EXP_PER_LEVEL, LEVELS } from './levels';

/**
 * `packTexts` shows the gap between `both` and the two single packs as a saving, 680 + 1280 - 1680
 * = 280, so the price of `both` has to stay below their sum.
 */
export const PACKS = {
  elite: { id: 408_001, name: '赛季精英战令', price: 680, awards: [score(680_000), coins(100)] },
  vip: { id: 408_002, name: '赛季至尊战令', price: 1280, awards: [score(1_280_000), coins(300)] },
  both: { id: 408_005, name: '赛季双享战令', price: 1680, awards: [score(1_680_000), coins(500)] },
  eliteAdvance: { id: 408_003, name: '精英进阶礼包', price: 300, awards: [score(320_000)] },
  vipAdvance: { id: 408_004, name: '至尊进阶礼包', price: 600, awards: [score(640_000), coins(100)] },
};
/** The texts of the packs, in the order in which these are sold. */
export const packTexts = (prices: Prices) => [
  { awardDesc: '解锁精英奖励', priceDesc: '一次解锁，整季有效' },
  { awardDesc: '解锁至尊奖励', priceDesc: '一次解锁，整季有效' },
  {
    awardDesc: '解锁精英与至尊奖励',
    priceDesc: `立省${prices.text(PACKS.elite.price + PACKS.vip.price - PACKS.both.price)}`,
  },
];
/**
 * Packs of levels, for tickets or money and for the season's currency. Tasks may lead as far, so the levels come on top
 * of what the price buys elsewhere.
 */
const LEVEL_PACKS = [
  { id: 408_011, name: '战令5级礼包', levels: 5, price: 60, awards: [score(60_000)], limit: 2 },
  { id: 408_012, name: '战令10级礼包', levels: 10, price: 120, awards: [score(130_000)], limit: 2 },
];
/**
 * Its level isn't in `LEVELS_OF`, so `boughtLevels` leaves it out and `addLevels` has to record
 * it.
 */
const COIN_PACK = { itemId: 1, levels: 1, cost: coins(200), awards: [score(20_000)], limit: 5 };
/** By pack id, how many levels the pack brings. */
const LEVELS_OF = new Map([
  ...LEVEL_PACKS.map(({ id, levels }) => [id, levels] as const),
  [PACKS.eliteAdvance.id, 10],
  [PACKS.vipAdvance.id, 20],
]);

/** The levels that the player has bought for tickets or money. */
export const boughtLevels = ({ world, occasion }: SeasonKit, player: Player): number =>
  [...LEVELS_OF].reduce(
    (sum, [id, levels]) => sum + levels * world.tally.count(player, occasion, 'packs', { kinds: [String(id)] }),
    0,
  );

type LevelOf = (player: Player) => number;

/** Whether there is room for these levels, so that nobody pays for levels beyond the last. */
const hasRoom = (level: number, levels: number) => level + levels <= LEVELS;
const TOO_HIGH = '战令等级即将满级，无法购买';

interface LevelSale {
  levelOf: LevelOf;
  /** Notes levels that were bought for the season's currency. */
  addLevels(player: Player, count: number): void;
}

export function sellLevels(kit: SeasonKit, { levelOf, addLevels }: LevelSale): void {
  const { onPlayer, page, world } = kit;
  const { mall } = world;
  // Counts the coin packs per player and day. The page and the purchase both read it, so the state
  // shown and the limit enforced agree.
  const coinPacksToday = kit.state(() => ({ bought: 0 }), { key: 'coinPacks', per: 'day' });

  kit.offer(
    ...LEVEL_PACKS.map(({ id, levels, limit, ...pack }) => ({
      ...pack,
      cid: String(id),
      limit: { times: limit, per: 'day' as const },
      // Several packs may be bought at once, so the room is checked for their sum: two packs of 10
      // pass at level 30, as 30 + 20 = 50, but not at level 31.
      check: (player: Player, times: number) => checkRoom(player, levels * times),
    })),
  );
  function checkRoom(player: Player, levels: number): void {
    if (!hasRoom(levelOf(player), levels)) throw new Refusal(TOO_HIGH);
  }
  page(CmdCode.SEASON_ZHANLING_DJLB_INFO, buildProto.SeasonZhanLingDjlbInfo, player => ({
    lbInfo: [
      ...LEVEL_PACKS.map(({ id, levels, limit }) => {
        const bought = mall.bought(player, String(id));
        return {
          lbId: id,
          isRmb: true,
          lv: levels,
          score: levels * EXP_PER_LEVEL,
          limit,
          bought,
          state: Number(!mall.sells(player, `${id}`)),
        };
      }),
      {
        itemId: COIN_PACK.itemId,
        isRmb: false,
        lv: COIN_PACK.levels,
        awards: COIN_PACK.awards,
        limit: COIN_PACK.limit,
        bought: coinPacksToday(player).bought,
        state: Number(coinPacksToday(player).bought >= COIN_PACK.limit || !hasRoom(levelOf(player), COIN_PACK.levels)),
        costId: COIN_PACK.cost.id,
        cost: COIN_PACK.cost.count,
      },
    ],
  }));
  const buyLevels = { request: buildProto.SeasonZhanLingBuyDjlbReq, reply: buildProto.SeasonZhanLingBuyDjlbResp };
  onPlayer(CmdCode.SEASON_ZHANLING_DJLB_BUY, buyLevels, ({ player, request: { itemId }, reply }) => {
    if (itemId !== COIN_PACK.itemId) throw new Refusal('商品不存在');
    if (coinPacksToday(player).bought >= COIN_PACK.limit) throw new Refusal('已达购买上限');
    // The refusals above and this one come before the wallet is touched, so a purchase that they
    // stop costs nothing and isn't counted.
    checkRoom(player, COIN_PACK.levels);
    player.wallet.take(COIN_PACK.cost);
    player.wallet.give(...COIN_PACK.awards);
    coinPacksToday(player).bought++;
    addLevels(player, COIN_PACK.levels);
    reply({ awards: COIN_PACK.awards });
  });
}

/** An advance pack is sold once its line is open, and while all of its levels are still ahead. */
export function sellAdvances({ offer, occasion, page, world }: SeasonKit, levelOf: LevelOf): void {
  // The levels come from `LEVELS_OF`, 10 and 20, so the check, the text and `boughtLevels` use the
  // same numbers. The elite entry must stay first, since the page below unpacks the list by
  // position.
  const advances = [
    { tier: PACKS.elite, advance: PACKS.eliteAdvance },
    { tier: PACKS.vip, advance: PACKS.vipAdvance },
  ].map(sale => ({ ...sale, levels: LEVELS_OF.get(sale.advance.id) ?? 0 }));
  const isBought = (player: Player, { id }: { id: number }) => world.mall.bought(player, String(id)) > 0;
  // Whoever bought `both` owns either line, though not the advance packs. Lines are told by
  // identity, so callers must pass the objects of `PACKS` and not copies.
  const has = (player: Player, pack: { id: number }) =>
    isBought(player, pack) || (advances.some(({ tier }) => tier === pack) && isBought(player, PACKS.both));
  for (const { tier, advance, levels } of advances) {
    const { id, ...pack } = advance;
    offer({
      ...pack,
      cid: String(id),
      limit: { times: 1, per: occasion },
      check(player) {
        if (!has(player, tier)) throw new Refusal(`请先购买${tier.name}`);
        // The elite advance can thus be bought up to level 40 and the vip advance up to level 30.
        if (!hasRoom(levelOf(player), levels)) throw new Refusal(TOO_HIGH);
      },
    });
  }
  page(CmdCode.SEASON_ZHANLING_JJLB_INFO, buildProto.SeasonZhanLingJjlbInfo, player => {
    const tierOf = (pack: { id: number }): Draft<SeasonZhanLingJjlb> => ({
      lbid: pack.id,
      state: has(player, pack) ? PassPackState.BOUGHT : PassPackState.ON_SALE,
    });
    const [jyjj, dcjj] = advances.map(({ advance, levels }) => {
      // A bought pack counts as offered even if the mall no longer sells it, or the row would show
      // NOT_YET in place of BOUGHT.
      const isOffered = isBought(player, advance) || world.mall.sells(player, `${advance.id}`);
      // The spread of NOT_YET must follow that of `tierOf`, whose state it overrides.
      return {
        ...tierOf(advance),
        ...(!isOffered && { state: PassPackState.NOT_YET }),
        desc: `战令直升${levels}级`,
      };
    });
    return { jylb: tierOf(PACKS.elite), dclb: tierOf(PACKS.vip), jyjj, dcjj };
  });
}
