/*
 * Plays purchases with coupons from the confirmation to the wallet, in the hall, in a room and in
 * small games. `confirming` starts a game and brings up the confirmation; `topUp` and
 * `buyCouponsInMall` are the two ways to more coupons, and both end at the view that recommends
 * the next purchase. The tests then compare what was shown, what was sent and what the wallet
 * holds. The last table checks `recommendBeans` alone, without a game.
 */
import { MALLVIEWNAME } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { props } from '@game/common/props/coupons';
import { buildProto, CmdCode } from '@game/common/proto';
import { Component, Node } from '@game/engine';
import type { Scenario } from '@game/server/scenarios/Scenario';
import type { Game } from '@game/tests/harness';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startRoom } from '@game/tests/harness/room';
import { startInHall } from '@game/tests/harness/startInHall';
import { startSmallGame } from '@game/tests/harness/startSmallGame';
import { describe, expect, it, vi } from 'vitest';
import { payWithCoupons } from '../Activity/kit/payWithCoupons';
import { recommendBeans } from './recommendation';

const CARD = props.DOUBLE_CARD.id;
/**
 * The decoded exchange requests, so that a test can tell which goods were asked for, or that
 * nothing was sent.
 */
const exchanges = (game: Game) => game.sent(CmdCode.TICKET_MALL_EXCHANGE, buildProto.TicketMallExchangeReq);

/** At the highest VIP level no promotion comes between a payment and its view. */
async function confirming(scenario: Scenario, buy: () => void) {
  // The scenario is spread last, so a test can override the score and the VIP level.
  const game = await startInHall({ scenario: { score: 1000, vip: 15, ...scenario } });
  buy();
  await game.until('确认购买');
  // Lets the answer about a double card arrive, so the buttons have settled before a test looks at
  // them.
  await game.quiet();
  return game;
}

/**
 * Returns a function because the purchase may begin only once `confirming` has started the game.
 */
const beans = (cid: string) => () => GameUtil.buyTicketPackage(cid, '');

async function topUp(game: Game): Promise<void> {
  await game.tap('topUp');
  await game.until('确定');
  await game.tap('确定');
  // The longer limit leaves time for the payment and the arrival of the coupons.
  await game.until('立即购买', 8000);
}

async function buyCouponsInMall(game: Game): Promise<void> {
  await game.until('680点券');
  await game.quiet();
  // The pack of 680 coupons is found by its price in money.
  await game.tap('68');
  await game.until('确定');
  await game.tap('确定');
  await game.until('立即购买', 8000);
}

describe('the confirmation', () => {
  // Two packs at 50 cost 100 of the 130 coupons, which leaves 30. Diamonds can't be doubled by a
  // card, so the server isn't asked for one.
  it('buys several packs at their price together', async () => {
    const callBack = vi.fn<() => void>();
    const goods = { cid: 'DJ_diamond', giftCount: 50, exchangeCount: 2, callBack };
    const game = await confirming({ tickets: 130 }, () => GameUtil.buyShop(() => {}, goods));
    expect(game.texts('trade')).toEqual(['100点券', '100绿钻x2']);
    expect(game.sent(CmdCode.QUERY_DOUBLE_ITEM_INFO)).toEqual([]);
    await game.tap('pay');
    await expectSettled(game);
    expect(game.player.wallet.tickets).toBe(30);
    expect(callBack).toHaveBeenCalledOnce();
  });

  // The card doubles the 60000 beans: 1000 + 2 × 60000 = 121000, and no card is left.
  it('offers a double card in place of cancelling, and spends it', async () => {
    const game = await confirming({ tickets: 60, props: [{ id: CARD, count: 1 }] }, beans('SC_60'));
    expect(game.texts('trade')).toEqual(['60点券', '6万幸运豆']);
    expect(game.find('cancel')).toBeUndefined();
    await game.tap('double');
    await expectSettled(game);
    expect([PropId.SCORE, CARD].map(id => game.player.wallet.count(id))).toEqual([121_000, 0]);
  });

  it('shows no cancelling that could turn into a purchase', async () => {
    const game = await startInHall({ scenario: { tickets: 60, vip: 15, props: [{ id: CARD, count: 1 }] } });
    // Holds the server's answer back long enough to see the view before it is known which button
    // belongs there. Until then neither may show.
    game.network.latencyMs = 500;
    beans('SC_60')();
    await game.until('确认购买');
    expect(['cancel', 'double'].map(name => game.find(name))).toEqual([undefined, undefined]);
    await game.until('double');
  });

  it('pays nothing when the card has gone meanwhile', async () => {
    const game = await confirming({ tickets: 60, props: [{ id: CARD, count: 1 }] }, beans('SC_60'));
    // Taken after the button has appeared, so the client offers a card that the wallet no longer
    // holds. The refusal must leave both coupons and beans as they were.
    game.player.wallet.take({ id: CARD, count: 1 });
    await game.tap('double');
    await game.until('没有可用的多倍券');
    expect([game.player.wallet.tickets, game.player.wallet.score]).toEqual([60, 1000]);
  });

  // With `okCallBack` the client sends no exchange of its own, and the record must be gone so that
  // a later top-up doesn't bring the purchase up again.
  it('leaves the purchase to a caller who sends it himself, and forgets it', async () => {
    const okCallBack = vi.fn<() => void>();
    const game = await confirming({ tickets: 50 }, () =>
      GameUtil.buyTicketPackageCustomSendMsg('DJ_diamond', '', { okCallBack }),
    );
    await game.tap('pay');
    expect(okCallBack).toHaveBeenCalledOnce();
    expect(exchanges(game)).toEqual([]);
    expect(GameUtil.globalDataInfo.giftBuySpecialTempInfo).toBeNull();
  });
});

