/*
 * Shows the sign-in rules of activity 212 as three pictured steps on a titled panel that its
 * script closes.
 */
import { Panel, panelSizes } from '@game/assets/theme';
import { Activity212RuleTipScript as Script } from '@game/client/handle/layerScript/Activity/212/Activity212RuleTipScript';
import { call } from '@game/engine';
import { Steps } from './centre/parts/Steps';

/**
 * `Steps` is a sibling after the panel, not a child, so it is painted over it; moved before the
 * panel it would be hidden.
 */
export default (
  <node name="act212RuleTip">
    <Script />
    <Panel title="签到规则" size={panelSizes.medium} onClose={call(Script, 'onClickClose')} />
    <Steps
      steps={[
        ['fish/activity/centre/steps/pay', '每天任意充值，\n领取当天奖励'],
        ['fish/activity/centre/steps/makeUp', '单笔充值达标，\n就能补签一天'],
        ['fish/activity/centre/steps/prize', '签满所有日子，\n再领一份大奖'],
      ]}
    />
  </node>
);
