/*
 * Sends a jump over a line with a second's delay and checks the room it ends in, so that a jump
 * made before the hall knows its rooms isn't lost.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { VETERAN } from '@game/server/scenarios/Scenario';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';

it.each([
  [13, '青龙闹海'],
  [17, '赛季高级场'],
  [20, '机甲霸主'],
])('on a slow line jump %i still leads into %s', async (code, room) => {
  const game = await startInHall({ scenario: { ...VETERAN, season: 1 } });
  game.network.latencyMs = 1000;
  GameUtil.gotoRoom(code);
  await game.until(() => game.scene === ConstantVals.GAMESCENENAME, 20_000);
  expect(GameUtil._gameRoomFullName).toBe(room);
});
