import { startRoom } from '@game/tests/harness/room';
import { expect, it } from 'vitest';

it('keeps a shot from whatever lies on a view that has just come, and hears the player once he has seen it', async () => {
  const { game } = await startRoom({ scenario: '417' });
  await game.tap({ x: 568, y: 400 });
  await game.cue('offer the discount gift');
  const icon = await game.until('award0/icon');
  await game.tap(icon);
  await game.step(700);
  expect(game.find('ItemInfo')).toBeUndefined();
  await game.tap(icon);
  await game.until('ItemInfo');
});
