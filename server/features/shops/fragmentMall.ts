/*
 * Sells props, beans and phone credit for fragments, in two shops with separate lists and counts.
 * In the newer one a row becomes a Good, the week decides whether it is on the shelf, and the
 * player's and the world's counts decide what is left of it. An exchange checks all this first,
 * then takes the price, hands over the award, and only then counts and logs it. The older shop
 * goes the same way with its shorter SHELF, whose goods are known by their place. Both draw on one
 * purse and write to one log.
 */
import { propRecordOf } from '@game/common/data/catalogue';
import { Delivery, type ExchangeGood, freeCountOf, PHONE_CHARGE_ID, WEEKLY_SUB_MENU } from '@game/common/data/giftShop';
import { type Award, PropId, score } from '@game/common/data/props';
import { CodePurpose } from '@game/common/data/verifyCode';
import { HIGHEST_VIP } from '@game/common/data/vip';
import { firstDayOfWeek, secondsToMonday } from '@game/common/days';
import { props } from '@game/common/props/activity300';
import { buildProto, CmdCode, type FragmentExchangeLog } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { awardName } from '../../families/awards';
import { GOODS_PICTURES, type GoodsPicture } from '../../families/goodsPictures';
import { feature, Refusal } from '../../feature';

/**
 * Sent as the number of pieces left where nothing limits them. It must differ from 0, which both
 * exchanges refuse.
 */
const NO_LIMIT = -1;
/**
 * Entries of the log per player. Older ones are dropped.
 */
const MOST_KEPT = 100;

/**
 * The main tags. Their numbers also set the order of GOODS, which is sorted by them.
 */
const Menu = { BEANS: 1, SKILLS: 2, RARITIES: 3, PHONE: 4 };
const MENU_NAMES = { [Menu.BEANS]: '幸运豆', [Menu.SKILLS]: '技能', [Menu.RARITIES]: '珍品', [Menu.PHONE]: '话费' };
/** The sub-tags. The special offers of a main tag take turns, a week each. */
const [DAILY, WEEKLY, SPECIAL] = [1, WEEKLY_SUB_MENU, 3];

/**
 * A limit of 0 in `selfBuyLimit` means none, while a missing `stock` means endless pieces.
 */
interface Good extends ExchangeGood {
  award: Award;
  /** How many pieces a day there are for all players together. */
  stock?: number;
}

const some = (id: number, count: number): Award => ({ id, count });

/** One free exchange, and another for every third VIP level. */
const FREE_BY_VIP = Array.from({ length: HIGHEST_VIP + 1 }, (_, vip) => `${vip},${1 + Math.floor(vip / 3)}`).join(';');

/**
 * These fields are spread over the defaults in GOODS, so they replace the prop's own name, icon
 * and description, and the delivery at once.
 */
const byPhone = (icon: GoodsPicture, name: string) => ({
  icon,
  name,
  desc: '验证手机号码后，话费将直接充入该号码',
  itemType: Delivery.BY_PHONE,
});

