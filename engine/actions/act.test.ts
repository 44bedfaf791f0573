import { step } from '@game/engine/testing';
import { act, type Action, ease, Node, stage } from '@game/engine';
import { expect, it, vi } from 'vitest';

const running = (action: Action) => {
  const node = stage.root.addChild(new Node());
  node.run(action);
  return node;
};

const GOAL = { x: 0.1, y: 70.7 };

it.each<[string, Action, Partial<Node>]>([
  ['an eased move', act.moveTo(0.33, GOAL, ease.backOut), GOAL],
  ['a jump', act.jumpTo(0.4, GOAL, 50, 3), GOAL],
  ['a curve', act.bezierTo(0.4, [{ x: 9, y: 9 }, { x: -5, y: 3 }, GOAL]), GOAL],
  ['repeated moves', act.repeat(act.moveBy(0.01, { x: 2, y: 0 }), 40), { x: 80 }],
  ['a turn by', act.rotateBy(0.2, 90), { angle: -90 }],
  ['a turn to', act.rotateTo(0.2, -1080), { angle: -1080 }],
  ['parallel parts', act.parallel(act.fadeOut(0.1), act.tintTo(0.5, '#f50')), { opacity: 0, color: 0xff5500 }],
  ['a blink', act.blink(0.3, 3), { opacity: 255 }],
  ['a hurried action', act.speed(act.scaleBy(2, 3), 4), { scale: 3 }],
  ['an endless move', act.moveTo(Infinity, GOAL), { x: 0, y: 0 }],
])('%s is exactly where it belongs after half a second', async (_, action, expected) => {
  const node = running(action);
  await step(500);
  for (const [field, value] of Object.entries(expected)) expect(node[field as keyof Node]).toBe(value);
});

it.each([
  ['zero-second steps', (count: Action) => act.forever(act.delay(0), count)],
  ['calls', (count: Action) => act.forever(count)],
])('an endless chain of %s makes a round a frame', async (_, chain) => {
  const count = vi.fn();
  running(chain(act.call(count)));
  await step(100);
  expect(count.mock.calls.length).toBeGreaterThanOrEqual(5);
  expect(count.mock.calls.length).toBeLessThanOrEqual(6);
});

it.each([act.destroySelf(), act.call(node => node.stopAllActions())])('a call can end its own sequence', async end => {
  const after = vi.fn();
  running(act.sequence(end, act.call(after)));
  await step(100);
  expect(after).not.toHaveBeenCalled();
});

it('lets an action take the place of the one with its tag, and of no other', async () => {
  const node = running(act.fadeOut(0.2));
  const hide = act.sequence(
    act.delay(0.2),
    act.call(it => (it.active = false)),
  );
  node.run(hide, 'hide');
  await step(150);
  node.run(hide, 'hide');
  await step(100);
  expect([node.active, node.opacity]).toEqual([true, 0]);
  await step(150);
  expect(node.active).toBe(false);
});

it('runs a new action on a node whose actions are paused', async () => {
  const node = running(act.moveTo(0.1, GOAL));
  node.pauseAllActions();
  node.run(act.fadeOut(0.1));
  await step(200);
  expect([node.y, node.opacity]).toEqual([0, 0]);
  node.resumeAllActions();
  await step(200);
  expect(node.y).toBe(GOAL.y);
});
