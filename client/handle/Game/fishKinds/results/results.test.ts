/*
 * Opens result views and banners in a started, logged-in game, steps its clock, and checks the
 * texts on screen and whether a view is still up. The steps are tied to the seconds in the views:
 * a count takes three, so 3100 ms lies just past its end. A change to those constants has to be
 * followed here.
 */
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { isAnyViewUp } from '@game/client/util/views/viewStack';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { startGame } from '@game/tests/harness';
import { expect, it } from 'vitest';
import { resultViewOf } from './resultViews';

async function openResult(kind: number, data: unknown) {
  const game = await startGame();
  await game.login();
  await game.open(resultViewOf(kind), data);
  return game;
}

it('a result counts its score up, tells its opener once while it is still open, and closes', async () => {
  const calls: boolean[] = [];
  // Notes whether the view is up at the moment of the call, so a single `true` at the end proves
  // both that it was called once and that this came before the close.
  const callback = () => calls.push(PopLayerManger.getPopView(ViewConstantVals.SEASON_3_GY) !== null);
  const game = await openResult(157, { score: 90_000, callback });
  expect(game.texts()).not.toContain('90000');
  await game.step(3100);
  expect(game.texts()).toEqual(['90000', '捕获关羽']);
  await game.step(2000);
  expect([calls, isAnyViewUp()]).toEqual([[true], false]);
});

// The limits are exclusive: 300 stays at the first stage, 301 reaches the second and 601 the
// third. A bare 7 carries no multiple, which counts as 0. The stages change after one and two
// seconds, so both changes are over at 3100 ms.
it.each([
  [{ score: 7, fishmutiple: 300 }, '大奖'],
  [{ score: 7, fishmutiple: 301 }, '巨奖'],
  [{ score: 7, fishmutiple: 600 }, '巨奖'],
  [{ score: 7, fishmutiple: 601 }, '至尊大奖'],
  [7, '大奖'],
])('the little dragon’s result for %j ends as %s', async (data, stage) => {
  const game = await openResult(213, data);
  await game.step(3100);
  expect(game.texts()).toEqual(['7', `捕获小福龙 · ${stage}`]);
});

it('the rice balls’ score comes after a second, and is whole before the view closes', async () => {
  const game = await openResult(155, 60_000);
  expect(game.texts()).toEqual(['捕获欢乐汤圆']);
  // One second of waiting and three of counting make 4000 ms.
  await game.step(4100);
  expect(game.texts()).toContain('60000');
  await game.step(1500);
  expect(isAnyViewUp()).toBe(false);
});

// The second banner gets a score too, but its kind hides the bottom node, so only the name and the
// catch are read.
it.each([
  [{ name: 'abcdefg', score: 123_456_789, fishType: 89 }, ['ab****g', '捕获了', '赢得', '1.23亿']],
  [{ name: 'abc', score: 9999, fishType: 71 }, ['a*c', '捕获了']],
])('the banner for %j reads %j for three seconds', async (tip, texts) => {
  const game = await startGame();
  await game.login();
  await game.open(ViewConstantVals.GOLDFISHTIP, tip);
  await game.step(500);
  expect(game.texts()).toEqual(texts);
  expect(game.get('fishName').width).toBeGreaterThan(0);
  // With the 500 ms above this makes 3300, just past the banner's three seconds.
  await game.step(2800);
  expect(isAnyViewUp()).toBe(false);
});

it('the banner for his own jackpot takes the place of the one that is up', async () => {
  const game = await startGame();
  await game.login();
  await game.open(ViewConstantVals.GOLDFISHBAOJIANG, { score: 123_456_789, fishType: FISHNAMETYPE.BONUS });
  await game.open(ViewConstantVals.GOLDFISHTIP, { name: 'abc', score: 9999, fishType: 71 });
  PopLayerManger.closeView(ViewConstantVals.GOLDFISHBAOJIANG);
  await game.step(500);
  expect(game.texts()).toContain('1.23亿');
});
