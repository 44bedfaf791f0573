/*
 * Builds the icon of activity 417 from ActivityIcon, TimeLeft and the timedIcon props, since its
 * script also needs the red dot.
 */
import { Activity417Entrance } from '@game/client/handle/layerScript/Activity/417/Activity417Entrance';
import { ActivityIcon } from '../../parts/ActivityIcon';
import { timedIcon, TimeLeft } from '../../parts/TimedActivityIcon';

export default (
  <ActivityIcon name="act_417" picture="fish/activity/417/look/icon" {...timedIcon}>
    <Activity417Entrance actTime="time" rp="redDot" />
    <TimeLeft />
  </ActivityIcon>
);
