/*
 * Lays out the rules window: an event panel of medium size with the rule text after it, both
 * measured from the same panel size so that the text fits the frame.
 */
import { panelSizes } from '@game/assets/theme';
import { RuleText } from '@game/assets/widgets/parts/rules';
import { GuoQingRuleView323 as RuleView } from '@game/client/handle/layerScript/Activity/323/GuoQingRuleView323';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look } from './parts/look';

export default (
  <node name="rule_view_323">
    <RuleView richlb_rule="text" />
    <EventPanel look={look} title="活动规则" size={panelSizes.medium} onClose={call(RuleView, 'clickBtnClose')} />
    <RuleText panelSize={panelSizes.medium} />
  </node>
);
