/*
 * Shows the event's rules under a title. The panel and the text get the same `panelSizes.medium`,
 * and the two must change together to keep fitting each other.
 */
import { panelSizes } from '@game/assets/theme';
import { RuleText } from '@game/assets/widgets/parts/rules';
import { ShanHaiRuleLayer } from '@game/client/handle/layerScript/ShanHaiChuMo/ShanHaiRuleLayer';
import { call } from '@game/engine';
import { Notice } from '../parts/popUps';

export default (
  <node name="ruleLayer">
    <ShanHaiRuleLayer label="text" />
    <Notice title="活动规则" size={panelSizes.medium} onClose={call(ShanHaiRuleLayer, 'onClickClose')} />
    <RuleText panelSize={panelSizes.medium} />
  </node>
);
