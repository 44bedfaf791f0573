import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { CmdCode } from '@game/common/proto';
import { startRoom } from '@game/tests/harness/room';
import { startEvent } from '@game/tests/harness/startEvent';
import { expect, it } from 'vitest';

it.each([
  ['in the hall', 'cut', 0, ['2000']],
  ['in a room', 'cut', 0, ['2000']],
  ['in a room, but not the beans if shots may have come back', 'cut', 2, []],
  ['in the hall though the line holds', 'mute', 0, ['2000']],
  ['in a room though the line holds', 'mute', 0, ['2000']],
] as const)('tells what a claim has brought whose answer was lost %s', async (place, fault, shots, beans) => {
  const { game, press } = await startEvent(342);
  if (place.startsWith('in a room')) await game.enterRoom();
  await game.step(2000);
  game.world.faults.add({ kind: 'swallow', command: CmdCode.GAMESERVER_FISHFIRE, times: shots });
  for (let shot = 0; shot < shots; shot++) await press({ x: 568, y: 400 });
  await game.open(ViewConstantVals.ACTIVITY_342);
  await press('元宵宝箱');
  game.network.latencyMs = 200;
  if (fault === 'mute') game.world.faults.add({ kind: 'mute', command: CmdCode.XI_LE_HUI_OPT });
  await game.tap('领取');
  await game.step(250);
  if (fault === 'cut') game.cut();
  await game.until('黑芝麻', 12_000);
  await game.step(1000);
  expect(game.sent(CmdCode.GAMESERVER_FISHFIRE)).toHaveLength(shots);
  expect(game.texts().filter(text => /^\d{4}$/.test(text))).toEqual(beans);
});

it('looks for no gain after a message to the desk mate, which has no answer of its own', async () => {
  const { game } = await startRoom({ rivalChair: 0 });
  await game.tap('chatBtn');
  await game.type('input', '你好');
  await game.tap('发送');
  const asked = game.sent(CmdCode.LOGIN_THIN_PACK_INFO).length;
  await game.step(12_000);
  expect(game.sent(CmdCode.LOGIN_THIN_PACK_INFO)).toHaveLength(asked);
});
