/*
 * Puts the entrance script of activity 423 on the shared timed icon, with a picture from the
 * common icon folder.
 */
import { Activity423Entrance } from '@game/client/handle/layerScript/Activity/423/Activity423Entrance';
import { TimedActivityIcon } from '../../parts/TimedActivityIcon';

export default (
  <TimedActivityIcon type={423} picture="fish/room/act_Icon/act_423">
    <Activity423Entrance p_time="time" p_zhezhao="shade" />
  </TimedActivityIcon>
);
