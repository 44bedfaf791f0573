/*
 * Gives the rival score without any shot, steps the game on, and looks for his new total among the
 * cannon layer's texts.
 */
import { score } from '@game/common/data/props';
import { startRoom } from '@game/tests/harness/room';
import { expect, it } from 'vitest';

it('shows the other player’s purse as it is when it has changed without a shot', async () => {
  const { game, rival } = await startRoom({ rivalChair: 0 });
  rival.player.wallet.give(score(123_456));
  await game.step(1500);
  expect(game.texts('cannonLayer').join()).toContain(`${rival.player.wallet.score}`);
});
