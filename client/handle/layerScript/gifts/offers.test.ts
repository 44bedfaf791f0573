/*
 * Plays the offers from the player's side: the first charge, the cards, the limited sale, the
 * special discount, the lucky bag, the newcomer's gifts and single packs. The tests press real
 * buttons, put faults on single commands to lose, delay or refuse them, and then compare the
 * wallet, the tally and the texts on the screen. `expectSettled` stands at the end of most
 * purchases, and `press` does the tapping. The sums expected are worked out from the balance that
 * the scenario gives.
 */
import { GameButtonLayer } from '@game/client/handle/Game/btn/GameButtonLayer';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { Activity347Main } from '@game/client/handle/layerScript/Activity/347/Activity347Main';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { FOR_GOOD } from '@game/common/data/gear';
import { INVESTMENT_TIERS } from '@game/common/data/investment';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { host, type Node } from '@game/engine';
import { VETERAN } from '@game/server/scenarios/Scenario';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import type { Game } from '@game/tests/harness/Game';
import { startRoom } from '@game/tests/harness/room';
import { startInHall } from '@game/tests/harness/startInHall';
import { describe, expect, it } from 'vitest';

/**
 * Switches the shop from tickets to money. The confirmation is then `确定` in place of `pay`.
 */
const FOR_MONEY = { feature_isShowGiftTicket: 0 };

/**
 * Taps one after the other and waits for quiet after each, so a button may be one that the tap
 * before it has brought up.
 */
async function press(game: Game, ...buttons: (string | Node)[]) {
  for (const button of buttons) {
    await game.tap(button);
    await game.quiet();
  }
}

