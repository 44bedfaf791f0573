/*
 * Checks that a tap on a newly come view still fires at the fish beneath, until the player can
 * have noticed it.
 */
import { CmdCode } from '@game/common/proto';
import { startRoom } from '@game/tests/harness/room';
import { expect, it } from 'vitest';

it('lets a shot through whatever lies on a view that has just come, and hears the player once he has seen it', async () => {
  const { game } = await startRoom({ scenario: '417' });
  await game.tap({ x: 568, y: 400 });
  await game.cue('offer the discount gift');
  const icon = await game.until('award0/icon');
  const shots = () => game.sent(CmdCode.GAMESERVER_FISHFIRE).length;
  const before = shots();
  await game.tap(icon.worldPosition);
  // `isStray` asks for less than 700 ms, so after this step the icon itself hears the tap.
  await game.step(700);
  expect([shots() - before, game.find('ItemInfo')]).toEqual([1, undefined]);
  await game.tap(icon);
  await game.until('ItemInfo');
});
