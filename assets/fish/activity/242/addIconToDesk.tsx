import { Panel, panelSizes } from '@game/assets/theme';
import { Activity242 } from '@game/client/handle/layerScript/Activity/242/Activity242';
import { call } from '@game/engine';
import { Steps } from '../centre/parts/Steps';

export default (
  <node name="addIconToDesk">
    <Activity242 />
    <Panel title="添加到桌面" size={panelSizes.medium} onClose={call(Activity242, 'closeClick')} />
    <Steps
      steps={[
        ['fish/activity/242/menu', '打开浏览器的\n菜单或分享按钮'],
        ['fish/activity/242/add', '选择\n“添加到主屏幕”'],
        ['fish/activity/242/home', '下次点桌面图标，\n一步回到渔场'],
      ]}
    />
  </node>
);
