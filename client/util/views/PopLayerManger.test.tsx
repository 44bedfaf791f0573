/*
 * Runs views through a started game and checks what the player would meet: which node a touch
 * hits, which texts show and what a request resolves to. One small prefab that doubles a number
 * stands for a view that works, a path without a prefab for a missing one, and a loader that
 * rejects for a broken one. Requests made directly count as coming by themselves, while those made
 * inside a tapped button's handler count as the player's wish, and many expectations turn on that
 * difference. The last groups cover the way to the mall and the two queues that show views one
 * after another.
 */
import { HandleMsgPack } from '@game/client/mesgutil/HandleMsgPack';
import { MessageUtil } from '@game/client/mesgutil/MessageUtil';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResManager } from '@game/client/res/ResManager';
import { buildProto, CmdCode } from '@game/common/proto';
import { assets, Button, call, clock, Component, moduleSource, Node, Prefab, scenes, stage, touch } from '@game/engine';
import { census } from '@game/engine/testing';
import { frameOf, type Game, startGame } from '@game/tests/harness';
import { loadSlowly } from '@game/tests/harness/loadSlowly';
import { watchViews } from '@game/tests/harness/watchViews';
import { describe, expect, test, vi } from 'vitest';
import { GameUtil } from '../GameUtil';
import { BgLayer } from './BgLayer';
import { DestroyUnLockPopViewList } from './DestroyUnLockPopViewList';
import { PopDataLayer } from './PopDataLayer';
import { PopLayerManger } from './PopLayerManger';
import { PopViewAdMessageList } from './PopViewAdMessageList';
import { PopViewMessageList } from './PopViewMessageList';
import { ViewConstantVals, type ViewDescriptor } from './ViewConstantVals';

/**
 * The background of an open view bears this name, while the prefab's root is called "doubler", so
 * a touch probe can tell the two apart.
 */
const VIEW: ViewDescriptor = { name: 'DOUBLER', path: 'doubler' };
const DOUBLER = VIEW as ViewDescriptor<number, number>;

/** Gives back twice what it was given. */
class Doubler extends Component {
  /**
   * Stays 0 until onLoad runs, which is how the lazyInit test sees that loading was put off.
   */
  given = 0;

  /**
   * Reads the data once, so it must be in place on the view before this component loads.
   */
  override onLoad(): void {
    this.given = PopDataLayer.of(this, DOUBLER).data;
  }

  /**
   * Closing with a value stores it before the view leaves, so the opener's promise finds it on
   * destruction: 21 given comes back as 42.
   */
  answer(): void {
    PopDataLayer.of(this, DOUBLER).close(this.given * 2);
  }
}

/**
 * The button sits off centre, so a touch at MIDDLE meets the background, or nothing, but not the
 * button.
 */
const doubler = async () => (
  <node name="doubler">
    <Doubler />
    <DestroyUnLockPopViewList />
    <button name="answer" size={[100, 100]} at={[300, 0]} onClick={call(Doubler, 'answer')} />
  </node>
);

/**
 * Counts across the whole module and is not reset between tests. The expected eleven holds only
 * while no earlier test loads the broken prefab.
 */
let attempts = 0;
const broken = () => Promise.reject(new Error(`attempt ${++attempts} broke`));

// The keys are the paths that the descriptors name. The path of MISSING is left out on purpose, so
// its prefab is not found, whereas "broken" is found and rejects on each attempt.
assets.addSource(moduleSource(Prefab, { doubler, broken }, Prefab.from));

const MISSING = { name: 'MISSING', path: 'not/built/yet' };
const BROKEN = { name: 'BROKEN', path: 'broken' };
const MIDDLE = { x: 568, y: 320 };

/**
 * These can be called detached because none of them uses `this`.
 */
const { popView, closeView, getPopView } = PopLayerManger;

/**
 * Runs the action inside a real press, which makes it the player's own request. It doesn't wait
 * for what the action returns, so a view may still be loading afterwards. The button is destroyed
 * so that later touch probes can't hit it.
 */
async function tapTo(game: Game, action: () => unknown): Promise<void> {
  const button = scenes.canvas!.addChild(new Node('opener'));
  button.addComponent(Button);
  button.on('click', action);
  await game.tap(button);
  button.destroy();
  await game.step();
}

