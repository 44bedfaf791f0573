/*
 * Pairs the activity's poster, with three advertising lines, with the controller that runs it.
 */
import { Activity446AD } from '@game/client/handle/layerScript/Activity/446/Activity446AD';
import { GalaPoster } from '../kit/parts/advert';
import { look } from './parts/look';

export default (
  <node name="act446AD">
    <Activity446AD />
    <GalaPoster look={look} lines={['为伙伴助力，点亮庆典舞台', '叠起大蛋糕，层层有奖励', '狂欢值满，开启庆典抽奖']} />
  </node>
);
