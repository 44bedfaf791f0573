import type { Color } from '../core/color';
import type { ComponentClass } from '../core/registry';

export type Pair = readonly [x: number, y: number];

/** The attributes of every lower-case tag. */
export interface NodeProps {
  name?: string;
  /** The position, counted from the parent's anchor with y up. */
  at?: Pair;
  size?: Pair;
  anchor?: Pair;
  scale?: number | Pair;
  angle?: number;
  opacity?: number;
  color?: Color;
  zIndex?: number;
  active?: boolean;
  children?: Children;
}

export class ComponentElement {
  constructor(
    readonly type: ComponentClass,
    readonly fields: Readonly<Record<string, unknown>>,
  ) {}
}

export class NodeElement {
  constructor(
    readonly props: Omit<NodeProps, 'children'>,
    readonly components: readonly ComponentElement[],
    readonly children: readonly NodeElement[],
  ) {}
}

/** What TSX gives: plain descriptions. A list is a fragment. */
export type Element = NodeElement | ComponentElement | readonly Element[];

export type Children = Element | null | undefined | false | readonly Children[];
