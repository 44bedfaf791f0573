/*
 * Lays out the season's tasks as two screens side by side behind one mask. The first offers three
 * large choices, and the second holds the daily, weekly and season lists with tabs for moving
 * between them. The clips viewShow and viewHide slide the screens, and SeasonTaskV2 fills the
 * lists, red dots and weekly rewards by the names it is given. The three kinds keep one order
 * throughout: choices, tabs, red dot paths and pages.
 */
import { Bar, colors, Icon, Outlined, RedDot, Row, Text } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { TurningLight } from '@game/assets/widgets/parts/motion';
import { TabList } from '@game/assets/widgets/parts/tabs';
import { NewTaskRow } from '@game/assets/widgets/parts/taskRows';
import { SeasonTaskV2 } from '@game/client/handle/Season/season_1007/SeasonTaskV2';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { Animation, call, type Clip, ease, type MethodName, type Pair } from '@game/engine';
import { weekMarks } from '../../public/parts/WeekLockOffer';
import { SkyPanel } from '../parts/SkyPanel';
import { look, res } from '../parts/look';

const WIDTH = 820;
const FINAL_AWARDS = 3;
/**
 * Used for both the large choices and the tabs, so index 0 is the daily kind in each, matching
 * dayPage in viewNode.
 */
const CHOICES = ['每日任务', '每周任务', '赛季任务'];
const CHOICE: Pair = [250, 330];
const WEEK_SIZE: Pair = [98, 44];
/**
 * How far a screen moves to be out of sight. The window is 850 wide, so its edges are at 425; the
 * lists are 826 wide and, at x = 900, start at 487. A value much smaller would leave part of a
 * screen in view.
 */
const AWAY = -900;

/** The choice gives way to the lists, and comes back. */
const slide = (name: string, to: 'lists' | 'choices'): Clip => {
  // Both screens keep a distance of 900 throughout the slide. Towards the lists, the choices go
  // from 0 to -900 while the lists go from 900 to 0; the way back swaps the ends. The lists node
  // is placed at -AWAY, so viewShow starts without a jump.
  const [from, end] = to === 'lists' ? [0, AWAY] : [AWAY, 0];
  return {
    name,
    seconds: 0.3,
    nodes: {
      choices: {
        x: [
          [0, from],
          [0.3, end, ease.quadOut],
        ],
      },
      lists: {
        x: [
          [0, from - AWAY],
          [0.3, end - AWAY, ease.quadOut],
        ],
      },
    },
  };
};

/**
 * The three task lists differ in name, height, place and render method alone; rows and width are
 * shared. The list is 6 wider than its rows, which still fits the 850 window.
 */
const TaskList = ({
  name,
  height,
  y = 0,
  render,
}: {
  name: string;
  height: number;
  y?: number;
  /**
   * Limits the value to method names of SeasonTaskV2, so a misspelt one fails at type checking.
   */
  render: MethodName<SeasonTaskV2>;
}) => (
  <list
    name={name}
    size={[WIDTH + 6, height]}
    at={[0, y]}
    gap={5}
    row={<SeasonTaskRow />}
    render={call(SeasonTaskV2, render)}
  />
);

/**
 * TaskList refers to this before it is defined, which works because TaskList runs only once the
 * tree below is built.
 */
const SeasonTaskRow = () => <NewTaskRow width={WIDTH} awards={3} />;

/**
 * The button covers the whole 76 square, more than the 66 wide cell, so the rim can be pressed
 * too. The turning light and the tick both start hidden.
 */
const FinalAward = () => (
  <node name="final" size={[76, 76]}>
    <TurningLight name="LightAnimation" size={[96, 96]} color="#ffb400" active={false} />
    <AwardCell side={66} />
    <button name="getBtn" size={[76, 76]} onClick={call(SeasonTaskV2, 'clickWeekTaskAwardCb')} />
    <Icon name="ylq" picture="theme/tick" side={44} active={false} />
  </node>
);

