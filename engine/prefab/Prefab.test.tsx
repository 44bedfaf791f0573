/*
 * Checks prefabs from JSX to running scene: how bound fields find their targets, what is reported
 * when one doesn't, how assets fail, and in which order a scene change runs. `Door`, `Bell` and
 * `Usher` write to the shared `heard`, or carry the handlers that lead there, and it is emptied
 * after each test.
 */
import { mount, settle, step } from '@game/engine/testing';
import {
  assets,
  bind,
  bindAll,
  bindOptional,
  call,
  Component,
  type Handler,
  log,
  moduleSource,
  Node,
  Prefab,
  scenes,
} from '@game/engine';
import { afterEach, expect, it, vi } from 'vitest';

const heard: unknown[] = [];

class Bell extends Component {
  handlers: Handler[] = [];
}

class Door extends Component {
  /**
   * Without an attribute, the field's own name is looked for, and it may lie deeper: here "bell"
   * is inside "frame".
   */
  bell = bind(Bell);
  hinges = bindAll(Node);
  mat = bindOptional(Prefab);

  open(who: string, how: string): void {
    heard.push(who, how);
  }
}

class Usher extends Component {
  override onLoad = () => void heard.push('load');
  override start = () => void heard.push('start');
  override onDestroy = () => void heard.push('destroy');
}

assets.addSource(
  moduleSource(
    Prefab,
    {
      'house/mat': async () => <node name="mat" />,
      'house/broken': () => Promise.reject(new Error('no such chunk')),
      'scenes/hall': async () => (
        <node>
          <Usher />
        </node>
      ),
    },
    Prefab.from,
  ),
);

afterEach(() => {
  heard.length = 0;
  vi.restoreAllMocks();
});

it('binds nodes, components, assets and handlers', async () => {
  const house = await mount(
    <node name="house">
      <node name="door">
        <Door hinges={['.', '../wall']} mat="/house/mat" />
        <node name="frame">
          <node name="bell">
            <Bell handlers={[call(Door, 'open', 'wide')]} />
          </node>
        </node>
      </node>
      <node name="wall" />
    </node>,
  );
  const door = house.get('door', Door);
  expect(door.hinges.map(node => node.name)).toEqual(['door', 'wall']);
  expect(door.mat?.instantiate().name).toBe('mat');
  // The handler climbs from the bell's node to the `Door` above it. The custom data follows the
  // arguments, so `open` gets "guest" and then "wide".
  door.bell.handlers[0].emit('guest');
  expect(heard).toEqual(['guest', 'wide']);
});

it.each([
  [<Door bell="nowhere" />, 'Door.bell on "door" finds no Bell at "nowhere"'],
  [<Door />, 'Door.bell on "door" finds no Bell at "bell"'],
])('names the place of a binding that fails', async (component, message) => {
  const error = vi.spyOn(log, 'error').mockImplementation(() => {});
  await mount(<node name="door">{component}</node>);
  expect(error).toHaveBeenCalledWith(message);
});

// The first path has no entry in the source and the second has a loader that rejects. Both give
// null, so a caller needs no catch.
it.each(['house/missing', 'house/broken'])('resolves %s to nothing', async path => {
  vi.spyOn(log, 'error').mockImplementation(() => {});
  expect(await assets.load(path, Prefab)).toBeNull();
});

it('changes scenes in order, one at a time', async () => {
  // An unknown scene is refused, and so is a second request while the first is still under way.
  expect([scenes.load('nowhere'), scenes.load('hall'), scenes.load('hall')]).toEqual([false, true, false]);
  await settle();
  heard.length = 0;
  scenes.load('hall', () => heard.push('launched'));
  await step();
  // The old scene is destroyed before the new one loads. The callback runs between `onLoad` and
  // `start`, so it can still prepare what `start` will use.
  expect(heard).toEqual(['destroy', 'load', 'launched', 'start']);
  expect(scenes.canvas?.worldPosition).toEqual({ x: 568, y: 320 });
});