/** The goods' ids are their places in this list, so add new ones at the end. */
const ROWS: [mainMenu: number, subMenu: number, award: Award, fragments: number, more?: Partial<Good>][] = [
  [Menu.BEANS, DAILY, score(2000), 20, { tokenCount: 1, vipFreeCount: FREE_BY_VIP, selfBuyLimit: 10 }],
  [Menu.BEANS, DAILY, score(10_000), 100, { selfBuyLimit: 5, stock: 500 }],
  [Menu.BEANS, DAILY, score(60_000), 500, { tokenCount: 5, selfBuyLimit: 2 }],
  [Menu.BEANS, DAILY, score(600_000), 4500, { tokenCount: 40, buyMinVip: 5 }],
  [Menu.BEANS, WEEKLY, score(150_000), 1000, { tokenCount: 10, selfBuyLimit: 1 }],
  [Menu.BEANS, SPECIAL, score(30_000), 200, { selfBuyLimit: 1, stock: 99 }],
  [Menu.SKILLS, DAILY, some(PropId.LOCK, 6), 20, { selfBuyLimit: 5 }],
  [Menu.SKILLS, DAILY, some(PropId.FREEZE, 6), 20, { selfBuyLimit: 5 }],
  [Menu.SKILLS, DAILY, some(PropId.QUICK_BULLET, 5), 30, { selfBuyLimit: 5 }],
  [Menu.SKILLS, WEEKLY, some(PropId.ADVANCED_LAMP, 2), 160, { tokenCount: 2, selfBuyLimit: 3 }],
  [Menu.RARITIES, WEEKLY, some(PropId.LUCKY_CHEST, 1), 300, { tokenCount: 3, selfBuyLimit: 2 }],
  [Menu.RARITIES, WEEKLY, some(PropId.GOLD_MISSILE, 1), 400, { tokenCount: 4, selfBuyLimit: 1, buyMinVip: 4 }],
  [Menu.RARITIES, WEEKLY, some(PropId.NUCLEAR_MISSILE, 1), 1200, { tokenCount: 12, stock: 3 }],
  [Menu.RARITIES, SPECIAL, some(PropId.DIAMOND, 50), 150, { selfBuyLimit: 1, stock: 30 }],
  [Menu.PHONE, WEEKLY, some(props.FIVE_YUAN_CARD.id, 1), 1500, { ...byPhone('credit5', '5元话费'), selfBuyLimit: 2 }],
  [Menu.PHONE, WEEKLY, some(props.TEN_YUAN_CARD.id, 1), 2800, { ...byPhone('credit10', '10元话费'), stock: 20 }],
  [Menu.BEANS, SPECIAL, score(75_000), 500, { selfBuyLimit: 1, stock: 50 }],
  [Menu.RARITIES, SPECIAL, some(PropId.LUCKY_CHEST, 2), 500, { selfBuyLimit: 1, stock: 30 }],
];

/** The goods in the order of their main tags, on which the client's folding tags rely. */
export const GOODS = ROWS.map(([mainMenu, subMenu, award, fragmentCount, more], index): Good => ({
  itemId: index + 1,
  name: awardName(award),
  icon: `${award.id}`,
  desc: propRecordOf(award.id)?.description ?? '',
  mainMenu,
  subMenu,
  award,
  fragmentCount,
  tokenCount: 0,
  buyMinVip: 0,
  selfBuyLimit: 0,
  vipFreeCount: '',
  itemType: Delivery.AT_ONCE,
  ...more,
})).sort((a, b) => a.mainMenu - b.mainMenu);

/**
 * Daily and weekly goods are on the shelf at all times. Of a main tag's special offers exactly one
 * is, the same for all players.
 */
function isOnShelf(good: Good, day: number): boolean {
  if (good.subMenu !== SPECIAL) return true;
  // The turns follow the order of ROWS, since the sort of GOODS keeps it within a tag. Another
  // special offer changes their number, and with it perhaps the one now on the shelf.
  const turns = GOODS.filter(({ mainMenu, subMenu }) => mainMenu === good.mainMenu && subMenu === SPECIAL);
  // The quotient grows by one each week. The beans have two special offers, goods 6 and 17: a
  // quotient of 2858 gives 2858 % 2 = 0 and so good 6, and the week after gives 1 and good 17.
  return turns[Math.floor(firstDayOfWeek(day) / 7) % turns.length] === good;
}

/** The shelf of the older layer. Its limits and free exchanges count by the day. */
export const SHELF: { award: Award; fragments: number; tokens?: number; limit?: number; free?: number }[] = [
  { award: score(2000), fragments: 20, tokens: 1, free: 3, limit: 10 },
  { award: score(50_000), fragments: 450, tokens: 5 },
  { award: some(PropId.DIAMOND, 20), fragments: 80, limit: 3 },
  { award: some(PropId.LUCKY_CHEST, 1), fragments: 300, tokens: 3, limit: 1 },
  { award: some(PropId.LOCK, 3), fragments: 10 },
  { award: some(PropId.FREEZE, 3), fragments: 10 },
];

/**
 * Both currencies are named even where no tokens are due. A free exchange passes 0 tokens and
 * still costs its fragments.
 */
const priceOf = (fragments: number, tokens = 0) => [some(PropId.SPAR, fragments), some(PropId.GIFT_COUPON, tokens)];

const purseOf = ({ wallet }: Player) => ({
  fragmentCount: wallet.count(PropId.SPAR),
  tokenCount: wallet.count(PropId.GIFT_COUPON),
});

