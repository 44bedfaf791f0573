import { NestableScrollView_Inner } from '@game/client/util/Components/scroll/NestableScrollView_Inner';
import { NestableScrollView_Outer } from '@game/client/util/Components/scroll/NestableScrollView_Outer';
import { List, type NodeProps, type PrefabFields } from '@game/engine';

type NestedListProps = NodeProps & Pick<PrefabFields<List>, 'row' | 'render' | 'gap' | 'padding'>;

/** A list that scrolls up and down, and whose rows hold an `InnerList`. */
export const OuterList = ({ row, render, gap, padding, children, ...props }: NestedListProps) => (
  <node name="list" {...props}>
    <NestableScrollView_Outer />
    <List row={row} render={render} gap={gap} padding={padding} />
    {children}
  </node>
);

/** A list that scrolls sideways in a row of an `OuterList`. */
export const InnerList = ({ row, render, gap, padding, children, ...props }: NestedListProps) => (
  <node name="innerList" {...props}>
    <NestableScrollView_Inner direction="horizontal" />
    <List row={row} render={render} gap={gap} padding={padding} />
    {children}
  </node>
);
