import type { Component } from './Component';

export type ComponentClass<T extends Component = Component> = new () => T;

/** A class to look for; it may be abstract. */
export type ComponentType<T extends Component = Component> = abstract new () => T;

/** For code that may not import a class and asks for it by name. The class adds itself: `declare module '@game/engine'`. */
export interface NamedComponents {}

const classes = new Map<string, ComponentClass>();

/** Makes classes known to `addComponent` by name. A class that stands in a loaded prefab is known already. */
export function registerComponents(...types: ComponentClass[]): void {
  for (const type of types) classes.set(type.name, type);
}

export function componentClassNamed(name: string): ComponentClass | undefined {
  return classes.get(name);
}

/** The names of a class and of all that it extends. They are asked for in every frame, and so collected once. */
const lineages = new WeakMap<object, Set<unknown>>();

function lineageOf(type: object): Set<unknown> {
  const known = lineages.get(type);
  if (known) return known;
  const names = new Set<unknown>();
  for (let base = type; base; base = Object.getPrototypeOf(base)) names.add(Reflect.get(base, 'name'));
  lineages.set(type, names);
  return names;
}

/** Subclasses count, by class and by name. */
export function isOfType<T extends Component>(component: Component, type: ComponentType<T> | string): component is T {
  return typeof type === 'string' ? lineageOf(component.constructor).has(type) : component instanceof type;
}
