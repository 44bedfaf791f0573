/*
 * Checks both fan menus in a running room: where the change button leads, that the skills come
 * back once the menu folds, and that the short menu switches only the music when asked to. The
 * short menu isn't in the room by default, so its test puts it in the other one's place.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { offerBossInstance } from '@game/server/features/room/bossInstance';
import { type Room, startRoom } from '@game/tests/harness/room';
import { expect, it, vi } from 'vitest';
import { GameButtonWXSetScript } from './GameButtonWXSetScript';
import { GameExitRoom } from './GameExitRoom';

it('changes to a room of the same kind, known by its name or else by its type', async () => {
  const { game } = await startRoom();
  // The spy keeps the player in the room, so that four changes can be tried in a row.
  const gotoRoom = vi.spyOn(GameUtil, 'gotoRoom').mockReturnValue(true);
  // The first three names contain a listed part and give 17, 13 and -2. The last matches none and
  // falls back to the room type.
  for (const name of ['赛季高级场', '青龙秘境', '竞技场', '新手场']) {
    GameUtil._gameRoomFullName = name;
    game.get(GameButtonWXSetScript).changeEvent();
  }
  expect(gotoRoom.mock.calls).toEqual([17, 13, -2, Number(GameUtil._currRoomType)].map(code => [code, null, true]));
});

it.each<[string, (room: Room) => unknown]>([
  ['is left open', () => {}],
  ['is hidden by a boss instance', ({ seat }) => offerBossInstance(seat)],
])('gives the skills their place back when it %s', async (_, happen) => {
  const room = await startRoom({ scenario: 'skills' });
  const { game } = room;
  await game.tap('settingBtn');
  await game.step(500);
  expect(game.get('RightSkill').opacity).toBe(0);
  await happen(room);
  // Left open, the menu folds by its own timer after eight seconds; hidden by the boss instance,
  // it folds through onDisable.
  await game.step(8000);
  expect(game.get('RightSkill').opacity).toBe(255);
});

it('switches the music in the short menu, and asks before leaving', async () => {
  const { game } = await startRoom();
  const switches = [ConstantVals.MUSICSET, ConstantVals.EFFECTSET];
  for (const key of switches) MusicManger.setOpen(key, true);
  const corner = game.get(GameExitRoom);
  // The usual menu has to go first, or there would be two settings buttons to tap.
  game.get(GameButtonWXSetScript).node.destroy();
  await corner.spawn('fish/gameButton/setNode', { parent: corner.setNode });
  await game.step();
  await game.tap('settingBtn');
  // The slowest button takes 0.8 seconds to reach its place.
  await game.step(900);
  await game.tap('bgmusic');
  expect(switches.map(key => MusicManger.getOpen(key))).toEqual([false, true]);
  await game.tap('backBtn');
  await game.until('还有这么多鱼你舍得退出房间吗？');
  await game.tap('确定');
  await game.until(() => game.scene === ConstantVals.HALLSCENENAME);
});
