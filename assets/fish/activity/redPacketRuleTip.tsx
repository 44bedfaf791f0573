/*
 * Shows the rules of the red packet rain as three illustrated steps in a medium panel; the text is
 * fixed here, so the script is given no nodes and only answers the close button.
 */
import { Panel, panelSizes } from '@game/assets/theme';
import { Activity210RuleTipScript as Script } from '@game/client/handle/layerScript/Activity/210/Activity210RuleTipScript';
import { call } from '@game/engine';
import { Steps } from './centre/parts/Steps';

export default (
  <node name="redPacketRuleTip">
    <Script />
    <Panel title="红包雨规则" size={panelSizes.medium} onClose={call(Script, 'onBtnClickClose')} />
    <Steps
      steps={[
        ['fish/activity/centre/steps/clock', '每天定时下雨，\n每波持续半小时'],
        ['fish/activity/centre/steps/fish', '这时在渔场捕鱼，\n每波落下一个红包'],
        ['fish/activity/centre/steps/packet', '拆开红包，必得\n其中一种奖励'],
      ]}
    />
  </node>
);