describe('the first charge', () => {
  it('stands in for the mall until a pack is bought', async () => {
    const game = await startInHall({ scenario: { tickets: 200, activities: [346] } });
    await game.until('永久炮台');
    // The first close ends the offer that came by itself, and no mall follows. The tap on the mall
    // brings the offer in its place, and only closing that one lets the mall through.
    await press(game, 'firstRecharge/panel/close', '商城', 'firstRecharge/panel/close');
    await game.until(() => PopLayerManger.getPopView(Views.MALL));
    PopLayerManger.closeView(Views.MALL);
    // Started before the purchase, so that the one payment is counted and a second would show.
    const payments = game.heard(ConstantVals.PAY_SUCCESS);
    await press(game, '商城', 'offer1/buyBtn', 'pay');
    await game.step(1000);
    // None of the three may be left: no mall after a purchase, no offer, and no icon in the hall.
    expect([PopLayerManger.getPopView(Views.MALL), game.find('offer1'), game.find('346')].some(Boolean)).toBe(false);
    // The pack takes 180 of the 200 tickets.
    expect([game.player.wallet.tickets, payments.length]).toEqual([20, 1]);
    await expectSettled(game);
    // Asks for the pack a second time past the view, which has no button for it any more. The
    // refusal has to come from the server.
    GameUtil.sendExchangeGameProp('DJ_228', 1);
    await game.until('你已购买过此礼包!');
  });

  // With `mute` the purchase is made and only its answer is lost, so the button must go. With
  // `swallow` nothing was bought, so it must stay.
  it.each([
    ['mute', false],
    ['swallow', true],
  ] as const)('is offered after a lost purchase only if that was not made (%s)', async (kind, isOffered) => {
    const game = await startInHall({ scenario: { tickets: 200, activities: [346] } });
    await game.until('永久炮台');
    game.world.faults.add({ kind, command: CmdCode.TICKET_MALL_EXCHANGE });
    await press(game, 'offer1/buyBtn', 'pay');
    // The broken line makes the client find out the state by itself after it is back.
    game.cut();
    await game.step(5000);
    expect(Boolean(game.find('offer1/buyBtn'))).toBe(isOffered);
    // Opened once more, so that a fresh page has to say the same as the view that lived through
    // the break.
    PopLayerManger.closeView(Views.FIRSTRECHARGE);
    await game.open(Views.FIRSTRECHARGE);
    await game.until('永久炮台');
    expect(Boolean(game.find('offer1/buyBtn'))).toBe(isOffered);
  });

  it('brings a cannon, which can be used at once', async () => {
    const game = await startInHall({ scenario: { tickets: 200, activities: [346] } });
    await game.until('永久炮台');
    await press(game, 'offer1/buyBtn', 'pay');
    await game.until('立即使用', 20_000);
    await game.step(500);
    await press(game, '立即使用');
    // The lease shows that the cannon has no end, not just that it was shown.
    expect(game.player.record.leases).toEqual({ PT10: FOR_GOOD });
  });

  it('brings diamonds in place of a cannon that the player has for good', async () => {
    // At this level the player has the cannon already, which the text two steps on confirms.
    const game = await startInHall({ scenario: { level: 25, tickets: 200, activities: [346] } });
    const diamonds = () => game.player.wallet.count(PropId.DIAMOND);
    const before = diamonds();
    await game.until('已拥有，改送绿钻x1000');
    await press(game, 'offer1/buyBtn', 'pay');
    const firstDay = 20;
    // The 1000 that replace the cannon come together with the first of the daily awards, 20 more.
    expect(diamonds()).toBe(before + 1000 + firstDay);
  });

  it('sells two packs for money where there are no tickets', async () => {
    const game = await startInHall({ scenario: 'firstChargeForMoney' });
    // Kept as the starting point, so only the 12 of this purchase count. The 1 beside it is the
    // client's own note that the first charge is done.
    const { recharged } = game.player.record;
    await game.until('26万');
    await press(game, 'half1/buy', '确定');
    await game.until(() => !game.find('half1'));
    await expectSettled(game);
    expect([game.player.record.recharged - recharged, GameUtil.userInfo.firstChargeDone]).toEqual([12, 1]);
  });

  it('is where the relief view leads, and raises the seat’s score', async () => {
    const { game } = await startRoom({ scenario: { tickets: 300, activities: [346] } });
    await game.open(Views.JIUJIJIN);
    // The button in the relief view closes that view and opens the offer, where the third pack is
    // bought.
    await press(game, 'vipTake', 'offer2/buyBtn', 'pay');
    expect(game.find('jiujijin')).toBeUndefined();
    await expectSettled(game);
    // The seat has to show the same score as the wallet without being entered again.
    expect(game.texts()).toContain(String(game.player.wallet.score));
  });

  it('can be closed without its page', async () => {
    const game = await startInHall({
      scenario: '346',
      // Set before the start, because the view asks for its page as soon as it loads. The content
      // then stays hidden, and only the close button is left.
      before: ({ world }) => world.faults.add({ kind: 'swallow', command: CmdCode.SUPER_CHARGE_V3_PAGE }),
    });
    await game.tap('firstRecharge/panel/close');
    // This request shows that the start goes on once the view is closed.
    await game.until(() => game.sent(CmdCode.LOGIN_AWARD).length > 0);
  });

  it('greets with a day’s award, which flies away by itself', async () => {
    const game = await startInHall({ scenario: 'firstChargeGreeting' });
    await game.until('4天');
    await game.step(5000);
    // The two checks enclose the moment: the greeting still stands after five seconds and is gone
    // after six, without a tap.
    expect(game.find('4天')).toBeTruthy();
    await game.step(1000);
    expect(game.find('4天')).toBeUndefined();
    await expectSettled(game);
    expect(game.player.wallet.score).toBe(VETERAN.score + 80_000);
  });
});

