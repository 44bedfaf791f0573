/*
 * Lays out the top-up page: a heading above a list of reward rows. The script knows the list by
 * its node name tasks, and listCall is called to fill the rows, each made from the NewTaskRow
 * template.
 */
import { BELOW_HEAD, PageHead } from '@game/assets/fish/activity/kit/parts/frames';
import { NewTaskRow } from '@game/assets/widgets/parts/taskRows';
import { XinShouChongZhiTask } from '@game/client/handle/layerScript/Activity/247/XinShouChongZhiTask';
import { call } from '@game/engine';
import { look } from './parts/DayBoxes';

export default (
  <node name="czHaoLi">
    <XinShouChongZhiTask layout="tasks" />
    <PageHead look={look} text="活动期间累计充值，每一档都有好礼" />
    <list
      name="tasks"
      {...BELOW_HEAD}
      gap={4}
      row={<NewTaskRow width={736} />}
      render={call(XinShouChongZhiTask, 'listCall')}
    />
  </node>
);
