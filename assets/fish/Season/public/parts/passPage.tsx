/*
 * Builds the page of the season's pass: a head with level, progress and buttons, a track of levels
 * with three award lines on the left, and the tasks on the right. `SeasonZhanLing` on the root
 * fills the track through `listCall` and handles the purchases and claims. The tasks have their
 * own `SeasonPassTasks` on the "task" node, so the two halves are driven separately. Headings and
 * cells take their x from the same `COLUMNS`, which keeps each heading over its line.
 */
import {
  Bar,
  colors,
  Glow,
  Icon,
  Outlined,
  Padlock,
  RedDot,
  Row,
  Text,
  TextButton,
  type ToneName,
} from '@game/assets/theme';
import { PAGE_SIZE } from '@game/assets/fish/activity/kit/parts/frames';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { SeasonLevelRow } from '@game/client/handle/Season/season_1/SeasonLevelRow';
import { SeasonPassTasks } from '@game/client/handle/Season/season_1/SeasonPassTasks';
import { PassChoice, SeasonZhanLing } from '@game/client/handle/Season/season_1/SeasonZhanLing';
import { call, type Children, type NodeProps, type Pair } from '@game/engine';
import { look } from './look';
import { PASS_TASK_NODES, PassTaskList } from './PassTaskList';

/**
 * The side of an award. Cells, marks and padlocks are all sized from it, and awards in a cell are
 * 6 apart, so one step is 68.
 */
const SIDE = 62;
const TRACK_WIDTH = 396;
/**
 * Puts the left edge of the track 8 inside the page's, whatever the page's width. The head is 16
 * narrower than the page and so starts at the same x.
 */
const TRACK_X = (TRACK_WIDTH - PAGE_SIZE[0]) / 2 + 8;
/**
 * With the list's gap of 4 a level takes 78, so about three and a half fit into the list's height
 * of 280.
 */
const ROW_HEIGHT = 74;
/** From the middle of the track. The VIP line has room for two awards. */
const COLUMNS = { free: -84, elite: -8, vip: 104 };

/** A mark over each award of a cell. */
const Mark = ({
  name,
  slots,
  children,
}: {
  /**
   * One of the state names under "state". The node starts hidden, and showing it shows the marks
   * on all its slots together.
   */
  name: string;
  slots: readonly number[];
  /**
   * Draws the mark for one slot, given the slot's x from the middle of the cell.
   */
  children: (x: number) => Children;
}) => (
  <node name={name} active={false}>
    {slots.map(children)}
  </node>
);

/**
 * The disc is partly transparent, so the award can still be seen under the sign.
 */
const Veiled = ({ x, sign }: { x: number; sign: string }) => (
  <node at={[x, 0]}>
    <sprite spriteFrame="theme/round" color="#6b3d14" opacity={105} size={[SIDE, SIDE]} />
    <Icon picture={sign} side={30} />
  </node>
);

/**
 * Reaches 7 beyond the award on each side. The props come last, so a caller can set the place and
 * opacity, and would also override the size.
 */
const Shining = (props: NodeProps) => (
  <sprite spriteFrame="widgets/highlight" size={[SIDE + 14, SIDE + 14]} {...props} />
);

/** A line's cell on a level, with the marks of its state. A claimable one claims all. */
function TierCell({ name, x, count }: { name: string; x: number; count: number }) {
  // There are two slots for either count, so each mark has two children in the same order. A
  // single award has its slot at 0 and the next one step to the right, at 68; two awards lie at
  // -34 and 34. The award row is anchored at its left edge, hence its start half a side before the
  // first slot: -31 for one award, -65 for two.
  const slots = count === 1 ? [0, SIDE + 6] : [-(SIDE + 6) / 2, (SIDE + 6) / 2];
  return (
    <button
      name={name}
      size={[count * (SIDE + 6), SIDE]}
      at={[x, 0]}
      autoGrey={false}
      onClick={call(SeasonZhanLing, 'clickOneKeyGetAwardCb')}
    >
      <AwardRow count={count} side={SIDE} gap={6} anchor={[0, 0.5]} at={[slots[0] - SIDE / 2, 0]} />
      <node name="state">
        <Mark name="line2" slots={slots}>
          {slot => <Shining at={[slot, 0]} />}
        </Mark>
        <Mark name="already_get" slots={slots}>
          {slot => <Veiled x={slot} sign="theme/tick" />}
        </Mark>
        <Mark name="get_lock" slots={slots}>
          {slot => (
            <node at={[slot, 0]}>
              <Shining opacity={150} />
              <Padlock on={SIDE} />
            </node>
          )}
        </Mark>
        <node name="unLv" at={[slots[0], 0]} active={false}>
          <Padlock on={SIDE} />
        </node>
      </node>
    </button>
  );
}

