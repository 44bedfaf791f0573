import { describe, expect, it, vi } from 'vitest';
import { appState, clock, host, scenes, WebView, type Device } from '@game/engine';
import { PropId } from '@game/common/data/props';
import { HIGHEST_VIP } from '@game/common/data/vip';
import { markedBeans } from '@game/common/markedBeans';
import { CmdCode } from '@game/common/proto';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { PopViewMessageList } from '@game/client/util/views/PopViewMessageList';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { startGame } from '@game/tests/harness';
import { watchViews } from '@game/tests/harness/watchViews';
import { MySdk } from '../MySdk';
import { StandInHost, type StandInOptions } from '../standIn/StandInHost';

async function shopper(options: Partial<StandInOptions> = {}, device: Partial<Device> = {}, scenario?: string) {
  const game = await startGame({ device, scenario });
  game.player.record.vip = HIGHEST_VIP;
  const standIn = StandInHost.install(options);
  MySdk.reset();
  await game.login();
  scenes.current!.addComponent(PopViewMessageList);
  return { game, standIn, opened: watchViews() };
}

function buy(packId: string, price: number, title = '礼包'): void {
  // The empty second id still counts as given, so the pack's id gets into the query. With null
  // there, orderQuery would leave the pack out.
  const query = MySdk.ins.getPayOteherParm(packId, '');
  MySdk.ins.pay(GameUtil.userInfo.dwUserID, title, price, ConstantVals.channelId, 0, query, undefined);
}

const isOpen = (key: keyof typeof ViewConstantVals) => PopLayerManger.getPopView(ViewConstantVals[key]) !== null;

