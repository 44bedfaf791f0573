import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import {
  clock,
  type Component,
  type ComponentType,
  log,
  type Node,
  type Prefab,
  Sprite,
  type SpriteFrame,
} from '@game/engine';

/** The rows of a list by their component. Those that were destroyed in this frame are still among the children. */
export const rowsIn = <Row extends Component>(list: Node, type: ComponentType<Row>): Row[] =>
  list.children.filter(child => child.isValid).map(child => child.component(type));

/** Loads a picture that the keeper will own into the target's sprite. Of several requests for a sprite the last wins. */
export async function setTargetByUrl(
  { url, target }: { url: string; target: Node },
  keeper: ResourceKeepComponent,
): Promise<SpriteFrame | undefined> {
  const frame = await keeper.loadSpriteFrame(url, target.getComponent(Sprite));
  return frame && target.isValid ? frame : undefined;
}

/** Shows exactly `count` children, making those that are missing and hiding those that are left over. */
export function ensureChildren(
  parent: Node,
  count: number,
  source: Prefab | (() => Node),
  onShow?: (child: Node, index: number) => void,
  onCreate?: (child: Node) => void,
): void {
  const children = parent.children.filter(child => child.isValid);
  while (children.length < count) {
    const child = typeof source === 'function' ? source() : source.instantiate();
    onCreate?.(child);
    parent.addChild(child);
    children.push(child);
  }
  children.forEach((child, index) => {
    child.active = index < count;
    if (child.active) onShow?.(child, index);
  });
}

/** How many milliseconds the work took. */
export function runAndGetTime(work: () => void): number {
  const start = performance.now();
  work();
  return performance.now() - start;
}

/** Runs `count` steps on the next timer tick, for as long as the node lives. Resolves after step `resolveAt`, or at the end. */
export function frameRun(count: number, step: (index: number) => void, node: Node, resolveAt?: number): Promise<void> {
  return new Promise(resolve => {
    clock.setTimeout(() => {
      let total = 0;
      let done = 0;
      while (done < count && node.isValid) {
        total += runAndGetTime(() => step(done));
        if (++done === resolveAt) resolve();
      }
      log.info(`time cost:${total} avg:${done && total / done}`, done);
      resolve();
    }, 0);
  });
}
