import { ROOM_KINDS } from '@game/common/data/rooms';
import { CmdCode } from '@game/common/proto';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { enterByAdvert, startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';

it('composes as many as the materials allow, and leads to the room of the one that lacks', async () => {
  const game = await startInHall({ scenario: '233' });
  await enterByAdvert(game, '立即参加');
  await game.tap('神灯');
  await game.tap('btn_compose');
  await game.type('collect_tips_view/field', '3');
  await game.tap('confirm');
  await game.until('( 请输入正确的数目 )');
  expect(game.sent(CmdCode.COLLECT_COMPOSE)).toEqual([]);
  await game.tap('最大');
  await game.tap('confirm');
  await closeAwards(game);
  await game.tap('(可合成6次)');
  expect(game.texts('sv3')).toEqual(['24/8', '2/5']);
  await game.tap('btn_compose');
  await game.tap('去收集');
  await game.until(() => game.world.rooms.seatOf(game.player)?.isPresent);
  expect(game.world.rooms.seatOf(game.player)?.room.kind).toBe(ROOM_KINDS[1]);
  await expectSettled(game);
});
