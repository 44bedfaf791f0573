/*
 * Boots the game in the test harness and checks which scenes it passes through and, for a packaged
 * app, which update steps it takes and in what order. Storage, host and services are prepared
 * between startGame and boot, because the welcome scene reads them as soon as it starts. The app
 * tests put a recorder in place of the native part, so that the order of its calls can be compared
 * as a list.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { MySdk } from '@game/client/sdk/MySdk';
import { StandInHost } from '@game/client/sdk/standIn/StandInHost';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { services } from '@game/client/util/services';
import { assets, host, scenes } from '@game/engine';
import { startGame } from '@game/tests/harness';
import { describe, expect, it, onTestFinished, vi } from 'vitest';

function watchScenes(): string[] {
  const names: string[] = [];
  // The array doubles as the listener's target, so targetOff removes just this listener when the
  // test ends.
  scenes.on('launched', scene => names.push(scene.name), names);
  onTestFinished(() => scenes.targetOff(names));
  return names;
}

it.each([
  ['0', ['Welcome', 'Loading', 'Login']],
  ['1', ['Welcome', 'LoadingNewYear', 'LoginNewYear']],
])(
  'with the new-year flag "%s" goes through %j without a pause, and keeps them for a player who loses the network',
  async (flag, road) => {
    const game = await startGame();
    // Has to be stored before the boot, since the welcome scene picks the scene names in its
    // onLoad.
    host.storage.setItem('NEWYEARSKINSWITCHNAME', flag);
    const seen = watchScenes();
    await game.boot();
    await game.until('快速开始', 500);
    expect(seen).toEqual(road);
    await game.login();
    await game.quiet();
    // A reference count above zero means that something still holds the scene. Welcome is left out
    // of the comparison below by slice(1).
    const kept = [...assets.cached].filter(({ refCount }) => refCount > 0).map(({ path }) => path);
    expect(kept).toEqual(expect.arrayContaining(road.slice(1).map(name => `scenes/${name}`)));
  },
);

it('on QQ zone logs in by itself and opens the hall directly', async () => {
  const game = await startGame();
  StandInHost.install({ loginType: 2, isQzone: true });
  MySdk.reset();
  const seen = watchScenes();
  await game.boot();
  await game.until(() => game.scene === 'Hall');
  expect(seen).toEqual(['Welcome', 'Hall']);
  expect(LoginManger.isFirstLogin).toBe(false);
});

describe('a packaged app', () => {
  interface Situation {
    repair?: boolean;
    isUpdate?: boolean;
    updateFinishes?: boolean;
  }

  async function startApp({ repair = false, isUpdate = false, updateFinishes = false }: Situation) {
    const game = await startGame({ device: { native: true, shell: 'app' } });
    const steps: string[] = [];
    const note = (step: string) => void steps.push(step);
    services.nativeStart = {
      keepScreenOn() {},
      removeHotUpdates: () => note('remove'),
      getHotVersion: async () => note('version'),
      // note returns undefined, so ?? goes on to its right side: the step is recorded first, and
      // then the result is given.
      addHotUpdate: async () => note('hot') ?? updateFinishes,
      checkPackageUpdate: ({ callback }) => note('package') ?? callback(),
    };
    // The services object outlives the test, and a later game would otherwise take the path of an
    // app.
    onTestFinished(() => void delete services.nativeStart);
    host.reload = () => note('restart');
    ConstantVals.CLEAR_UPDATE_RES = repair;
    const check = vi.spyOn(MySdk.ins, 'getNativeControlVersionAndUpdate');
    check.mockResolvedValue({ version: '1.0.0', isUpdate, error: false });
    return { game, steps, check };
  }

  // The replaced reload only records its step, so the cases that end in a restart stay in Welcome.
  // With a finished update the package check is not reached.
  it.each<[Situation, string[], string]>([
    [{}, ['version', 'package'], 'Login'],
    [{ repair: true }, ['remove', 'restart'], 'Welcome'],
    [{ isUpdate: true }, ['version', 'hot', 'package'], 'Login'],
    [{ isUpdate: true, updateFinishes: true }, ['version', 'hot', 'restart'], 'Welcome'],
  ])('with %j takes the steps %j', async (situation, expected, scene) => {
    const { game, steps } = await startApp(situation);
    await game.boot();
    await game.step(500);
    expect([steps, game.scene]).toEqual([expected, scene]);
  });

  it('waits for the player after a failed version check, and asks again', async () => {
    const { game, check } = await startApp({});
    // Holds for the first call only. The check that follows the closed tip gets the answer set in
    // startApp, which has no error, and so the login scene opens.
    check.mockResolvedValueOnce({ version: '1.0.0', isUpdate: null, error: true });
    await game.boot();
    await game.until('获取更新信息失败，请检查网络并重试');
    await game.tap('close');
    await game.until('快速开始');
  });
});
