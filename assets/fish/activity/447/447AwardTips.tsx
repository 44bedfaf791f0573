/*
 * Shows a small result window: a glowing line of text, a sideways list of awards and a button to
 * accept them. The handler component learns by name which nodes hold the text and the list, and
 * the list calls back to onList to render its cells.
 */
import { Glow, Outlined, TextButton } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { Activity447AwardTips } from '@game/client/handle/layerScript/Activity/447/Activity447AwardTips';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look } from './parts/look';

/**
 * p_lb and p_list repeat the names of the two nodes below, so a rename must be made in both
 * places.
 */
export default (
  <node name="447AwardTips">
    <Activity447AwardTips p_lb="text" p_list="list" />
    <EventPanel look={look} title="画龙成绩" size={[640, 400]} onClose={call(Activity447AwardTips, 'onClose')}>
      <Glow color="#ffd070" size={[520, 180]} at={[0, 100]} />
      <Outlined name="text" fontSize={56} color="#ffe680" at={[0, 104]} />
      <list
        name="list"
        direction="horizontal"
        size={[560, 112]}
        at={[0, 4]}
        gap={12}
        lackCenter
        row={<AwardCell side={96} />}
        render={call(Activity447AwardTips, 'onList')}
      />
      <TextButton name="ok" text="收下" at={[0, -106]} onClick={call(Activity447AwardTips, 'onOk')} />
    </EventPanel>
  </node>
);
