import { LoginManger } from '@game/client/handle/login/LoginManger';
import { MySdk } from '@game/client/sdk/MySdk';
import { StandInHost } from '@game/client/sdk/standIn/StandInHost';
import { host, scenes } from '@game/engine';
import { startGame } from '@game/tests/harness';
import { expect, it, onTestFinished } from 'vitest';

function watchScenes(): string[] {
  const names: string[] = [];
  scenes.on('launched', scene => names.push(scene.name), names);
  onTestFinished(() => scenes.targetOff(names));
  return names;
}

it.each([
  ['0', ['Welcome', 'Loading', 'Login']],
  ['1', ['Welcome', 'LoadingNewYear', 'LoginNewYear']],
])('with the new-year flag "%s" goes through %j without a pause', async (flag, road) => {
  const game = await startGame();
  host.storage.setItem('NEWYEARSKINSWITCHNAME', flag);
  const seen = watchScenes();
  await game.boot();
  await game.until('快速开始', 500);
  expect(seen).toEqual(road);
});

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
