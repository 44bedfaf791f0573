/*
 * Lays out the view where ship tokens are earned and merged. A band at the top shows what is given
 * and received, with a merge button, and the task list fills the space below. The controller finds
 * its award cells by path and answers the merge and close taps.
 */
import { Icon, Outlined, RedDot, TextButton } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { Activity_408_token } from '@game/client/handle/layerScript/Activity/408/Activity_408_token';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { TaskList } from '../kit/parts/tasks';
import { look } from './parts/look';
import { ShortageNote } from './parts/ShortageNote';

/**
 * The band spans y 126 to 234 and the list -222 to 118, which leaves a gap of 8 between them.
 * Renaming the band breaks both award paths.
 */
export default (
  <node name="tokenView">
    <Activity_408_token p_list="list" award_1="exchange/award_1" award_2="exchange/award_2" />
    <EventPanel look={look} title="获取船令" onClose={call(Activity_408_token, 'onClose')}>
      <sprite name="exchange" spriteFrame={`${look}/look/band`} size={[744, 108]} at={[0, 180]}>
        <Outlined text="合成小型船令" fontSize={26} at={[-266, 0]} />
        <AwardCell name="award_1" side={84} at={[-96, 0]} />
        <Icon picture="theme/right" side={44} at={[-24, 0]} />
        <AwardCell name="award_2" side={84} at={[48, 0]} />
        <TextButton text="合成" at={[254, 0]} onClick={call(Activity_408_token, 'clickExchangeCb')}>
          <RedDot name="redPoint" at={[78, 24]} active={false} />
        </TextButton>
      </sprite>
      <TaskList size={[744, 340]} at={[0, -52]} />
    </EventPanel>
    <ShortageNote text="船令不足，完成任务可获得船令" />
  </node>
);
