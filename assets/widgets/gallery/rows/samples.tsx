/*
 * Builds three sample screens of list rows: tasks, a ranking, and an event ranking made of another
 * kind of row. Each layout creates empty rows, and its fill function finds them by component type
 * and gives them data by position. The order of rows in a layout and the order of data in its fill
 * function must therefore change together.
 */
import type { Samples } from '@game/assets/Sample';
import { firstTabOf, panelSizes, RedDot } from '@game/assets/theme';
import { HonourNobleUtil } from '@game/client/handle/layerScript/HonourNoble/HonourNobleData';
import { newRankItem } from '@game/client/util/Components/rows/newRankItem';
import { newTaskItem } from '@game/client/util/Components/rows/newTaskItem';
import { TaskItemC } from '@game/client/util/Components/rows/TaskItemC';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { RankListItem } from '@game/client/util/GameLogicCommon/RankListItem';
import { RankListRow } from '../../parts/rankListRow';
import { RankRow } from '../../parts/rankRow';
import { TabList } from '../../parts/tabs';
import { ClaimButton, NewTaskRow, TaskRow } from '../../parts/taskRows';
import { AWARDS, sheet, STATES, SYMBOLS } from '../parts/sheet';

/**
 * The claim buttons stand at x = -178 + 130 * state, so -48, 82 and 212, centred under the column
 * at 82.
 */
const tasks = sheet(
  '任务',
  [
    <TabList
      texts={['签到', '任务', '宝藏', '兑换']}
      icons={SYMBOLS}
      at={firstTabOf(panelSizes.large)}
      extra={index => index === 2 && <RedDot at={[68, 24]} />}
    />,
    <layout type="column" gap={8} at={[82, 6]}>
      <TaskRow />
      <TaskRow awards={3} />
      <NewTaskRow />
      <NewTaskRow />
    </layout>,
    STATES.map(state => <ClaimButton at={[-178 + state * 130, -228]} scale={0.85} />),
  ],
  root => {
    // Here `awards` is a count, turned into that many entries from the front of `AWARDS`. `status`
    // is given by hand and not worked out from the two counts, so they must be kept in agreement.
    const task = (name: string, doneCount: number, needCount: number, status: number, awards: number) => ({
      name,
      doneCount,
      needCount,
      status,
      awards: AWARDS.slice(0, awards),
    });
    const classic = root.getComponentsInChildren(TaskItemC);
    const newer = root.getComponentsInChildren(newTaskItem);
    classic[0].setDataByProto(task('捕获 50 条热带鱼', 50, 50, 1, 2), 0);
    classic[1].setDataByProto(task('在千炮房或万炮房累计赢取 30000 幸运豆，且不中途离开', 15_000, 30_000, 2, 3), 1);
    newer[0].initTaskItem(task('击败 3 次深海龙王', 1, 3, 2, 2));
    newer[1].initTaskItem(task('今日登录游戏', 1, 1, 3, 1));
    root.get('tagList', TagList).setTag(1);
    // The first two state buttons found are passed over. `entries()` numbers the rest from 0, so
    // the states set here start at 0, unlike those in `STATES`.
    for (const [state, button] of root.getComponentsInChildren(TaskStateButton).slice(2).entries())
      button.setTaskState(state);
  },
  true,
);

const ranks = sheet(
  '排行榜',
  <layout type="column" gap={3} at={[0, -18]}>
    {[1, 2, 3, 4].map(() => (
      <RankRow width={850} awards={3} />
    ))}
    <RankRow width={850} awards={3} own />
    <RankRow width={850} awards={3} own />
  </layout>,
  root => {
    const nicks = ['深海猎手', '浪里白条小郎君', 'Captain鲨', '珊瑚姑娘', '我', '我'];
    // A global switch, turned on before the rows receive their `nobleLv`. Nothing here turns it
    // off again.
    HonourNobleUtil.NobleEntranceState = true;
    // The four arrays and formulas below run on the row's index, so the layout's six rows need six
    // nicks and six ranks. The last two are the `own` rows, which is why `index > 3` marks them.
    root.getComponentsInChildren(newRankItem).forEach((row, index) => {
      const rank = [1, 2, 3, 4, 128, -1][index];
      // The shift lowers the count every second row: 3, 3, 2, 2, 1, 1. `Math.max` keeps a longer
      // list from reaching a negative count, which `slice` would take from the end.
      const awards = AWARDS.slice(0, Math.max(0, 3 - (index >> 1)));
      // Falls with the cube of the rank: rank 2 gives 987654321 / 8, rounded to 123456790, and
      // rank 128 gives 471. The rank -1 stands for no rank and scores 0.
      const score = rank < 0 ? 0 : Math.round(987_654_321 / rank ** 3);
      row.initRankInfo({ rank, nick: nicks[index], score, awards, nobleLv: 6 - index }, index > 3);
    });
  },
);

const eventRanks = sheet(
  '活动排行',
  <layout type="column" gap={3} at={[0, -18]}>
    {[1, 2, 3].map(() => (
      <RankListRow width={850} awards={3} head noble percentage />
    ))}
    <RankListRow width={850} awards={3} />
    <RankListRow width={850} awards={3} own />
    <RankListRow width={850} awards={3} own />
  </layout>,
  root => {
    // The names follow the layout: three head rows, one plain row, two own rows. Adding a row
    // above shifts them all.
    const [first, second, third, band, own, unranked] = root.getComponentsInChildren(RankListItem);
    first.setInfo('深海猎手', 123_456_789, 1, '3', AWARDS, { percentage: '30%' });
    second.setProtoData({ nickname: '浪里白条小郎君', points: 7_654_321, rank: 2, awards: AWARDS, nobleLv: 3 });
    third.setInfo('Captain鲨', 123_456, 3, '12', AWARDS.slice(0, 2));
    band.setInfo('上榜所需', 9999, 10, null, AWARDS.slice(0, 1));
    // Makes this row speak for ranks 4 to 10 instead of for one player.
    band.setToRank(4, 10);
    own.refreshMyInfo(28, 5200, { name: '我', award: AWARDS.slice(1, 2) });
    unranked.setMyProtoData({ nickname: '我', points: 0, rank: -1, awards: [] });
  },
);

export const samples: Samples = { taskRows: tasks, rankRows: ranks, rankListRows: eventRanks };
