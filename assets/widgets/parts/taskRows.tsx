import {
  Bar,
  ButtonFace,
  type ButtonProps,
  buttonSizes,
  colors,
  grown,
  LEFT,
  Rich,
  RIGHT,
  Row,
  type SpriteProps,
  Text,
  tones,
} from '@game/assets/theme';
import { newTaskItem as NewTaskItem } from '@game/client/util/Components/rows/newTaskItem';
import { TaskItemC } from '@game/client/util/Components/rows/TaskItemC';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import type { Children, Pair } from '@game/engine';
import { awardNames, AwardRow } from './awards';
import { DoneMark } from './buy';

const ROW_HEIGHT = 96;
const MARGIN = 18;
const CELL_PITCH = 76;
const BUTTON_SIZE = grown(buttonSizes.small, 4);

/**
 * A `TaskStateButton` for `setTaskSpirteFrame` with a `GameTaskCommonState` less 1: claim, go, claimed. One that
 * `leadsNowhere` says "unfinished" in the place of "go".
 */
export const TaskButton = ({ leadsNowhere, children, ...props }: ButtonProps & { leadsNowhere?: boolean }) => (
  <button name="taskBtn" spriteFrame="theme/button-go" size={BUTTON_SIZE} {...props}>
    <TaskStateButton
      stateSpriteFrames={['widgets/claim', leadsNowhere ? 'widgets/unfinished' : 'widgets/goto', 'widgets/claimed']}
      stateParentSpriteFrames={leadsNowhere ? ['theme/button-go'] : ['theme/button-go', 'theme/button-gold']}
    />
    <sprite name="caption" spriteFrame="widgets/claim" at={[0, 3]} />
    {children}
  </button>
);

/** For `setTaskSpirteFrame`: only what can be claimed has a plate. */
export const CLAIM_PLATES = ['widgets/no-plate', 'theme/button-go', 'widgets/no-plate'];
/** The captions on them, over a picture. */
export const CLAIM_CAPTIONS = ['widgets/unfinished-over', 'widgets/claim', 'widgets/claimed-over'];

/**
 * A `TaskStateButton` for `setTaskState`: unfinished, claim, claimed. One that is `plated` is for `setTaskSpirteFrame`,
 * which always shows the button's plate.
 */
export const ClaimButton = ({ plated, children, ...props }: ButtonProps & { plated?: boolean }) => (
  <button name="claimBtn" spriteFrame="theme/button-go" size={BUTTON_SIZE} {...props}>
    <TaskStateButton
      stateSpriteFrames={plated ? CLAIM_CAPTIONS : ['widgets/unfinished', 'widgets/claim', 'widgets/claimed']}
      stateParentSpriteFrames={plated ? CLAIM_PLATES : []}
      p_kljNode="dot"
    />
    <sprite name="caption" spriteFrame="widgets/claim" at={[0, 3]} />
    <sprite name="dot" spriteFrame="theme/dot" at={[BUTTON_SIZE[0] / 2 - 10, BUTTON_SIZE[1] / 2 - 8]} active={false} />
    {children}
  </button>
);

interface TaskRowProps extends SpriteProps {
  width?: number;
  awards?: number;
  dark?: boolean;
  /** Where few awards leave a gap: before them, or after them when something else precedes them. */
  gap?: 'before' | 'after';
  /** The counts follow a caption, which would hide the bar: they stand above it. */
  captioned?: boolean;
}

/** The ground, "info", "progressBar" and "awards" of both kinds of row, and a button where `button` puts it. */
function TaskGround({
  width = 682,
  awards = 2,
  dark,
  gap = 'before',
  captioned,
  button,
  children,
  ...props
}: TaskRowProps & { button(at: Pair): Children }) {
  const left = MARGIN - width / 2;
  const awardsEnd = width / 2 - MARGIN - BUTTON_SIZE[0] - 4;
  const room = awardsEnd - awards * CELL_PITCH - left - 6;
  const barWidth = Math.min(room, 260);
  const barAt = left + barWidth / 2;
  return (
    <Row name="task" look={dark ? 'dark' : undefined} size={[width, ROW_HEIGHT]} {...props}>
      <Rich
        name="info"
        font="font/display"
        fontSize={23}
        lineHeight={24}
        anchor={LEFT}
        at={[left, captioned ? 24 : 16]}
        size={[room, captioned ? 28 : 46]}
      />
      {captioned ? (
        <Bar dark={dark} size={[barWidth, 16]} at={[barAt, -28]}>
          <Text name="label" fontSize={18} anchor={LEFT} at={[-barWidth / 2, 26]} />
        </Bar>
      ) : (
        <Bar dark={dark} text="" size={[barWidth, 22]} at={[barAt, -24]} />
      )}
      {gap === 'before' ? (
        <AwardRow count={awards} dark={dark} anchor={RIGHT} at={[awardsEnd, 0]} />
      ) : (
        <AwardRow count={awards} dark={dark} anchor={LEFT} at={[awardsEnd + 6 - awards * CELL_PITCH, 0]} />
      )}
      {button([width / 2 - MARGIN + 4 - BUTTON_SIZE[0] / 2, 0])}
      {children}
    </Row>
  );
}

/** A `TaskItemC` with room for that many awards. */
export const TaskRow = ({
  awards = 2,
  leadsNowhere,
  children,
  ...props
}: TaskRowProps & { leadsNowhere?: boolean }) => (
  <TaskGround awards={awards} button={at => <TaskButton at={at} leadsNowhere={leadsNowhere} />} {...props}>
    <TaskItemC
      p_taskStateBtn="taskBtn"
      p_progressBar="progressBar"
      p_progressLabel="progressBar/label"
      p_richInfoLabel="info"
      p_award={awardNames(awards)}
    />
    {children}
  </TaskGround>
);

interface StateTexts {
  /** What the button says until the task is done. */
  todo?: string;
  /** What stands there instead where the task leads nowhere. It has no plate, since there is nothing to press. */
  waiting?: string;
}

const StateFaces = ({ todo = '前往', waiting, dark, ...props }: ButtonProps & StateTexts & { dark?: boolean }) => (
  <button name="state" size={BUTTON_SIZE} {...props}>
    <ButtonFace name="exchange" tone="go" text="领取" />
    {waiting === undefined ? (
      <ButtonFace name="goto" tone="gold" text={todo} />
    ) : (
      <Text name="goto" text={waiting} fontSize={24} color={dark ? tones.navy.ink : colors.faded} at={[0, 3]} />
    )}
    {dark ? (
      <DoneMark name="already" text="已领取" dark at={[0, 3]} active={false} />
    ) : (
      <sprite name="already" spriteFrame="widgets/claimed" at={[0, 3]} active={false} />
    )}
  </button>
);

interface NewTaskRowProps extends TaskRowProps, StateTexts {
  inks?: NewTaskItem['RichTextColorConfig'];
}

const INKS = { content: colors.ink, num: colors.bad };

/** A `newTaskItem`, whose description has its numbers picked out. */
export const NewTaskRow = ({ todo, waiting, inks = INKS, children, ...props }: NewTaskRowProps) => (
  <TaskGround button={at => <StateFaces todo={todo} waiting={waiting} dark={props.dark} at={at} />} {...props}>
    <NewTaskItem taskDesc="info" progressData="progressBar/label" awardLayout="awards" RichTextColorConfig={inks} />
    {children}
  </TaskGround>
);
