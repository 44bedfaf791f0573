/*
 * Builds the rules window from a panel and a text beside it in the tree; both take the same panel
 * size, so the text is laid out for that frame.
 */
import { panelSizes } from '@game/assets/theme';
import { RuleText } from '@game/assets/widgets/parts/rules';
import { RuleViewScript } from '@game/client/util/Components/rules/RuleViewScript';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look } from './parts/look';

export default (
  <node name="rule">
    <RuleViewScript p_lb="text" />
    <EventPanel look={look} title="活动规则" size={panelSizes.medium} onClose={call(RuleViewScript, 'onClickClose')} />
    <RuleText panelSize={panelSizes.medium} />
  </node>
);
