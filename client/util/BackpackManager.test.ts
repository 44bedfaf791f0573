/*
 * Runs prop changes through a started game and checks what follows from them: counts, the player's
 * score, the event for the seat, queries to the server and the sprite's picture. Each test starts
 * its own game before it touches the shared `GameUtil` and `BackpackManager` state. Time moves by
 * `game.step`, so delayed queries and slow pictures come when the test lets them.
 */
import { startGame } from '@game/tests/harness';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { PropId } from '@game/common/data/props';
import { CmdCode } from '@game/common/proto';
import { clock, Node, scenes, Sprite, SpriteFrame } from '@game/engine';
import { expect, test, vi } from 'vitest';
import { BackpackManager } from './BackpackManager';
import { ConstantVals } from './ConstantVals';
import { GameUtil } from './GameUtil';
import { serverNow } from './math/serverTime';
import { PropmultManager } from './PropmultManager';

test('the display rate is applied to a sum only once', async () => {
  const game = await startGame();
  const seat = game.heard(ConstantVals.CALL_CANNON_SET_USERINFO);
  PropmultManager.MultRate = 100;
  GameUtil.userInfo.lUserScore = 12;
  BackpackManager.addBackPackCountAndRefresh(PropId.SCORE, 5);
  // The sum is 12 + 5 = 17, shown as 17 * 100 = 1700; applying the rate twice would give 170000.
  expect(seat).toEqual([[{ score: 1700, chairId: -1 }]]);
});

test('a reset and a treasure update set totals, and spar is no crystal', async () => {
  await startGame();
  const crystals = () => [BackpackManager.getUserItemCount(PropId.CRYSTAL), GameUtil.userInfo.crystalNum];
  BackpackManager.addBackPackCountAndRefresh(PropId.CRYSTAL, 10);
  BackpackManager.addBackPackCountAndRefresh(PropId.SPAR, 99);
  expect(crystals()).toEqual([10, 10]);
  BackpackManager.resetBackPackCountAndRefresh(PropId.CRYSTAL, 4);
  expect(crystals()).toEqual([4, 4]);
  BackpackManager.refreshTreasureUpdate({
    score: 50,
    toolsChange: [
      { id: PropId.CRYSTAL, count: 3 },
      { id: -1, count: 7 },
    ],
  });
  // The entry with id -1 is the score prop, yet its 7 neither replaces nor adds to the 50 from
  // `score`.
  expect([...crystals(), GameUtil.userInfo.lUserScore]).toEqual([3, 3, 50]);
});

test('a month card won in a room adds its time at once; the server tells its count', async () => {
  const game = await startGame();
  await game.login();
  game.emptyScene(ConstantVals.GAMESCENENAME);
  BackpackManager.setUserItemInfo(PropId.MONTH_CARD, 1);
  const card = Object.assign(BackpackManager.getItemInfoForID(PropId.MONTH_CARD), {
    nValidMinute: 10,
    tGetTimeStr: '',
  });
  // Setting up may have sent queries already, so only the increase is checked.
  const queriesBefore = game.sent(CmdCode.QUERY_PROP_INFO).length;

  BackpackManager.addBackPackCountAndRefresh(PropId.MONTH_CARD, 2);
  // Two cards of 10 minutes each give 20 minutes from now, as no earlier time was set.
  expect(Number(card.tGetTimeStr)).toBe(serverNow() + 20 * 60_000);
  // Still 1 and not 3, because the count waits for the server's answer.
  expect(BackpackManager.getUserItemCount(PropId.MONTH_CARD)).toBe(1);
  await game.step(5100);
  expect(game.sent(CmdCode.QUERY_PROP_INFO)).toHaveLength(queriesBefore + 2);
});

test('a sprite shows the prop that was asked for last, whichever picture comes last', async () => {
  const game = await startGame();
  const node = scenes.canvas!.addChild(new Node());
  const [keeper, sprite] = [node.addComponent(ResourceKeepComponent), node.addComponent(Sprite)];
  const [slow, fast] = [new SpriteFrame(1, 1), new SpriteFrame(2, 2)];
  const load = vi
    .spyOn(keeper, 'loadSpriteFrame')
    .mockReturnValueOnce(clock.sleep(100).then(() => slow))
    .mockResolvedValueOnce(fast);

  void BackpackManager.setSpriteFrameForItemId(keeper, PropId.SCORE, sprite);
  void BackpackManager.setSpriteFrameForItemId(keeper, 424_242, sprite);
  // Outlasts the 100 ms of the slow picture, so its late arrival has had its chance to overwrite
  // the fast one.
  await game.step(200);
  expect(load.mock.calls).toEqual([['/fish/bag/icon/-1'], ['/fish/bag/icon/Icon_99']]);
  expect(sprite.spriteFrame).toBe(fast);
});
