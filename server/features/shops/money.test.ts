/*
 * Puts purchases, drops and daily payouts through a whole TestServer and checks the wallet, the
 * tally and the messages to the player. All but the midnight test begin with start(), which adds
 * one feature declared by the test itself. Money comes in through order(), as a posted payment,
 * while world.mall.sell() spends tickets directly; one yuan stands for ten tickets, so 1 yuan pays
 * for a pack priced 10. Balances and counts carry over from call to call within a test, so most
 * expectations are differences or running totals that depend on the order of the calls.
 */
import { propRecordOf } from '@game/common/data/catalogue';
import { DISCARD_OPERATION, PropId, score } from '@game/common/data/props';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { markedBeans } from '@game/common/markedBeans';
import { props } from '@game/common/props/activity428';
import { props as couponProps } from '@game/common/props/coupons';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { DAY_MS, HOUR_MS } from '@game/common/days';
import { SEASON_ROOMS } from '../../families/season';
import { feature, type Kit } from '../../feature';
import { dropsPerShot } from '../../testing/dropsPerShot';
import { TestServer } from '../../testing/TestServer';

const BOMB = 28;
const lamps = (count: number) => ({ id: PropId.LAMP, count });

/**
 * The declared feature joins the server before the guest does, so its handlers already apply to
 * that player. A refused order() answers with a msg, whereas a refused mall.sell() throws, which
 * is why the tests check the two in different ways.
 */
function start(declare: (kit: Kit) => void) {
  const server = new TestServer({ extraFeatures: [feature('shop', declare)] });
  const peer = server.guest();
  const order = (paymoney: number, prop_id = '') =>
    server.post('/index.php/Pay/Getorder/order.php', { userid: `${peer.player.id}`, paymoney: `${paymoney}`, prop_id });
  return { server, world: server.game.world, peer, player: peer.player, order };
}

// Only accepted payments count: the 5 yuan for a product that costs 6 are refused, so the total
// goes 6, 74, 80. The step to 74 lifts the player from VIP 1 to VIP 2, and the step to 80 changes
// no level and must send no VIP_CHANGE.
it('adds payments up to VIP levels, and tells the features and the player', () => {
  const paid: string[] = [];
  const { world, peer, player, order } = start(({ when }) =>
    when('paid', (_, money, { cid }) => paid.push(`${cid} ${money}`)),
  );
  order(6, 'ticket_60');
  expect(order(5, 'ticket_60').msg).toBe('支付金额有误');
  // Clears away what the first payment sent, so that the messages taken next belong to the payment
  // of 68.
  peer.heard();
  // With no product named, the payment is still booked under one: the handler hears of it as
  // SC_680.
  order(68);
  expect(peer.take(CmdCode.GAMEPAYOK, buildProto.PayOkResp)).toMatchObject({ newMember: 2, newHmoney: 26 });
  expect(peer.take(CmdCode.VIP_CHANGE, buildProto.VipChangeResp)).toMatchObject({
    oldVip: 1,
    newVip: 2,
    lastTotalPayMoney: 6,
    currentTotalPayMoney: 74,
  });
  order(6, 'ticket_60');
  expect(peer.heard()).not.toContain('VIP_CHANGE');
  expect(paid).toEqual(['ticket_60 6', 'SC_680 68', 'ticket_60 6']);
  expect(world.tally.count(player, 'day', 'money')).toBe(80);
});

// The limit of 2 is used up by one payment and one ticket sale. After the first, a sale of 2 would
// make 3 and is refused as a whole, so it takes no tickets. The 90 tickets left show that just one
// sale of 10 was charged to them, and the recharged 1 that the refused second payment wasn't
// booked.
it.each([
  ['day', [2, 2]],
  ['week', [0, 2]],
  ['life', [0, 0]],
] as const)('holds a limit by the %s, for tickets and money together', (per, leftLater) => {
  const { world, player, order } = start(({ offer }) =>
    offer({ cid: 'DJ_9', name: '', price: 10, awards: [lamps(1)], limit: { times: 2, per } }),
  );
  order(1, 'DJ_9');
  expect(() => world.mall.sell(player, 'DJ_9', 2)).toThrow('已达购买上限');
  world.mall.sell(player, 'DJ_9', 1);
  expect(order(1, 'DJ_9').msg).toBe('已达购买上限');
  expect([player.wallet.count(PropId.LAMP), player.wallet.tickets, player.record.recharged]).toEqual([2, 90, 1]);
  // The leaps add up: the first looks one day ahead, the second seven days ahead. A daily limit is
  // fresh both times, a weekly one only after the seven days, and a lifetime one at neither.
  expect([1, 6].map(days => (world.clock.leap(days * DAY_MS), world.mall.left(player, 'DJ_9')))).toEqual(leftLater);
});