describe('a view', () => {
  test('gets its data before it loads, blocks the scene, and gives its result', async () => {
    const game = await startGame();
    // Not awaited here, since the promise settles only once the view is destroyed, and that takes
    // the tap below.
    const result = popView(DOUBLER, 21);
    await game.step();
    expect(touch.topmostAt(MIDDLE)?.name).toBe(VIEW.name);
    await game.tap('answer');
    expect(await result).toBe(42);
    expect(touch.topmostAt(MIDDLE)).toBeNull();
  });

  test('that is a banner darkens nothing and lets touches through', async () => {
    const game = await startGame();
    const view = await game.open({ ...VIEW, isBanner: true }, 1);
    expect([touch.topmostAt(MIDDLE), view.getComponentInParents(BgLayer)?.bg.node.opacity]).toEqual([null, 0]);
  });

  // The tapped request for 2 replaces 1. The untapped request for 3 is refused and resolves at
  // once with nothing. With stacks set, 4 joins 2, and its answer closes 4 alone.
  test('is there once: what the player asks for takes the old one’s place, what comes by itself gives way', async () => {
    const game = await startGame();
    const shown = () => stage.root.getComponentsInChildren(Doubler).map(({ given }) => given);
    for (const given of [1, 2]) await tapTo(game, () => void popView(DOUBLER, given));
    await game.step(100);
    expect(shown()).toEqual([2]);
    expect(await popView(DOUBLER, 3)).toBeUndefined();
    expect(shown()).toEqual([2]);
    await game.open({ ...DOUBLER, stacks: true }, 4);
    expect(shown()).toEqual([2, 4]);
    await game.tap('answer');
    expect(shown()).toEqual([2]);
  });

  // The first request is ended by closeView, the second by the change of scene. Both promises must
  // still settle, or the wait for them would hang.
  test('that is closed while it loads, or whose scene is left, never appears', async () => {
    const game = await startGame();
    const overtaken = [popView(VIEW)];
    closeView(VIEW);
    overtaken.push(popView({ ...VIEW, banEscKey: true }));
    game.emptyScene('next');
    await Promise.all([...overtaken, game.step()]);
    expect([getPopView(VIEW), GameUtil.globalDataInfo._sCurrLayerName]).toEqual([null, []]);
  });

  test('that is closed while it loads is unloaded', async () => {
    const game = await startGame();
    // Earlier tests may have left the prefab in the cache. Emptying it makes this request load the
    // prefab itself, so the null at the end shows that it was released again.
    for (const asset of assets.cached) assets.release(asset);
    ResManager.Instance.isOpenRelease = true;
    const load = popView(VIEW);
    closeView(VIEW);
    await Promise.all([load, game.quiet()]);
    expect(assets.get(VIEW.path, Prefab)).toBeNull();
  });

  test('with lazyInit loads after its opening animation', async () => {
    const game = await startGame();
    const script = (await game.open({ ...VIEW, lazyInit: true }, 7)).component(Doubler);
    // The view is already open here, but its script has not loaded, so the field still has its
    // initial value rather than 7.
    expect(script.given).toBe(0);
    await game.step(200);
    expect(script.given).toBe(7);
  });

  test('that is closed before the answer to a press still hears it', async () => {
    const game = await startGame();
    await game.login();
    // Keeps the reply under way while the view is closed.
    game.network.latencyMs = 200;
    const script = (await game.open(VIEW)).addComponent(WebsocketComponent);
    const heard = vi.fn();
    script.listen(CmdCode.SIGN_IN, null, heard);
    await tapTo(game, () => script.sendLoginMsg(CmdCode.SIGN_IN));
    closeView(VIEW);
    await game.step();
    // The view no longer counts as open, yet its script has to last until the reply. It hears that
    // once and is gone by the time the game is quiet.
    expect([getPopView(VIEW), heard.mock.calls]).toEqual([null, []]);
    await game.quiet();
    expect([heard.mock.calls.length, script.isValid]).toEqual([1, false]);
  });

  test('of a higher order stays above one that opens later', async () => {
    const game = await startGame();
    // Only the name is borrowed and the prefab stays the same, so the higher order can come from
    // nothing but the name.
    await game.open({ ...VIEW, name: ViewConstantVals.REALNAME.name });
    await game.open(VIEW);
    expect(touch.topmostAt(MIDDLE)?.name).toBe(ViewConstantVals.REALNAME.name);
  });
});

