import { IconFace } from '@game/assets/fish/room/parts/ActivityIcon';
import { ActScript } from '@game/client/handle/layerScript/Activity/ActScript';
import { call } from '@game/engine';

/** Named as the plain icon of its type, which the column then leaves out. */
export default (
  <node name="500" size={[88, 88]}>
    <ActScript />
    <IconFace picture="fish/room/act_Icon/act_500" onClick={call(ActScript, 'onClick500Btn')} />
  </node>
);
