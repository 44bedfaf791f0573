import { Icon, LEFT, Outlined } from '@game/assets/theme';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import type { NodeProps } from '@game/engine';

/** What a press costs, on the button's own face. */
export const ButtonPrice = (props: NodeProps) => (
  <node name="price" {...props}>
    <AwardIconComponent AwardBreak />
    <Icon side={46} at={[-18, 0]} />
    <Outlined name="cnt" fontSize={26} anchor={LEFT} at={[8, 0]} />
  </node>
);
