/*
 * Turns the switches of the settings view inside a running room and compares what is stored, which
 * side is checked and what the game then does. settingsInRoom opens the view and gives the helpers
 * for all three. The first test takes single switches, the second the master switch and the
 * reopening of the view.
 */
import { GameSceneHandle } from '@game/client/handle/Game/GameSceneHandle';
import { RockerView } from '@game/client/handle/Game/side/RockerView';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameControlSwitchEnum as Switch, SwitchControlConfig } from '@game/client/util/LocalDataManager';
import { Effect, MusicManger } from '@game/client/util/sound/MusicManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { events, host } from '@game/engine';
import { startRoom } from '@game/tests/harness/room';
import { expect, it } from 'vitest';

const ALL = [...SwitchControlConfig.values()];
/**
 * Anything but the stored text 'true' counts as off, even a key that was never written.
 */
const storedOff = () => ALL.filter(({ key }) => host.storage.getItem(key) !== 'true').map(({ id }) => id);

async function settingsInRoom() {
  const { game } = await startRoom();
  const rocker = game.get(RockerView);
  await game.open(ViewConstantVals.SETTINGVIEW);

  async function shakes(): Promise<boolean> {
    const [shaker] = game.get(GameSceneHandle).p_sceneShake;
    events.emit(ConstantVals.GAME_SCENE_SHAKE);
    const isShaking = shaker.isPlaying();
    // Lets the shaking run out, so that the next reading starts from rest.
    await game.step(2000);
    return isShaking;
  }

  return {
    game,
    turn: (id: Switch, to: 'open' | 'close') => game.tap(`option${id}/toggleContainer/${to}`),
    shownOff: () =>
      ALL.filter(({ id }) => game.find(`option${id}/toggleContainer/close/checkmark`)).map(({ id }) => id),
    /** What the player hears and sees. */
    senses: async () => ({
      shake: await shakes(),
      music: game.sounds.music !== undefined,
      sounds: MusicManger.playEffectById(Effect.click),
      rocker: rocker.node.active,
      effects: ConstantVals.GAMESPECIALEFFECTSWITCH,
    }),
  };
}

const ALL_ON = { shake: true, music: true, sounds: true, rocker: true, effects: true };

it.each([
  [Switch.SOUND_MUSIC, { music: false }],
  [Switch.SHAKE, { shake: false }],
  [Switch.CORONA, { rocker: false }],
  [Switch.SOUND_EFFECT, { sounds: false }],
  [Switch.GAME_EFFECT, { effects: false, shake: false }],
])('switch %i takes away %o and gives it back', async (id, gone) => {
  const { turn, senses } = await settingsInRoom();
  await turn(id, 'close');
  // Just this one switch is stored as off. Turning off the game effects therefore also stops the
  // shaking, while the shake's own switch stays on.
  expect(storedOff()).toEqual([id]);
  expect(await senses()).toEqual({ ...ALL_ON, ...gone });
  await turn(id, 'open');
  expect(await senses()).toEqual(ALL_ON);
});

it('sets all with the master switch, which does not follow the others, and remembers', async () => {
  const { game, turn, senses, shownOff } = await settingsInRoom();
  await turn(Switch.ONE_KEY_CONTROL, 'close');
  expect(shownOff()).toHaveLength(ALL.length);
  await turn(Switch.SOUND_MUSIC, 'open');
  expect(await senses()).toEqual({ shake: false, music: true, sounds: false, rocker: false, effects: false });

  await game.tap('panel/close');
  await game.open(ViewConstantVals.SETTINGVIEW);
  // After reopening, the view and the storage must give the same ids: all but the music, which was
  // turned on by itself. The master is still among them, as it doesn't follow the others.
  expect([shownOff(), storedOff()]).toEqual([0, 1].map(() => [1, 3, 4, 5, 6]));
  await turn(Switch.ONE_KEY_CONTROL, 'open');
  expect(await senses()).toEqual(ALL_ON);
});
