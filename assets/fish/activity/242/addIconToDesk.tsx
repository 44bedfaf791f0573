/*
 * Explains in three pictured steps how to put the game on the home screen. StepsStage gets the
 * steps as pairs of picture path and caption, in reading order; the pictures are defined in this
 * activity's art.ts.
 */
import { Activity242 } from '@game/client/handle/layerScript/Activity/242/Activity242';
import { call } from '@game/engine';
import { StepsStage } from '../kit/parts/stage';

export default (
  <node name="addIconToDesk">
    <Activity242 />
    <StepsStage
      look="fish/activity/242"
      onClose={call(Activity242, 'closeClick')}
      steps={[
        ['fish/activity/242/menu', '打开浏览器的\n菜单或分享按钮'],
        ['fish/activity/242/add', '选择\n“添加到主屏幕”'],
        ['fish/activity/242/home', '下次点桌面图标，\n一步回到渔场'],
      ]}
    />
  </node>
);
