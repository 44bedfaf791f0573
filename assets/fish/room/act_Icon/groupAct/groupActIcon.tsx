/*
 * Shows the icon that stands for a group of activities, with one script that hears the tap and
 * knows the red dot.
 */
import { HallRightActIconGroupScript } from '@game/client/handle/hall/icons/HallRightActIconGroupScript';
import { call } from '@game/engine';
import { IconFace } from '../../parts/ActivityIcon';

export default (
  <node name="groupActIcon" size={[88, 88]}>
    <HallRightActIconGroupScript p_redPointNode="redDot" />
    <IconFace picture="fish/room/act_Icon/act_more" onClick={call(HallRightActIconGroupScript, 'onClick')} />
  </node>
);
