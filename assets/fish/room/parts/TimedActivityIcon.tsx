import { Outlined } from '@game/assets/theme';
import type { Children } from '@game/engine';
import { ActivityIcon } from './ActivityIcon';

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
  <ActivityIcon name={`act_${type}`} picture={picture}>
    {children}
    <sprite name="shade" spriteFrame="theme/pill" size={[112, 24]} at={[0, -50]} active={false}>
      <Outlined name="time" fontSize={18} size={[104, 22]} />
    </sprite>
  </ActivityIcon>
);
