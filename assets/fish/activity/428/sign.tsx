/*
 * Shows the daily sign-in of event 428 in the shared panel, with two awards per day. The event's
 * figure, shrunk to 0.44, is placed before the days, so they are drawn over it.
 */
import { Activity428Sign } from '@game/client/handle/layerScript/Activity/428/Activity428Sign';
import { call } from '@game/engine';
import { EventPanel, PageHead } from '../kit/parts/frames';
import { SignDays } from '../kit/parts/sign';
import { look } from './parts/look';

export default (
  <node name="428Sign">
    <Activity428Sign p_list="list" />
    <EventPanel look={look} title="每日签到" onClose={call(Activity428Sign, 'onClose')}>
      <PageHead look={look} text="每天来炉边取暖，签到领好礼" />
      <sprite spriteFrame={`${look}/look/figure`} scale={0.44} at={[279, -135]} />
      <SignDays look={look} awards={2} />
    </EventPanel>
  </node>
);