describe('the cards', () => {
  it('are offered by the auto-fire switch to a player who needs one', async () => {
    const { game } = await startRoom({ scenario: { ...VETERAN, config: { month_card_old_user: 0 } } });
    await game.tap('autoDoFish');
    await game.until('monthCard');
  });

  // The buttons are the whole way to the card. In the second case the player has no tickets, so
  // the first `pay` leads him to top up for money before he buys again.
  it.each([
    ['tickets', {}, 300, ['300', 'pay']],
    ['tickets that he buys on the way', {}, 0, ['300', 'pay', 'topUp', '确定', '立即购买']],
    ['money', FOR_MONEY, 0, ['30元购买', '确定']],
  ])('are sold for %s, and the purchase closes the shop and names the card', async (_way, config, tickets, buttons) => {
    const game = await startInHall({ scenario: { ...VETERAN, vip: 15, activities: [110], config, tickets } });
    await press(game, 'flk/btnNode');
    await game.until('连续30天 天天有礼');
    for (const button of buttons) {
      // Each button may come up only after an answer to the one before, hence a wait for each.
      await game.until(button, 8000);
      await press(game, button);
    }
    await game.until(() => !game.find('monthCard'));
    await game.until(() => game.texts().some(text => text.startsWith('月卡')), 15_000);
    await expectSettled(game);
    expect(game.player.wallet.count(PropId.MONTH_CARD)).toBe(1);
  });

  // Together the two greetings pay 30,000. When the first request is refused, the 10,000 of the
  // other are left, so one failure must not stop the next greeting.
  it.each([
    [0, 30_000],
    [1, 10_000],
  ])('greet one after the other, with %i refused', async (times, beans) => {
    const game = await startInHall({
      scenario: 'cardGreetings',
      // With 0 the `&&` adds no fault at all.
      before: ({ world }) => times && world.faults.add({ kind: 'refuse', command: CmdCode.LOGIN_PACK_ITEM_OPT, times }),
    });
    await game.until('周卡奖励', 20_000);
    await game.step(6000);
    // The greeting goes by itself, since nothing has tapped it.
    expect(game.find('周卡奖励')).toBeUndefined();
    await expectSettled(game);
    expect(game.player.wallet.score).toBe(VETERAN.score + beans);
  });

  it('greet once more when the line breaks before the first has paid', async () => {
    const game = await startInHall({
      scenario: 'cardGreetings',
      // The request is lost on its way, so nothing has been paid when the line breaks.
      before: ({ world }) => world.faults.add({ kind: 'swallow', command: CmdCode.LOGIN_PACK_ITEM_OPT }),
    });
    await game.until('周卡奖励', 20_000);
    game.cut();
    await game.step(20_000);
    await expectSettled(game);
    // Both cards have paid once, as in the run without a fault. The empty list below shows that
    // asking again was no error to the server.
    expect(game.player.wallet.score).toBe(VETERAN.score + 30_000);
    expect(game.received(CmdCode.SERVER_ERROR)).toEqual([]);
  });
});

describe('the limited sale', () => {
  it('announces its free pack in a room, until the round is over', async () => {
    // The world is 70 seconds on before the client starts, so that the wait for the free pack is
    // over.
    const game = await startInHall({ scenario: '101', before: game => game.step(70_000) });
    GameUtil.sendNewRedPointReq(-1);
    await game.enterRoom();
    await game.tap(ConstantVals.GAME_NOTIFY_ICON_LIMIT);
    await game.until('本轮剩余时间:');
    // Three hours take the round to its end, and the notice has to leave the room by itself.
    for (let hour = 0; hour < 3; hour++) await game.cue('go on an hour');
    await game.until(() => !game.find(ConstantVals.GAME_NOTIFY_ICON_LIMIT));
  });

  it('opens the free pack after its wait, sells a pack once, and closes when the round is over', async () => {
    const game = await startInHall({ scenario: '101' });
    await press(game, '101/btnNode', 'smallGift/btn');
    // The tap came before the wait was over and must not even reach the server.
    expect(game.sent(CmdCode.XIAN_LIANG_QG_FREE)).toEqual([]);
    await game.until('免费领取', 70_000);
    await press(game, 'smallGift/btn');
    await closeAwards(game);
    await press(game, 'gift1/state/buy', 'pay');
    await closeAwards(game);
    expect(game.texts()).toEqual(expect.arrayContaining(['已领取', '已购买']));
    for (let hour = 0; hour < 3; hour++) await game.cue('go on an hour');
    // The view still shows the round that has ended. The tap must close it and sell nothing, and
    // the message that remains is confirmed next.
    await press(game, 'gift0/state/buy', 'pay');
    expect(game.find('timeLimitSale')).toBeUndefined();
    await press(game, '确定', '101/btnNode');
    expect(game.texts('smallGift'), 'between two rounds').toContain('未开启');
    await expectSettled(game);
    // The free pack and the one bought pack add up to 488,000. The late tap adds nothing.
    expect(game.player.wallet.score).toBe(VETERAN.score + 488_000);
  });

  // 3700 seconds are 1 hour, 1 minute and 40 seconds. 90,000 show as 25 hours, so hours don't roll
  // over into days. A negative value counts towards the next round: -600 is ten minutes.
  it.each([
    ['timeLimitSale', 3700, '01小时01分钟40秒'],
    ['timeLimitSaleRow', 90_000, '本轮剩余时间:25小时00分钟'],
    ['timeLimitSaleRow', -600, '距离下轮开启还有:00小时10分钟'],
  ])('tells the time in %s', async (file, leftSeconds, text) => {
    const game = await startInHall({ scenario: '101' });
    // The same view with another prefab, so that both designs are put to the test.
    await game.open({ ...Views.TIMELIMITSALE, path: `fish/gifts/${file}` });
    await game.push(CmdCode.XIAN_LIANG_QG_PAGE, buildProto.XianLiangQGPageResp, { leftSeconds });
    expect(game.texts()).toContain(text);
  });
});

