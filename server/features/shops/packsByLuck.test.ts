/*
 * Checks that packs whose contents are drawn stay worth their price even with the lowest rolls. A
 * purchase function plays one event's draw and buys the result, while the test fixes the dice and
 * compares the wallet before and after. The first test sets the beans per ticket against the
 * mall's plain bean packs. The second pays with money and compares the beans with the total that
 * the event's page promised.
 */
import { Operation } from '@game/common/data/activity342';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { beanPacksOf } from '../../families/beanPacks';
import type { ScriptedPeer } from '../../testing/ScriptedPeer';
import { TestServer } from '../../testing/TestServer';

const { SeasonJnmjRefreshReq, SeasonJnmjPageResp } = buildProto;
const [WORST, BEST] = [0, 0.999];

/** Draws what the pack holds, and buys it. */
type Purchase = (peer: ScriptedPeer, tab: number, server: TestServer) => void;

/**
 * Both draws come first, since they settle what the pack holds. The tab is the last digit of the
 * pack's id, so tab 1 buys 17021.
 */
const feast: Purchase = (peer, type) =>
  peer
    .send(CmdCode.SEASON_KHL_DISHES, buildProto.KuaiHuoLinDishesReq, { type, index: 0 })
    .send(CmdCode.SEASON_KHL_WINE, buildProto.KuoHuoLinWineReq, { type, index: 0 })
    .send(CmdCode.TICKET_MALL_EXCHANGE, buildProto.TicketMallExchangeReq, { cid: `1702${type}`, exchangeCount: 1 });

const trigrams: Purchase = (peer, type) =>
  peer
    .send(CmdCode.SEASON_BAGUA_LOTTERY, buildProto.BaGuaLotteryReq, { type })
    .send(CmdCode.SEASON_BAGUA_BUY, buildProto.BaGuaBuyReq, { type });

const fireShips: Purchase = (peer, type) =>
  peer
    .send(CmdCode.SEASON_HSLYC_RUN, buildProto.SeasonHslyTypeReq, { type })
    .send(CmdCode.SEASON_HSLYC_BUY, buildProto.SeasonHslyTypeReq, { type });

/** The dearest pack of a bag, with the poorest bonus. */
const silkBags: Purchase = (peer, index, server) => {
  // The roll is switched between the two refreshes: the high one picks the pack, the low one its
  // bonus. The id is read only after both, so the purchase names the pack they left.
  server.roll = BEST;
  peer.send(CmdCode.SEASON_JNMJ_REFRESH, SeasonJnmjRefreshReq, { index });
  server.roll = WORST;
  peer.send(CmdCode.SEASON_JNMJ_REFRESH, SeasonJnmjRefreshReq, { index, libaoSt: 1 });
  const { libaoId } = peer.take(CmdCode.SEASON_JNMJ_REFRESH, SeasonJnmjPageResp);
  peer.send(CmdCode.SEASON_JNMJ_BUY, buildProto.SeasonJnmjBuyLibaoReq, { index, libaoId });
};

const pot: Purchase = peer =>
  peer
    .send(CmdCode.XI_LE_HUI_OPT, buildProto.XiLeHuiOptReq, { optType: Operation.CRIT, optV1: 1 })
    .send(CmdCode.XI_LE_HUI_OPT, buildProto.XiLeHuiOptReq, { optType: Operation.BUY_POT });

it.each<[scenario: string, tabs: number, Purchase]>([
  ['feast', 4, feast],
  ['trigrams', 3, trigrams],
  ['fireShips', 3, fireShips],
  ['silkBags', 3, silkBags],
  ['342', 1, pot],
])('%s pays at its worst no less beans than the mall sells for the same tickets', (scenario, tabs, buy) => {
  const server = new TestServer({ scenario });
  const peer = server.guest();
  const { wallet } = peer.player;
  const heaps = beanPacksOf(server.game.world.mall);
  for (let tab = 1; tab <= tabs; tab++) {
    // Taken anew for each tab and ahead of the draws, so tickets that a draw itself costs count as
    // part of the price.
    const before = { score: wallet.score, tickets: wallet.tickets };
    server.roll = WORST;
    buy(peer, tab, server);
    const paid = before.tickets - wallet.tickets;
    expect(paid).toBeGreaterThan(0);
    // The dearest plain pack that the same tickets would buy, which needs the heaps in rising
    // order of price. With heaps at 50 and 100, a payment of 60 is measured against the one at 50.
    // A payment below them all is measured against the first.
    const usual = heaps.findLast(({ price }) => price <= paid) ?? heaps[0];
    // Only beans count here; other props in the pack don't make up for a shortfall.
    expect((wallet.score - before.score) / paid).toBeGreaterThanOrEqual(usual.awards[0].count / usual.price);
  }
});

it.each([
  ['2027-05-01', 2],
  ['2027-05-10', 1],
])('on %s the feast brings the beans that money buys %i times', (date, times) => {
  const server = new TestServer({ scenario: { season: 2, date, config: { feature_isShowGiftTicket: 0 } } });
  const peer = server.guest();
  // Has to be set before the dishes and the wine are drawn, as the total depends on them.
  server.roll = WORST;
  peer
    .send(CmdCode.SEASON_KHL_DISHES, buildProto.KuaiHuoLinDishesReq, { type: 1, index: 0 })
    .send(CmdCode.SEASON_KHL_WINE, buildProto.KuoHuoLinWineReq, { type: 1, index: 0 })
    .send(CmdCode.SEASON_KHL_SECOND_PAGE, buildProto.KuaiHuoLinSecondPageReq, { type: 1 });
  const { total } = peer.take(CmdCode.SEASON_KHL_SECOND_PAGE, buildProto.KuaiHuoLinSecondPageResp);
  const before = peer.player.wallet.score;
  server.post('/index.php/Pay/Getorder/order.php', { userid: `${peer.player.id}`, paymoney: '3', prop_id: '17021' });
  // With a total of 0 the next check would pass though nothing had been delivered.
  expect(total).toBeGreaterThan(0);
  expect(peer.player.wallet.score - before).toBe(times * total);
});
