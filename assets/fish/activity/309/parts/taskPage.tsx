/*
 * Builds the daily task page: a head with a button that claims everything, over a list of tasks.
 * `DailyTask` knows the list by name and serves it through `renderEvent`, while each row made from
 * `taskRow` has a `DailyTaskRow` of its own.
 */
import { Bar, colors, LEFT, Row, Text, TextButton } from '@game/assets/theme';
import { PropFrame } from '@game/assets/fish/common3/propFrame/parts/PropFrame';
import { DailyTask } from '@game/client/handle/layerScript/Activity/309/SubContents/DailyTask';
import { DailyTaskRow } from '@game/client/handle/layerScript/Activity/309/SubContents/DailyTaskRow';
import { call } from '@game/engine';
import { PageHead } from '../../kit/parts/frames';
import { HEAD, PAGE_SIZE } from './pieces';

/**
 * Comes to 856; the list is 6 wider, so rows keep a small margin.
 */
const WIDTH = PAGE_SIZE[0] - 24;
/**
 * Comes to x = 344, the same as the claim-all button in the head, so the row buttons stand in a
 * column below it.
 */
const STATE_AT = [WIDTH / 2 - 84, 0] as const;

/**
 * Offsets of the form n - WIDTH / 2 count from the row's left edge. The label starts at 22 and so
 * does the bar, as 172 - 150 = 22; the progress text follows at 334, 12 past the bar's end. The
 * two state texts and the button overlap at `STATE_AT`.
 */
const taskRow = (
  <Row name="task" size={[WIDTH, 92]}>
    <DailyTaskRow />
    <Text name="infoLabel" fontSize={24} anchor={LEFT} size={[380, 34]} at={[22 - WIDTH / 2, 18]} />
    <Bar size={[300, 20]} at={[172 - WIDTH / 2, -20]} />
    <Text name="progressLabel" fontSize={20} anchor={LEFT} at={[334 - WIDTH / 2, -20]} />
    <layout name="rewardContainerNode" gap={10} scale={0.64} at={[118, 0]}>
      {[0, 1, 2].map(() => (
        <PropFrame />
      ))}
    </layout>
    <Text name="unfinished" text="未完成" fontSize={24} color={colors.faded} at={STATE_AT} />
    <Text name="collected" text="已领取" fontSize={24} color={colors.good} at={STATE_AT} />
    <TextButton name="collectButton" text="领取" size={[128, 54]} at={STATE_AT} />
  </Row>
);

export const taskPage = (look: string) => (
  <node name="dailyTask">
    <DailyTask itemList="taskList" />
    <PageHead look={look} text="温馨提示 : 活动中的每日任务每日0点刷新" {...HEAD}>
      <TextButton
        name="collectAllBtn"
        text="一键领取"
        size={[150, 46]}
        at={[344, 1]}
        onClick={call(DailyTask, 'onClickCollectAll')}
      />
    </PageHead>
    <list
      name="taskList"
      size={[WIDTH + 6, 362]}
      at={[0, -36]}
      gap={6}
      row={taskRow}
      render={call(DailyTask, 'renderEvent')}
    />
  </node>
);
