/*
 * Plays the collecting views through the game harness, against a simulated world whose rooms and
 * wallets can be inspected. One test follows a composition from a refused count to the seat in the
 * room of the lacking material. The other opens the error view directly and checks that a refused
 * move leaves the player where he is.
 */
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { experienceAt } from '@game/common/data/levels';
import { score } from '@game/common/data/props';
import { levelForRoom, ROOM_KINDS } from '@game/common/data/rooms';
import { CmdCode } from '@game/common/proto';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startRoom } from '@game/tests/harness/room';
import { enterByAdvert, startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';
import { CollectedErrorType } from './collectData';

it('composes as many as the materials allow, and leads to the room of the one that lacks', async () => {
  const game = await startInHall({ scenario: '233' });
  await enterByAdvert(game, '立即参加');
  await game.tap('神灯');
  await game.tap('btn_compose');
  await game.type('collect_tips_view/field', '7');
  await game.tap('confirm');
  await game.until('( 请输入正确的数目 )');
  // The count of 7 is refused in the view itself, before anything is sent.
  expect(game.sent(CmdCode.COLLECT_COMPOSE)).toEqual([]);
  await game.tap('最大');
  await game.tap('confirm');
  await closeAwards(game);
  await game.tap('(可合成2次)');
  // The second material has 0 of 2, so it decides which room the button leads to.
  expect(game.texts('sv3')).toEqual(['22/3', '0/2']);
  await game.tap('btn_compose');
  await game.tap('去收集');
  await game.until(() => game.world.rooms.seatOf(game.player)?.isPresent);
  expect(game.world.rooms.seatOf(game.player)?.room.kind).toBe(ROOM_KINDS[1]);
  await expectSettled(game);
});

it('leaves a player in his seat who may not enter the room of a material', async () => {
  const { game } = await startRoom();
  const seat = game.world.rooms.seatOf(game.player);
  const collect = async (refusal: string) => {
    await game.open(ViewConstantVals.COLLECTTIPSERRORVIEW, { errType: CollectedErrorType.NO_NEED, roomId: 100 });
    await game.tap('去收集');
    await game.until(refusal);
    await game.tap('确定');
  };
  // Leaves 500 beans, too few for the 10000 that the room asks for.
  game.player.wallet.take(score(game.player.wallet.score - 500));
  game.player.pushBelongings();
  await game.quiet();
  // The player shall not buy beans for a room that stays shut.
  await collect('百炮房尚未解锁,请解锁后再来');
  // With the level reached, the shortage of beans becomes the reason for refusal.
  game.player.gainExperience(experienceAt(levelForRoom(ROOM_KINDS[1])));
  await game.quiet();
  await collect('无法跳转,进入该房间最低需要10000幸运豆!');
  // A single login to a game server means that no move to another room was begun.
  expect([game.world.rooms.seatOf(game.player), game.sent(CmdCode.GAMESERVER_LOGIN_BYPHONE).length]).toEqual([seat, 1]);
});