describe('a payment from start to goods', () => {
  // The owned column holds functions because the amount is read twice, before and after the
  // purchase. The diamond count falls back to 0 while the backpack has no such item.
  it.each([
    ['SC_60', 6, 'PAYSUCCESS', () => GameUtil.userInfo.lUserScore, 60_000],
    ['ticket_60', 6, 'MALLGIFTBUYSUCESS', () => GameUtil.userInfo.giftCount, 60],
    ['DJ_diamond', 5, 'OPENAWARDLAYER', () => BackpackManager.getUserItemInfo(PropId.DIAMOND)?.nCnt ?? 0, 100],
  ])('delivers %s, shows it once and tells the server so', async (packId, price, view, owned, gain) => {
    const { game, opened } = await shopper();
    GameUtil.sendQueryThinPackInfo();
    await game.quiet();
    const before = owned();
    buy(packId, price);
    await game.step(3000);

    expect(owned()).toBe(before + gain);
    // Compares the whole list, so a result view that opened twice would fail here.
    expect(opened().map(([name]) => name)).toEqual(['SENDORDERTIP', view]);
    expect(isOpen('SENDORDERTIP')).toBe(false);
    expect(game.sent(CmdCode.CLIENT_POPED_PAY_OK_WIN)).toHaveLength(1);
  });

  it('shows what each of two payments has brought, though the goods of both come late', async () => {
    const { game, opened } = await shopper({}, {}, 'lateOrder');
    buy('DJ_diamond', 5);
    await game.step(1000);
    buy('SC_60', 6);
    await game.step(60_000);
    // Leaves open which of the two results comes first and whether other views appear between
    // them.
    expect(opened().map(([name]) => name)).toEqual(expect.arrayContaining(['OPENAWARDLAYER', 'PAYSUCCESS']));
  });

  it('lets the player choose how to pay when the host asks for it', async () => {
    const { game } = await shopper({ asksPayType: true });
    buy('ticket_60', 6);
    await game.tap('支付宝');
    // The player starts with 100 tickets, and the pack brings 60.
    await game.until(() => GameUtil.userInfo.giftCount === 160);
    // The choice stands at the very end because withParams appends it to parameters that are
    // already complete.
    expect(game.network.webRequests.at(-1)?.body).toMatch(/&officialUrl=&payType=aliPay$/);
    expect(isOpen('PAYSELECTTYPEVIEW')).toBe(false);
  });

  it('shows why the pay host refused, and delivers nothing', async () => {
    const { game, opened } = await shopper();
    // The price of 1 doesn't match the 6 that this pack costs in the other tests, and the pay host
    // turns it down.
    buy('ticket_60', 1);
    await game.step(500);
    expect(opened().at(-1)).toEqual(['ANTIADDICTIONTIP', { code: 0, msg: '支付金额有误', countDown: 0 }]);
    expect(game.player.wallet.tickets).toBe(100);
  });

  it('says that an order has failed which was made as the line was being restored', async () => {
    const { game, opened } = await shopper();
    // Drops the session on the played server's side, so the order still goes out and the refusal
    // comes back as an ordinary answer.
    game.player.session = undefined;
    buy('ticket_60', 6);
    await game.step(500);
    expect(opened().at(-1)).toEqual(['ANTIADDICTIONTIP', { code: 0, msg: '请先登录后再试', countDown: 0 }]);
  });

  it.each([
    ['the order', 0, 'ANTIADDICTIONTIP'],
    ['only the answer', 60, 'MALLGIFTBUYSUCESS'],
  ])('calls nothing failed when %s is lost', async (_what, gain, told) => {
    const { game, opened } = await shopper();
    // Kept from before the replacement. Calling host.fetch from inside the new function would call
    // that function again.
    const { fetch } = host;
    host.fetch = async (url, init) => {
      // With a gain of 60 the order reaches the server first and only its answer is lost; with 0
      // it never arrives. The game sees the same error after 500 ms in both cases, and so it can't
      // claim that the order failed.
      if (gain > 0) await fetch(url, init);
      await clock.sleep(500);
      throw new TypeError('Failed to fetch');
    };
    buy('ticket_60', 6);
    await game.step(3000);
    expect(game.player.wallet.tickets).toBe(100 + gain);
    expect(opened().map(([name]) => name)).toEqual(['SENDORDERTIP', told]);
    expect(game.texts().join()).not.toContain('下单失败');
  });

  it('asks before a second order while the host is silent about the first, and not once it has answered', async () => {
    const { game, standIn } = await shopper();
    const pay = vi.spyOn(standIn, 'pay');
    // Two seconds of latency keep the first answer away while the repeated orders are tried.
    game.network.latencyMs = 2000;
    buy('ticket_60', 6);
    await game.step(500);
    appState.emit('keydown', { key: 'Escape' });
    await game.step(500);
    // The second value is the running total of orders at the host: the cancelled repeat leaves it
    // at 1, the confirmed one makes it 2.
    for (const [answer, orders] of [
      ['取消', 1],
      ['确定', 2],
    ] as const) {
      buy('ticket_60', 6);
      await game.until(() => game.texts().some(text => text.includes('请勿重复购买')));
      await game.tap(answer);
      expect(pay).toHaveBeenCalledTimes(orders);
    }
    game.network.latencyMs = 10;
    // 220 is the starting 100 plus twice 60, so the first order and the confirmed repeat have both
    // been delivered.
    await game.until(() => game.player.wallet.tickets === 220);
    await game.step(5000);
    buy('ticket_60', 1);
    await game.until('支付金额有误');
    // The refusal was an answer too, so this order goes out at once and without a question. It is
    // the fourth, after the two delivered and the one refused.
    buy('ticket_60', 6);
    expect(pay).toHaveBeenCalledTimes(4);
  });

  it('names beans to the host as the player reads them', async () => {
    const { standIn } = await shopper();
    const pay = vi.spyOn(standIn, 'pay');
    // At a rate of 100, 60,000 beans read as 6,000,000. The sign 万 stands for ten thousand, hence
    // 600万.
    PropmultManager.MultRate = 100;
    buy('SC_60', 6, `${markedBeans(60_000)}幸运豆`);
    expect(pay.mock.calls[0][1]).toBe('600万幸运豆');
  });

  it('asks an unverified player for his name first where guests may not pay', async () => {
    const { standIn, opened } = await shopper();
    const pay = vi.spyOn(standIn, 'pay');
    GameUtil.globalDataInfo.sAuthConfigStr = '{"guestPay":0}';
    buy('ticket_60', 6);
    // Not even the order tip opens: the name comes before anything else of the purchase.
    expect(opened().map(([name]) => name)).toEqual(['REALNAMETIP']);
    expect(pay).not.toHaveBeenCalled();
  });
});

describe('a plain browser', () => {
  async function pressTwice() {
    const game = await startGame();
    await game.login();
    // Gives press as a function, so that a test can change the network between the login and the
    // order. Both orders are placed without a pause, before the player can answer the first.
    return { game, press: () => [1, 2].forEach(() => buy('ticket_60', 6)) };
  }

  it.each([
    ['确定', 160],
    ['取消', 100],
  ])('is told once that no money moves, and after %s has %i tickets', async (answer, tickets) => {
    const { game, press } = await pressTwice();
    press();
    await game.tap(await game.until(answer));
    await game.step(1000);
    // One answer must clear the notice. A second notice from the second press would still be on
    // the screen.
    expect(game.texts().join()).not.toContain('真实扣款');
    // 160 means one delivered pack; two would make 220.
    expect(game.player.wallet.tickets).toBe(tickets);
  });

  it('is told that it cannot pay where the pay host is not the stand-in', async () => {
    const { game, press } = await pressTwice();
    host.fetch = async () => new Response('', { status: 404 });
    press();
    await game.until('当前页面暂不支持支付');
  });

  it('offers another try when no answer comes', async () => {
    const { game, press } = await pressTwice();
    game.network.isDown = true;
    press();
    await game.until('加载失败，请检查网络并重试');
    // The line is back before the player confirms, so the new try can reach the pay host and bring
    // up the usual notice.
    game.network.isDown = false;
    await game.tap('确定');
    await game.until(() => game.texts().join().includes('真实扣款'));
  });
});

