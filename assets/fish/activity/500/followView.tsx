/*
 * Shows three illustrated steps for finding and using a gift code, on the shared stage, closed
 * through the activity's script.
 */
import { Activity500 } from '@game/client/handle/layerScript/Activity/500/Activity500';
import { call } from '@game/engine';
import { StepsStage } from '../kit/parts/stage';

/**
 * A step is a pair of picture path and caption, in that order; `\n` sets the caption's line break.
 */
export default (
  <node name="followView">
    <Activity500 />
    <StepsStage
      look="fish/activity/500"
      onClose={call(Activity500, 'onClickClose')}
      steps={[
        ['fish/activity/500/follow', '点开大厅右上的\n喇叭，查看公告'],
        ['fish/activity/500/search', '记下公告里的\n礼包码'],
        ['fish/activity/500/gift', '点开“礼包码”，\n输入后领取好礼'],
      ]}
    />
  </node>
);
