import { panelSizes } from '@game/assets/theme';
import { RuleText } from '@game/assets/widgets/parts/rules';
import { BingXueRuleLayer } from '@game/client/handle/layerScript/Activity/334/BingXueRuleLayer';
import { call } from '@game/engine';
import { EventPanel } from '../../kit/parts/frames';
import { look } from '../parts/look';

export default (
  <node name="bingxueRule">
    <BingXueRuleLayer ruleRich="text" />
    <EventPanel
      look={look}
      title="活动规则"
      size={panelSizes.medium}
      onClose={call(BingXueRuleLayer, 'onClickClose')}
    />
    <RuleText panelSize={panelSizes.medium} />
  </node>
);
