import type { PrefabFields } from '../prefab/fields';
import { phases } from './frame';
import { Life } from './Life';
import type { Node } from './Node';
import type { ComponentClass, ComponentType } from './registry';
import type { TimerCallback } from './Timer';

let lastId = 0;

/**
 * Behaviour on a node: constructed → prefab fields written → `onLoad` → `onEnable` → `start` → `update` → `onDisable`
 * → `onDestroy`. One made with `new` has no node: it is valid, and its timers run, until it is destroyed.
 * A constructor has no side effects.
 */
export class Component {
  /** For the compiler alone: the attributes of this component in a prefab. */
  declare readonly $fields: PrefabFields<this>;
  /** For the engine alone. */
  readonly $life: Life = new Life(this);
  readonly uuid: string = `c${++lastId}`;

  get node(): Node {
    return this.$life.node as Node;
  }

  /** False from the moment that the component, its node or an ancestor is told to be destroyed. */
  get isValid(): boolean {
    return this.$life.valid;
  }

  get enabled(): boolean {
    return this.$life.enabled;
  }

  set enabled(enabled: boolean) {
    this.$life.enabled = enabled;
    this.$life.settle();
  }

  /** Whether `update` may rest in every second frame, since nobody sees the steps of what it changes. Asked at each start. */
  get isSlow(): boolean {
    return false;
  }

  /** The component has got its node; prefab fields come next. For widgets, which work before they load. */
  onAttach(): void {}
  /** A prefab has written its fields and those of all below it. For widgets, which add the inner nodes it left out. */
  onBuilt(): void {}
  onLoad(): void {}
  onEnable(): void {}
  start(): void {}
  update?(dt: number): void;
  onDisable(): void {}
  /** Runs only if `onLoad` did. What must be undone in any case goes to `whenDestroyed`. */
  onDestroy(): void {}

  /** Runs after all destroy steps, loaded or not, the latest first; at once if the component is gone already. */
  whenDestroyed(cleanup: () => unknown): void {
    this.$life.addCleanup(cleanup);
  }

  /** Takes this component alone off its node, at the end of the frame. */
  destroy(): void {
    this.$life.marked = true;
    phases.sweep.add(() => {
      this.$life.end();
      this.$life.dispose();
      this.$life.node?.forgetComponent(this);
    });
  }

  /** Calls every `seconds`, `repeat` + 1 times, first after `delay` if there is one. The callback's `this` is the component. */
  schedule(callback: TimerCallback, seconds = 0, repeat = Infinity, delay = 0): void {
    this.$life.schedule(callback, seconds, repeat + 1, delay || seconds);
  }

  scheduleOnce(callback: TimerCallback, seconds = 0): void {
    this.schedule(callback, seconds, 0);
  }

  unschedule(callback: TimerCallback): void {
    this.$life.unschedule(callback);
  }

  unscheduleAll(): void {
    this.$life.unscheduleAll();
  }

  /** A timer to `await`. It never resolves for a destroyed component, so the code behind it needs no validity test. */
  wait(seconds = 0): Promise<void> {
    return new Promise(resolve => this.scheduleOnce(() => resolve(), seconds));
  }

  getComponent<T extends Component>(type: ComponentType<T> | string): T | null {
    return this.node.getComponent(type);
  }

  addComponent<T extends Component>(type: ComponentClass<T> | string): T {
    return this.node.addComponent(type);
  }
}
