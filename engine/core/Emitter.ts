/*
 * Keeps lists of listeners by event name and calls them synchronously. Adding or removing puts a
 * new list in the map, while a mark on the removed listener stops deliveries that still walk the
 * old one. A module-wide map remembers which emitters a target has listened on, so that the target
 * can be dropped from them without knowing them.
 */
import { guard } from './log';

interface Listener {
  handler: (...args: never) => unknown;
  target: object | undefined;
  once: boolean;
  /**
   * Read by deliveries under way, whose list still holds the listener.
   */
  removed: boolean;
}

/**
 * Weak keys, so this record alone doesn't keep a target alive.
 */
const emittersOf = new WeakMap<object, Set<{ targetOff(target: object): void }>>();

/** Ends the listeners of `target` on every emitter. */
export function dropListenersOf(target: object): void {
  // `targetOff` deletes the emitter from this very set, which a set allows while it is walked.
  for (const emitter of emittersOf.get(target) ?? []) emitter.targetOff(target);
}

/**
 * Delivers at once, in order of registration, to the listeners of that moment. A list is replaced and never changed,
 * so a delivery needs no copy of it.
 */
export class Emitter<Events extends Record<keyof Events, unknown[]>> {
  /**
   * Made with the first listener, so an emitter that nobody listens to carries no map.
   */
  private listeners?: Map<keyof Events, readonly Listener[]>;

  /** The handler runs with `target` as `this`; a component as the target ends the listener with itself. */
  on<Name extends keyof Events>(name: Name, handler: (...args: Events[Name]) => unknown, target?: object): void {
    this.addListener(name, { handler, target, once: false, removed: false });
  }

  once<Name extends keyof Events>(name: Name, handler: (...args: Events[Name]) => unknown, target?: object): void {
    this.addListener(name, { handler, target, once: true, removed: false });
  }

  /** Without a handler, removes every listener of the name. */
  off<Name extends keyof Events>(name: Name, handler?: (...args: Events[Name]) => unknown, target?: object): void {
    // The target must match too: leaving it out removes only a registration made without one.
    this.removeListeners(name, listener => !handler || (listener.handler === handler && listener.target === target));
  }

  targetOff(target: object): void {
    for (const name of this.listeners?.keys() ?? []) this.removeListeners(name, each => each.target === target);
    emittersOf.get(target)?.delete(this);
  }

  emit<Name extends keyof Events>(name: Name, ...args: Events[Name]): void {
    const listeners = this.listeners?.get(name);
    if (!listeners) return;
    for (const listener of listeners) {
      if (listener.removed) continue;
      // Removed before the call, so that a handler which emits the same event isn't called a
      // second time.
      if (listener.once) this.removeListeners(name, other => other === listener);
      guard(name, listener.handler, listener.target, args as never);
    }
  }

  hasListener(name: keyof Events): boolean {
    // Enough, because a name whose last listener goes is deleted from the map.
    return this.listeners?.has(name) ?? false;
  }

  get listenerCount(): number {
    let count = 0;
    for (const listeners of this.listeners?.values() ?? []) count += listeners.length;
    return count;
  }

  protected removeAllListeners(): void {
    if (!this.listeners) return;
    // Goes through `targetOff` so that the targets' records forget this emitter as well; listeners
    // without a target go with the map.
    for (const listeners of this.listeners.values())
      for (const { target } of listeners) if (target) this.targetOff(target);
    this.listeners = undefined;
  }

  private addListener(name: keyof Events, listener: Listener): void {
    const { handler, target } = listener;
    const listeners = (this.listeners ??= new Map<keyof Events, Listener[]>()).get(name) ?? [];
    // The first registration of a handler and target stands, with its own `once`: a later `on`
    // doesn't make it permanent.
    if (listeners.some(other => other.handler === handler && other.target === target)) return;
    // Appending to the old list instead would let a delivery under way reach the new listener.
    this.listeners.set(name, [...listeners, listener]);
    if (target) emittersOf.set(target, (emittersOf.get(target) ?? new Set()).add(this));
  }

  private removeListeners(name: keyof Events, matches: (listener: Listener) => boolean): void {
    const listeners = this.listeners?.get(name);
    if (!listeners?.some(matches)) return;
    // The assignment inside the filter marks what it drops; the list itself stays as it was for
    // deliveries that walk it.
    const kept = listeners.filter(listener => !(listener.removed = matches(listener)));
    if (kept.length > 0) this.listeners?.set(name, kept);
    else this.listeners?.delete(name);
  }
}
