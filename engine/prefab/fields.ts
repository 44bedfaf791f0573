/*
 * Derives, at compile time, the attributes a component takes in a prefab. Methods and members
 * inherited from Component drop out, and each remaining field's type becomes what a prefab writes
 * for it.
 */
import type { Asset } from '../assets/Asset';
import type { Font } from '../assets/Font';
import type { Component } from '../core/Component';
import type { Node } from '../core/Node';
import type { Element } from './elements';
import type { Handler, HandlerCall } from './Handler';
import type { Prefab } from './Prefab';

/**
 * Prefab must be tested before Asset, which it extends, or an inline element would be refused.
 */
type BoundOne<T> = T extends Prefab
  ? string | Element
  : T extends Font
    ? string | Font
    : T extends Node | Asset | { readonly $life: unknown }
      ? string
      : T extends Handler
        ? HandlerCall
        : T;

/**
 * The brackets around Item keep a union from being split, so the whole item type must be bindable.
 */
type Bound<T> = T extends readonly (infer Item)[]
  ? [Item] extends [Node | Asset | Handler | { readonly $life: unknown }]
    ? readonly BoundOne<Item>[]
    : Readonly<T>
  : BoundOne<T>;

type Own<T> = Exclude<keyof T, keyof Component>;
type Fields<T> = { [K in Own<T>]-?: T[K] extends (...args: never) => unknown ? never : K }[Own<T>];

/** A component's own public fields as a prefab writes them: nodes, components and assets by their paths. */
export type PrefabFields<T> = { [K in Fields<T>]?: Bound<NonNullable<T[K]>> } & { enabled?: boolean };
