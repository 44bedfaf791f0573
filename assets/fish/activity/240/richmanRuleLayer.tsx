/*
 * Lays out the rules popup of the dice event. RichManRuleLayer is given the node name text, which
 * is not written here, so it has to come from RuleText. Panel and text share one panelSizes entry
 * and must change together.
 */
import { CloseButton, panelSizes } from '@game/assets/theme';
import { RuleText } from '@game/assets/widgets/parts/rules';
import { RichManRuleLayer } from '@game/client/handle/Game/miniGames/richMan/RichManRuleLayer';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look } from './parts/look';

export default (
  <node name="richmanRuleLayer">
    <RichManRuleLayer p_richLb="text" />
    <EventPanel look={look} title="活动规则" size={panelSizes.medium} />
    <RuleText panelSize={panelSizes.medium} />
    <CloseButton at={[368, 236]} onClick={call(RichManRuleLayer, 'closeClick')} />
  </node>
);
