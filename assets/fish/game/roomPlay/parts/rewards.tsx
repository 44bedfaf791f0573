/*
 * Holds the reward pieces that the room plays share: the daily gift button, reward cells and rows,
 * and a task row. The gift button and the task row carry their own handler components, which find
 * the parts by node name. Reward rows come with a fixed number of inactive cells to be filled
 * later, while the task row hands over one cell as a template.
 */
import { Badge, Bar, Icon, LEFT, Outlined, Rays, RIGHT, Row, type SpriteProps, Text } from '@game/assets/theme';
import { ClaimButton } from '@game/assets/widgets/parts/taskRows';
import type { RoomPlayType } from '@game/client/handle/Game/roomPlay/RoomPlayConfig';
import { surpriseGift as SurpriseGift } from '@game/client/handle/Game/roomPlay/surpriseGift';
import { TaskItem } from '@game/client/handle/Game/roomPlay/TaskItem';
import { range } from '@game/common/range';
import { Animation, call, type Clip, type NodeProps, type TagProps } from '@game/engine';

/**
 * Both lists begin and end on the resting pose, angle 0 and scale 1, so the loop restarts without
 * a jump. The repeated values at the end are the pause between two wiggles.
 */
const WIGGLE: Clip = {
  name: 'wiggle',
  seconds: 2,
  loop: true,
  nodes: { icon: { angle: [0, 9, -9, 6, 0, 0, 0, 0, 0], scale: [1, 1.1, 1.1, 1, 1, 1, 1, 1, 1] } },
};

/** The button "surpriseGift" of a cannon room's play, hidden until its view shows it. */
export const GiftButton = ({ play, ...props }: NodeProps & { play: RoomPlayType }) => (
  <button
    name="surpriseGift"
    size={[88, 92]}
    active={false}
    onClick={call(SurpriseGift, 'clickSurpriCb', String(play))}
    {...props}
  >
    <SurpriseGift />
    <Animation clips={[WIGGLE]} playOnLoad />
    <Rays size={[130, 130]} at={[0, 8]} />
    <Icon picture="fish/game/roomPlay/res/gift" side={70} at={[0, 10]} />
    <Outlined text="每日惊喜" fontSize={20} at={[0, -32]} />
    <Badge name="plaint" text="!" at={[32, 38]} />
  </button>
);

/** A cell with "icon" and "count". */
export const RewardCell = ({ side = 56, children, ...props }: SpriteProps & { side?: number }) => (
  <sprite name="reward" spriteFrame="theme/cell" size={[side, side]} {...props}>
    <Icon side={side * 0.76} at={[0, side * 0.06]} />
    <Outlined
      name="count"
      fontSize={18}
      outline="#5a2b00"
      size={[side - 4, 22]}
      anchor={[1, 0]}
      at={[side / 2 - 3, -side / 2]}
    />
    {children}
  </sprite>
);

/** Hidden cells for `Utils.setRewardItem`. */
export const RewardRow = ({ cells, side, ...props }: TagProps<'layout'> & { cells: number; side?: number }) => (
  <layout name="rankRewardLayout" gap={6} {...props}>
    {range(1, cells).map(() => (
      <RewardCell side={side} active={false} />
    ))}
  </layout>
);

/** A `TaskItem`. */
export function PlayTaskRow({ width = 682, ...props }: SpriteProps & { width?: number }) {
  // The inner edges, 18 in from the row's sides: a width of 682 gives -323 and 323.
  const [left, right] = [18 - width / 2, width / 2 - 18];
  // The strings given to TaskItem are node names, so rename a node and its string together. At a
  // width of 682 the info text gets 302 and runs from -329 to -27, and the awards grow leftwards
  // from 185 to stay clear of the claim button at 260. The width must be well above 380, or
  // nothing is left for the info text.
  return (
    <Row name="task" size={[width, 96]} {...props}>
      <TaskItem
        content="awards"
        itemPrefab={<RewardCell side={68} />}
        taskStateBtn="claimBtn"
        progressLabel="progressBar/label"
        infoLabel="info"
      />
      <Text name="info" anchor={LEFT} at={[left - 6, 18]} size={[width - 380, 32]} />
      <Bar text="" at={[left + 115, -22]} />
      <layout name="awards" gap={8} anchor={RIGHT} at={[right - 138, 0]} />
      <ClaimButton at={[right - 63, 0]} />
    </Row>
  );
}
