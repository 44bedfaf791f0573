/*
 * Builds small trees under a fresh `top` node, lets frames pass with `step`, and checks what
 * nodes, components and timers did, and what PixiJS was given to draw. Probes write their life
 * steps into the shared `steps`, and `taken` empties that list, so an expectation covers only what
 * came after the last call. Each test leaves its tree to `afterEach`, whose extra frame sweeps
 * `top` before the next one is made.
 */
import { census, step } from '@game/engine/testing';
import { act, Component, events, log, Node, random, stage } from '@game/engine';
import { Container } from 'pixi.js';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';

let steps: string[];
let top: Node;

class Probe extends Component {
  /**
   * Fields rather than methods, so a test can replace the step of a single probe.
   */
  override onLoad = () => this.note('load');
  override onEnable = () => this.note('enable');
  override start = () => this.note('start');
  override onDisable = () => this.note('disable');
  override onDestroy = () => this.note('destroy');

  private note(what: string): void {
    steps.push(`${this.node.name} ${what}`);
  }
}

/**
 * The new node has no active parent yet, so its probes stay silent until the tree is hung under
 * `top`.
 */
function probed(name: string, ...children: Node[]): Node {
  const node = new Node(name);
  node.addComponent(Probe);
  for (const child of children) node.addChild(child);
  return node;
}

const taken = () => steps.splice(0).join(', ');
const names = (nodes: readonly Node[]) => nodes.map(node => node.name).join('');

beforeEach(() => {
  steps = [];
  top = stage.root.addChild(new Node('top'));
});

afterEach(async () => {
  top.destroy();
  // `destroy` only marks; without this frame `top` would still be among the root's children in the
  // next test.
  await step();
  vi.restoreAllMocks();
});

describe('life of a component', () => {
  it('loads parents first inside the add call, and starts in the next frame', async () => {
    const tree = probed('a', probed('b'));
    expect(taken()).toBe('');
    top.addChild(tree);
    // `spreadActive` lists a's components before b's, and `wake` goes through that list twice:
    // every load, then every enable.
    expect(taken()).toBe('a load, b load, a enable, b enable');
    await step();
    expect(taken()).toBe('a start, b start');
  });

  it('is not disturbed by a move between two active parents', () => {
    const node = top.addChild(probed('a'));
    taken();
    // The setter links the node to its new parent before it refreshes, so `spreadActive` finds
    // nothing changed and wakes no component.
    node.parent = top.addChild(new Node());
    expect(taken()).toBe('');
  });

  it('waits with start while its own load step has hidden the node', async () => {
    const node = probed('a', probed('b'));
    // This runs inside the first pass of `wake`, so b is already inactive when its turn to load
    // comes. The replacement notes nothing, hence no "a load" below.
    node.getComponent(Probe)!.onLoad = () => void (node.active = false);
    top.addChild(node);
    await step();
    expect(taken()).toBe('');
    node.active = true;
    await step();
    expect(taken()).toBe('b load, a enable, b enable, a start, b start');
  });

  it('can be held back while the children go ahead', async () => {
    const node = probed('a', probed('b'));
    // Must come before `addChild`, which would load the probe within the call.
    node.holdComponents();
    top.addChild(node);
    await step();
    expect(taken()).toBe('b load, b enable, b start');
    node.releaseComponents();
    // No frame is needed here, as `releaseComponents` calls the start step itself.
    expect(taken()).toBe('a load, a enable, a start');
  });

  it('runs cleanups but no destroy step when it never loaded', async () => {
    const node = probed('a');
    node.getComponent(Probe)!.whenDestroyed(() => steps.push('cleanup'));
    node.destroy();
    await step();
    expect(taken()).toBe('cleanup');
  });

  it('logs a failing update with its path and lets the others run', async () => {
    const error = vi.spyOn(log, 'error').mockImplementation(() => {});
    const update = vi.fn();
    top.addChild(new Node('bad')).addComponent(Component, { update: () => JSON.parse('') });
    top.addComponent(Component, { update });
    await step();
    expect(error.mock.calls[0][0]).toContain('top/bad');
    expect(update).toHaveBeenCalledOnce();
  });
});

describe('destroying', () => {
  it('hides the node from look-ups at once and spares a child that is moved out', async () => {
    const doomed = top.addChild(probed('a', probed('b'), probed('c')));
    const [spared, lost] = doomed.children;
    await step();
    taken();
    doomed.destroy();
    // The doomed node is only marked so far. The sweep ends just the children that it still has,
    // so b escapes and c doesn't.
    spared.parent = top;
    // `child` skips marked nodes, and c is invalid through its ancestor, yet `children` lists a
    // until the sweep: hence "ab".
    expect([top.child('a'), lost.isValid, names(top.children)]).toEqual([null, false, 'ab']);
    await step();
    expect(taken()).toBe('a disable, a destroy, c disable, c destroy');
    expect([names(top.children), spared.isValid]).toEqual(['b', true]);
  });

  it('lets a pool take the node back', async () => {
    const node = top.addChild(probed('a'));
    // The sweep makes the node alive again before it asks; the true after the comma stops it
    // before anything ends.
    node.reclaim = () => (node.removeFromParent(), true);
    node.destroy();
    await step();
    expect(node.isValid).toBe(true);
    expect(taken()).not.toContain('destroy');
  });

  it('leaves no listener, timer or action behind', async () => {
    const before = census();
    const node = top.addChild(probed('a', probed('b')));
    const probe = node.get('b', Probe);
    events.on('ping', () => {}, probe);
    probe.schedule(() => {}, 1);
    node.run(act.forever(act.delay(1)));
    node.destroy();
    // 50 ms is far less than the timer's and the delay's one second, so neither can have run out
    // by itself.
    await step(50);
    expect(census()).toEqual(before);
  });
});

