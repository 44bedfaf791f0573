import { Icon, Outlined, typeSizes } from '@game/assets/theme';
import { Season5Level } from '@game/client/handle/Season/season_5/Season5Level';
import type { NodeProps } from '@game/engine';

/** A `Season5Level`: the grade's emblem, its name and its text. */
export const GradeBadge = ({ children, ...props }: NodeProps) => (
  <node name="level" {...props}>
    <Season5Level />
    {children}
    <Icon name="lvIcon" side={130} at={[-62, 0]} />
    <sprite name="lvName" at={[50, 18]} />
    <Outlined name="lvLabel" fontSize={typeSizes.button} at={[50, -26]} />
  </node>
);
