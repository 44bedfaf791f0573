import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { MySdk } from '@game/client/sdk/MySdk';
import { StandInHost, type StandInOptions } from '@game/client/sdk/standIn/StandInHost';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { appState, host, Node, scenes, ScrollView } from '@game/engine';
import { STARTING_SCORE } from '@game/server/accounts/PlayerRecord';
import { type Game, startGame } from '@game/tests/harness';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { hallIsReady } from '@game/tests/harness/startInHall';
import { watchViews } from '@game/tests/harness/watchViews';
import { describe, expect, it, vi } from 'vitest';
import { QzoneHideButtonScript } from './qzone/QzoneHideButtonScript';

async function onQzone(options?: Partial<StandInOptions>, activities: number[] = []) {
  const game = await startGame({ scenario: { activities } });
  // The host must be installed before MySdk is reset and initialised, and all of it before the
  // login. Options come last in the object, so a test can even turn `isQzone` off.
  const sdk = StandInHost.install({ isQzone: true, ...options });
  MySdk.reset();
  MySdk.ins.init();
  await game.login();
  return { game, sdk };
}

/**
 * Looks for a part of a text, because the messages carry markup and further lines around the
 * words.
 */
const shows = (game: Game, words: string) => game.until(() => game.texts().some(text => text.includes(words)));
/** As the client counts it, and as the server does. */
const gains = (game: Game) =>
  [GameUtil.userInfo.serverScore, game.player.wallet.score].map(score => score - STARTING_SCORE);

describe('a link gift', () => {
  // Each row claims the same gift twice: the first time it pays, the second time it is refused.
  it.each([
    ['QQZONEEVERYDAYVIEW', 0, 2000, '您今天已经领取过奖励'],
    ['QQZONEEVERYDAYVIEW', 2, 6000, '您已经领取过该礼包'],
    ['QQZONEEVERYDAYVIEW', 4, 8000, '你已经领取过VIP3礼包'],
    ['QQZONESCOREGIFTVIEW', 1, 4000, '您已经领取过该礼包'],
  ] as const)(
    '%s of type %i gives %i once, then releases the hall after "%s"',
    async (key, giftType, score, refusal) => {
      const { game } = await onQzone({ giftId: 6503 });
      const opened = watchViews();
      // The list goes on filling as signals come, which is why it is emptied in place further down
      // and not replaced.
      const released = game.heard(ConstantVals.AWARDANIMPLAYOVER);
      void PopLayerManger.popView(Views[key], giftType);
      await game.until(`${score}`);
      expect(game.get('shelf').component(ScrollView).horizontal).toBe(giftType === 2);
      await game.tap('close');
      // The same amount on both sides: the award was credited once by the client and once by the
      // server.
      expect(gains(game)).toEqual([score, score]);
      expect(opened().at(-1)).toMatchObject([Views.OPENAWARDLAYER.name, { bLock: true }]);
      expect(game.sent(CmdCode.QZONE_DAILY_GIFT, buildProto.QQzoneDailyGiftReq)).toEqual([
        { giftType, qzoneGiftId: 6503 },
      ]);

      released.length = 0;
      void PopLayerManger.popView(Views[key], giftType);
      await shows(game, refusal);
      await game.tap('ok');
      // The refusal closes the gift view and releases the hall exactly once.
      expect([released.length, PopLayerManger.getPopView(Views[key])]).toEqual([1, null]);
    },
  );

  // The host may give its code as a string or a number, so one row has it in quotes.
  it.each([
    ['QQZONEEVERYDAYVIEW', '2003', '你已经领取过VIP1礼包'],
    ['QQZONEEVERYDAYVIEW', 2007, 'VIP等级不匹配'],
    ['QQZONESCOREGIFTVIEW', 2005, '积分不足'],
    ['QQZONESCOREGIFTVIEW', 7, '兑换失败'],
  ] as const)('%s is not claimed when the host answers %s', async (key, giftCode, refusal) => {
    const { game } = await onQzone({ giftId: 6501, giftCode });
    void PopLayerManger.popView(Views[key], 4);
    await shows(game, refusal);
    // The host's answer alone decides here; no claim reaches the server.
    expect(game.sent(CmdCode.QZONE_DAILY_GIFT)).toEqual([]);
  });

  it.each(['granted', 'granted and closed by the back key', 'never answered'])(
    'that is %s is followed by the hall’s own pop-ups',
    async outcome => {
      const { game } = await onQzone({ giftId: 1500 });
      if (outcome === 'never answered') game.world.faults.add({ kind: 'swallow', command: CmdCode.QZONE_DAILY_GIFT });
      await game.goTo(ConstantVals.HALLSCENENAME);
      await game.step(1000);
      const signals = game.heard(ConstantVals.POPSIGNORAD);
      if (outcome !== 'never answered') {
        await game.until('领取');
        if (outcome === 'granted') await game.tap('领取');
        else appState.emit('keydown', { key: 'Escape' });
        await game.until(() => PopLayerManger.getPopView(Views.OPENAWARDLAYER));
        await game.step(3000);
        // While the awards are up the hall must hold back, even after 3000 have passed.
        expect(signals).toHaveLength(0);
        await game.tap({ x: 568, y: 60 });
      }
      // When no answer comes, the signal has to follow by itself within this limit, or the hall
      // would wait for good.
      await game.until(() => signals.length === 1, 12_000);
      await game.step();
      expect(PopLayerManger.getPopView(Views.QQZONEEVERYDAYVIEW)).toBeNull();
    },
  );

  it('from the wallet is refused through the host’s page', async () => {
    const { game } = await onQzone({ giftCode: 2002 });
    const showTips = vi.fn();
    // Puts the host page's own tip function in the global scope, where the client looks for it;
    // the mock records what it was told.
    host.globals.mqq = { ui: { showTips } };
    await game.open(Views.QQZONEWALLETVIEW);
    await game.tap('领取');
    const released = game.heard(ConstantVals.AWARDANIMPLAYOVER);
    void PopLayerManger.popView(Views.QQZONEWALLETVIEW);
    await game.until(() => released.length);
    expect(showTips.mock.calls).toEqual([[{ text: '您已经领取过该礼包', iconMode: 2 }]]);
  });
});

