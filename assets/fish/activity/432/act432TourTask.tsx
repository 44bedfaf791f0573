/*
 * Popup with daily and weekly travel tasks under two tabs. Both lists share one row layout and
 * differ in their name and in the handler that fills their rows.
 */
import { Cell } from '@game/assets/theme';
import { TabList } from '@game/assets/widgets/parts/tabs';
import { NewTaskRow } from '@game/assets/widgets/parts/taskRows';
import { Activity432TourTask } from '@game/client/handle/layerScript/Activity/432/Activity432TourTask';
import { call, type HandlerCall } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look } from './parts/look';

const WIDTH = 736;

/**
 * The lists take the same rectangle, so showing both at once would draw one over the other. The
 * experience cell is placed from the row's right edge: 736 / 2 - 266 puts it at x 102.
 */
const Tasks = ({ name, render }: { name: string; render: HandlerCall }) => (
  <list
    name={name}
    size={[WIDTH + 6, 392]}
    at={[0, -38]}
    gap={2}
    row={
      <NewTaskRow width={WIDTH} awards={1}>
        <Cell name="exp" icon={`${look}/exp`} at={[WIDTH / 2 - 266, 0]} />
      </NewTaskRow>
    }
    render={render}
  />
);

export default (
  <node name="act432TourTask">
    <Activity432TourTask />
    <EventPanel look={look} title="旅行任务" onClose={call(Activity432TourTask, 'clickCloseCb')}>
      <TabList name="optionTagList" kind="top" texts={['每日任务', '每周任务']} at={[-280, 200]} />
      <Tasks name="taskList" render={call(Activity432TourTask, 'listCall1')} />
      <Tasks name="taskList2" render={call(Activity432TourTask, 'listCall2')} />
    </EventPanel>
  </node>
);