describe('a view that does not come', () => {
  test('a missing prefab leaves no trace', async () => {
    const game = await startGame();
    const before = census();
    expect(await popView(MISSING)).toBeUndefined();
    await game.step();
    expect(census()).toEqual(before);
  });

  test('a broken prefab is tried eleven times; a player who asked may reload or give up', async () => {
    const game = await startGame();
    // Nobody tapped for this one, so it fails without a dialog. The same request from a tap brings
    // the offer to reload.
    expect([await popView(BROKEN), attempts]).toEqual([undefined, 11]);
    await game.step();
    expect(touch.topmostAt(MIDDLE)).toBeNull();
    await tapTo(game, () => popView(BROKEN));
    expect(game.texts()).toContain('重新加载');
    await game.tap('取消');
    expect(touch.topmostAt(MIDDLE)).toBeNull();
    game.log.expectError(/broke/);
  });

  test('keeps the player who asked for it from what it will cover, until he calls it off', async () => {
    const game = await startGame();
    loadSlowly(900);
    await tapTo(game, () => popView(DOUBLER, 21));
    expect(touch.topmostAt(MIDDLE)).not.toBeNull();
    GameUtil.onKeyDown({ key: 'Back' });
    await game.step();
    expect(touch.topmostAt(MIDDLE)).toBeNull();
    // Runs past the slowed load, to show that the view doesn't turn up late after Back has called
    // it off.
    await game.step(1000);
    expect(getPopView(VIEW)).toBeNull();
  });

  test('a slow load that the player waits for shows a layer of its own, and giving up on it ends the request', async () => {
    const game = await startGame();
    // Loaded for real before the spy is set, so that arrive() can later hand over a genuine prefab
    // at a chosen moment.
    const prefab = await assets.load(VIEW.path, Prefab);
    let arrive = () => {};
    const slow = new Promise<Prefab | null>(resolve => (arrive = () => resolve(prefab)));
    // Keeps the real method for the other paths. Calling assets.load from within the mock would
    // lead back into the mock.
    const load = assets.load.bind(assets);
    const loader = vi
      .spyOn(assets, 'load')
      .mockImplementation((path, kind) => (path === VIEW.path ? slow : load(path, kind)));
    void popView({ ...VIEW, name: 'UNASKED' });
    await game.step(2000);
    expect(touch.topmostAt(MIDDLE)).toBeNull();
    let result: Promise<unknown> | undefined;
    await tapTo(game, () => (result = popView(VIEW)));
    // The request already holds the slow promise. Restoring now lets QUICK, which has the same
    // path, load normally.
    loader.mockRestore();
    await game.until('资源加载中…', 1100);
    await game.open({ ...VIEW, name: 'QUICK' });
    // Neither a view that opens nor one that fails may take down the loading layer of the request
    // still waiting.
    await popView(BROKEN);
    expect(game.texts()).toContain('资源加载中…');
    await game.until('重新加载', 32_000);
    await game.tap('取消');
    expect(await result).toBeUndefined();
    // The prefab arrives after the player gave up and must not open the view any more.
    arrive();
    await game.step();
    expect(getPopView(VIEW)).toBeNull();
    game.log.expectError(/broke/);
  });
});

describe('the offer to load a broken view again', () => {
  const QUERY = CmdCode.QUERY_USER_SCORE;
  const openBroken = () => popView(BROKEN);
  const wasTold = (game: Game) => game.texts().includes('重新加载');

  // The queue component is needed for the row that goes through a queue, and the latency parts
  // each reply from the click that caused it.
  async function inHall() {
    const game = await startGame();
    await game.login();
    game.network.latencyMs = 200;
    scenes.canvas!.addComponent(PopViewMessageList);
    return { game, script: scenes.canvas!.addComponent(WebsocketComponent) };
  }

  // The flag tells whether the reload offer is due. The click still counts after an await or the
  // reply to its own request, but not through a queue, nor after a second request, which was sent
  // by a reply.
  test.each<[string, boolean, (script: WebsocketComponent) => unknown]>([
    ['after an await', true, () => assets.load(VIEW.path, Prefab).then(openBroken)],
    ['after the reply', true, script => script.fetchLoginData(QUERY, null).then(openBroken)],
    ['through a queue', false, () => GameUtil.pushViewToList(1, openBroken)],
    [
      'after the reply to a request that another reply sent',
      false,
      async script => {
        await script.fetchLoginData(QUERY, null);
        await script.fetchLoginData(QUERY, null).then(openBroken);
      },
    ],
  ])('asked for by a click %s: %s', async (_way, isTold, action) => {
    const { game, script } = await inHall();
    await assets.load(VIEW.path, Prefab);
    await tapTo(game, () => action(script));
    await game.step(2000);
    expect(wasTold(game)).toBe(isTold);
    game.log.expectError(/broke/);
  });

  test('does not come with a push that overtakes the reply, but with a refusal', async () => {
    const { game, script } = await inHall();
    script.listen(CmdCode.SERVER_ERROR, null, openBroken);
    // Holds back the real reply, so that during the two short steps below only the hand-made
    // errors arrive.
    game.network.latencyMs = 3000;
    await tapTo(game, () => script.sendLoginMsg(QUERY));
    const told = [];
    // The unrelated command goes first, because an offer once on screen would also be found by the
    // second look. Only the error that names the pending request counts as its answer.
    for (const cmd of [0, QUERY]) {
      HandleMsgPack.getHandleMsgPack().fire(
        MessageUtil.read(frameOf(CmdCode.SERVER_ERROR, buildProto.ErrorMsg.encode({ cmd })))!,
      );
      await game.step(100);
      told.push(wasTold(game));
    }
    expect(told).toEqual([false, true]);
    game.log.expectError(/broke/);
  });
});

