/*
 * Checks that a page whose prefab fails to load once brings up a retry prompt, and that confirming
 * it opens the page. Each case names a scenario, its view, a part of the prefab's path and
 * something found only on the loaded page. The failure has to be set up before the view is opened.
 */
import { ResKeeper } from '@game/client/res/ResKeeper';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { type Asset, type AssetKind, Prefab } from '@game/engine';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it, onTestFinished, vi } from 'vitest';
import { views as leagueViews } from '../league/views';
import { XSHDView } from './247/XSHDDefine';
import { GuoQingView323 } from './323/GuoQingDefine323';

const RETRY = '加载失败，请检查网络并重试';

/** The next load of that file fails. */
function lose(file: string): void {
  // The real method is taken before the spy replaces it; read later, it would be the spy itself
  // and call itself without end.
  const { load } = ResKeeper.prototype;
  // Set by the first matching load, so the retry reaches the real loader and can succeed.
  let isLost = false;
  const spy = vi.spyOn(ResKeeper.prototype, 'load').mockImplementation(function (this: ResKeeper, path, kind) {
    if (isLost || kind !== Prefab || !path.includes(file)) return load.call(this, path, kind as AssetKind<Asset>);
    isLost = true;
    return Promise.resolve(null);
  });
  // The spy sits on the shared prototype, so it is removed even when a test fails, or it would
  // reach into the next case.
  onTestFinished(() => spy.mockRestore());
}

it.each([
  ['224', ViewConstantVals.ACTIVITY, '224/224Node', '获取锤子'],
  ['218', ViewConstantVals.NEWPLAYERTHREEGIFT, 'activity/218/', 'expNode'],
  ['247', XSHDView.MainView, '247/xinshoufuli', 'XIN_SHOU_FU_LI'],
  ['323', GuoQingView323.MainView, 'juguohuanqing', '奖池'],
  ['31801', ViewConstantVals.BIGAWARDLOTTERY, 'zcjbMainNode', 'tip'],
  ['427', leagueViews.leagueOfImmortal, 'leagueOfImmortalContent', 'leagueOfImmortalContent'],
])('the page of %s that did not load is offered again', async (scenario, view, file, page) => {
  const game = await startInHall({ scenario });
  lose(file);
  await game.open<unknown>(view, { type: Number(scenario) });
  await game.until(RETRY);
  expect(game.find(page)).toBeUndefined();
  await game.tap('确定');
  await game.until(page);
});