/**
 * Only dayPage starts active among the pages, which fits the first tab. The weekly list is shorter
 * to leave room for the week tabs and progress: at height 318 and y = -44 it runs from 115 to
 * -203, and so ends almost level with the 408 high lists at -204. The red dot paths rely on
 * TabList naming its tabs tab0, tab1 and tab2. Each week tab passes its own week to
 * clickWeekOptionCb through weekMarks.
 */
export default (
  <node name="season1007_Challenge">
    <SeasonTaskV2
      dayTaskList="dayTasks"
      weekTaskList="weekTasks"
      seasonTaskList="seasonTasks"
      viewNode={['dayPage', 'weekPage', 'seasonPage']}
      rpList={[0, 1, 2].map(tab => `options/tab${tab}/rp`)}
      optionNode="options"
      selectNode="choices"
      weekLayout="weeks"
      weekProgress="taskProgressBar"
      weekProgressTitle="taskProgressBar/label"
      weekAwards="finals"
    />
    <SkyPanel title="赛季任务" onClose={call(SeasonTaskV2, 'clickCloseCb')} onRule={call(SeasonTaskV2, 'clickRule')}>
      <mask name="window" size={[850, 484]}>
        <node name="screens">
          <Animation clips={[slide('viewShow', 'lists'), slide('viewHide', 'choices')]} />
          <layout name="choices" gap={22}>
            <TagList />
            {CHOICES.map((text, index) => (
              <button name={`choice${index}`} size={CHOICE} autoGrey={false} onClick={call(TagList, 'clickTag')}>
                <sprite spriteFrame={`${look}/look/frame`} size={[CHOICE[0] + 34, CHOICE[1] + 34]} />
                <sprite spriteFrame={`${res}/choice${index}`} at={[0, 34]} />
                <Outlined text={text} fontSize={34} color="#fff3b0" at={[0, -120]} />
                <RedDot name="rp" at={[112, 150]} active={false} />
              </button>
            ))}
          </layout>
          <node name="lists" at={[-AWAY, 0]}>
            <TabList
              name="options"
              kind="top"
              texts={CHOICES}
              tabSize={[180, 52]}
              at={[-206, 208]}
              extra={() => <RedDot name="rp" at={[80, 18]} active={false} />}
            />
            <button name="hide" size={[92, 56]} at={[-364, 208]} onClick={call(SeasonTaskV2, 'clickHideTaskViewCb')}>
              <Icon picture="theme/left" side={52} />
            </button>
            <Text
              name="taskTips"
              text="每日0点重置"
              fontSize={20}
              color={colors.faded}
              at={[342, 208]}
              active={false}
            />
            <node name="dayPage" at={[0, -34]}>
              <TaskList name="dayTasks" height={408} render="listCallDay" />
            </node>
            <node name="weekPage" at={[0, -34]} active={false}>
              <TabList
                name="weeks"
                kind="top"
                texts={['第一周', '第二周', '第三周', '第四周']}
                tabSize={WEEK_SIZE}
                at={[-356, 168]}
                extra={weekMarks(WEEK_SIZE, week => call(SeasonTaskV2, 'clickWeekOptionCb', week))}
              />
              <Row name="weekProInfo" look="chosen" size={[380, 84]} at={[222, 166]}>
                <Text text="本周进度" fontSize={20} at={[-118, 18]} />
                <Bar name="taskProgressBar" text="" size={[118, 24]} at={[-118, -14]} />
                <layout name="finals" gap={4} at={[66, 0]}>
                  {Array.from({ length: FINAL_AWARDS }, () => (
                    <FinalAward />
                  ))}
                </layout>
              </Row>
              <TaskList name="weekTasks" height={318} y={-44} render="listCallWeek" />
            </node>
            <node name="seasonPage" at={[0, -34]} active={false}>
              <TaskList name="seasonTasks" height={408} render="listCallSeason" />
            </node>
          </node>
        </node>
      </mask>
    </SkyPanel>
  </node>
);