describe('the special discount', () => {
  it('unlocks a tag’s next pack, also after a refusal, and leads to the mall when tickets are short', async () => {
    const game = await startInHall({ scenario: { tickets: 200, activities: [311] } });
    // Only the first purchase fails. The second press has to work without a new opening of the
    // view.
    game.world.faults.add({ kind: 'refuse', command: CmdCode.TE_HUI_DA_JIE_LI_BUY, times: 1 });
    await game.until('priceLabel');
    await press(game, '180', 'priceLabel', '确定');
    await game.step(600);
    await press(game, 'priceLabel');
    expect(await closeAwards(game)).toContain('18万');
    // The pack took 180 of the 200 tickets, and the next one costs more than the 20 left. The tap
    // must end in the message and leave those 20 alone.
    await game.tap('priceLabel');
    await game.until('您的道具不足');
    await expectSettled(game);
    expect(game.player.wallet.tickets).toBe(20);
  });

  it('sells one pack to a player who presses again before he sees that the lost answer was a yes', async () => {
    const game = await startInHall({ scenario: { tickets: 1000, activities: [311] } });
    const { TE_HUI_DA_JIE_LI_BUY: buy, TE_HUI_DA_JIE_LI_PAGE: page } = CmdCode;
    await game.until('priceLabel');
    // The purchase is made but its answer never comes, and the page that would tell of it is late.
    // The second tap falls into this gap.
    game.world.faults.add({ kind: 'mute', command: buy, times: 1 });
    game.world.faults.add({ kind: 'delay', command: page, times: 1 });
    await game.tap('priceLabel');
    // Counted first, so the wait below ends at a new request for the page and not at the one from
    // the opening.
    const asked = game.sent(page).length;
    await game.until(() => game.sent(page).length > asked, 20_000);
    await game.tap('priceLabel');
    await game.step(12_000);
    // One request for the purchase and one price paid: 1000 - 60 = 940.
    expect([game.sent(buy).length, game.player.wallet.tickets]).toEqual([1, 940]);
  });

  it('slides the room’s offers open and shut', async () => {
    const { game } = await startRoom({ scenario: { activities: [347, 349] } });
    // Puts the two icons into the client's state by hand, and the next line has the room's buttons
    // draw them.
    GameUtil.globalDataInfo.leftActShowInGame = [347, 349].map(type => buildProto.LoginServerSideIcon.create({ type }));
    game.get(GameButtonLayer).activities.activityIconInfoResp();
    await game.tap('offersBtn');
    await game.step(300);
    // At 0 the panel is fully open. The 300 milliseconds cover the slide, and after the same time
    // on the way back the panel is gone.
    expect(game.get('offerPanel').x).toBe(0);
    await game.tap('offersBtn');
    await game.step(300);
    expect(game.find('offerPanel')).toBeUndefined();
  });
});

it.each([
  ['tickets', {}, 'pay'],
  ['money', FOR_MONEY, '确定'],
])('a lucky bag that is bought for %s opens the next', async (_way, config, confirm) => {
  const game = await startInHall({ scenario: { ...VETERAN, activities: [347], config } });
  await game.open(Views.ACTIVITY_347);
  // The two rows are kept as nodes, so the last wait watches the very row that was locked before
  // the purchase.
  const [first, second] = await game.until(() => game.get(Activity347Main).p_list.content.children.slice(0, 2));
  expect(second.get('wjsMask').active).toBe(true);
  await press(game, first.get('buyBtn'), confirm);
  await game.until(() => !second.get('wjsMask').active);
});

