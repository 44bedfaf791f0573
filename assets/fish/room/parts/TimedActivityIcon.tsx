import { Outlined } from '@game/assets/theme';
import type { Children, NodeProps } from '@game/engine';
import { ActivityIcon } from './ActivityIcon';

/** Where the time that is left stands below an icon's name, and the icon's size with it. */
export const timedIcon = { size: [88, 108], anchor: [0.5, 64 / 108] } as const;

/** Wide enough for days, hours and minutes at a size that can be read. */
export const TimeLeft = (props: NodeProps) => (
  <sprite name="shade" spriteFrame="theme/pill" size={[124, 24]} at={[0, -52]} {...props}>
    <Outlined name="time" fontSize={18} letterSpacing={-1} size={[112, 24]} />
  </sprite>
);

/** An activity's icon with the "time" that is left on a "shade" below its name. Its `TimedIcon` is the child. */
export const TimedActivityIcon = ({
  type,
  picture,
  children,
}: {
  type: number;
  picture: string;
  children: Children;
}) => (
  <ActivityIcon name={`act_${type}`} picture={picture} {...timedIcon}>
    {children}
    <TimeLeft active={false} />
  </ActivityIcon>
);
