/*
 * Shows the event's tasks under a heading with the prize pool and a way to go fishing.
 */
import { PrizePool } from '@game/assets/widgets/parts/awards';
import { Activity431Task } from '@game/client/handle/layerScript/Activity/431/Activity431Task';
import { GoFishing, TaskList } from '../kit/parts/tasks';
import { PageHead } from '../kit/parts/frames';
import { PagePanel } from './parts/frames';
import { look } from './parts/look';

/**
 * The hero node is empty and serves as a mount for the script. Its scale of 0.6 applies to
 * whatever is put in it.
 */
export default (
  <node name="task">
    <Activity431Task p_list="list" p_heroNode="hero" />
    <node name="hero" at={[-486, -120]} scale={0.6} />
    <PagePanel title="促织任务">
      <PageHead look={look} text="祝福奖池">
        <PrizePool digits={10} height={42} at={[4, 2]} />
        <GoFishing />
      </PageHead>
      <TaskList classic exp="fish/bag/icon/Icon_788" />
    </PagePanel>
  </node>
);
