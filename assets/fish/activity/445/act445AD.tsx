/*
 * Advertises the winter activity on the shared poster with three lines of text.
 */
import { Act445AD } from '@game/client/handle/layerScript/Activity/445/Act445AD';
import { GalaPoster } from '../kit/parts/advert';
import { look } from './parts/look';

export default (
  <node name="act445AD">
    <Act445AD />
    <GalaPoster look={look} lines={['砸金蛋，寻钥匙，勇攀天梯', '每日任务送好运锤', '集雪花币，兑换炮台部件']} />
  </node>
);
