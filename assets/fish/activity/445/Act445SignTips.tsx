/*
 * Tells the player that a chance to sign in late or early comes with each pack bought.
 */
import { Act445CustomTips } from '@game/client/handle/layerScript/Activity/445/Act445CustomTips';
import { SignShortagePanel } from '../kit/parts/sign';
import { look } from './parts/look';

export default (
  <node name="act445SignTips">
    <Act445CustomTips />
    <SignShortagePanel look={look} text={'活动期间每购买1个礼包\n即可获得1次\n补签或提前签到机会'} />
  </node>
);