// The handler pushes into the awards of the sale at hand. Selling 3 first and 1 afterwards shows
// that neither the multiplied beans nor the pushed lamps stick to the offer: the second sale gives
// 5 beans and one lamp again.
it('lets a feature add to what a pack gives, without changing the pack', () => {
  const { world, player } = start(({ when, offer }) => {
    offer({ cid: 'DJ_9', name: '', price: 1, awards: [score(5)] });
    when('buying', (_, { awards, times }) => awards.push(lamps(times)));
  });
  expect([3, 1].map(times => world.mall.sell(player, 'DJ_9', times))).toEqual([
    [score(15), lamps(3)],
    [score(5), lamps(1)],
  ]);
  // A pack filled at the moment of sale passes through the same handler, here with times 1. Its
  // lamp makes the total 3 + 1 + 1 = 5.
  expect(world.mall.sellFilled(player, { cid: 'drawn', price: 1 }, [score(7)])).toEqual([score(7), lamps(1)]);
  expect(player.wallet.count(PropId.LAMP)).toBe(5);
});

// The 3rd is the last day of the doubling, as the test of the month's first days shows. A purchase
// right after the cue still brings 2 × 60 tickets, and one an hour later brings the plain 60.
it('brings what was offered twice until midnight also to a player who has paid a little after it', () => {
  const server = new TestServer({ scenario: { date: '2027-05-03' } });
  const { player } = server.guest();
  const { world } = server.game;
  const buy = () => {
    const before = player.wallet.tickets;
    world.mall.sellForMoney(player, world.mall.get('ticket_60'), 6);
    return player.wallet.tickets - before;
  };
  world.scenarios.cue('end the day', player);
  const inTime = buy();
  world.clock.leap(HOUR_MS);
  expect([inTime, buy()]).toEqual([120, 60]);
});

// One card serves one purchase. The first order doubles 60,000 beans to 120,000 and uses the card
// up, so the second brings 60,000 and the card count ends at 0.
it('doubles beans that cost money by the card of a player who can’t be asked about it, and names that on the offer', () => {
  const { peer, player, order } = start(({ when }) =>
    when('configure', config => (config.feature_isShowGiftTicket = 0)),
  );
  player.wallet.give({ id: couponProps.DOUBLE_CARD.id, count: 1 });
  const sales = [1, 2].map(() => {
    const before = player.wallet.score;
    // The page is read before the order, because its title has to announce what the coming
    // purchase will do while the card is still there.
    const page = peer
      .send(CmdCode.TICKET_MALL2_SCORE)
      .take(CmdCode.TICKET_MALL2_SCORE, buildProto.TicketMall2ScorePage);
    order(6, 'SC_60');
    return [page.scoreList[0].showName, player.wallet.score - before];
  });
  const name = `${markedBeans(60_000)}幸运豆`;
  expect([sales, player.wallet.count(couponProps.DOUBLE_CARD.id)]).toEqual([
    [
      [`${name}·用多倍券`, 120_000],
      [name, 60_000],
    ],
    0,
  ]);
});

// The player holds plenty of both tickets and diamonds, so neither exchange fails for want of
// means. The tally is read after each one: CB01 leaves it at 0, and CB32 raises it to 1.
it('counts a wing as a pack if it costs tickets', () => {
  const { world, peer, player } = start(() => {});
  player.wallet.give({ id: PropId.TICKET, count: 1000 }, { id: PropId.DIAMOND, count: 1000 });
  const counts = ['CB01', 'CB32'].map(id => {
    peer.send(CmdCode.CANNON_WING_EXCHANGE, buildProto.CannonWingExchangeReq, { id, days: '7' });
    return world.tally.count(player, 'day', 'packs');
  });
  expect(counts).toEqual([0, 1]);
});

