import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { panelSizes } from '@game/assets/theme';
import { RuleText } from '@game/assets/widgets/parts/rules';
import { InviteGiftRuleScript } from '@game/client/handle/layerScript/invite/InviteGiftRuleScript';
import { call } from '@game/engine';
import { look } from './parts/look';

export default (
  <node name="promiseTreeRule">
    <InviteGiftRuleScript contentLab="text" />
    <EventPanel
      look={look}
      title="许愿规则"
      size={panelSizes.medium}
      onClose={call(InviteGiftRuleScript, 'onClickClose')}
    />
    <RuleText panelSize={panelSizes.medium} />
  </node>
);