it('pays for the desktop shortcut', async () => {
  const { game } = await onQzone();
  await game.open(Views.QQZONECOLLECTIONVIEW);
  await game.until('x6000');
  await game.tap('添加到桌面');
  await game.quiet();
  // The view has closed by itself once the gift was paid.
  expect([gains(game), game.find('收藏有礼')]).toEqual([[6000, 6000], undefined]);
});

it('is offered all that its players get here, each once', async () => {
  const { game } = await onQzone({}, [231, 232]);
  // Set before the hall is entered, as the offers of a first login depend on it.
  GameUtil.userInfo.isFirstLogin = 1;
  await game.goTo(ConstantVals.HALLSCENENAME);
  await game.tap('sign/panel/close');
  await game.tap('直接领取');
  await closeAwards(game);
  await game.tap('1元购买');
  await game.until('购买成功,请前往背包查收');
  await game.tap('确定');
  for (const [icon, button] of [
    ['231/btnNode', '添加到桌面'],
    ['232/btnNode', '领取'],
  ]) {
    await game.tap(icon);
    await game.tap(button);
    await closeAwards(game);
  }
  // Watching starts with the second visit, so the offers of the first one don't count.
  const opened = watchViews();
  await game.goTo(ConstantVals.HALLSCENENAME);
  // Time enough for a late pop-up to show itself. The offer already bought must not return, and
  // the icon of the gift already taken is gone.
  await game.step(20_000);
  expect(opened().map(([name]) => name)).not.toContain(Views.QQZONEFIRSTRECHARGE.name);
  expect(game.find('231')).toBeUndefined();
});

