import { Icon, Outlined, RIGHT, Row, type SpriteProps, Text } from '@game/assets/theme';
import { TurningLight } from '@game/assets/widgets/parts/motion';
import { CreditLadderPage } from '@game/client/handle/layerScript/Activity/kit/CreditLadderPage';
import { call, type NodeProps } from '@game/engine';

const CELL_SIDE = 84;
const LEVEL_SIZE = [108, 346] as const;

/** The bindings of a `CreditLadderPage` that a `LadderTrack` has the nodes for. */
export const LADDER_NODES = { itemList: 'levels', stageNode: 'milestone' };

const Reward = (props: NodeProps) => (
  <sprite spriteFrame="theme/cell" size={[CELL_SIDE, CELL_SIDE]} {...props}>
    <node name="selectEffect">
      <TurningLight size={[CELL_SIDE + 26, CELL_SIDE + 26]} color="#ffb400" />
      <sprite spriteFrame="theme/dot" at={[34, 34]} />
    </node>
    <Icon side={64} at={[0, 4]} />
    <Outlined name="countLabel" fontSize={20} outline="#5a2b00" anchor={RIGHT} size={[74, 26]} at={[37, -27]} />
    <Icon name="lock" picture="theme/lock" side={26} at={[-28, 28]} />
    <button name="collectButton" size={[CELL_SIDE, CELL_SIDE]} dips={false}>
      <node name="collectMark">
        <sprite spriteFrame="theme/round" color="#6b3d14" opacity={105} size={[CELL_SIDE, CELL_SIDE]} />
        <Icon picture="theme/tick" side={48} />
      </node>
    </button>
  </sprite>
);

const Level = ({ look, ...props }: SpriteProps & { look?: 'chosen' }) => (
  <Row name="level" look={look} size={LEVEL_SIZE} {...props}>
    <Text name="levelLabel" fontSize={26} at={[0, 148]} />
    <Reward name="freeNode" at={[0, 80]} />
    <sprite spriteFrame="theme/round" color="#ffb400" opacity={90} size={[98, 194]} at={[0, -68]} />
    <Reward name="paidNode_1" at={[0, -22]} />
    <Reward name="paidNode_2" at={[0, -114]} />
  </Row>
);

/** The "levels" side by side, and at their right end the "milestone". The free line lies at y 80, the paid around -68. */
export const LadderTrack = ({ width, ...props }: NodeProps & { width: number }) => (
  <node name="track" {...props}>
    <list
      name="levels"
      direction="horizontal"
      size={[width - LEVEL_SIZE[0] - 10, LEVEL_SIZE[1]]}
      at={[-LEVEL_SIZE[0] / 2 - 5, 0]}
      gap={6}
      row={<Level />}
      render={call(CreditLadderPage<unknown>, 'renderEvent')}
    />
    <Level name="milestone" look="chosen" at={[(width - LEVEL_SIZE[0]) / 2, 0]} />
  </node>
);
