/*
 * Runs clip players, particles and a swimming picture against a clock that moves only when `step`
 * is called, in milliseconds. `figure` builds the shared scene: a player and an `Ear` on the root,
 * and a `body` whose curves the tests read back. Listeners and promises are recorded by mocks, so
 * a test can also show that something did not happen.
 */
import { census, mount, step } from '@game/engine/testing';
import {
  Animation,
  type Clip,
  Component,
  log,
  Node,
  Particles,
  Prefab,
  Skeleton,
  SpriteFrame,
  stage,
  SwimMesh,
} from '@game/engine';
import { afterEach, expect, it, vi } from 'vitest';
import { ALONG, Strip } from './Strip';

/**
 * A curve is either plain values spread evenly over the clip or pairs of second and value. At 0.25
 * s of `die`, opacity is halfway from 255 to 0, while x only starts to move. An event gives its
 * second, the method to call and the argument.
 */
const CLIPS: Clip[] = [
  { name: 'swim', seconds: 0.2, loop: true, nodes: { body: { angle: [0, 10, 0] } } },
  {
    name: 'die',
    seconds: 0.5,
    nodes: {
      body: {
        opacity: [255, 0],
        x: [
          [0.25, 0],
          [0.5, 40],
        ],
      },
    },
    events: [[0.25, 'splash', 3]],
  },
];

/**
 * Sits on the same node as the player, where the event of `die` finds `splash` by its name.
 */
class Ear extends Component {
  splash = vi.fn();
}

const figure = (Player: typeof Animation | typeof Skeleton) => (
  <node>
    <Player clips={CLIPS} />
    <Ear />
    <node name="body" at={[0, 5]} />
  </node>
);

afterEach(() => vi.restoreAllMocks());

// Index 1 is `die`. The first 1000 ms pass while the node is detached and must not count, or
// opacity would be 0 instead of 127.5 after the next 250.
it('waits on a detached node, then plays curves and events and ends once', async () => {
  const node = (await Prefab.from(figure(Animation))).instantiate();
  const animation = node.component(Animation);
  const ended = vi.fn();
  animation.setCompleteListener(ended);
  animation.play(1);
  await step(1000);
  stage.root.addChild(node);
  await step(250);
  expect(node.get('body').opacity).toBeCloseTo(127.5);
  await step(1000);
  expect(node.get('body').x).toBe(40);
  expect(node.component(Ear).splash.mock.calls).toEqual([[3]]);
  expect(ended.mock.calls).toEqual([['die']]);
});

// The stop comes at 400 of 500 ms, with both curves under way; the next 400 would pass the end if
// the clip still ran.
it('tells no end after a stop, and gives a pooled node its rest pose back', async () => {
  const node = await mount(figure(Animation));
  const animation = node.component(Animation);
  const ended = vi.fn();
  animation.setCompleteListener(ended);
  animation.play('die');
  await step(400);
  animation.stop();
  await step(400);
  node.quiet();
  expect([ended.mock.calls.length, node.get('body').opacity, node.get('body').x]).toEqual([0, 255, 0]);
});

it('ends a clip that does not exist in the next frame', async () => {
  const warn = vi.spyOn(log, 'warn').mockImplementation(() => {});
  const ended = vi.fn();
  // Not awaited here, since the promise settles only in a frame that the `step` below brings.
  void (await mount(figure(Animation))).component(Animation).perform('dance').then(ended);
  await step();
  expect([ended.mock.calls.length, warn.mock.calls.length]).toEqual([1, 1]);
});

it.each([Animation, Skeleton])('ends a performance that is replaced, but none whose node is gone (%#)', async type => {
  const player = (await mount(figure(type))).component<Animation | Skeleton>(type);
  const [replaced, destroyed] = [vi.fn(), vi.fn()];
  void player.perform('swim').then(replaced);
  void player.perform('swim').then(destroyed);
  player.node.destroy();
  // Shorter than a 200 ms round of `swim`, so no end can come from the clip itself.
  await step(100);
  expect([replaced.mock.calls.length, destroyed.mock.calls.length]).toEqual([1, 0]);
});

it('queues a skeleton’s clips behind the round that plays, also with replaced data', async () => {
  const node = await mount(
    <node>
      <Skeleton skeletonData={figure(Skeleton)} defaultAnimation="swim" />
    </node>,
  );
  const skeleton = node.component(Skeleton);
  const ended: string[] = [];
  skeleton.setCompleteListener(name => ended.push(name));
  // One round has ended at 200 ms and the second is half done. `die` waits for that one to end at
  // 400, hence two `swim` before it.
  await step(300);
  skeleton.addAnimation(0, 'die');
  await step(2000);
  expect(ended).toEqual(['swim', 'swim', 'die']);
  expect(skeleton.bonePosition(skeleton.findBone('body')!)).toEqual({ x: 40, y: 5 });
});

it('lets a burst of particles clear itself away', async () => {
  // Taken before mounting, so equality at the end means that the node has gone along with its
  // particles.
  const before = census();
  const node = await mount(
    <node>
      <Particles burst={20} life={[0.2, 0.5]} autoRemove />
    </node>,
  );
  // At 100 ms even the shortest life of 0.2 s is still running; at 700 ms the longest, 0.5 s, is
  // over.
  await step(100);
  expect(node.component(Particles).particleCount).toBe(20);
  await step(600);
  expect(census()).toEqual(before);
});

it('lifts what sits on a swimming picture as high as the picture itself', async () => {
  const node = stage.root.addChild(new Node());
  // Without `pulse` the columns keep their x, so column and `liftAt` can be compared at the same
  // place.
  const mesh = node.addComponent(SwimMesh, { spriteFrame: new SpriteFrame(200, 100), pulse: 0, sway: 0.3 });
  await step(200);
  const strip = node.container.children.find(child => child instanceof Strip)!;
  ALONG.forEach((along, column) => {
    // The renderer's y points down.
    const middle = -(strip.corners[4 * column + 1] + strip.corners[4 * column + 3]) / 2;
    // `along - 0.5` times the width of 200 gives the node's x, from -100 at the tail to 100 at the
    // head.
    expect(mesh.liftAt((along - 0.5) * 200)).toBeCloseTo(middle, 3);
  });
});
