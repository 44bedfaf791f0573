/*
 * Plays dialogs, small tips and wait layers through in a running game. Each test starts a game of
 * its own, opens something through `ResourceLoadUtil`, then taps, presses a key or lets time pass.
 * What counts afterwards is what the player would notice: the texts on the screen, the callbacks
 * that ran, and whether the scene can be touched again.
 */
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { events, host, Sprite, touch } from '@game/engine';
import { startGame } from '@game/tests/harness';
import { expect, test, vi } from 'vitest';
import { ConstantVals } from '../ConstantVals';
import { gameState } from '../gameutil/gameState';
import { GameUtil } from '../GameUtil';
import { TipsLayerTwo } from './TipsLayerTwo';
import { holdLoadLayer } from './waitLayers';

const { openTips, openTipsTwo, openCustomTipsTwo, openTipsSml, openLoadLayer, closeLoadLayer } = ResourceLoadUtil;
/**
 * Looks at one point near the corner. Anything found there takes the touches meant for the scene,
 * as the sheet under a dialog does.
 */
const isBlocked = () => touch.topmostAt({ x: 20, y: 20 }) !== null;

// The columns are the function, its extra options, the button to tap and how often `okCall` must
// run. The flag `cannel` turns the 0 of a close button into 1, and `trueCancel` turns it back into
// 0.
test.each([
  [openTips, {}, '确定', 1],
  [openTips, {}, 'close', 0],
  [openTips, { cannel: true }, 'close', 1],
  [openTipsTwo, {}, '确定', 1],
  [openTipsTwo, { cannel: true }, '取消', 1],
  [openTipsTwo, { cannel: true, trueCancel: true }, '取消', 0],
  [ResourceLoadUtil.openMessageBlueBox, {}, '确定', 1],
  [ResourceLoadUtil.openActCommonBuyGiftBag, {}, '购买', 1],
  [ResourceLoadUtil.openActCommonBuyGiftBag, {}, 'close', 0],
])('dialog %#: with %j, "%s" closes it', async (open, options, button, okCalls) => {
  const game = await startGame();
  const okCall = vi.fn();
  await open({ str: '要继续吗', okCall, ...options });
  // The block is checked before the tap as well, or the `false` after it would prove nothing.
  expect([game.texts().includes('要继续吗'), isBlocked()]).toEqual([true, true]);
  await game.tap(button);
  expect([okCall.mock.calls.length, isBlocked()]).toEqual([okCalls, false]);
});

// The last column tells whether the dialog is still up. With `hideClose` there is no close button,
// so the back key must not offer a way round it.
test.each([
  [{}, 0, false],
  [{ cannel: true }, 1, false],
  [{ hideClose: true }, 0, true],
])('the back key cancels a dialog with %j, as its close button would', async (options, okCalls, stays) => {
  await startGame();
  const okCall = vi.fn();
  await openTips({ str: '要继续吗', okCall, ...options });
  GameUtil.onKeyDown({ key: 'Back' });
  expect([okCall.mock.calls.length, isBlocked()]).toEqual([okCalls, stays]);
});

test('an answer closes all tips of the kind and runs one callback; the tip that it opens stays', async () => {
  const game = await startGame();
  const beneath = vi.fn();
  await openTipsTwo({ str: 'beneath', okCall: beneath });
  // The new tip is of the same kind as the two that the answer closes, so it survives only if they
  // are closed without taking it along.
  await openCustomTipsTwo({ str: 'on top', cannel: () => openTipsTwo({ str: 'next' }) });
  await game.tap('取消');
  // The pattern keeps the texts that begin with a small Latin letter, which leaves out the
  // prefab's own captions.
  expect(game.texts().filter(text => /^[a-z]/.test(text))).toEqual(['next']);
  expect(beneath).not.toHaveBeenCalled();
});

test('a tip from which every answer leads on outlasts the answer to another', async () => {
  const game = await startGame();
  const leave = vi.fn();
  // `cannel` makes every answer to this tip run `leave`. If the tip on top took it along, `leave`
  // would never be called.
  await openTips({ str: 'the room is gone', okCall: leave, cannel: true });
  await openTips({ str: 'on top' });
  await game.tap('确定');
  expect([game.texts().filter(text => /^[a-z]/.test(text)), leave.mock.calls]).toEqual([['the room is gone'], []]);
  await game.tap('close');
  expect([isBlocked(), leave.mock.calls.length]).toEqual([false, 1]);
});

test('a tip whose time is up runs no callback, and takes the wait layer with it', async () => {
  const game = await startGame();
  const okCall = vi.fn();
  await openLoadLayer();
  await openTips({ str: '稍等', time: 2, closeLoading: true, okCall });
  // Just past the two seconds of the tip. The wait layer would stay for ten by itself, so
  // `closeLoading` must have removed it.
  await game.step(2100);
  expect([okCall.mock.calls, isBlocked()]).toEqual([[], false]);
});

