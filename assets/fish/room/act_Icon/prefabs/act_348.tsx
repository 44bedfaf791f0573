/*
 * Puts the entrance script of activity 348 on the shared timed icon and names the time and shade
 * nodes for it.
 */
import { look } from '@game/assets/fish/activity/348/parts/look';
import { Activity348Enterance } from '@game/client/handle/layerScript/Activity/348/Activity348Enterance';
import { TimedActivityIcon } from '../../parts/TimedActivityIcon';

export default (
  <TimedActivityIcon type={348} picture={`${look}/look/icon`}>
    <Activity348Enterance p_time="time" p_zhezhao="shade" />
  </TimedActivityIcon>
);