describe('a newcomer', () => {
  it('reads his gift, goes into a room, and is promised the treasure on his return', async () => {
    const game = await startInHall({ scenario: 'newUserGift' });
    await game.until('幸运豆×10000');
    // The gift can be read already while the button is still held back.
    expect(game.find('开始捕鱼')).toBeUndefined();
    // Tapped by its place on the screen and not by its node, so the tap hits whatever lies on top
    // there.
    const { x, y } = await game.until('开始捕鱼').then(it => it.worldPosition);
    await game.tap({ x, y });
    await game.until(() => game.scene === ConstantVals.GAMESCENENAME);
    await expectSettled(game);
    GameUtil.gameBackHall();
    await game.until(() => game.sent(CmdCode.SHEN_QI_SUPPLY).length > 0, 20_000);
    await game.goTo(ConstantVals.HALLSCENENAME);
    await game.tap('明天再来');
    // On the first day the button only closes the view. A claim now would be too early.
    expect(game.sent(CmdCode.NEW_USER_TREASURE_AWARD)).toEqual([]);
  });

  it('claims the treasure on the next day, once', async () => {
    const game = await startInHall({ scenario: 'secondDay' });
    const before = game.player.wallet.score;
    await game.tap('btns/today');
    await closeAwards(game);
    await game.until(() => game.sent(CmdCode.LOGIN_AWARD).length > 0);
    // Opened by hand for a second try, which the server has to turn down. The score at the end has
    // grown by one treasure only.
    await game.open(Views.TOMORROWLOGINAWARD);
    await game.tap('btns/today');
    await game.until('宝藏现在不能领取');
    await expectSettled(game);
    expect(game.player.wallet.score).toBe(before + 50_000);
  });
});

describe('any pack', () => {
  // The columns are icon, button, price in yuan and whether the icon stays. It goes with the
  // single pack of 235, and stays with 113 and 237, which have more to give.
  it.each([
    [235, 'buy', 6, false],
    [113, 'pack/buy', 12, true],
    [237, 'buyGroup/buy', INVESTMENT_TIERS[0].money, true],
  ])('of icon %i is sold for money', async (type, button, yuan, isStillOffered) => {
    const game = await startInHall({ scenario: { ...VETERAN, activities: [type], config: FOR_MONEY } });
    await press(game, `${type}/btnNode`, button, '确定');
    await closeAwards(game);
    await expectSettled(game);
    // The tally holds what was really charged, whatever the view had shown.
    expect(game.world.tally.count(game.player, 'day', 'money')).toBe(yuan);
    expect(Boolean(game.find(`${type}`))).toBe(isStillOffered);
  });

  it('is ordered at its plain price by a host that shows prices in a currency of its own', async () => {
    const game = await startInHall({
      scenario: { ...VETERAN, config: FOR_MONEY },
      // The host has to be in place before the client starts, and the reset lets the platform be
      // set up anew for it.
      before() {
        host.globals.SIXROOMH5 = true;
        PlatformAPI.reset();
        PlatformAPI.instance.initMoneyConversion();
      },
    });
    await game.open(Views.BANKRUPTCYVIEW, { liBaoId: 'DJ_104', price: 3, items: [{ id: -1, count: 36_000 }] });
    // The view shows 300 where the price is 3, a hundredfold in the host's own currency. The order
    // must still carry the 3, which the tally proves.
    await game.until('300');
    await press(game, 'bankruptcy/buy', '确定');
    await closeAwards(game);
    expect(game.world.tally.count(game.player, 'day', 'money')).toBe(3);
  });

  it('of relief and the append of an investment are sold for tickets', async () => {
    const game = await startInHall({ scenario: '237' });
    await game.open(Views.BANKRUPTCYVIEW, {
      liBaoId: 'DJ_104',
      price: 3,
      items: [
        { id: -1, count: 30_000 },
        { id: -1, count: 6000 },
      ],
    });
    await press(game, 'bankruptcy/buy', 'pay');
    await expectSettled(game);
    // The tier has to come first, since the append is refused without it.
    for (const button of ['buyGroup/buy', 'appendGroup/append']) {
      await press(game, '237/btnNode', button, 'pay');
      await expectSettled(game);
    }
    // Three kinds and a count of three: the relief pack, the tier and its append.
    expect(game.world.tally.count(game.player, 'day', 'packs', { kinds: ['DJ_104', 'DJ_105', 'DJ_108'] })).toBe(3);
  });

  // The fault hits the purchase once, in three ways. What is asked is not whether the pack was
  // bought, but that client and world agree afterwards.
  it.each(['refuse', 'swallow', 'drop'] as const)('leaves all in order after the fault "%s"', async kind => {
    const game = await startInHall({ scenario: '236' });
    game.world.faults.add({ kind, command: CmdCode.TICKET_MALL_EXCHANGE, times: 1 });
    await press(game, '236/btnNode', 'buy', 'pay');
    // Long enough for the client to give up on the answer and put itself right.
    await game.step(12_000);
    await expectSettled(game);
  });
});
