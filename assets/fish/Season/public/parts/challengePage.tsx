/*
 * Builds the page of the season's challenges, with one view each for the day, the week and the
 * season under a common row of tabs. A single `SeasonChallenge` on the root drives all three: it
 * finds its nodes by the names and paths given to it, fills each list through that list's own
 * render call, and receives the taps. The day's view starts visible and the other two hidden. The
 * season's view has two levels, a grid of groups and a hidden "group" node with the challenges of
 * one of them.
 */
import { Bar, colors, Icon, LEFT, Outlined, RedDot, Rich, Row, Text, TextButton } from '@game/assets/theme';
import { BELOW_HEAD } from '@game/assets/fish/activity/kit/parts/frames';
import { AwardCell, AwardRow } from '@game/assets/widgets/parts/awards';
import { TurningLight } from '@game/assets/widgets/parts/motion';
import { TabList } from '@game/assets/widgets/parts/tabs';
import { SeasonChallenge } from '@game/client/handle/Season/season_1/SeasonChallenge';
import { SeasonTaskRow } from '@game/client/handle/Season/season_1/SeasonTaskRow';
import { call, type Children, type NodeProps, type Pair, type TagProps } from '@game/engine';
import { look } from './look';
import { CLAIM_FACES, ExpBadge, FaceButton, TASK_ROW_NODES } from './taskFaces';
import { weekMarks } from './WeekLockOffer';

/**
 * The room below the page's tabs, which each view fills. In the week's view it is shared out from
 * the top: the week tabs end 43 below the edge, the header lies from 50 to 130 below it, and the
 * list starts at 138 and runs to the bottom. A change in the height of one part has to be carried
 * on to those under it.
 */
const [WIDTH, HEIGHT] = BELOW_HEAD.size;
const ROW = { width: WIDTH - 6, height: 88 };
/**
 * The ends of a row as seen from its middle. Contents are placed from them, so they keep their
 * distance from the edges when the page's width changes.
 */
const [LEFT_END, RIGHT_END] = [-ROW.width / 2, ROW.width / 2];
/**
 * Sets how many red dots are bound, from "weeks/tab0/rp" to "weeks/tab5/rp". It has to agree with
 * the number of texts given to the "weeks" tabs, because each path needs a tab that exists.
 */
const MOST_WEEKS = 6;
/**
 * The position in this list is the group's identity: it picks the picture, forms the node name and
 * is sent as text with the tap. The grid puts 0 and 1 on top and 2 and 3 below, with even ones on
 * the left, so index 2 lies at -126, -98. The names "group0" to "group3" are used again under
 * "view_info", where the groups share one place and take no taps, so a search for one has to start
 * from the right parent.
 */
const GROUPS = ['捕鱼达人', '百战之师', '名将克星', '富甲一方'];

/**
 * The row of both the day's and the week's list. "actions" and "state" have the same middle and
 * both start hidden, since they are alternatives: either the two buttons to go to the task or
 * finish it at once, or the one button with the claim faces. The name and progress sit in a
 * layout, so the progress follows a name of any length.
 */
const TaskRow = () => (
  <Row name="challenge" size={[ROW.width, ROW.height]}>
    <SeasonTaskRow {...TASK_ROW_NODES} awards="awards" goto="actions" />
    <ExpBadge at={[LEFT_END + 42, 0]} />
    <layout type="row" gap={20} anchor={LEFT} at={[LEFT_END + 84, 18]}>
      <Text name="task_name" fontSize={24} />
      <Text name="task_progress" fontSize={20} color={colors.good} />
    </layout>
    <Text
      name="task_desc"
      fontSize={20}
      color={colors.faded}
      anchor={LEFT}
      size={[310, 28]}
      at={[LEFT_END + 84, -18]}
    />
    <AwardRow count={2} side={66} at={[112, 0]} />
    <node name="actions" at={[RIGHT_END - 90, 0]} active={false}>
      <TextButton
        name="goto"
        tone="gold"
        text="前往"
        size={[80, 46]}
        at={[-42, 0]}
        onClick={call(SeasonChallenge, 'clickGoToCb')}
      />
      <TextButton
        name="finish"
        tone="blue"
        text="速成"
        size={[80, 46]}
        at={[42, 0]}
        onClick={call(SeasonChallenge, 'clickQuickFinishCb')}
      />
    </node>
    <FaceButton
      name="state"
      faces={CLAIM_FACES}
      size={[130, 50]}
      at={[RIGHT_END - 90, 0]}
      active={false}
      onClick={call(SeasonChallenge, 'clickTaskCb')}
    />
  </Row>
);

