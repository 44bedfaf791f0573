/*
 * Lays out the daily sign-in view with seven days of rewards, two awards to a day. The controller
 * is given the list by name. The figure is placed before the days, so they are drawn over it where
 * they overlap.
 */
import { Activity409TtlshView } from '@game/client/handle/layerScript/Activity/409/Activity409TtlshView';
import { call } from '@game/engine';
import { EventPanel, PageHead } from '../kit/parts/frames';
import { SignDays } from '../kit/parts/sign';
import { look } from './parts/look';

export default (
  <node name="409ttlshView">
    <Activity409TtlshView p_list="list" />
    <EventPanel look={look} title="天天来收获" onClose={call(Activity409TtlshView, 'onClose')}>
      <PageHead look={look} text="每天来果园走一走，七天七份收获" />
      <sprite spriteFrame={`${look}/look/figure`} scale={0.46} at={[279, -135]} />
      <SignDays look={look} awards={2} />
    </EventPanel>
  </node>
);