describe('with too few coupons', () => {
  // Of the 300 coupons 150 are missing, so the pack for 30 yuan is proposed. It brings 300, and
  // 150 + 300 - 300 leaves 150. The card chosen before the top-up must survive it: 1000 + 2 ×
  // 320000 = 641000 beans.
  it.each<[string, number, Scenario]>([
    ['', 0, {}],
    [' on a slow line', 1500, {}],
    [' while coupons bring cards', 0, { activities: [324] }],
  ])('tops up with the first pack that is enough, and finishes the purchase%s', async (_where, latencyMs, scenario) => {
    const game = await confirming({ tickets: 150, props: [{ id: CARD, count: 1 }], ...scenario }, beans('SC_300'));
    game.network.latencyMs = latencyMs;
    await game.tap('double');
    await game.until('￥30 补点券');
    await topUp(game);
    expect(game.texts('cost')).toEqual(['幸运豆x32万', '300', '立即购买']);
    // Only the top-up is meant to run on the slow line; the purchase itself is answered at once.
    game.network.latencyMs = 0;
    await game.tap('立即购买');
    await game.step();
    // The view for too few coupons must have closed together with the recommendation.
    expect(game.find('点券不足')).toBeUndefined();
    await expectSettled(game);
    expect([game.player.wallet.tickets, game.player.wallet.score]).toEqual([150, 641_000]);
  });

  // With 200 of 300 coupons, 100 are missing. On a day of double coupons the pack of 60 brings
  // 120, which is enough, so the smallest pack must be proposed. Afterwards the player has 200 +
  // 120 = 320.
  it('asks for no more money than is enough while it brings coupons twice', async () => {
    const game = await confirming({ date: '2027-05-01', tickets: 200 }, beans('SC_300'));
    await game.tap('pay');
    await game.until('￥6 补点券');
    expect(game.texts()).toEqual(expect.arrayContaining(['120', expect.stringContaining('每月1日至3日充值双倍到账')]));
    await game.tap('topUp');
    await game.until(() => game.texts().some(text => text.startsWith('购买60点券·双倍，需支付6元')));
    await game.tap('确定');
    await game.until('立即购买', 8000);
    expect(game.player.wallet.tickets).toBe(320);
  });

  it('asks for no more either in a room where such a day has begun', async () => {
    const { game } = await startRoom({ scenario: { date: '2027-04-30', score: 1000, vip: 15, tickets: 200 } });
    // The day before has no doubling yet. The date changes while the player sits in the room, so
    // the packs must follow without a new login.
    expect(game.find('payDouble')).toBeFalsy();
    await game.cue('go on a day');
    await game.until('payDouble', 70_000);
    beans('SC_300')();
    await game.until('确认购买');
    await game.quiet();
    await game.tap('pay');
    await game.until('￥6 补点券');
  });

  // The mall sells a different pack from the proposed one, yet the purchase recorded beforehand
  // must still be offered. Once it is made, the record must be null.
  it('finishes the purchase also after another pack of coupons from the mall, and then forgets it', async () => {
    const game = await confirming({ tickets: 0 }, beans('SC_60'));
    await game.tap('pay');
    await game.until('点券不足');
    await game.tap('更多档位');
    await buyCouponsInMall(game);
    expect(game.texts('cost')).toEqual(['幸运豆x6万', '60', '立即购买']);
    await game.tap('立即购买');
    await expectSettled(game);
    expect(GameUtil.globalDataInfo.giftBuyTempInfo).toBeNull();
  });

  it('recommends no beans to a player who would get more of them with the first charge', async () => {
    const game = await startInHall({ scenario: { score: 1000, vip: 15, activities: [346] } });
    await game.open(ViewConstantVals.MALL, { type: MALLVIEWNAME.Gift });
    await game.until('60点券');
    await game.quiet();
    await game.tap('6');
    await game.until('确定');
    await game.tap('确定');
    // Waits for the view itself, since the button that other tests wait for must not appear here.
    await game.until(() => PopLayerManger.getPopView(ViewConstantVals.MALLGIFTBUYSUCESS), 8000);
    await game.quiet();
    expect(game.find('立即购买')).toBeUndefined();
  });

  // The callback has to run once, after the top-up, and the client must send no exchange beside
  // it.
  it('runs the caller’s own purchase after the top-up, and only after this one', async () => {
    const okCallBack = vi.fn<() => void>();
    const game = await confirming({ tickets: 0 }, () =>
      GameUtil.buyTicketPackageCustomSendMsg('DJ_diamond', '', { okCallBack }),
    );
    await game.tap('pay');
    await game.until('点券不足');
    await topUp(game);
    await game.tap('立即购买');
    expect(okCallBack).toHaveBeenCalledOnce();
    expect(GameUtil.globalDataInfo.giftBuySpecialTempInfo).toBeNull();
    await expectSettled(game);
    expect(exchanges(game)).toEqual([]);
  });

  // The callback belongs to a page that no longer exists, so it must not run. The coupons bought
  // go to beans instead, here the pack SC_60.
  it('offers beans after the top-up if the page whose pack was wanted has closed', async () => {
    const [page, okCallBack] = [new Node('page').addComponent(Component), vi.fn<() => void>()];
    const game = await confirming({ tickets: 0 }, () =>
      GameUtil.buyTicketPackageCustomSendMsg('DJ_diamond', '', { page, okCallBack }),
    );
    await game.tap('pay');
    await game.until('点券不足');
    page.node.destroy();
    await topUp(game);
    await game.tap('立即购买');
    await expectSettled(game);
    expect(okCallBack).not.toHaveBeenCalled();
    expect(exchanges(game).map(({ cid }) => cid)).toEqual(['SC_60']);
  });

  // The beans are wanted first and given up by closing the view; then tokens are wanted through
  // `payWithCoupons`. After the top-up only the second wish may be carried out, so `send` runs and
  // no exchange for the beans goes out.
  it('offers after the top-up what the player wanted last, not what he had turned down before', async () => {
    const [page, send] = [new Node('page').addComponent(Component), vi.fn<() => void>()];
    const game = await confirming({ tickets: 0 }, beans('SC_60'));
    await game.tap('pay');
    await game.until('点券不足');
    PopLayerManger.closeView(ViewConstantVals.EXCHANGEGAMEPROPLACK);
    const tokens = buildProto.TicketMallGoodsInfo.create({ cid: 'DJ_diamond', name: '骰子', price: 50 });
    payWithCoupons(page, tokens, '', send);
    await game.until('确定');
    await game.tap('确定');
    await buyCouponsInMall(game);
    await game.tap('立即购买');
    expect(send).toHaveBeenCalledOnce();
    expect(exchanges(game)).toEqual([]);
  });

  // The largest pack, for 648 yuan, falls short of the 9000 coupons needed, so the recorded
  // purchase can't be finished. The view then recommends beans, and the button must buy those
  // rather than run the recorded callback.
  it('buys the beans that it shows when even the largest pack was too little', async () => {
    const okCallBack = vi.fn<() => void>();
    const game = await confirming({ tickets: 0 }, () => {
      GameUtil.buyShop(() => {}, { cid: 'DJ_diamond', giftCount: 9000, specialOperation: true });
      GameUtil.setGiftSpecialBuyTempInfo('DJ_diamond', 648, 9000, 1, '礼包', '', okCallBack);
    });
    await game.tap('pay');
    await game.until('￥648 补点券');
    await topUp(game);
    await game.tap('立即购买');
    await expectSettled(game);
    expect(exchanges(game).map(({ cid }) => cid)).toEqual(['SC_6480']);
    expect(okCallBack).not.toHaveBeenCalled();
  });
});

