/*
 * Checks that the image outlives its node: halfway through the fade of 0.1 seconds it stands there
 * half seen, and afterwards it is destroyed and `forget` has been called once.
 */
import { step } from '@game/engine/testing';
import { leaveAfterimage, Node, snapshots, SpriteFrame, stage } from '@game/engine';
import { expect, it, vi } from 'vitest';

it('fades in the place of a node that is gone, and gives its texture back', async () => {
  const forget = vi.fn();
  // Its middle is the node's own origin, so the image must appear exactly at (300, 200).
  const place = { x: -50, y: -20, width: 100, height: 40 };
  vi.spyOn(snapshots, 'hold').mockReturnValueOnce({ frame: new SpriteFrame(100, 40), place, forget });
  const view = stage.root.addChild(new Node('view'));
  view.setPosition(300, 200);
  leaveAfterimage(view);
  view.destroy();
  await step(50);
  const [image] = stage.root.children;
  expect([view.isValid, image.position, image.opacity < 255]).toEqual([false, { x: 300, y: 200 }, true]);
  await step(150);
  expect([stage.root.children.length, forget.mock.calls.length]).toEqual([0, 1]);
});