// The amounts 1, 10 and 100 make the sum tell which declarations paid. Only the one for kind 3
// may: the second names another room, and the third hangs on an activity that isn't running.
it('drops what is declared for the room and the kind, while its activity runs', () => {
  const { server, peer, player } = start(kit => {
    kit.drop({ kinds: [3], chance: 1, awards: [lamps(1)] });
    kit.drop({ rooms: [ROOM_KINDS[1].serverId], chance: 1, awards: [lamps(10)] });
    kit.during(kit.activity({ type: 9999, name: '' })).drop({ chance: 1, awards: [lamps(100)] });
  });
  peer.enterRoom();
  // With the roll at 0, a drop of chance 1 is certain, so the result depends on the conditions
  // alone.
  server.roll = 0;
  for (const kind of [1, 3]) peer.fire(kind).hit(kind, peer.seat.room.spawner.release(kind, [0])[0].id);
  const shown = peer.takeAll(CmdCode.GAMESERVER_PROPDROP, buildProto.GameServerPropDropResp).at(-1);
  expect(player.wallet.count(PropId.LAMP)).toBe(1);
  expect(shown?.propDrop[0].dropItem).toContainEqual({ itmeId: PropId.LAMP, count: 1 });
});

// The bomb takes fish of the kinds 3, 1 and 3. The declaration without kinds pays its 100 lamps
// once for the whole catch, and the one for kind 3 pays a lamp for each of its two fish, which
// makes 102.
it('drops what a kind bears for each fish that a bomb takes along, and the rest once', () => {
  const { server, peer, player } = start(kit => {
    kit.drop({ chance: 1, awards: [lamps(100)] }, { kinds: [3], chance: 1, awards: [lamps(1)] });
  });
  peer.enterRoom();
  server.roll = 0;
  const [bomb, ...taken] = [BOMB, 3, 1, 3].map(kind => peer.seat.room.spawner.release(kind, [0])[0].id);
  const hit = { bulletId: 1, charid: peer.seat.chair, specialFishId: bomb, fishId: taken };
  const before = player.wallet.count(PropId.LAMP);
  peer.fire(1).send(CmdCode.GAMESERVER_FISHCATCHSPEFISH, buildProto.GameServerFishCatchSpecialFishReq, hit);
  expect(player.wallet.count(PropId.LAMP) - before).toBe(102);
});

// The pack costs 6 tickets, but the payment is 1 yuan, so the tally must show 10. It follows the
// money paid and not the price of the pack.
it('counts each yuan as ten spent tickets where no tickets are offered, also for a pack that costs fewer', () => {
  const { world, player, order } = start(({ offer, when }) => {
    when('configure', config => void (config.feature_isShowGiftTicket = 0));
    offer({ cid: 'DJ_9', name: '', price: 6, awards: [lamps(1)] });
  });
  order(1, 'DJ_9');
  expect(world.tally.count(player, 'day', 'spent', { kinds: [PropId.TICKET] })).toBe(10);
});

// Two of three pieces are sold, so one is left and the beans rise by twice the catalogue's price.
// Goods that leave the wallet this way must not show up as spent.
it('buys an event’s goods back, and counts them as no spending', () => {
  const { world, player, peer } = start(() => {});
  const { id, sellprice } = propRecordOf(props.ORE.id)!;
  player.wallet.give({ id, count: 3 });
  const before = player.wallet.score;
  const sale = { itemid: id, operation: DISCARD_OPERATION, count: 2 };
  peer.send(CmdCode.LOGIN_PACK_ITEM_OPT, buildProto.LoginServerPackageReq, sale);
  expect([player.wallet.count(id), player.wallet.score - before]).toEqual([1, 2 * sellprice]);
  expect(world.tally.count(player, 'life', 'spent', { kinds: [id] })).toBe(0);
});

