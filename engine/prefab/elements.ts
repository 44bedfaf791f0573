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

interface NodeParts {
  props: Omit<NodeProps, 'children'>;
  components: readonly ComponentElement[];
  children: readonly NodeElement[];
}

/** Put together when it is first looked at: a script brings many prefabs at once, of which one is wanted. */
abstract class LateElement<Content> {
  private known?: Content;

  constructor(private readonly putTogether: () => Content) {}

  get content(): Content {
    return (this.known ??= this.putTogether());
  }
}

export class NodeElement extends LateElement<NodeParts> {}

/** What a piece, which is a function, has made of its attributes. */
export class PieceElement extends LateElement<(NodeElement | ComponentElement)[]> {}

/** What TSX gives: plain descriptions. A list is a fragment. */
export type Element = NodeElement | ComponentElement | PieceElement | readonly Element[];

export type Children = Element | null | undefined | false | readonly Children[];

export function flatten(children: Children): (NodeElement | ComponentElement)[] {
  if (children instanceof NodeElement || children instanceof ComponentElement) return [children];
  if (children instanceof PieceElement) return children.content;
  return children ? children.flatMap(flatten) : [];
}