it('keeps a nickname from adding fields to the order', async () => {
  await startGame();
  // Unencoded, this name would end the uname field at "&" and add a prop_id of its own. No pack is
  // given below, so a prop_id among the keys could come only from the name.
  GameUtil.userInfo.szNickName = 'a&prop_id=1';
  const query = new URLSearchParams(MySdk.ins.getPayOteherParm());
  expect([...query.keys()].join()).toBe('user_act,uid,idfa,ver,uname,devicetype,tg,spreadid,trackid');
  expect(query.get('uname')).toBe('a&prop_id=1');
});

// Charge type 1 brings the choice on ios but not on android, where 2 does. Type 5 is not in the
// package's ChargeArray and brings none.
it.each([
  ['ios', 1, true],
  ['android', 1, false],
  ['android', 2, true],
  ['ios', 5, false],
] as const)('on %s with charge type %i the player chooses: %s', async (os, chargeType, chooses) => {
  const { standIn, opened } = await shopper({}, { native: true, os });
  host.globals.nativeShell = { readText: () => '{"ChargeArray":[1,2]}' };
  GameUtil.setValForKey(ConstantVals.replacePay_svconfig, `${chargeType}`);
  // Stops the order at the host, so that its parameters can be read from the recorded call.
  const pay = vi.spyOn(standIn, 'pay').mockImplementation(() => {});
  buy('ticket_60', 6);
  const [[name, order]] = opened();
  expect(name).toBe(chooses ? 'PAYSELECTTYPEVIEW' : 'SENDORDERTIP');
  // The closing quote ties the charge type to the end of the parameters; a 10 would not pass for a
  // 1.
  expect(JSON.stringify(chooses ? order : pay.mock.calls)).toContain(`&chargeType=${chargeType}"`);
});

describe('a web pay page', () => {
  // The address travels as Base64, which may end in "=". readParam cuts after the first "=" of the
  // pair only, so that padding survives.
  const link = (target: string, more = '') => `item://action=openUrl&url=${btoa(target)}${more}`;

  async function payPage() {
    const { game } = await shopper({}, { os: 'ios' });
    const outside = vi.fn();
    host.openUrl = outside;
    MySdk.ins.payCallbackUrl('https://pay/page');
    await game.until(() => isOpen('PAYWEBVIEWNEW'));
    // The view loads its page in start and not in onLoad, so it needs a moment after it has
    // opened.
    await game.step(100);
    return { game, outside, page: game.get(WebView) };
  }

  // The flag sends even a web address outside. The weixin address goes there without it, being no
  // web address. The close link opens nothing.
  it.each([
    [link('https://bank', '&enableToBroswer=1'), ['https://bank']],
    [link('weixin://pay'), ['weixin://pay']],
    ['item://action=close', []],
  ])('closes on %s', async (raised, addresses) => {
    const { game, outside, page } = await payPage();
    page.node.emit('webCall', raised);
    await game.step(300);
    expect(outside.mock.calls.flat()).toEqual(addresses);
    expect(isOpen('PAYWEBVIEWNEW')).toBe(false);
  });

  it('hands over to the pay app, and closes when the game goes to the background', async () => {
    const { game, outside, page } = await payPage();
    // The text "null" counts as no flag, so the bank's page loads inside the view, which from now
    // on catches links of the scheme alipay.
    page.node.emit('webCall', link('https://bank', '&scheme=alipay&enableToBroswer=null'));
    expect(page.url).toBe('https://bank');
    // This link now goes to onAppLink. The device is ios, so the JSON behind the prefix is
    // percent-encoded before it leaves.
    page.node.emit('webCall', 'alipay://alipayclient/?{"a":1}');
    expect(outside).toHaveBeenCalledWith('alipay://alipayclient/?%7B%22a%22%3A1%7D');
    expect(isOpen('PAYWEBVIEWNEW')).toBe(true);
    // Opening the pay app alone leaves the page open; going to the background afterwards is what
    // closes it.
    appState.hidden = true;
    await game.step(300);
    expect(isOpen('PAYWEBVIEWNEW')).toBe(false);
  });
});
