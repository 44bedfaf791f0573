/*
 * Drives the award pop-up through a whole game from the harness: the first group shows gains page
 * by page, the second uses the props that are offered afterwards. The tests go in by the same
 * doors as the client, such as onShowAwardLayer, showAward or the view itself, and then step the
 * clock, so their waits follow the layer's own times: a page counts down from five seconds and a
 * batch of opened gains stays for three. Results are read from the cells on screen, from the
 * messages sent, and from the server's wallet compared with the client's counts.
 */
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { MySdk } from '@game/client/sdk/MySdk';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { PopViewMessageList } from '@game/client/util/views/PopViewMessageList';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { CATALOGUE } from '@game/common/data/catalogue';
import { PropId, PROPS, USE_OPERATION } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { scenes } from '@game/engine';
import { type Game, startGame } from '@game/tests/harness';
import { startRoom } from '@game/tests/harness/room';
import { watchViews } from '@game/tests/harness/watchViews';
import { describe, expect, it, vi } from 'vitest';
import { PropFrameScript } from '../bag/PropFrameScript';
import { onGetUseItems } from './awardLists';
import { OpenAwardLayerScript } from './OpenAwardLayerScript';
import { operationRequest } from './propUse';

const { SCORE, LOCK, FREEZE, DIAMOND, MONTH_CARD, LUCKY_CHEST } = PropId;
/**
 * A spot away from the buttons, so that a tap here reaches the background.
 */
const BESIDE = { x: 100, y: 80 };
const USE = CmdCode.LOGIN_PACK_ITEM_OPT;

const popUp = () => PopLayerManger.getPopView(Views.OPENAWARDLAYER);
/**
 * Undefined while no pop-up is open, so a wait can poll it before the first page has come.
 */
const cells = () =>
  popUp()
    ?.getComponentsInChildren(PropFrameScript)
    .map(({ nameLab, cntLab }) => `${nameLab.string} ${cntLab.string}`);

async function inHall() {
  const game = await startGame();
  await game.login();
  scenes.current!.addComponent(PopViewMessageList);
  GameUtil.sendQueryThinPackInfo();
  await game.quiet();
  return game;
}

/**
 * Opens the layer directly in use mode with two chests. The wallet gets the same two, or the
 * server would have nothing to open.
 */
async function offerChest(ext = {}) {
  const game = await inHall();
  game.player.wallet.give({ id: LUCKY_CHEST, count: 2 });
  const items = [{ id: LUCKY_CHEST, cnt: 2 }];
  await game.open(Views.OPENAWARDLAYER, { items, use: '1', bLock: false, bOpenUse: true, ext });
  await game.step(500);
  return game;
}

