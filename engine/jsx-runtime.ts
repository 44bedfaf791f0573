/*
 * Turns JSX into the elements of a prefab tree. A lower-case tag becomes a node with the widgets
 * listed for it, a component class becomes a component, and another function becomes a piece.
 * Nodes and pieces get a function instead of a result, so neither a tag's content nor a piece's
 * body is worked out inside `jsx`.
 */
import { Component } from './core/Component';
import type { ComponentClass } from './core/registry';
import { shapeOf } from './prefab/bind';
import {
  type Children,
  ComponentElement,
  type Element as Tree,
  flatten,
  NodeElement,
  type NodeProps,
  PieceElement,
} from './prefab/elements';
import type { PrefabFields } from './prefab/fields';
import { widgetTags } from './widgets/tags';

type Tag = keyof typeof widgetTags;
type Attributes = Record<string, unknown> & { children?: Children };
type Piece = (props: never) => Tree | null;

/**
 * Goes through the tuple class by class and joins their fields. It ends in `unknown`, which adds
 * nothing to an intersection.
 */
type FieldsOfAll<Classes> = Classes extends readonly [ComponentClass<infer First>, ...infer Rest]
  ? PrefabFields<First> & FieldsOfAll<Rest>
  : unknown;

/** The attributes of a lower-case tag, for pieces that pass them on. */
export type TagProps<T extends Tag> = NodeProps & FieldsOfAll<(typeof widgetTags)[T]>;

export declare namespace JSX {
  type Element = Tree;
  type ElementType = Tag | ComponentClass | Piece;
  type IntrinsicElements = { [T in Tag]: TagProps<T> };
  // TypeScript takes the attributes of a class tag from the instance property named here,
  // `$fields`.
  interface ElementAttributesProperty {
    $fields: unknown;
  }
  interface ElementChildrenAttribute {
    children: unknown;
  }
}

const NODE_PROPS = new Set(['name', 'at', 'size', 'anchor', 'scale', 'angle', 'opacity', 'color', 'zIndex', 'active']);

export function jsx(type: JSX.ElementType, attributes: Attributes): Tree {
  if (typeof type === 'string') return new NodeElement(() => contentOf(type, attributes));
  // This must come before the piece case, since a class can't be called without `new`. An arrow
  // function has no prototype and falls through.
  if (type.prototype instanceof Component) return new ComponentElement(type as ComponentClass, pick(attributes));
  return new PieceElement(() => flatten((type as Piece)(attributes as never)));
}

export { jsx as jsxs };

export const Fragment = ({ children }: { children?: Children }): Tree => flatten(children);

function contentOf(tag: Tag, { children, ...attributes }: Attributes): NodeElement['content'] {
  const classes: readonly ComponentClass[] = widgetTags[tag];
  const widgets = classes.map(type => {
    // Node properties are taken out first, so `color` goes to the node even if a widget has a
    // field of that name. A field that two widgets share reaches both.
    const fields = pick(attributes, key => !NODE_PROPS.has(key) && shapeOf(type).has(key));
    return new ComponentElement(type, fields);
  });
  const content = flatten(children);
  // The tag's own widgets come before the components written inside it.
  return {
    props: pick(attributes, key => NODE_PROPS.has(key)),
    components: [...widgets, ...content.filter(element => element instanceof ComponentElement)],
    children: content.filter(element => element instanceof NodeElement),
  };
}

/** An attribute that is undefined counts as not written, so pieces can pass on what they weren't given. */
function pick(attributes: Attributes, wanted: (key: string) => boolean = () => true): Record<string, unknown> {
  return Object.fromEntries(Object.entries(attributes).filter(([key, value]) => value !== undefined && wanted(key)));
}
