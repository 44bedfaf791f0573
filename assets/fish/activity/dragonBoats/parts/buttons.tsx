import { ButtonFace, type ButtonProps, colors, Outlined, Text } from '@game/assets/theme';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import type { HandlerCall } from '@game/engine';

/** A task's "btn", whose plate and caption follow the task's state. The caption comes first, where the scripts look for it. */
export const CaptionedTaskButton = ({ onClick }: { onClick: HandlerCall }) => (
  <button name="btn" spriteFrame="theme/button-go" size={[104, 50]} onClick={onClick}>
    <Outlined name="caption" fontSize={21} outlineWidth={2.5} at={[0, 3]} />
    <TaskStateButton stateParentSpriteFrames={['theme/button-gold', 'theme/button-blue', 'theme/button-grey']} />
  </button>
);

/** A task's "btn" with the faces "get", "goto" and "already". */
export const StateFaces = (props: ButtonProps) => (
  <button name="btn" size={[104, 50]} {...props}>
    <ButtonFace name="get" text="领取" size={[104, 46]} />
    <ButtonFace name="goto" tone="gold" text="前往" size={[104, 46]} />
    <Text name="already" text="已领取" color={colors.faded} active={false} />
  </button>
);