describe('showing', () => {
  // Lock is in the list twice: merged it makes one cell of 4, kept apart two cells of 2.
  const items = [SCORE, FREEZE, LOCK, MONTH_CARD, LOCK].map(id => ({ id, cnt: 2 }));

  it.each([
    [false, ['月卡 2', '锁定 4', '定屏 2', '幸运豆 2']],
    [true, ['月卡 2', '锁定 2', '锁定 2', '定屏 2', '幸运豆 2']],
  ])('pops the finest first, one by one (kept apart: %s)', async (breakMergeProp, expected) => {
    const game = await inHall();
    GameUtil.onShowAwardLayer(items, null, false, true, { breakMergeProp });
    await game.until(() => cells()?.length === 1);
    // With one cell up the page is not complete, so onClickBg ignores this tap. Were it heeded,
    // the page would go and the other cells would never appear.
    await game.tap(BESIDE);
    await game.step(1500);
    expect(cells()).toEqual(expected);

    await game.until('点击空白处领取(1s)', 5000);
    // Covers the last second of the countdown and the flight of the cells that follows it.
    await game.step(2100);
    expect(popUp()).toBeNull();
  });

  it('goes by itself when it was given nothing to show', async () => {
    const game = await inHall();
    await game.open(Views.OPENAWARDLAYER, { items: [], use: '0', bLock: false, bOpenUse: false });
    // An empty page counts down like a full one; otherwise it would stay and hold up the queue.
    await game.until('点击空白处领取(1s)');
    await game.step(2100);
    expect(popUp()).toBeNull();
  });

  it.each<[string, (game: Game) => unknown]>([
    ['a tap', game => game.tap(BESIDE)],
    ['the back key', () => GameUtil.onKeyDown({ key: 'Back' })],
  ])('holds the queue through all pages and the offer, and tells the opener once, after %s', async (_by, leave) => {
    const game = await inHall();
    const [overCallBack, next] = [vi.fn(), vi.fn()];
    // Eleven different props make a page of 8 and a page of 3. The chest among them is the one
    // that gets offered afterwards.
    const awards = PROPS.slice(-11).map(({ id }) => ({ id, count: 1 }));
    GameUtil.showAward(awards, false, { overCallBack });
    // Stands in the queue behind the awards and may be called only when the last pop-up of the
    // chain has unlocked it.
    GameUtil.pushViewToList(99, next);
    for (const count of [8, 3]) {
      // The text with 4s comes a second after the page is complete, when a tap is heeded.
      await game.until('点击空白处领取(4s)', 5000);
      expect(cells()).toHaveLength(count);
      // Only the first page is left in the way under test. The back key skips onClickBg, so there
      // onDestroy has to open the second page.
      await (count === 8 ? leave(game) : game.tap(BESIDE));
    }
    await game.until('稍后再用');
    await game.step(500);
    expect(cells()).toEqual(['幸运宝箱 1']);
    // Both pages are gone by now, but the offer still belongs to the chain, so neither the opener
    // nor the queue has heard anything.
    expect([overCallBack.mock.calls, next.mock.calls]).toEqual([[], []]);

    await game.tap('稍后再用');
    await game.step(1000);
    expect([overCallBack.mock.calls.length, next.mock.calls.length]).toEqual([1, 1]);
    // Putting the chest off neither uses it up nor counts it a second time.
    expect(BackpackManager.getUserItemCount(LUCKY_CHEST)).toBe(1);
  });

  it.each([
    ['closed from outside', 1],
    ['left behind with its scene', 0],
  ])('%s, tells the opener %i times', async (_how, times) => {
    const game = await inHall();
    const overCallBack = vi.fn();
    GameUtil.showAward([{ id: LOCK, count: 1 }], false, { overCallBack });
    await game.until(popUp);
    // Closing the view leaves the scene valid, so onDestroy finishes the chain. A change of scene
    // invalidates it, and the callback must not run into a scene that is gone.
    if (times > 0) PopLayerManger.closeView(Views.OPENAWARDLAYER);
    else await game.goTo(ConstantVals.LOADINGSCENENAME);
    await game.step(100);
    expect(overCallBack).toHaveBeenCalledTimes(times);
    // The queue has to be free again even though nobody tapped the page away.
    if (times > 0) expect(GameUtil.getPopViewListUnlock()).toBe(true);
  });

  it('offers nothing to a draw game, and tells those who wait for its end', async () => {
    const game = await inHall();
    vi.spyOn(MySdk.ins, 'getIsQzone').mockReturnValue(true);
    const { LGDBAWARDANIEND, DRAGONTREASURERESULTCLOSE, AWARDANIMPLAYOVER } = ConstantVals;
    const heard = [LGDBAWARDANIEND, DRAGONTREASURERESULTCLOSE, AWARDANIMPLAYOVER].map(name => game.heard(name));
    // The chest could be used, but the last argument forbids the offer, so the page is the whole
    // chain.
    GameUtil.onShowAwardLayer([{ id: LUCKY_CHEST, cnt: 1 }], null, false, false);
    // Five seconds of countdown, with time to spare for the cells to come and go.
    await game.step(7000);
    expect(popUp()).toBeNull();
    expect(heard.map(calls => calls.length)).toEqual([1, 1, 1]);
  });

  it('waits with the awards as they were until the artifacts have played their bonus', async () => {
    const game = await inHall();
    const beans = (count: number) => [{ id: -1, count }];
    const sqMulScore = { id: 2, count: 1100 };
    // The steps are 1000 from originAwards, 1100 with the 100 of sqGainAwards, and 2200, the count
    // that the layer was given as the final gain.
    const sqBonus = { cid: 'pack', originAwards: beans(1000), sqGainAwards: beans(100), pvGainiAwards: [], sqMulScore };
    GameUtil.onShowAwardLayer([{ id: -1, cnt: 2200 }], null, false, true, { sqBonus });
    for (const [ms, shown] of [
      [1500, 1000],
      [2000, 1100],
      [2000, 2200],
    ]) {
      await game.step(ms);
      expect(cells()).toEqual([`幸运豆 ${shown}`]);
    }
  });
});