it('lets the player wait for a purchase, and tells what it has brought though its answer is lost', async () => {
  const game = await confirming({ tickets: 60 }, beans('SC_60'));
  // The server still carries out the purchase but its answer doesn't arrive, so the awards shown
  // must come from another message.
  game.world.faults.add({ kind: 'mute', command: CmdCode.TICKET_MALL_EXCHANGE });
  await game.tap('pay');
  await game.step(9000);
  // After nine seconds the player still sees the waiting sign instead of a silent screen.
  expect(game.find('commonwait')).toBeDefined();
  expect(await closeAwards(game)).toContain('6万');
  await expectSettled(game);
});

// The small games are scenes apart from the hall, so the award layer has to open there too.
it.each(['fishRace', 'fruitSlot'] as const)('tells in the %s what a purchase has brought', async scenario => {
  const game = await startSmallGame(scenario);
  beans('SC_60')();
  await game.until('确认购买');
  await game.tap('pay');
  await game.until('OPENAWARDLAYER');
});

// With 350 coupons the pack at 300 is the dearest one within reach; if it isn't on sale, the one
// at 100 follows. With 50 coupons the cheapest is named although it costs more, while 350 coupons
// and only the 600 pack give nothing.
it.each([
  [350, [100, 300, 600], 'SC_300'],
  [50, [100, 300, 600], 'SC_100'],
  [350, [100, 600], 'SC_100'],
  [350, [600], undefined],
])('with %i coupons and %j on sale, recommends %s', (coupons, onSale, cid) => {
  // The prices are out of order on purpose of the check: the result must not depend on how the
  // list is sorted.
  const data = ['600', '100', '300'].map(rechargemoney => ({ rechargemoney, givecount: 1, image: 1 }));
  expect(recommendBeans({ data, liBaoIdSet: onSale.map(price => `SC_${price}`) }, coupons)?.cid).toBe(cid);
});
