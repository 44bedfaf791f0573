/*
 * Checks how both pools hand nodes out, take them back and let them go. `MyNodePool` has a limit
 * and calls `reuse` when a node goes out again; `NodePool` has none and calls `reload` when a node
 * comes back. One prefab with a component that records these calls serves all the tests.
 */
import { act, log, Node, Prefab, stage } from '@game/engine';
import { step } from '@game/engine/testing';
import { expect, test, vi } from 'vitest';
import { MyNodePool } from './MyNodePool';
import { MyNodePoolComponent } from './MyNodePoolComponent';
import { NodePool } from './NodePool';

class Coin extends MyNodePoolComponent {
  calls: string[] = [];

  override reuse(): void {
    this.calls.push('reuse');
  }

  reload(): void {
    this.calls.push('reload');
  }
}

const prefab = await Prefab.from(
  <node>
    <Coin />
  </node>,
);
vi.spyOn(log, 'info').mockImplementation(() => {});

// A node is kept while the size is at most the limit, so the first 11 go in. The next three are
// destroyed and raise the limit by 0.4 each, to 11.2. The last one then finds 11 nodes and is kept
// as the twelfth.
test('the limit grows under pressure: of 15 nodes a pool of 10 holds 12', () => {
  const pool = new MyNodePool({ prefab, maxSize: 10 });
  const nodes = Array.from({ length: 15 }, () => pool.get());
  for (const node of nodes) pool.put(node);
  expect(pool.size()).toBe(12);
  expect(nodes.flatMap((node, index) => (node.isValid ? [] : [index]))).toEqual([11, 12, 13]);
});

test('nodes are made ahead one a frame, and no more than asked for, though some are taken meanwhile', async () => {
  const made = vi.fn<(node: Node) => void>();
  const pool = new MyNodePool({ prefab, initSize: 4, initFunc: made });
  // The first node is made within the constructor, before any frame has passed.
  expect(made).toHaveBeenCalledTimes(1);
  // The first call takes the waiting node and the second makes one. Both count towards the four,
  // so two more follow and stay in the pool.
  for (let taken = 0; taken < 2; taken++) pool.get();
  expect(made).toHaveBeenCalledTimes(2);
  await step(200);
  expect([made.mock.calls.length, pool.size()]).toEqual([4, 2]);
});

test('a node comes back once however often it is given, reset and without its old actions', () => {
  const pool = new MyNodePool({ prefab, components: [Coin] });
  const node = stage.root.addChild(pool.get());
  node.run(act.moveBy(5, { x: 1, y: 0 }));
  pool.put(node);
  pool.put(node);
  expect([pool.get() === node, pool.get() === node]).toEqual([true, false]);
  // The node was new at its first `get`, so only the second one called `reuse`.
  expect([node.actionCount, node.component(Coin).calls]).toEqual([0, ['reuse']]);
});

test('an undead node returns when it is destroyed, until its pool is', async () => {
  // A frame passes before the count is taken, so that nodes still on their way out don't disturb
  // it.
  await step();
  const before = Node.liveCount;
  const pool = new MyNodePool({ prefab, undead: true });
  const node = stage.root.addChild(pool.get());
  node.destroy();
  await step();
  expect(pool.get()).toBe(node);
  pool.destroy();
  // The destroyed pool no longer keeps the node: `put` discards it, which first drops its
  // `reclaim`, and so it really goes.
  node.destroy();
  await step(50);
  expect(Node.liveCount).toBe(before);
});

test('the simple pool takes a destroyed node back and reloads it', async () => {
  const pool = new NodePool(prefab, [Coin]);
  const node = stage.root.addChild(pool.getNode());
  node.destroy();
  await step();
  expect(pool.getNode()).toBe(node);
  expect(node.component(Coin).calls).toEqual(['reload']);
});
