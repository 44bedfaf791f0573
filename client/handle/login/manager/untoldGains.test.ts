/*
 * Plays the game on a simulated network and server, withholds the answer to something that may
 * pay, and checks what the player is told afterwards. The timing decides each case: latency and
 * steps of game time place a cut, a change of scene or a closed view between a request and its
 * answer. Awards are then read from the screen or counted by the views opened. Fetching beans from
 * the bank and chatting are the counterexamples, which must bring no news of a gain.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { props } from '@game/common/props/activity340';
import { CmdCode } from '@game/common/proto';
import type { Game } from '@game/tests/harness';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { type RoomOptions, startRoom } from '@game/tests/harness/room';
import { startEvent } from '@game/tests/harness/startEvent';
import { startInHall } from '@game/tests/harness/startInHall';
import { watchViews } from '@game/tests/harness/watchViews';
import { expect, it } from 'vitest';

// The last column lists the bean amounts shown. With two shots unanswered, nobody can tell the
// claim's 2000 beans from what the shots won, so only the props are told.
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
  // The fault must be in place before the first shot, or that shot would be answered.
  game.world.faults.add({ kind: 'swallow', command: CmdCode.GAMESERVER_FISHFIRE, times: shots });
  for (let shot = 0; shot < shots; shot++) await press({ x: 568, y: 400 });
  await game.open(ViewConstantVals.ACTIVITY_342);
  await press('元宵宝箱');
  game.network.latencyMs = 200;
  if (fault === 'mute') game.world.faults.add({ kind: 'mute', command: CmdCode.XI_LE_HUI_OPT });
  await game.tap('领取');
  // The cut must fall after the claim has left and before its answer is back. This step therefore
  // depends on the 200 ms of latency, and the two change together.
  await game.step(250);
  if (fault === 'cut') game.cut();
  await game.until('黑芝麻', 12_000);
  await game.step(1000);
  // Also proves that the swallowed shots were not sent again after the reconnection.
  expect(game.sent(CmdCode.GAMESERVER_FISHFIRE)).toHaveLength(shots);
  expect(game.texts().filter(text => /^\d{4}$/.test(text))).toEqual(beans);
});

it.each([
  ['is lost with the line', 'firstChargeGreeting', CmdCode.LOGIN_AWARD],
  ['comes too late for the hall', 'firstChargeGreeting', CmdCode.LOGIN_AWARD],
  ['comes too late for the hall', 'anniversary', CmdCode.BIRTHDAY_BENEFITS],
])('tells what a question of the hall’s has paid whose answer %s: %s', async (fate, scenario, command) => {
  const isLost = fate === 'is lost with the line';
  const game = await startInHall({
    scenario,
    before({ network, world }) {
      if (isLost) network.latencyMs = 500;
      else world.faults.add({ kind: 'delay', command, ms: 5000 });
    },
  });
  GameUtil.setPopViewAdListUnLock();
  await game.until(() => game.sent(command).length > 0, 30_000);
  // At 500 ms each way the answer would be back after 1000 ms, so a cut at 700 ms loses it. The
  // delayed answer is still over four seconds off when the player enters the room.
  await game.step(700);
  if (isLost) game.cut();
  else await game.enterRoom();
  expect(await closeAwards(game)).toContain('幸运豆');
  game.network.latencyMs = 0;
  await expectSettled(game);
});

const inRoom = async (options: RoomOptions) => (await startRoom(options)).game;

async function offerPack(game: Game): Promise<void> {
  await game.open(ViewConstantVals.BANKRUPTCYVIEW, { liBaoId: 'DJ_104', price: 30, items: [] });
  await game.tap('bankruptcy/buy');
}

/**
 * Taking out 5000 turns 50,000 in the bank into 45,000 and adds 5000 in hand. The sum of both
 * stays the same, so there is no gain to tell.
 */
async function chooseSavings(game: Game): Promise<void> {
  game.player.record.bank = 50_000;
  await game.open(ViewConstantVals.BANK);
  await game.type('amount', '5000');
}

it.each([
  ['the beans of a pack once', startInHall, offerPack, 'pay', 1],
  ['the beans of a pack once, in a room too', inRoom, offerPack, 'pay', 1],
  ['none that he fetches from the bank', startInHall, chooseSavings, '取出', 0],
])('tells a player who presses on just after the line broke of %s', async (_, start, prepare, button, told) => {
  const game = await start({ scenario: { tickets: 200 } });
  await prepare(game);
  await game.until(button);
  await game.step(500);
  const opened = watchViews();
  // The line stays down until isDown is cleared, so the tap falls within the outage.
  game.cut({ stayDown: true });
  await game.tap(button);
  await game.step(1000);
  game.network.latencyMs = 500;
  game.network.isDown = false;
  await game.step(10_000);
  if (told > 0) await closeAwards(game);
  // Leaves time for a wrong second telling to open, which the count below would catch.
  await game.step(5000);
  expect(opened().filter(([name]) => name === ViewConstantVals.OPENAWARDLAYER.name)).toHaveLength(told);
  game.network.latencyMs = 0;
  await expectSettled(game);
});

it('tells what a ball has won whose view had gone long before the answer', async () => {
  const { game } = await startEvent(340, [{ id: props.GOLD.id, count: 1 }]);
  await game.open(ViewConstantVals.ACTIVITY_340);
  await game.step(1000);
  game.network.latencyMs = 3000;
  await game.tap('launcher2');
  // The line holds here; only the view that would have shown the prize is gone when the answer
  // comes.
  PopLayerManger.closeView(ViewConstantVals.ACTIVITY_340);
  expect(await closeAwards(game)).toContain('幸运豆');
  game.network.latencyMs = 0;
  await expectSettled(game);
});

it('looks for no gain after a message to the desk mate, which has no answer of its own', async () => {
  const { game } = await startRoom({ rivalChair: 0 });
  await game.tap('chatBtn');
  await game.type('input', '你好');
  await game.tap('发送');
  const asked = game.sent(CmdCode.LOGIN_THIN_PACK_INFO).length;
  // As long as the first test allows for a lost claim to be told.
  await game.step(12_000);
  expect(game.sent(CmdCode.LOGIN_THIN_PACK_INFO)).toHaveLength(asked);
});
