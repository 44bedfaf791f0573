import { Outlined } from '@game/assets/theme';
import { Activity417Entrance } from '@game/client/handle/layerScript/Activity/417/Activity417Entrance';
import { ActivityIcon } from '../../parts/ActivityIcon';

export default (
  <ActivityIcon name="act_417" picture="fish/activity/417/look/icon">
    <Activity417Entrance actTime="time" rp="redDot" />
    <sprite spriteFrame="theme/pill" size={[88, 24]} at={[0, -50]}>
      <Outlined name="time" fontSize={17} size={[80, 22]} />
    </sprite>
  </ActivityIcon>
);
