/*
 * Checks in a running game that the firing hint goes once it is tapped, and that experience for
 * level 2 keeps it away.
 */
import { experienceAt } from '@game/common/data/levels';
import { startGame } from '@game/tests/harness';
import { startRoom } from '@game/tests/harness/room';
import { expect, test } from 'vitest';

const HINT = '点击海面开炮，按住连发';

test('a newcomer is shown how to fire until a touch on the hint has done it', async () => {
  const { game } = await startRoom();
  await game.tap(HINT);
  await game.until(() => !game.find(HINT));
});

test('a player past the first level is not', async () => {
  const game = await startGame();
  game.player.record.experience = experienceAt(2);
  await game.login();
  await game.enterRoom();
  // Before the room is built the hint would be missing anyway.
  await game.until('rBtn');
  expect(game.find(HINT)).toBeUndefined();
});
