import { registerArt } from '@game/app/registerArt';
import { registerContent } from '@game/app/registerContent';
import * as engine from '@game/engine';
import { assets, type Component, componentClassNamed, Handler, log, type Node, Prefab, stage } from '@game/engine';
import { census, step } from '@game/engine/testing';
import { readSheets } from '@game/tools/art/readManifest';
import { beforeAll, describe, expect, test, vi } from 'vitest';
import { shareOf } from '../share';

registerContent();
registerArt(readSheets());

const paths = assets.list(Prefab);
const engineParts = new Set<unknown>(Object.values(engine));
const complaints: string[] = [];
const complain = (...parts: unknown[]) => void complaints.push(parts.join(' '));

/** The prefab, and those that are written inside it, such as a list's row. */
function withInner(prefab: Prefab): Prefab[] {
  const inner = prefab.dependencies.filter((asset): asset is Prefab => asset instanceof Prefab && asset.path === '');
  return [prefab, ...inner.flatMap(withInner)];
}

const componentsIn = (root: Node): Component[] => root.subtree().flatMap(node => node.components);

/** The handlers whose receivers lie neither above them nor in another of these roots, as a row's lies in its page. */
function outwardHandlers(root: Node, roots: readonly Node[]): Handler[] {
  const others = roots.filter(other => other !== root).flatMap(other => other.subtree());
  return componentsIn(root)
    .flatMap(component => Object.values(component).flat())
    .filter(value => value instanceof Handler)
    .filter(({ target, component, method }) => !answers(target.getComponentInParents(component), method))
    .filter(({ component, method }) => !others.some(node => answers(node.getComponent(component), method)));
}

const answers = (receiver: unknown, method: string) => typeof Object(receiver)[method] === 'function';

/** Some other prefab must hold the receiver's class; only when it isn't known yet are all loaded. */
async function unansweredOf(handlers: Handler[]): Promise<Handler[]> {
  if (handlers.some(({ component }) => !componentClassNamed(component))) await assets.loadAll(paths, Prefab);
  return handlers.filter(({ component, method }) => !answers(componentClassNamed(component)?.prototype, method));
}

/** The player's clips and bones are those of another prefab, which is checked by itself. */
const borrowsBones = (player: engine.ClipPlayer) => player instanceof engine.Skeleton && player.skeletonData;

/** A clip complains of a node that it can't find only when it is played, and then quietly leaves that node still. */
function strayTracks(root: Node): string[] {
  return componentsIn(root)
    .filter(component => component instanceof engine.ClipPlayer)
    .filter(player => !borrowsBones(player))
    .flatMap(({ node, clips }) =>
      clips.flatMap(({ name, nodes = {} }) =>
        Object.keys(nodes)
          .filter(path => !node.find(path))
          .map(path => `Clip "${name}" finds no "${path}"`),
      ),
    );
}

/** Widgets load and lay themselves out. The game's scripts are held back: they need data that their own tests give. */
async function run(root: Node): Promise<void> {
  for (const component of componentsIn(root))
    if (!engineParts.has(component.constructor)) component.node.holdComponents();
  stage.root.addChild(root);
  await step();
  root.destroy();
  // An animation leaves the frame loop in the frame after the sweep, and a slow one in the next.
  for (let frame = 0; frame < 3; frame++) await step();
}

describe('every prefab loads, finds all that it names, runs, and leaves nothing behind', { timeout: 300_000 }, () => {
  beforeAll(() => {
    vi.spyOn(log, 'warn').mockImplementation(complain);
    vi.spyOn(log, 'error').mockImplementation(complain);
  });

  test.each(shareOf(paths, path => path))('%s', async path => {
    complaints.length = 0;
    // The prefab is loaded afresh, so that its complaints are told under its own name.
    const known = assets.get(path, Prefab);
    if (known) assets.release(known);
    const prefab = await assets.load(path, Prefab);
    const before = census();
    const roots = (prefab ? withInner(prefab) : []).map(each => each.instantiate());
    const handlers = roots.flatMap(root => outwardHandlers(root, roots));
    complaints.push(...roots.flatMap(strayTracks));
    for (const root of roots) await run(root);
    expect([...new Set(complaints)]).toEqual([]);
    expect(census()).toEqual(before);
    expect((await unansweredOf(handlers)).map(String)).toEqual([]);
  });
});
