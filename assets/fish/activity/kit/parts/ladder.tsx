/*
 * Builds a reward ladder and the purchase offer that goes with it. `LadderTrack` gives the list
 * one `Level` as its row and sets a second `Level` apart as the milestone, so both hold the same
 * node names and one way of filling them fits both. `CardOffer` is a fixed overlay whose buttons
 * have names but no handlers here. It passes no `onClose` to its `EventPanel`, which then draws no
 * close button, and places "closeBtn" at [338, 239], just where the panel's own would be.
 */
import {
  CloseButton,
  colors,
  Dim,
  Icon,
  Outlined,
  Padlock,
  Rays,
  RIGHT,
  Row,
  type SpriteProps,
  Text,
  TextButton,
} from '@game/assets/theme';
import { TurningLight } from '@game/assets/widgets/parts/motion';
import { CreditLadderPage } from '@game/client/handle/layerScript/Activity/kit/CreditLadderPage';
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { call, type Children, type HandlerCall, type NodeProps } from '@game/engine';
import { EventPanel, type Looks } from './frames';

/**
 * The light, the lock, the veil and the button in `Reward` are sized from this, but the offsets in
 * `Reward` and `Level` are plain numbers that must be changed along with it.
 */
const CELL_SIDE = 84;
/**
 * `LadderTrack` takes this width and a gap of 10 from the list. At a width of 700 the list is 582
 * wide, from -350 to 232, and the milestone stands from 242 to 350.
 */
const LEVEL_SIZE = [108, 346] as const;

/** The bindings of a `CreditLadderPage` that a `LadderTrack` has the nodes for. */
export const LADDER_NODES = { itemList: 'levels', stageNode: 'milestone' };

/**
 * The button comes last and is as large as the cell, so the veil and tick inside it cover the
 * picture and the count.
 */
const Reward = (props: NodeProps) => (
  <sprite spriteFrame="theme/cell" size={[CELL_SIDE, CELL_SIDE]} {...props}>
    <node name="selectEffect">
      <TurningLight size={[CELL_SIDE + 26, CELL_SIDE + 26]} color="#ffb400" />
      <sprite spriteFrame="theme/dot" at={[34, 34]} />
    </node>
    <Icon side={64} at={[0, 4]} />
    <Outlined name="countLabel" fontSize={20} outline="#5a2b00" anchor={RIGHT} size={[74, 26]} at={[37, -27]} />
    <Padlock on={CELL_SIDE} />
    <button name="collectButton" size={[CELL_SIDE, CELL_SIDE]} dips={false}>
      <node name="collectMark">
        <sprite spriteFrame="theme/round" color="#6b3d14" opacity={105} size={[CELL_SIDE, CELL_SIDE]} />
        <Icon picture="theme/tick" side={48} />
      </node>
    </button>
  </sprite>
);

/**
 * The paid cells are 92 apart and 84 high, so together they reach from -156 to 20. The golden
 * ground behind them, 194 high around -68, leaves 9 above and below.
 */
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
export const LadderTrack = ({
  width,
  render = call(CreditLadderPage<unknown>, 'renderEvent'),
  ...props
}: NodeProps & { width: number; render?: HandlerCall }) => (
  <node name="track" {...props}>
    <list
      name="levels"
      direction="horizontal"
      size={[width - LEVEL_SIZE[0] - 10, LEVEL_SIZE[1]]}
      at={[-LEVEL_SIZE[0] / 2 - 5, 0]}
      gap={6}
      row={<Level />}
      render={render}
    />
    <Level name="milestone" look="chosen" at={[(width - LEVEL_SIZE[0]) / 2, 0]} />
  </node>
);

/** The offer of the card that opens the paid rewards. Its child is the "rewardLayout", in the middle at [110, 24]. */
export const CardOffer = ({ look, children }: Looks & { children: Children }) => (
  <node name="upgradeTip">
    <Dim />
    <EventPanel look={look} title="豪华版积分卡" size={[700, 470]} at={[0, 18]} />
    <Rays size={[270, 270]} color="#ffc21a" at={[-200, 50]} />
    <Icon picture={SPECIALSHOPICONPATH.haohuajifen} side={170} at={[-200, 50]} />
    <layout name="creditLayout" gap={6} at={[110, 148]}>
      <Text text="购买立即获得" fontSize={26} />
      <Text name="creditLabel" fontSize={28} color={colors.bad} />
    </layout>
    <Text text="并解锁全部豪华奖励，包括" fontSize={26} at={[110, 106]} />
    {children}
    <layout name="priceLayout" gap={6} at={[110, -60]}>
      <Text text="仅需" fontSize={26} />
      <Text name="priceLabel" fontSize={30} color={colors.bad} />
    </layout>
    <TextButton name="cancelBtn" text="取消" tone="blue" at={[-110, -142]} />
    <TextButton name="confirmBtn" text="购买" at={[110, -142]} />
    <CloseButton name="closeBtn" at={[338, 239]} />
  </node>
);
