/*
 * Offers a few featured goods at any hour and a daily stock that opens at set hours, both through
 * one exchange counter. What is left of the stock is worked out on demand from the clock and from
 * a count of the day's sales that all players share. The page and the purchase use the same
 * calculation, so a purchase is judged by the stock at that moment. A chain of timers tells online
 * players when a sale opens.
 */
import { amountOf, type Award, score } from '@game/common/data/props';
import { LOGINCODE } from '@game/common/frame';
import { props } from '@game/common/props/activity442';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../accounts/Player';
import { HOUR_MS, startOfDay } from '../calendar/days';
import { multiplied } from '../families/awards';
import type { EventKit } from '../families/event';
import { exchange } from '../families/exchange';
import { brassMissiles, diamonds, lamps, silverMissiles } from '../families/goods';
import { Refusal } from '../feature';
import { criticalBonus, expBonus, hurtBonus, killBonus, scoreBonus, type Strength } from './strength';

const [jades, orders] = [props.JADE.id, props.ORDER.id].map(amountOf);

const FEATURED = [
  { id: 1, awards: [hurtBonus(2)], cost: jades(30), limit: 10 },
  { id: 2, awards: [silverMissiles(1)], cost: jades(120), limit: 3 },
];

/** Each day's stock, for all players together. `limit` is one player's share of the whole event. */
const STOCK = [
  { id: 11, awards: [scoreBonus(1)], cost: jades(30), limit: 10, total: 60, opensAt: 10 },
  { id: 12, awards: [criticalBonus(1)], cost: jades(20), limit: 10, total: 60, opensAt: 10 },
  { id: 13, awards: [orders(3)], cost: jades(10), limit: 30, total: 200, opensAt: 10 },
  { id: 14, awards: [diamonds(10)], cost: jades(35), limit: 20, total: 100, opensAt: 10 },
  { id: 15, awards: [killBonus(1)], cost: jades(40), limit: 10, total: 30, opensAt: 20 },
  { id: 16, awards: [expBonus(5)], cost: jades(15), limit: 10, total: 60, opensAt: 20 },
  { id: 17, awards: [brassMissiles(1)], cost: jades(45), limit: 10, total: 50, opensAt: 20 },
  { id: 18, awards: [lamps(2)], cost: jades(12), limit: 20, total: 100, opensAt: 20 },
];
/**
 * Duplicates fall away and the order of the stock stays, giving 10 and 20. The earliest hour must
 * come first, since the first entry also stands for tomorrow's opening.
 */
const OPENING_HOURS = [...new Set(STOCK.map(({ opensAt }) => opensAt))];

/** What made-up players take: this share of the stock within so many hours. */
const RUSH = { share: 0.7, hours: 4 };
const RETURN_FOR_ONE = score(50);

/** Sells bonuses and props for what the bosses drop. Most of it goes on sale by the clock. */
export function shop(kit: EventKit, might: Strength): void {
  const { world } = kit;
  const soldToday = kit.shared((): Record<number, number> => ({}), { key: 'sold', per: 'day' });
  const counter = exchange(kit, { offers: [...FEATURED, ...STOCK], give: might.give });
  const hoursToday = () => (world.clock.now() - startOfDay(world.today())) / HOUR_MS;

  function stocked(player: Player) {
    const offers = new Map(counter.rows(player).map(row => [row.id, row]));
    return STOCK.map(({ id, total, limit, opensAt, awards, cost }) => {
      const hoursOpen = hoursToday() - opensAt;
      // Grows evenly from the opening: of 60 pieces on sale from 10:00, 21 are gone at 12:00 and
      // 42 from 14:00 on.
      const rushed = Math.floor(total * RUSH.share * Math.min(1, Math.max(0, hoursOpen) / RUSH.hours));
      // Real sales and the rush can add up to more than the total, as 42 and 30 do for 60, so this
      // stops at 0.
      const stock = Math.max(0, total - rushed - (soldToday()[id] ?? 0));
      return {
        time: `每日${opensAt}:00开售`,
        left: Math.min(stock, limit - (offers.get(id)?.bought ?? 0)),
        total,
        state: Number(hoursOpen >= 0),
        info: { id, cost, awards },
      };
    });
  }

  // Featured goods aren't found in the stock, so they skip both checks and go straight to the
  // counter. A sale is counted only after the trade has returned, so one that throws uses up no
  // stock.
  function buy(player: Player, id: number, count: number): Award[] {
    const good = stocked(player).find(({ info }) => info.id === id);
    if (good?.state === 0) throw new Refusal('该商品尚未开售');
    if (good && good.left < count) throw new Refusal('该商品已售罄');
    const awards = counter.trade(player, id, count);
    if (good) soldToday()[id] = (soldToday()[id] ?? 0) + count;
    return awards;
  }

  kit.page(CmdCode.XLZL_SHOP_PAGE, buildProto.XlzlShopPage, player => ({
    have: jades(player.wallet.count(props.JADE.id)),
    itemp: counter.rows(player).slice(0, FEATURED.length),
    itema: stocked(player),
    recycle: RETURN_FOR_ONE,
  }));
  kit.onPlayer(
    CmdCode.XLZL_SHOP_BUY,
    { request: buildProto.XlzlShopBuyReq, reply: buildProto.CmGetAwardsResp },
    ({ player, request: { id, count }, reply }) => reply({ awards: buy(player, id, count) }),
  );
  kit.claim(CmdCode.XLZL_SHOP_RECYCLE, (player, count) => {
    const awards = multiplied(RETURN_FOR_ONE, count, Infinity);
    player.wallet.take(jades(count));
    player.wallet.give(...awards);
    return awards;
  });

  /** The client brings the shop to the front, so this is said at the opening hours alone. */
  const announce = () => {
    for (const player of world.accounts.online)
      if (kit.occasion.isOpen(player)) player.session?.send(LOGINCODE, CmdCode.XLZL_REFRESH_SHOP_PAGE);
  };
  const untilOpening = () => {
    // Tomorrow's first opening keeps the list from running empty after the last one today: at
    // 21:00 the waits are -11, -1 and 13 hours, and 13 is taken. A wait of 0 is dropped, so a
    // timer that fires on the hour looks to the next opening.
    const hours = [...OPENING_HOURS, OPENING_HOURS[0] + 24];
    const times = hours.map(hour => startOfDay(world.today()) + hour * HOUR_MS - world.clock.now());
    return Math.min(...times.filter(ms => ms > 0));
  };
  const announceNext = () => {
    world.timers.after(untilOpening(), () => {
      // The next timer is set first, so an error while announcing can't break the chain.
      announceNext();
      announce();
    });
  };
  announceNext();
  kit.cue('open the sale of the boss challenge', () => {
    world.clock.leap(untilOpening());
    announce();
  });
}
