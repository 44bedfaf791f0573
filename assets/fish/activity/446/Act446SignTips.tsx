/*
 * Pairs the sign-in shortage panel with its controller; the line breaks in the text split it into
 * three lines.
 */
import { Activity446CustomTips } from '@game/client/handle/layerScript/Activity/446/Activity446CustomTips';
import { SignShortagePanel } from '../kit/parts/sign';
import { look } from './parts/look';

export default (
  <node name="act446SignTips">
    <Activity446CustomTips />
    <SignShortagePanel look={look} text={'活动期间每充值一笔\n即可获得1次\n补签或提前签到机会'} />
  </node>
);
