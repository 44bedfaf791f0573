/*
 * Places giants and small fish in a room and reads from their nodes which one wears the light and
 * which have sunk into the deep.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { bodyNameOf } from '@game/common/fish/prefabs';
import { events } from '@game/engine';
import { startRoom } from '@game/tests/harness/room';
import { expect, it } from 'vitest';
import type { Fish } from '../Fish';

const [SHRIMP, WHALE, MERMAID, PIRATE_SHIP, MONKEY_KING] = [4, 21, 23, 71, 115];

function lookOf({ node, fishType }: Fish): string {
  // Haze starts with any depth above 0, but the plane changes only beyond 0.4, so a fish at 0.3 is
  // between.
  const isLost = node.get(bodyNameOf(fishType)).haze > 0;
  if (node.child('rim')?.active) return isLost ? 'a star in the deep' : 'star';
  return isLost && node.zIndex < 0 ? 'deep' : isLost || node.zIndex < 0 ? 'between' : 'near';
}

it('lights the dearest creature in sight alone, and keeps the colours of small and locked fish', async () => {
  const { game, place, fishLayer, chairId } = await startRoom();
  const whale = await place(WHALE, { x: 300, y: 300 });
  await game.step(3000);
  expect(lookOf(whale)).toBe('star');

  const shrimp = await place(SHRIMP, { x: 500, y: 200 });
  const mermaid = await place(MERMAID, { x: 700, y: 400 });
  // At the drifting pace a full gap shrinks to a hundredth, where it snaps shut, in about 3.5 s;
  // five seconds let each look settle.
  const looks = async () => (await game.step(5000), [whale, shrimp, mermaid].map(lookOf));
  expect(await looks()).toEqual(['deep', 'near', 'star']);

  events.emit(ConstantVals.LOCKING_FISH_CREATE_LOCKING_CIRCLE, { fishId: whale.fishId, chairId });
  expect(await looks()).toEqual(['near', 'near', 'star']);

  events.emit(ConstantVals.SKILL_LOCKFISH_STOP_NOTIFY, chairId);
  // The lock is released first, so the whale is near now as the star. At -500 the mermaid is
  // beyond the margin of 90, yet still in the layer.
  mermaid.node.x = -500;
  expect((await looks()).slice(0, 2)).toEqual(['star', 'near']);
  expect(fishLayer.livingFish).toHaveLength(3);
});

it('keeps its light on the pirate ship, whatever swims by', async () => {
  const { game, place } = await startRoom();
  const ship = await place(PIRATE_SHIP, { x: 600, y: 300 });
  const king = await place(MONKEY_KING, { x: 300, y: 300 });
  await game.step(5000);
  // Worth does not decide here, for a big boss counts as infinitely dear.
  const isLit = ({ node }: Fish) => node.subtree().some(({ name, active }) => name === 'rim' && active);
  expect([ship, king].map(isLit)).toEqual([true, false]);
});