describe('timers', () => {
  it('never fire early, carry nothing over and rest while the node is hidden', async () => {
    const seconds: number[] = [];
    // Two repeats make three calls. At 0.51 to 0.53 s each, two fit into the first 1100 ms, and
    // the third can't come before 1.53 s.
    top.addComponent(Component).schedule(passed => seconds.push(passed), 0.51, 2);
    await step(1100);
    top.active = false;
    await step(5000);
    expect(seconds).toHaveLength(2);
    top.active = true;
    await step(5000);
    expect(seconds.map(passed => passed >= 0.51 && passed < 0.53)).toEqual([true, true, true]);
  });

  it('keep one timer for a callback that is scheduled twice', async () => {
    const tick = vi.fn();
    const nodeless = new Component();
    nodeless.scheduleOnce(tick, 0.1);
    nodeless.scheduleOnce(tick, 0.3);
    // Past the first delay of 0.1 s but short of 0.3 s: silence shows that the second call
    // replaced the first.
    await step(200);
    expect(tick).not.toHaveBeenCalled();
    await step(1000);
    expect(tick).toHaveBeenCalledOnce();
  });
});

describe('drawing', () => {
  it('orders by zIndex, then by arrival, above the own picture', () => {
    const pictures = new Map([...'abcd'].map(name => [name, new Container({ label: name })]));
    for (const [name, picture] of pictures) {
      const node = new Node(name);
      node.setPicture(picture);
      top.addChild(node, name === 'b' ? -1 : 0);
    }
    top.setPicture(new Container({ label: '_' }));
    top.get('a').zIndex = 5;
    // Back at 0, a counts by arrival again: only b, at -1, lies behind it, so `reorder` puts it at
    // index 1, giving "bacd". Raising c then gives "badc".
    top.get('a').zIndex = 0;
    top.get('c').zIndex = 1;
    expect(names(top.drawOrder)).toBe('badc');
    expect(top.container.children.map(child => child.label).join('')).toBe('_badc');
  });

  it('holds no more than there is to draw, in its order, whenever pictures come', () => {
    const drawn = () => top.container.children.map(child => child.label).join('');
    const [a, b, c, empty] = [...'abc', 'empty'].map(name => top.addChild(new Node(name)));
    // Pictures come out of order on purpose: a must look past b, which has nothing to draw yet, to
    // find c and go beneath it.
    for (const node of [c, a, b]) node.setPicture(new Container({ label: node.name }));
    expect(drawn()).toBe('abc');
    a.active = b.active = false;
    expect(drawn()).toBe('c');
    b.active = true;
    // The grandchild's picture forces `empty` to get a container, which then joins the drawing as
    // the last sibling.
    empty.addChild(new Node()).setPicture(new Container());
    empty.container.label = '+';
    expect(drawn()).toBe('bc+');
    // With a child that draws, b's picture moves into a new container, so `top` now holds that
    // container, named "B" below.
    b.addChild(new Node()).setPicture(new Container());
    b.container.label = 'B';
    c.setPicture(null);
    a.active = true;
    expect(drawn()).toBe('aB+');
  });

  it('converts points exactly as they are drawn', () => {
    random.seed(1);
    const any = (size: number) => random.between(-size, size);
    for (let chain = 0; chain < 50; chain++) {
      let node = top;
      for (let depth = 0; depth < 4; depth++) {
        node = node.addChild(new Node());
        node.setPicture(new Container());
        // The stretch belongs to the picture alone; if it leaked into the container, the converted
        // points would differ.
        node.stretchPicture(3, 2);
        Object.assign(node, { x: any(99), y: any(99), angle: any(400), skew: { x: any(20), y: any(20) } });
        // Negative factors mirror the node. None is zero, since `fromParent` divides by the
        // determinant of the axes.
        node.setScale(random.pick([-1, 0.5, 2]), random.pick([-2, 0.7, 1]));
      }
      const world = node.toWorld({ x: 7, y: 9 });
      // PixiJS counts y downwards, so the node's 9 goes in as -9, and a world y of 100 must come
      // out as 540.
      const drawn = node.container.toGlobal({ x: 7, y: -9 });
      expect(drawn.x).toBeCloseTo(world.x);
      expect(drawn.y).toBeCloseTo(640 - world.y);
      expect(node.fromWorld(world).y).toBeCloseTo(9);
    }
  });
});