/**
 * Unlike `TaskRow`, it carries no `SeasonTaskRow`. The marks around the award start hidden, and
 * the "get" button comes after the cell so that it lies over it and takes the tap. At width 494
 * the description's box ends at 117 and the turning light begins at 133, so little room is left
 * between them.
 */
const SeasonRow = ({ width }: { width: number }) => (
  <Row name="seasonChallenge" size={[width, 92]}>
    <Text name="task_name" fontSize={24} anchor={LEFT} at={[20 - width / 2, 20]} />
    <Rich name="task_desc" fontSize={21} anchor={LEFT} size={[width - 150, 30]} at={[20 - width / 2, -18]} />
    <node name="awards" at={[width / 2 - 62, 0]}>
      <sprite name="getBg" spriteFrame="widgets/highlight" size={[92, 92]} active={false} />
      <TurningLight name="LightAnimation" size={[104, 104]} color="#ffb400" active={false} />
      <AwardCell side={72} />
      <button name="get" size={[84, 84]} active={false} onClick={call(SeasonChallenge, 'clickTaskCb')}>
        <RedDot at={[34, 32]} />
      </button>
      <Icon name="ywc" picture="theme/tick" side={48} active={false} />
    </node>
  </Row>
);

/** What a group of the season's challenges shows of itself: "rp" and "finish_progress". */
const Group = ({
  text,
  index,
  children,
  ...props
}: TagProps<'button'> & { text: string; index: number; children?: Children }) => (
  <button name={`group${index}`} size={[200, 180]} {...props}>
    <sprite spriteFrame={`${look}/look/frame`} size={[246, 226]} />
    <Icon picture={`fish/Season/public/group${index}`} side={96} at={[0, 28]} />
    <Outlined text={text} fontSize={26} at={[0, -32]} />
    <Outlined name="finish_progress" fontSize={22} color={colors.gold} at={[0, -60]} />
    <RedDot name="rp" at={[88, 78]} active={false} />
    {children}
  </button>
);

/**
 * The week's number is a text of its own between two fixed ones, so only the number has to be set,
 * and the layout closes up around it. The bar is 300 wide and centred 172 from the left end, which
 * makes it start at 22, level with the line above. The name "weekHeader" is part of the path bound
 * as `weekAwards`, which tells this "awards" node from those in the rows.
 */
const WeekHeader = (props: NodeProps) => (
  <Row name="weekHeader" look="chosen" size={[ROW.width, 80]} {...props}>
    <layout type="row" gap={6} anchor={LEFT} at={[LEFT_END + 22, 16]}>
      <Text text="第" fontSize={24} />
      <Text name="weekIndex" fontSize={26} color={colors.bad} />
      <Text text="周挑战进度" fontSize={24} />
      <Text name="task_progress_title" fontSize={22} color={colors.good} />
    </layout>
    <Bar name="taskProgressBar" text="" size={[300, 22]} at={[LEFT_END + 172, -18]} />
    <layout type="row" gap={6} at={[60, -16]}>
      <Text text="剩余" fontSize={20} color={colors.faded} />
      <Text name="week_left_time" fontSize={20} color={colors.bad} />
    </layout>
    <Text text="完成全部挑战可得" fontSize={20} color={colors.faded} at={[190, 0]} />
    <node name="awards" at={[RIGHT_END - 60, 0]}>
      <TurningLight name="LightAnimation" size={[100, 100]} color="#ffb400" active={false} />
      <AwardCell side={68} />
      <button name="getBtn" size={[84, 84]} active={false} onClick={call(SeasonChallenge, 'clickWeekTaskAwardCb')}>
        <sprite spriteFrame="widgets/highlight" size={[88, 88]} />
        <RedDot at={[34, 32]} />
      </button>
      <Icon name="ylq" picture="theme/tick" side={46} active={false} />
    </node>
  </Row>
);

