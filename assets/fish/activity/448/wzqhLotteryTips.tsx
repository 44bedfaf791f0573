/*
 * Builds a lottery tip: the script gets the names of three sprites, of which `picture` and `text`
 * start without an image.
 */
import { Dim } from '@game/assets/theme';
import { Activity448LotteryWzqhTips } from '@game/client/handle/layerScript/Activity/448/Activity448LotteryWzqhTips';
import { look } from './parts/look';

export default (
  <node name="wzqhLotteryTips">
    <Activity448LotteryWzqhTips p_zi="text" p_tu="picture" p_bg="ground" />
    <blocker>
      <Dim />
    </blocker>
    <sprite name="ground" spriteFrame={`${look}/heartGlow`} scale={2} />
    <sprite name="picture" at={[0, 30]} />
    <sprite name="text" at={[0, -150]} />
  </node>
);
