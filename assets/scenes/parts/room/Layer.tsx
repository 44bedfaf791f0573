import { type Children, DESIGN, type NodeProps } from '@game/engine';

/** A node as large as the room, whose children count from its bottom-left corner. */
export const Layer = (props: NodeProps & { children?: Children }) => (
  <node anchor={[0, 0]} size={[DESIGN.width, DESIGN.height]} {...props} />
);