it('offers the VIP gift to a VIP only, and once', async () => {
  const { game } = await onQzone();
  const view = await game.open(Views.QQZONEVIPGIFTVIEW);
  // Without a VIP level there is no button to press.
  expect(game.find('领取')).toBeFalsy();
  const script = view.getComponentInChildren(WebsocketComponent);
  // Reports the level as the host would and asks for the page again, so that the open view learns
  // of it.
  script?.sendLoginMsg(CmdCode.QZONE_USER_INFO, buildProto.QQzoneUserInfoReq, { vipLevel: 2 });
  script?.sendLoginMsg(CmdCode.QZONE_VIP_GIFT_PAGE);
  for (let taps = 0; taps < 2; taps++) {
    await game.tap('领取');
    await game.step(300);
  }
  // Two taps, but one request and one payment.
  expect([gains(game), game.sent(CmdCode.QZONE_VIP_GIFT_AWARD).length]).toEqual([[4000, 4000], 1]);
  expect(game.texts('next/shelf')).toEqual(['6000', '3', '3']);
});

it('sells the first charge as it shows it', async () => {
  const { game } = await onQzone();
  await game.open(Views.QQZONEFIRSTRECHARGE);
  await game.until('幸运豆x20000');
  expect(game.texts('featured')).toContain('青铜弹头x1');
  // The client and the server each keep their own mark, so both are set before the payment.
  game.player.record.realNameVerified = GameUtil.userInfo.bRealNameAuth = true;
  await game.tap('1元购买');
  await game.until(() => gains(game)[0] === 20_000);
  expect(game.player.wallet.count(PropId.BRASS_MISSILE)).toBe(1);
});

it.each([
  ['直接领取', 0, 1000],
  ['分享领双倍', 1, 2000],
])('"%s" signs in with %i shares for %i', async (answer, shares, score) => {
  const { game, sdk } = await onQzone();
  // Done before the hall is entered, so that it is in force when the hall begins its pop-ups.
  GameUtil.setPopViewAdListLock();
  await game.goTo(ConstantVals.HALLSCENENAME);
  await hallIsReady(game);
  await game.open(Views.QQZONESIGNTIPSVIEW, { str: '翻倍' });
  await game.tap(answer);
  expect(await closeAwards(game)).toContain(`${score}`);
  expect(game.find('翻倍')).toBeUndefined();
  // Sharing doubles the reward: one share brings 2000, none 1000.
  expect([sdk.shares.length, gains(game)]).toEqual([shares, [score, score]]);
});

it('offers the small app with its reward and link, and inside WeChat the way out', async () => {
  const { game } = await onQzone();
  const openUrl = vi.spyOn(host, 'openUrl');
  await game.open(Views.WDXZH5);
  await game.until('内含:10000幸运豆,锁定x5,定屏x5');
  // The link comes from the server, so it is pushed before the button is pressed.
  await game.push(CmdCode.WECLIENT_ENTRY, buildProto.WeClientInfoResp, { url: 'https://app.invalid/' });
  await game.tap('立即下载');
  expect([game.texts('reward'), openUrl.mock.calls]).toEqual([['内含:'], [['https://app.invalid/']]]);
  await game.open(Views.WDANDROID);
  await game.tap('立即下载');
  await game.until('hand');
});

it.each([true, false])('hides nodes on the host that forbids them (%s)', async forbids => {
  const { game } = await onQzone({ isQzone: forbids });
  // One condition is held true and the other follows the row, so the outcome depends on the latter
  // and on the host.
  const spies = [
    vi.spyOn(GameUtil, 'bWXApp').mockReturnValue(true),
    vi.spyOn(GameUtil, 'bHidePay').mockReturnValue(forbids),
  ];
  const hidden = scenes.canvas?.addChild(new Node()).addComponent(QzoneHideButtonScript).node;
  await game.step(50);
  expect(hidden?.active).toBe(!forbids);
  await game.goTo(ConstantVals.HALLSCENENAME);
  await game.until('mall');
  await game.step(50);
  // The spies replace methods of a shared class and would otherwise reach into later tests.
  for (const spy of spies) spy.mockRestore();
  expect(game.get('mall').get('badges').active).toBe(!forbids);
});
