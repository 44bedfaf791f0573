/*
 * A fixed-size node showing the room icon of activity 110.
 */
import { IconFace } from '@game/assets/fish/room/parts/ActivityIcon';

export default (
  <node name="flk" size={[88, 88]}>
    <IconFace picture="fish/room/act_Icon/act_110" />
  </node>
);
