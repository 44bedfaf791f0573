/*
 * Trades jades for bonuses and props, and buys jades back for beans. Featured offers are open at
 * any hour, while the daily stock opens by the clock and is shared by all players. What is left of
 * it is worked out afresh on each request from the hour and the day's real sales, and a timer that
 * renews itself tells online players when a sale opens.
 */
import { amountOf, type Award, score } from '@game/common/data/props';
import { dayAt, HOUR_MS, startOfDay } from '@game/common/days';
import { LOGINCODE } from '@game/common/frame';
import { props } from '@game/common/props/activity442';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import { multiplied } from '../../../families/awards';
import type { EventKit } from '../../../families/event';
import { exchange } from '../../../families/exchange';
import { brassMissiles, diamonds, lamps, silverMissiles } from '../../../families/goods';
import { Refusal } from '../../../feature';
import { criticalBonus, expBonus, hurtBonus, killBonus, scoreBonus, type Strength } from './strength';

const [jades, orders] = [props.JADE.id, props.ORDER.id].map(amountOf);

const FEATURED = [
  { id: 1, awards: [hurtBonus(2)], cost: jades(30), limit: 10 },
  { id: 2, awards: [silverMissiles(1)], cost: jades(120), limit: 3 },
];

/** Each day's stock, for all players together. */
const STOCK = [
  { id: 11, awards: [scoreBonus(1)], cost: jades(30), total: 3, opensAt: 10 },
  { id: 12, awards: [criticalBonus(1)], cost: jades(20), total: 4, opensAt: 10 },
  { id: 13, awards: [orders(3)], cost: jades(10), total: 20, opensAt: 10 },
  { id: 14, awards: [diamonds(10)], cost: jades(35), total: 10, opensAt: 10 },
  { id: 15, awards: [killBonus(1)], cost: jades(40), total: 3, opensAt: 20 },
  { id: 16, awards: [expBonus(5)], cost: jades(15), total: 5, opensAt: 20 },
  { id: 17, awards: [brassMissiles(1)], cost: jades(45), total: 5, opensAt: 20 },
  { id: 18, awards: [lamps(2)], cost: jades(12), total: 10, opensAt: 20 },
];
/**
 * The set keeps the order of the stock, giving 10 and 20. The earliest hour has to come first,
 * because untilOpening takes the first entry as tomorrow's opening.
 */
const OPENING_HOURS = [...new Set(STOCK.map(({ opensAt }) => opensAt))];

/** Made-up players take this share of the stock within so many hours after it goes on sale. */
const RUSH = { share: 0.7, hours: 4 };
const RETURN_FOR_ONE = score(50);

/** Sells bonuses and props for what the bosses drop. Most of it goes on sale by the clock. */
export function shop(kit: EventKit, might: Strength): void {
  const { world } = kit;
  const soldToday = kit.shared((): Record<number, number> => ({}), { key: 'sold', per: 'day' });
  const counter = exchange(kit, { offers: [...FEATURED, ...STOCK], give: might.give });
  const hoursToday = () => (world.clock.now() - startOfDay(world.today())) / HOUR_MS;

  const stocked = () =>
    STOCK.map(({ total, opensAt, ...info }) => {
      // Hours are fractions, so the made-up sales grow steadily. Of 20 pieces, two hours after
      // opening, 0.7 * 2 / 4 = 0.35 are gone, which is 7, and from the fourth hour on it is 14.
      // Before opening the share is held at 0.
      const hoursOpen = hoursToday() - opensAt;
      const rush = RUSH.share * Math.min(1, Math.max(0, hoursOpen) / RUSH.hours);
      return {
        time: `每日${opensAt}:00开售`,
        left: Math.max(0, total - Math.floor(total * rush) - (soldToday()[info.id] ?? 0)),
        total,
        state: Number(hoursOpen >= 0),
        info,
      };
    });

  function buy(player: Player, id: number, count: number): Award[] {
    // Featured offers aren't in the stock, so nothing is found for them and only the counter's own
    // checks apply.
    const good = stocked().find(({ info }) => info.id === id);
    if (good?.state === 0) throw new Refusal('该商品尚未开售');
    if (good && good.left < count) throw new Refusal(good.left > 0 ? `仅剩${good.left}件` : '该商品已售罄');
    const awards = counter.trade(player, id, count);
    // Counted only after the trade, so a trade that throws uses up no stock. Nothing is awaited
    // since the check above, so no other purchase can come between.
    if (good) soldToday()[id] = (soldToday()[id] ?? 0) + count;
    return awards;
  }

  kit.page(CmdCode.XLZL_SHOP_PAGE, buildProto.XlzlShopPage, player => ({
    have: jades(player.wallet.count(props.JADE.id)),
    itemp: counter.rows(player).slice(0, FEATURED.length),
    itema: stocked(),
    recycle: RETURN_FOR_ONE,
  }));
  kit.onPlayer(
    CmdCode.XLZL_SHOP_BUY,
    { request: buildProto.XlzlShopBuyReq, reply: buildProto.CmGetAwardsResp },
    ({ player, request: { id, count }, reply }) => reply({ awards: buy(player, id, count) }),
  );
  kit.claim(CmdCode.XLZL_SHOP_RECYCLE, (player, count) => {
    const awards = multiplied(RETURN_FOR_ONE, count, Infinity);
    // Taken before anything is given, so a player who is short of jades is refused without getting
    // beans. Ten jades return 500 beans.
    player.wallet.take(jades(count));
    player.wallet.give(...awards);
    return awards;
  });

  const announce = () => {
    for (const player of world.accounts.online)
      if (kit.occasion.isOpen(player)) player.session?.send(LOGINCODE, CmdCode.XLZL_REFRESH_SHOP_PAGE);
  };
  const untilOpening = () => {
    const hours = [...OPENING_HOURS, OPENING_HOURS[0] + 24];
    // At 21:00 the hours 10, 20 and 34 lie -11, -1 and 13 hours away, so the wait is 13 hours. At
    // exactly 10:00 the zero is dropped too and the wait runs to 20:00; otherwise the timer would
    // set itself again with no delay.
    const times = hours.map(hour => startOfDay(dayAt(world.clock.now())) + hour * HOUR_MS - world.clock.now());
    return Math.min(...times.filter(ms => ms > 0));
  };
  const announceNext = () => {
    world.timers.after(untilOpening(), () => {
      // The next timer is set first, so an error while announcing can't end the chain.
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
