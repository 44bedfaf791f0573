/*
 * Holds back an award in the hall with the pop-up lock, then enters a room. The odd count of 37
 * makes that award recognisable among the texts collected.
 */
import { PropId } from '@game/common/data/props';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';
import { GameUtil } from '../GameUtil';

it('tells in the room what the player has won just before he left the hall', async () => {
  const game = await startInHall();
  GameUtil.setPopViewListLock();
  GameUtil.tellAwards([{ id: PropId.LOCK, count: 37 }]);
  await game.enterRoom();
  expect(await closeAwards(game)).toContain('37');
});