// Type 2 opens the mall whatever was paid. Type 0 is falsy and counts like no type, so the payment
// flag decides and leads to the gift.
test.each([
  ['a page of the mall', { type: 2 }, false, 'MALL'],
  ['the mall, by one who has paid before', {}, true, 'MALL'],
  ['the mall, by one who never has', { type: 0 }, false, 'first charge'],
])('a request for %s', async (_what, data, hasPaid, opened) => {
  await startGame();
  const asked = watchViews();
  const offer = vi.spyOn(GameUtil, 'popFirstChargeGiftView').mockResolvedValue(undefined);
  GameUtil.userInfo.firstChargeDone = Number(hasPaid);
  PopLayerManger.popMallView(ViewConstantVals.MALL, data);
  expect([asked(), offer.mock.calls]).toEqual(
    opened === 'MALL' ? [[['MALL', data]], []] : [[], [[{ isPopMall: true }]]],
  );
  offer.mockRestore();
});

// Each queue is paired with its own push and with the flag that its class names as unlockFlag.
describe.each([
  [PopViewMessageList, GameUtil.pushViewToList, { unLockPopViewList: true }],
  [PopViewAdMessageList, GameUtil.pushAdViewToList, { unLockPopViewAdList: true }],
])('queue %#', (Queue, push, flags) => {
  test('shows one view at a time, the most urgent first, equals in order', async () => {
    const game = await startGame();
    scenes.canvas!.addComponent<Component>(Queue);
    const shown: string[] = [];
    for (const [type, name] of [
      [4, 'second'],
      [4, 'third'],
      [1, 'first'],
    ] as const) {
      // push returns the new length, which is at least 1, so the view is requested after the name
      // is noted.
      push(type, () => shown.push(name) && popView(VIEW, flags));
    }
    // Each round brings just one more name, as the next call waits until closeView has taken the
    // current view away.
    for (const count of [1, 2, 3]) {
      await game.step(1000);
      expect(shown).toEqual(['first', 'second', 'third'].slice(0, count));
      closeView(VIEW);
    }
  });

  // The fourth view can appear only if each of the three calls before it has given the queue back,
  // including the one whose request comes 500 ms late.
  test('goes on after a missing view, a late missing view and a call that throws', async () => {
    const game = await startGame();
    scenes.canvas!.addComponent<Component>(Queue);
    push(1, () => popView(MISSING, flags));
    push(2, () => clock.setTimeout(() => popView(MISSING), 500));
    push(3, () => JSON.parse('{'));
    push(4, () => popView(VIEW));
    await game.until(() => getPopView(VIEW), 3000);
    game.log.expectError(/JSON/);
  });

  test("is not unlocked under its own view by another's missing view", async () => {
    const game = await startGame();
    scenes.canvas!.addComponent<Component>(Queue);
    const next = vi.fn();
    push(1, () => popView(VIEW, flags));
    push(2, next);
    await game.until(() => getPopView(VIEW));
    // This request comes from outside the queue and carries no flag, so its failure must leave the
    // lock of the open view in place.
    await popView(MISSING);
    await game.step(1000);
    expect(next).not.toHaveBeenCalled();
  });
});
