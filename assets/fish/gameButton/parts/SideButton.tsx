import { Icon, Outlined } from '@game/assets/theme';
import type { TagProps } from '@game/engine';

/** Where a `sideButton`'s picture has its name. */
const NAME_Y = -19;

/** A caption on the ring's foot. */
export const RingName = (props: TagProps<'label'> & { text: string }) => (
  <Outlined name="label" fontSize={18} at={[0, NAME_Y]} {...props} />
);

/** A button at the room's edge whose "icon" moves under its name. The icon is a `sideButton` with a blank name. */
export const SideButton = ({ icon, text, children, ...props }: TagProps<'button'> & { icon: string; text: string }) => (
  <button size={[76, 76]} {...props}>
    <Icon picture={icon} side={76} />
    <RingName text={text} />
    {children}
  </button>
);
