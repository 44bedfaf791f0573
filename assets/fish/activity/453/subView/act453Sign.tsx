/*
 * Lays out the sign-in view of activity 453: a panel with a heading, the coins gained so far, and
 * the list of days.
 */
import { Icon, Outlined } from '@game/assets/theme';
import { Activity453Sign } from '@game/client/handle/layerScript/Activity/453/Activity453Sign';
import { call } from '@game/engine';
import { EventPanel, PageHead } from '../../kit/parts/frames';
import { SignDays } from '../../kit/parts/sign';
import { look } from '../parts/look';

/**
 * `coins` is the label named below, while no node here is called `list`; that name has to come
 * from within `SignDays`.
 */
export default (
  <node name="act453Sign">
    <Activity453Sign dayList="list" coinLab="coins" />
    <EventPanel look={look} title="龙宫签到" onClose={call(Activity453Sign, 'clickCloseCb')}>
      <PageHead look={look} text="每日签到，领取蓝龙珠">
        <Outlined text="累计获得" fontSize={20} at={[180, 2]} />
        <Icon picture="theme/coin" side={38} at={[250, 2]} />
        <Outlined name="coins" fontSize={24} color="#ffe680" at={[312, 2]} />
      </PageHead>
      <SignDays look={look} awards={2} />
    </EventPanel>
  </node>
);