/**
 * "current" comes before the plate and the cells, so it lies behind them. It is 8 larger than the
 * row, and the list is made 8 wider than the track to leave room for it. The cells run from -118
 * to -50, -42 to 26 and 36 to 172, clear of the plate, which ends at -125.
 */
const LevelRow = () => (
  <Row name="level" size={[TRACK_WIDTH, ROW_HEIGHT]}>
    <SeasonLevelRow />
    <sprite name="current" spriteFrame="theme/chosen" size={[TRACK_WIDTH + 8, ROW_HEIGHT + 8]} active={false} />
    <sprite spriteFrame="theme/button-navy" size={[66, 40]} at={[-158, 0]}>
      <Outlined name="lv" fontSize={22} size={[60, 30]} at={[0, 2]} />
    </sprite>
    <TierCell name="free" x={COLUMNS.free} count={1} />
    <TierCell name="elite" x={COLUMNS.elite} count={1} />
    <TierCell name="vip" x={COLUMNS.vip} count={2} />
  </Row>
);

interface Heading {
  text: string;
  tone: ToneName;
  x: number;
  width: number;
  /** The name of the lock on a line that is bought. */
  lock?: 'jyLock' | 'dcLock';
}

/**
 * `lock` decides two things at once: without it the heading has neither a lock icon nor a handler,
 * as on the free line.
 */
const LineHeading = ({ text, tone, x, width, lock }: Heading) => (
  <TextButton
    tone={tone}
    text={text}
    size={[width, 40]}
    at={[x, 0]}
    onClick={lock && call(SeasonZhanLing, 'clickZhanLingIconCb')}
  >
    {lock && <Icon name={lock} picture="theme/lock" side={26} at={[4 - width / 2, 12]} />}
  </TextButton>
);

/**
 * Both head buttons call the same method, and `choice` is what tells it which one was tapped.
 */
const headButton = (text: string, x: number, choice: string) => (
  <TextButton
    tone="gold"
    text={text}
    size={[112, 44]}
    at={[x, 1]}
    onClick={call(SeasonZhanLing, 'clickBuyLvCb', choice)}
  />
);

const HEAD: Pair = [PAGE_SIZE[0] - 16, 62];

/** The season's pass, as a tab of the centre and as a view of its own. */
export const passPage = (
  <node name="zhanLing">
    <SeasonZhanLing viewList="levels" oneKeyRP="claimAll/rp" rpList={['rpAwards', 'rpTasks']} />
    <node name="view">
      <sprite name="head" spriteFrame={`${look}/look/band`} size={HEAD} at={[0, 203]}>
        <sprite spriteFrame="theme/disc-gold" size={[56, 56]} at={[-338, 0]} />
        <Text name="cur_lv" fontSize={26} size={[48, 34]} at={[-338, 3]} />
        <Bar name="taskProgress" dark tone="gold" text="" size={[190, 26]} at={[-206, 2]} />
        <Outlined name="expText" fontSize={20} at={[-206, 2]} />
        <Outlined name="next_lv" fontSize={26} size={[48, 34]} at={[-84, 2]} />
        {headButton('购买等级', 8, PassChoice.levels)}
        {headButton('战令任务', 128, PassChoice.tasks)}
        <TextButton
          name="claimAll"
          text="一键领取"
          size={[136, 46]}
          at={[296, 1]}
          onClick={call(SeasonZhanLing, 'clickOneKeyGetAwardCb')}
        >
          <RedDot name="rp" at={[62, 20]} active={false} />
        </TextButton>
        <RedDot name="rpAwards" at={[-314, 22]} active={false} />
        <RedDot name="rpTasks" at={[180, 22]} active={false} />
      </sprite>
      <node name="headings" at={[TRACK_X, 146]}>
        <LineHeading text="普通" tone="blue" x={COLUMNS.free} width={72} />
        <LineHeading text="精英" tone="gold" x={COLUMNS.elite} width={72} lock="jyLock" />
        <LineHeading text="至尊" tone="purple" x={COLUMNS.vip} width={136} lock="dcLock" />
      </node>
      <Row look="chosen" size={[TRACK_WIDTH, 78]} at={[TRACK_X, -199]}>
        <Glow size={[TRACK_WIDTH, 110]} opacity={120} />
        <layout name="preview" gap={16}>
          <Text name="text" fontSize={20} color={colors.bad} />
          <AwardRow count={4} side={SIDE} gap={8} />
        </layout>
      </Row>
    </node>
    <list
      name="levels"
      size={[TRACK_WIDTH + 8, 280]}
      at={[TRACK_X, -18]}
      gap={4}
      row={<LevelRow />}
      render={call(SeasonZhanLing, 'listCall')}
    />
    <node name="task" at={[204, -35]}>
      <SeasonPassTasks {...PASS_TASK_NODES} />
      <PassTaskList size={[336, 402]} />
    </node>
  </node>
);
