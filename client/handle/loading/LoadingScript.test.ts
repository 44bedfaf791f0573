/*
 * Sends a logged-in player through the loading scene with GameUtil.gotoScene and checks what it
 * shows, what it keeps in the cache and where the player ends up when the task fails. Room name
 * and hall mode are set before the call, because the loading scene reads them on its way. Tests
 * wait for a text on the screen to know how far the scene has come.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { assets, clock, Sprite, SpriteFrame } from '@game/engine';
import { type Game, startGame } from '@game/tests/harness';
import { expect, it } from 'vitest';
import { LoadIngPrefabHandle } from './LoadIngPrefabHandle';
import { CARD_TIP, LOADING_TIPS } from './loadingTips';

it('shows a tip, the seconds and the season room’s background while its task lasts', async () => {
  const game = await startGame();
  await game.login();
  GameUtil._gameRoomFullName = '赛季初级场';
  // The task lasts 2.5 seconds, so the counter can reach (2) while the panel is still up.
  GameUtil.gotoScene(ConstantVals.LONGINSCENENAME, false, () => clock.sleep(2500).then(() => true));
  await game.until('(2)');
  expect(LOADING_TIPS).toContain(game.texts('tip')[0]);
  expect(game.get('roomBg').getComponent(Sprite)?.spriteFrame?.path).toBe('fish/bg/season_cj');

  await game.until('开始游戏', 700);
});

it('goes on when the warm-up has nothing to load', async () => {
  const game = await startGame();
  await game.login();
  // Only under this mode does reloadGodWarHallList ask for its prefab; otherwise it answers null.
  GameUtil.globalDataInfo.hallSelectModelName = 'godWar';
  GameUtil.gotoScene(ConstantVals.LONGINSCENENAME);
  await game.until('开始游戏');
});

it('gives back what nobody holds where memory is short', async () => {
  // Relies on isReleaseCache being true for this device, so that start unloads old assets instead
  // of warming up.
  const game = await startGame({
    device: { os: 'ios', shell: 'mobileBrowser', userAgent: 'iPhone', screen: { width: 375, height: 667 } },
  });
  await game.login();
  // No component holds this picture, which makes it one that the unloading has to drop.
  await assets.load('fish/bg/bg3', SpriteFrame);
  GameUtil.gotoScene(ConstantVals.LONGINSCENENAME);
  await game.until('开始游戏');
  const cached = assets.cached.map(asset => asset.path);
  expect(cached).not.toContain('fish/bg/bg3');
  expect(cached).toContain('fish/bg/LoginBackground');
});

// The first task cuts the line yet answers true, the second answers false on a working line. Both
// must end with the same message.
it.each([
  ['the line breaks', (game: Game) => (game.cut(), true)],
  ['a part of it doesn’t load', () => false],
])('says in the hall why the room hasn’t opened when %s meanwhile', async (_case, task) => {
  const game = await startGame();
  await game.login();
  GameUtil.gotoScene(ConstantVals.GAMESCENENAME, false, async () => {
    await clock.sleep(500);
    return task(game);
  });
  await game.until('网络连接失败，请检查网络并重试', 15_000);
  expect(GameUtil.getCurrSceneName()).toBe(ConstantVals.HALLSCENENAME);
});

it('names no event that doesn’t run, and sells no card for what is free', async () => {
  const game = await startGame();
  await game.login();
  const { activities } = game.world.calendar;
  // Finds the activities that a tip names in curly quotes. The check below then allows just one,
  // and it must always run.
  const promised = activities.filter(({ plan }) => LOADING_TIPS.some(tip => tip.includes(`“${plan.name}”`)));
  expect(promised.map(({ plan }) => [plan.name, plan.runs])).toEqual([['全民福袋', 'always']]);

  GameUtil.gotoScene(ConstantVals.LONGINSCENENAME, false, () => clock.sleep(1000).then(() => true));
  await game.until('(1)');
  // Read while the one-second task keeps the panel alive.
  const { tipsStrings } = game.get(LoadIngPrefabHandle);
  expect(tipsStrings).toEqual(LOADING_TIPS.filter(tip => tip !== CARD_TIP));
});
