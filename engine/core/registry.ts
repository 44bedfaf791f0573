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

/** Subclasses count, by class and by name. */
export function isOfType<T extends Component>(component: Component, type: ComponentType<T> | string): component is T {
  if (typeof type !== 'string') return component instanceof type;
  for (let base = Object.getPrototypeOf(component); base; base = Object.getPrototypeOf(base)) {
    if (base.constructor.name === type) return true;
  }
  return false;
}
