/*
 * Shows the rules of the invitation event in a medium panel, with the text supplied through
 * InviteGiftRuleScript.
 */
import { Panel, panelSizes } from '@game/assets/theme';
import { RuleText } from '@game/assets/widgets/parts/rules';
import { InviteGiftRuleScript } from '@game/client/handle/layerScript/invite/InviteGiftRuleScript';
import { call } from '@game/engine';

/**
 * The panel and the rule text are given the same size, so change both together or the text will no
 * longer fit its panel.
 */
export default (
  <node name="inviteGiftRule">
    <InviteGiftRuleScript contentLab="text" />
    <Panel title="活动规则" size={panelSizes.medium} onClose={call(InviteGiftRuleScript, 'onClickClose')} />
    <RuleText panelSize={panelSizes.medium} />
  </node>
);
