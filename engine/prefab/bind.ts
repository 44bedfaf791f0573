import type { Asset, AssetKind } from '../assets/Asset';
import type { Component } from '../core/Component';
import type { Node } from '../core/Node';
import type { ComponentClass } from '../core/registry';

type Bindable = Node | Component | Asset;
export type BindableClass<T extends Bindable = Bindable> = abstract new (...args: never) => T;

/** How a prefab's text becomes the value of a field. */
export class Binding {
  constructor(
    readonly type: BindableClass,
    readonly required: boolean,
  ) {}
}

/** What the prefab builder knows of a component class. */
export interface Shape {
  bindings: ReadonlyMap<string, Binding>;
  has(field: string): boolean;
}

/** Types are gone at run time, so each class is constructed once while `bind` returns what it was asked for. */
let probing = false;
const shapes = new WeakMap<ComponentClass, Shape>();

/**
 * A field that every prefab with this component fills by a path. If the prefab leaves it out, the field gets the node
 * of its own name, or the component on that node.
 */
export function bind<T extends Bindable>(type: BindableClass<T>): T {
  return (probing ? new Binding(type, true) : null) as unknown as T;
}

export function bindOptional<T extends Bindable>(type: BindableClass<T>): T | null {
  return (probing ? new Binding(type, false) : null) as unknown as T | null;
}

/** A field for a list; empty when the prefab gives none. */
export function bindAll<T extends Bindable>(type: BindableClass<T>): T[] {
  return (probing ? new Binding(type, false) : []) as unknown as T[];
}

/** A field with a setter has no initialiser for `bind`: its class lists it in a static `boundAccessors`. */
export type BoundAccessors = Record<string, BindableClass | AssetKind>;

export function shapeOf(type: ComponentClass & { boundAccessors?: BoundAccessors }): Shape {
  const known = shapes.get(type);
  if (known) return known;
  const probe = construct(type);
  const bindings = new Map(Object.entries(probe).filter(([, value]) => value instanceof Binding));
  for (const [field, kind] of Object.entries(type.boundAccessors ?? {})) bindings.set(field, new Binding(kind, false));
  const shape = { bindings, has: (field: string) => field in probe };
  shapes.set(type, shape);
  return shape;
}

function construct(type: ComponentClass): Component {
  probing = true;
  try {
    return new type();
  } finally {
    probing = false;
  }
}