// Values each event drop by the beans that its goods sell for, per shot at a fish of kind 3. The
// lower bound is 0.09 beans, and the upper one is the cheapest shot plus one percent: where that
// shot costs 10, a drop may return up to 10.1.
it('pays for the goods that drop in events neither next to nothing nor more than the shots for them', () => {
  const { world, peer } = start(() => {});
  const { seat } = peer.enterRoom();
  const [fish] = seat.room.spawner.release(3, [0]);
  // Returning an empty list lets flatMap leave a drop out, which happens to drops outside events
  // and to goods without a selling price.
  const sales = world.drops.declared.flatMap(drop => {
    const goods = drop.during ? dropsPerShot(drop, fish, seat) : [];
    const beansPerShot = goods.reduce((sum, { id, count }) => sum + count * (propRecordOf(id)?.sellprice ?? 0), 0);
    // A drop that names no rooms applies in all of them, so its cheapest shot is sought over every
    // room kind, the season's included.
    const places = [...ROOM_KINDS, ...SEASON_ROOMS].filter(({ serverId }) => drop.rooms?.includes(serverId) ?? true);
    const cheapestShot = Math.min(...places.map(({ multiples }) => multiples[0]));
    return beansPerShot > 0 ? { ids: goods.map(({ id }) => id), beansPerShot, cheapestShot } : [];
  });
  // Without this, the last expectation would also pass if the filter above had found nothing to
  // judge.
  expect(sales.length).toBeGreaterThan(30);
  const isUnsound = ({ beansPerShot, cheapestShot }: (typeof sales)[number]) =>
    beansPerShot < 0.09 || beansPerShot > 1.01 * cheapestShot;
  expect(sales.filter(isUnsound)).toEqual([]);
});

// On the 3rd the beans are 2 × 60,000 from SC_60 plus 2 × 20,000 from the pack, so 160,000, and
// the tickets are 2 × 60. The pack's lamp stays single, since only beans and tickets double. On
// the 4th each amount is plain, and the titles lose their suffix.
it('doubles whatever beans and tickets money buys on the first days of a month, and says so where they are sold', () => {
  const { world, peer, player, order } = start(({ offer, when }) => {
    when('configure', config => (config.feature_isShowGiftTicket = 0));
    offer({ cid: 'DJ_9', name: '', price: 10, awards: [lamps(1), score(20_000)] });
  });
  const bought = [PropId.SCORE, PropId.TICKET, PropId.LAMP];
  const gains = ['2026-02-03', '2026-02-04'].map(date => {
    // The clock moves by the distance from now to noon in the +08:00 zone, which keeps the moment
    // well inside the wanted day there.
    world.clock.leap(Date.parse(`${date}T12:00+08:00`) - world.clock.now());
    const before = bought.map(id => player.wallet.count(id));
    order(6, 'SC_60');
    order(6, 'ticket_60');
    order(1, 'DJ_9');
    const titles = [
      peer.send(CmdCode.TICKET_MALL2_SCORE).take(CmdCode.TICKET_MALL2_SCORE, buildProto.TicketMall2ScorePage)
        .scoreList[0].showName,
      peer.send(CmdCode.TICKET_MALL2_TICKET).take(CmdCode.TICKET_MALL2_TICKET, buildProto.TicketMall2TicketPage)
        .ticketList[0].name,
    ];
    return [...bought.map((id, index) => player.wallet.count(id) - before[index]), ...titles];
  });
  expect(gains).toEqual([
    [160_000, 120, 1, `${markedBeans(60_000)}幸运豆·双倍`, '60点券·双倍'],
    [80_000, 60, 1, `${markedBeans(60_000)}幸运豆`, '60点券'],
  ]);
});

// A day's share is two lasers, so half the count is the number of days paid. The charge pays day
// one, the login on the same day adds nothing, and the next four days bring the total to 5. The
// login on the fifth day after the charge finds nothing left.
it('pays the first day of a first charge along with it, and the others at the logins of later days', () => {
  const { server, peer, player, order } = start(() => {});
  const days = () => player.wallet.count(PropId.DOUBLE_LASER) / 2;
  order(30, 'DJ_230');
  const seen = [days()];
  for (const wait of [0, ...Array.from({ length: 5 }, () => DAY_MS)]) {
    server.clock.advance(wait);
    peer.send(CmdCode.LOGIN_AWARD);
    seen.push(days());
  }
  expect(seen).toEqual([1, 1, 2, 3, 4, 5, 5]);
});