describe('using', () => {
  it('opens the whole count, books the yield once and closes by itself', async () => {
    const game = await offerChest();
    await game.tap('立即使用');
    await game.until('幸运豆 x4万');
    expect(game.texts()).toContain('绿钻 x20');
    // Both chests go in a single request with count 2, not in two requests.
    expect(game.sent(USE, buildProto.LoginServerPackageReq)).toMatchObject([{ itemid: LUCKY_CHEST, count: 2 }]);
    const { wallet } = game.player;
    // The server's wallet is the measure: a yield booked twice, or chests not taken off, would
    // make the counts differ.
    for (const id of [DIAMOND, LOCK, LUCKY_CHEST]) expect(BackpackManager.getUserItemCount(id)).toBe(wallet.count(id));
    expect(GameUtil.userInfo.serverScore).toBe(wallet.score);
    // Just over the three seconds that a batch stays up. No further prop is left to offer, so the
    // layer closes.
    await game.step(3100);
    expect(popUp()).toBeNull();
  });

  it('leaves the shown score alone for an opener who asks so', async () => {
    const game = await offerChest({ isRefrshScore: false });
    const before = GameUtil.userInfo.lUserScore;
    await game.tap('立即使用');
    await game.until('幸运豆 x4万');
    expect(GameUtil.userInfo.lUserScore).toBe(before);
  });

  it('shows a large yield five at a time', async () => {
    const game = await offerChest();
    // The server's own answer is kept away, so that the test can push one with a yield of twelve.
    // The tap is still needed, since the layer ignores replies until it has sent a use.
    game.world.faults.add({ kind: 'swallow', command: USE });
    await game.tap('立即使用');
    const items = PROPS.slice(0, 12).map(({ id }) => ({ id, count: 1 }));
    await game.push(USE, buildProto.LoginServerPackageResp, { type: USE_OPERATION, items });
    for (const count of [5, 5, 2]) {
      await game.step(200);
      expect(game.get(OpenAwardLayerScript).openUseLayNode.children).toHaveLength(count);
      // Each tap brings the next batch, 5, 5 and then 2; the third finds nothing left and closes
      // the layer.
      await game.tap(BESIDE);
    }
    expect(popUp()).toBeNull();
  });

  it('is offered only for props that the server lets the player use', async () => {
    const game = await inHall();
    const offered = onGetUseItems(CATALOGUE.map(({ id }) => ({ id, cnt: 1 })));
    // The player must own what he uses, or the server could refuse for want of the prop and hide
    // the answer that matters here.
    game.player.wallet.give(...offered.map(({ id }) => ({ id, count: 1 })));
    for (const { id } of offered)
      WebSocketUtil.sendLoginMsg(USE, buildProto.LoginServerPackageReq.encode(operationRequest(id, 1)));
    await game.step(2000);
    // One lures crickets to an event that isn't on.
    const refusals = game.received(CmdCode.SERVER_ERROR, buildProto.ErrorMsg).map(({ msg }) => msg);
    expect(refusals).toEqual(['活动已结束']);
  });

  it('keeps offering a prop whose use was refused', async () => {
    const game = await offerChest();
    // Only the first use is refused. The error is no use reply, so the layer keeps its offered
    // prop and the second tap sends it again.
    game.world.faults.add({ kind: 'refuse', command: USE, times: 1, message: '稍后再试' });
    await game.tap('立即使用');
    await game.until('稍后再试');
    await game.step(3000);
    // The refusal may have put up a dialog, which has to go before the button can be tapped.
    if (game.find('确定')) await game.tap('确定');
    await game.tap('立即使用');
    await game.until('幸运豆 x4万');
  });

  it.each([
    ['BINDINGPHONE', () => (GameUtil.globalDataInfo.usePropByBindPhone = `1,${LUCKY_CHEST}`)],
    ['REALNAME', () => GameUtil.setValForKey('usePropByAuth', `${LUCKY_CHEST}`)],
  ])('leads to %s first where the prop demands it', async (view, demand) => {
    // The demand is set after the layer has opened, because it is checked at the tap and not when
    // the prop is offered.
    const game = await offerChest();
    const opened = watchViews();
    GameUtil.userInfo.bRealNameAuth = false;
    demand();
    await game.tap('立即使用');
    expect(opened().map(([name]) => name)).toEqual([view]);
    // The prop must not be spent before the demand is met.
    expect(game.sent(USE)).toEqual([]);
  });

  it('uses a prop unasked in the room, and puts on the skin that it grants', async () => {
    const { game } = await startRoom();
    game.player.wallet.give({ id: LUCKY_CHEST, count: 1 });
    const [skin] = GameUtil.cannonSkinList!.items;
    // Ties the skin to the chest, so that the reply's itemid leads to a skin to put on.
    skin.itemIds = [`${LUCKY_CHEST}`];
    GameUtil.autoUseWing(LUCKY_CHEST, 1);
    // One chest yields 20,000 beans, half of what the two chests give in the tests above.
    await game.until('幸运豆 x2万');
    await game.step(3100);
    expect(popUp()).toBeNull();
    expect(game.sent(CmdCode.CANNON_SKIN_USE, buildProto.UseCannonSkinReq)).toEqual([{ skinId: skin.skinId }]);
  });
});
