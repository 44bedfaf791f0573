import { Outlined } from '@game/assets/theme';
import { Activity423Entrance } from '@game/client/handle/layerScript/Activity/423/Activity423Entrance';
import { ActivityIcon } from '../../parts/ActivityIcon';

export default (
  <ActivityIcon name="act_423" picture="fish/room/act_Icon/act_423">
    <Activity423Entrance p_time="time" p_zhezhao="shade" />
    <sprite name="shade" spriteFrame="theme/pill" size={[112, 24]} at={[0, -50]} active={false}>
      <Outlined name="time" fontSize={16} size={[104, 22]} />
    </sprite>
  </ActivityIcon>
);
