/*
 * Runs go2Scene against spies, so that no scene is really preloaded or launched, and reads from
 * their calls where the client would have gone. arrange starts the game and sets how many preloads
 * fail; its outcome lists the launches and the detours through GameUtil.gotoScene.
 */
import { ConnectionManger } from '@game/client/net/ConnectionManger';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { assets, events, Prefab, scenes } from '@game/engine';
import { startGame } from '@game/tests/harness';
import { afterEach, expect, test, vi } from 'vitest';
import { ResourceLoadUtil } from './ResourceLoadUtil';

const { GAMESCENENAME: ROOM, HALLSCENENAME: HALL, LONGINSCENENAME: LOGIN, WELCOMESCENE: WELCOME } = ConstantVals;

/** Every preload reports some progress; the first `failures` of them fail. */
async function arrange(failures: number) {
  await startGame();
  const scene = await assets.load('fish/common2/perfab/tipsSml', Prefab);
  const preload = vi.spyOn(scenes, 'preload').mockImplementation(async (_name, progress) => {
    for (const done of [1, 3]) progress?.(done, 4);
    // Counts down once per call, so arrange(1) fails only the first preload, while Infinity never
    // runs out.
    return failures-- > 0 ? null : scene;
  });
  const launch = vi.spyOn(scenes, 'load').mockReturnValue(true);
  const detour = vi.spyOn(GameUtil, 'gotoScene').mockReturnValue();
  const firstArguments = (spy: { mock: { calls: unknown[][] } }) => spy.mock.calls.map(([name]) => name);
  return { preload, outcome: () => ({ launched: firstArguments(launch), detours: firstArguments(detour) }) };
}

afterEach(() => void vi.restoreAllMocks());

test('a scene is retried until it loads, and its progress never moves backwards', async () => {
  const { outcome } = await arrange(1);
  const shown: number[] = [];
  await ResourceLoadUtil.go2Scene(HALL, { setProgress: ratio => shown.push(ratio) });
  // The second try reports 0.25 again, but prepare keeps the furthest ratio, so 0.75 is shown
  // instead.
  expect([shown, outcome()]).toEqual([[0.25, 0.75, 0.75, 0.75], { launched: [HALL], detours: [] }]);
});

test('a login scene that never loads leads to the welcome scene three times', async () => {
  const { preload, outcome } = await arrange(Infinity);
  for (let i = 0; i < 4; i++) await ResourceLoadUtil.go2Scene(LOGIN);
  // Each call preloads once and retries ten times: 4 x 11 = 44. The third detour brings
  // welcomeReLoadNum to its limit of 3, so the fourth call goes nowhere.
  expect([preload.mock.calls.length, outcome().detours]).toEqual([44, [WELCOME, WELCOME, WELCOME]]);
});

test.each([
  ['the extra work fails', ROOM, () => Promise.reject(null), [HALL]],
  ['the extra work gives false', HALL, async () => false, [LOGIN]],
  ['the connection is lost', ROOM, async () => (ConnectionManger.instance.setInLoadingReConnectStatus(), true), [HALL]],
  ['a newer change overtakes it', HALL, async () => (await null, events.emit(ConstantVals.GOTOSCENENOTIFY), true), []],
])('no scene is launched when %s', async (_case, name, extra, detours) => {
  const { outcome } = await arrange(0);
  // extra() starts before go2Scene has subscribed to GOTOSCENENOTIFY. The "await null" in the last
  // row holds its event back until then; without it the change would go unnoticed.
  await ResourceLoadUtil.go2Scene(name, null, extra());
  expect(outcome()).toEqual({ launched: [], detours });
});