/**
 * Used for the tabs and for the marks over them, so that the "mask" button covers the whole tab
 * and catches its taps while it is shown. For this size the padlock lies at 44, 13 and the red dot
 * at 50, 15 from the tab's middle.
 */
const WEEK_SIZE: Pair = [112, 42];

/** The season's challenges, as a tab of the centre and as a view of its own. */
export const challengePage = (
  <node name="challenge">
    <SeasonChallenge
      tagList="types"
      viewNode={['day', 'week', 'season']}
      rpList={['types/tab0/rp', 'types/tab1/rp', 'types/tab2/rp']}
      dayViewList="dayList"
      weekViewList="weekList"
      weekLayout="weeks"
      weekRedPointNodeArray={Array.from({ length: MOST_WEEKS }, (_, index) => `weeks/tab${index}/rp`)}
      weekProgerss="task_progress_title"
      weekLeftTime="week_left_time"
      weekAwards="weekHeader/awards"
      seasonChallengeOptionViewNode="groups"
      currenChallengeOptionNode="group"
      seasonChallengeViewList="seasonList"
    />
    <TabList
      name="types"
      kind="top"
      texts={['每日挑战', '每周挑战', '赛季挑战']}
      tabSize={[220, 54]}
      at={[-230, 208]}
      extra={() => <RedDot name="rp" at={[98, 18]} active={false} />}
    />
    <node name="day" {...BELOW_HEAD}>
      <list
        name="dayList"
        size={BELOW_HEAD.size}
        gap={5}
        row={<TaskRow />}
        render={call(SeasonChallenge, 'listCallDay')}
      />
    </node>
    <node name="week" {...BELOW_HEAD} active={false}>
      <TabList
        name="weeks"
        kind="top"
        texts={['第一周', '第二周', '第三周', '第四周', '第五周', '第六周']}
        tabSize={WEEK_SIZE}
        at={[LEFT_END + 58, HEIGHT / 2 - 22]}
        extra={weekMarks(WEEK_SIZE, week => call(SeasonChallenge, 'clickWeekOptionCb', week))}
      />
      <WeekHeader at={[0, HEIGHT / 2 - 90]} />
      <list
        name="weekList"
        size={[WIDTH, HEIGHT - 138]}
        at={[0, -69]}
        gap={5}
        row={<TaskRow />}
        render={call(SeasonChallenge, 'listCallWeek')}
      />
    </node>
    <node name="season" {...BELOW_HEAD} active={false}>
      <node name="groups">
        {GROUPS.map((text, index) => (
          <Group
            text={text}
            index={index}
            at={[index % 2 ? 126 : -126, index < 2 ? 98 : -98]}
            onClick={call(SeasonChallenge, 'clickSeasonChallengeOptionCb', String(index))}
          />
        ))}
      </node>
      <node name="group" active={false}>
        <node name="view_info" at={[-256, 60]}>
          {GROUPS.map((text, index) => (
            <Group text={text} index={index} interactable={false} autoGrey={false} />
          ))}
        </node>
        <list
          name="seasonList"
          size={[500, HEIGHT]}
          at={[114, 0]}
          gap={6}
          row={<SeasonRow width={494} />}
          render={call(SeasonChallenge, 'listCallSeason')}
        />
      </node>
    </node>
  </node>
);