test('the wait layer goes after ten seconds, and does not come when its reply has overtaken it', async () => {
  const game = await startGame();
  await openLoadLayer();
  // The two steps, 9.9 and then 10.1 seconds in all, enclose the limit of ten seconds.
  await game.step(9900);
  expect(isBlocked()).toBe(true);
  await game.step(200);
  expect(isBlocked()).toBe(false);
  // The order matters: opening notes the count of closings first, then closing raises it while the
  // layer still loads. When the layer arrives, the counts differ and it is destroyed.
  await Promise.all([openLoadLayer(), closeLoadLayer()]);
  expect(isBlocked()).toBe(false);
});

test('a small tip replaces the last unless it has a place of its own, and blocks only a player who has pressed for it', async () => {
  const game = await startGame();
  await openTipsSml('one');
  expect(isBlocked()).toBe(false);
  // The empty text is dropped at once. 'two' is opened in answer to a press, so it blocks without
  // being told to, and it replaces 'one'.
  await openTips({ okCall: () => Promise.all([openTipsSml(''), openTipsSml('two')]) });
  await game.tap('确定');
  // `pos1` gives this tip a place of its own, so 'two' stays beside it.
  await openTipsSml('three', { pos1: { x: 100, y: 100 }, isShielding: false });
  await game.step(800);
  expect([game.texts(), isBlocked(), gameState._bShowSmlTips]).toEqual([['two', 'three'], true, true]);
  await game.step(250);
  expect([game.texts(), isBlocked(), gameState._bShowSmlTips]).toEqual([[], false, false]);
});

test('pictures take the place of a tip’s button and caption, and a caption stays where its picture does not come', async () => {
  const game = await startGame();
  await openCustomTipsTwo({ okSp: 'theme/button-purple', okTxSp: 'theme/coin', cannelTxSp: 'no/picture' });
  await game.step(100);
  const { okbtn, okTextSp } = game.get(TipsLayerTwo);
  expect([okbtn.getComponent(Sprite), okTextSp].map(sprite => sprite?.spriteFrame?.path)).toEqual([
    'theme/button-purple',
    'theme/coin',
  ]);
  // '确定' is missing because a picture took its place. '取消' is still there, since 'no/picture'
  // never comes.
  expect(game.texts()).toEqual(['温馨提示', '取消']);
});

test.each([
  ['确定', ['ok']],
  ['close', ['closed']],
])('the blue box answers "%s" with %j', async (button, expected) => {
  const game = await startGame();
  const calls: string[] = [];
  await ResourceLoadUtil.openMessageBlueBox({ okCall: () => calls.push('ok'), closeCall: () => calls.push('closed') });
  await game.tap(button);
  expect([calls, isBlocked()]).toEqual([expected, false]);
});

test('the offer to load the game anew waits for a network, and goes when the player is back', async () => {
  const game = await startGame();
  await game.login();
  const layer = await ResourceLoadUtil.openResLoadLayer();
  // The layer arrives hidden and does nothing until it is made active.
  layer!.active = true;
  events.emit(ConstantVals.RESOURCE_LOADING_SHOW_REFRESH);
  host.reload = vi.fn();
  // The line is cut and the device reports no network, so a reload now would find nothing to load
  // from.
  host.networkKind = () => 'none';
  game.cut({ stayDown: true });
  await game.tap('重新加载');
  expect(host.reload).not.toHaveBeenCalled();
  game.network.isDown = false;
  // Nobody taps again: the offer has to go by itself once the connection is back.
  await game.until(() => !game.find('reload'));
});

test('the wait layer would only flicker at first, but shows at once to a player who presses what it covers', async () => {
  const game = await startGame();
  await openLoadLayer();
  await game.step(50);
  // The layer is already there and blocks, but stays invisible so that a quick reply causes no
  // flicker.
  expect(game.get('commonwait').opacity).toBe(0);
  await game.tap({ x: 20, y: 20 });
  await game.step(100);
  expect(game.get('commonwait').opacity).toBeGreaterThan(100);
});

// Each row is a way to end the hold: the function that `holdLoadLayer` returned, or a key, which
// counts as the player's own wish.
test.each([
  ['its own answer', (release: () => void) => release()],
  ['a key', () => GameUtil.onKeyDown({ key: 'a' })],
])('a wait layer that is held outlasts the answers to what others have asked, until %s', async (_, end) => {
  const game = await startGame();
  const release = holdLoadLayer();
  await game.step(50);
  // Called without `byPlayer`, as for somebody else's reply, which a held layer ignores.
  closeLoadLayer();
  await game.step(50);
  expect(isBlocked()).toBe(true);
  end(release);
  await game.step(50);
  expect(isBlocked()).toBe(false);
});

test('no wait layer covers the notice of a lost line', async () => {
  const game = await startGame();
  await game.login();
  // Even a held layer, which ordinary closings leave alone, has to make way for the notice.
  holdLoadLayer();
  await game.step(50);
  game.cut();
  await game.step(50);
  expect(game.find('commonwait')).toBeUndefined();
});