/** How often a good was exchanged, by its id or place. */
const noCounts = (): Partial<Record<number, number>> => ({});

/** The two shops for fragments and tokens, and their common log. A free exchange spares only the tokens. */
export const fragmentMall = feature('fragmentMall', ({ onPlayer, state, shared, systemConfig, web, world }) => {
  // Kept without a period, unlike the counts below, so the log outlasts the day and the week.
  const logOf = state(() => ({ logList: [] as FragmentExchangeLog[] }));
  // The keys keep this feature's three counts apart. Good 1 and place 1 of the older shelf are
  // different things.
  const todayOf = state(noCounts, { key: 'day', per: 'day' });
  const weekOf = state(noCounts, { key: 'week', per: 'week' });
  const shelfOf = state(noCounts, { key: 'shelf', per: 'day' });
  // One count for all players together, so a good's `stock` is full again each day.
  const sold = shared(noCounts, { per: 'day' });

  const onShelf = () => GOODS.filter(good => isOnShelf(good, world.today()));
  // Special offers count by the day like the daily goods, although they stay on the shelf for a
  // week.
  const countsFor = (player: Player, { subMenu }: Good) => (subMenu === WEEKLY ? weekOf : todayOf)(player);

  function note(player: Player, { id, count }: Award): void {
    const log = logOf(player);
    const entry = { itemId: id, itemCount: count, exchangeCount: 1, exchangeTime: Math.floor(world.clock.now()) };
    // The newest entry comes first, so cutting at the end drops the oldest.
    log.logList = [entry, ...log.logList].slice(0, MOST_KEPT);
  }

  function hasReachedLimit(player: Player, good: Good): boolean {
    const { itemId, selfBuyLimit } = good;
    return selfBuyLimit > 0 && (countsFor(player, good)[itemId] ?? 0) >= selfBuyLimit;
  }

  /** How many pieces are left. A good of which the player has had all that he may reads as sold out. */
  function leftFor(player: Player, good: Good): number {
    if (hasReachedLimit(player, good)) return 0;
    return good.stock === undefined ? NO_LIMIT : good.stock - (sold()[good.itemId] ?? 0);
  }

  // The good as this player sees it now. The page shows it, and the exchange decides by the same
  // numbers, so the two can't disagree on limits or free exchanges.
  function entryOf(player: Player, good: Good) {
    const { itemId, subMenu } = good;
    const buyCount = countsFor(player, good)[itemId] ?? 0;
    // Free exchanges come first, as every exchange counts against them. With VIP 6 the first good
    // has 1 + 6 / 3 = 3 free ones: after two exchanges one is left, and from the fourth on the
    // token is due.
    return {
      itemId,
      buyCount,
      globalLeftCount: leftFor(player, good),
      leftOffShelfMinutes: subMenu === SPECIAL ? Math.ceil(secondsToMonday(world.clock.now()) / 60) : 0,
      leftFreeCount: Math.max(0, freeCountOf(good, player.record.vip) - buyCount),
    };
  }

  // `place` is the index in SHELF, by which the day's counts are kept too. For the first good,
  // five exchanges leave 10 - 5 = 5, and doneTimeFree stays at 3.
  function shelfEntryOf(player: Player, place: number) {
    const { award, fragments, tokens = 0, limit, free = 0 } = SHELF[place];
    const done = shelfOf(player)[place] ?? 0;
    return {
      itemId: award.id,
      itemCount: award.count,
      needFragment: fragments,
      needToken: tokens,
      leftExchangeCount: limit === undefined ? NO_LIMIT : limit - done,
      totalTimeFree: free,
      doneTimeFree: Math.min(done, free),
    };
  }

  // Holds all goods, also the special offers that are not on the shelf now. The page sends only
  // those on it, with the numbers that change.
  systemConfig('fragment_mall2', { itemList: GOODS, typeNames: MENU_NAMES });
  for (const [name, picture] of Object.entries(GOODS_PICTURES)) web(`/shop_icon/${name}.png`, () => picture);
  // Clients ask for a picture of every good, and show the prop's own icon if there is none. A missing page is an error.
  for (const icon of new Set(GOODS.map(good => good.icon)))
    if (!(icon in GOODS_PICTURES))
      web(`/shop_icon/${icon}.png`, () => {
        throw new Refusal('没有这张图片');
      });

  onPlayer(CmdCode.FRAGMENT_MALL2_PAGE, { reply: buildProto.FragmentMall2PageResp }, ({ player, reply }) =>
    reply({
      ...purseOf(player),
      totalScore: player.wallet.score,
      itemList: onShelf().map(good => entryOf(player, good)),
    }),
  );

  onPlayer(
    CmdCode.FRAGMENT_MALL2_EXCHANGE,
    { request: buildProto.FragmentMall2BuyReq, reply: buildProto.ActAwardResp },
    ({ player, request: { itemId, phoneNum, verifyCode }, reply }) => {
      // Searched on today's shelf and not in GOODS, so a special offer can't be had outside its
      // week by sending its id.
      const good = onShelf().find(it => it.itemId === itemId);
      if (!good) throw new Refusal('该商品已下架');
      // Read before anything is counted. The new count below is this buyCount plus one.
      const { buyCount, globalLeftCount, leftFreeCount } = entryOf(player, good);
      // Must come before the check for pieces, because leftFor also gives 0 to a player at his
      // limit, and he would read that the good is sold out.
      if (hasReachedLimit(player, good)) throw new Refusal('兑换次数已用完');
      if (globalLeftCount === 0) throw new Refusal('该商品已兑完');
      if (player.record.vip < good.buyMinVip) throw new Refusal(`VIP${good.buyMinVip}才可兑换`);

      const isByPhone = good.itemType === Delivery.BY_PHONE;
      const codes = world.codes[CodePurpose.EXCHANGE];
      // Checked before the payment, so that a wrong code costs no fragments.
      if (isByPhone) codes.check(phoneNum, verifyCode);
      // Nothing above compares the purse with the price. That is left to the wallet.
      player.wallet.take(...priceOf(good.fragmentCount, leftFreeCount > 0 ? 0 : good.tokenCount));
      // The code is used up only after the payment. Phone credit doesn't go into the wallet: the
      // hook below announces it instead.
      if (isByPhone) codes.redeem(phoneNum, verifyCode);
      else player.wallet.give(good.award);

      countsFor(player, good)[itemId] = buyCount + 1;
      // Counted for goods without a stock as well, where leftFor doesn't look at it.
      sold()[itemId] = (sold()[itemId] ?? 0) + 1;
      note(player, good.award);
      if (isByPhone) world.hooks.emit('exchanged', player, good.name);
      reply(isByPhone ? { awardType: PHONE_CHARGE_ID } : { awards: [good.award] });
    },
  );

  onPlayer(CmdCode.FRAGMENT_MALL_PAGE, { reply: buildProto.FragmentMallPageResp }, ({ player, reply }) =>
    reply({ ...purseOf(player), propList: SHELF.map((_, place) => shelfEntryOf(player, place)) }),
  );

  onPlayer(
    CmdCode.FRAGMENT_MALL_EXCHANGE,
    { request: buildProto.FragmentExchangeReq, reply: buildProto.FragmentExchangeResp },
    ({ player, request: { id, exchangeCount }, reply }) => {
      // `id` is a place in SHELF, not a prop's id. Only single exchanges are taken, as the price,
      // the count and the log entry below are all for one.
      if (!SHELF[id] || exchangeCount !== 1) throw new Refusal('该商品已下架');
      const entry = shelfEntryOf(player, id);
      // NO_LIMIT is -1 and passes, so only a limit that is used up stops the exchange.
      if (entry.leftExchangeCount === 0) throw new Refusal('兑换次数已用完');
      // Judged by the count before this exchange: with 3 free ones, the third still finds 2 done
      // and spares the token.
      const isFree = entry.doneTimeFree < entry.totalTimeFree;
      player.wallet.take(...priceOf(entry.needFragment, isFree ? 0 : entry.needToken));
      player.wallet.give(SHELF[id].award);
      shelfOf(player)[id] = (shelfOf(player)[id] ?? 0) + 1;
      note(player, SHELF[id].award);
      reply(entry);
    },
  );

  onPlayer(CmdCode.FRAGMENT_MALL_HISTORY, { reply: buildProto.FragmentExchangeLogResp }, ({ player, reply }) =>
    reply(logOf(player)),
  );
});
