/*
 * Builds the task popup: a welfare band across the top with a task list beneath it.
 * Activity344Task is given node names as strings, so list, welfare and welfareState must stay in
 * step with the names of the nodes below. The close and welfare buttons share the handler
 * clickBtnCb and are told apart by the TaskButton value, while listCall is bound as the list's
 * render handler.
 */
import { colors, Outlined, Text, TextButton } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { DoneMark } from '@game/assets/widgets/parts/buy';
import { NewTaskRow } from '@game/assets/widgets/parts/taskRows';
import { Activity344Task, TaskButton } from '@game/client/handle/layerScript/Activity/344/Activity344Task';
import { call } from '@game/engine';
import { BELOW_HEAD, EventPanel } from '../../kit/parts/frames';
import { look } from '../parts/look';

/**
 * Six units narrower than the list, which takes the full BELOW_HEAD width, so a row does not touch
 * its sides.
 */
const WIDTH = BELOW_HEAD.size[0] - 6;
const INKS = { content: '#063D89', num: '#f05222' };

export default (
  <node name="act344Task">
    <Activity344Task taskList="list" welfAward="welfare" welfState="welfareState" />
    <EventPanel look={look} title="获取足球" onClose={call(Activity344Task, 'clickBtnCb', TaskButton.CLOSE)}>
      <sprite name="head" spriteFrame={`${look}/look/band`} size={[BELOW_HEAD.size[0], 88]} at={[0, 190]}>
        <Outlined text="每日福利" fontSize={28} at={[-280, 2]} />
        <AwardCell name="welfare" side={72} at={[-160, 2]} />
        <node name="welfareState" at={[284, 2]}>
          <TextButton
            name="get"
            text="领取"
            size={[130, 52]}
            onClick={call(Activity344Task, 'clickBtnCb', TaskButton.WELFARE)}
          />
          <DoneMark name="already" text="已领取" dark active={false} />
        </node>
      </sprite>
      <list
        name="list"
        size={[BELOW_HEAD.size[0], 376]}
        at={[0, -48]}
        gap={6}
        row={
          <NewTaskRow width={WIDTH} awards={1} inks={INKS}>
            <Text name="desc" fontSize={20} color={colors.faded} at={[66, -24]} />
          </NewTaskRow>
        }
        render={call(Activity344Task, 'listCall')}
      />
    </EventPanel>
  </node>
);
