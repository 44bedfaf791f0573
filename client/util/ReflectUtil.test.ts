/*
 * Checks that the mover stays still until it is started and then turns back at the right side.
 */
import { step } from '@game/engine/testing';
import { Node, stage } from '@game/engine';
import { expect, test, vi } from 'vitest';
import { ReflectUtil } from './ReflectUtil';

test('rests until started, then bounces once off the side and turns round', async () => {
  const node = stage.root.addChild(new Node());
  const mover = node.addComponent(ReflectUtil);
  const onBounce = vi.fn();
  mover.setBoundaryCallBack(onBounce);
  node.setPosition(1100, 300);
  await step(500);
  expect(node.x).toBe(1100);

  mover.startReflect(0, 100);
  await step(1000);
  expect(onBounce).toHaveBeenCalledOnce();
  // Heading left is 180 degrees, which `setAngle` takes as -180 before it subtracts 90.
  expect(node.angle).toBeCloseTo(-270);
  // At 60 frames a second, 22 frames lead out to 1136.67, just past the side, and 38 lead back to
  // 1073.33.
  expect(node.x).toBeCloseTo(1073, 0);
});
