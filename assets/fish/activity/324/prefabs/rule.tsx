import { panelSizes } from '@game/assets/theme';
import { RuleText } from '@game/assets/widgets/parts/rules';
import { ActivityWuFuRule } from '@game/client/handle/layerScript/Activity/324/ActivityWuFuRule';
import { call } from '@game/engine';
import { EventPanel } from '../../kit/parts/frames';
import { look } from '../parts/look';

export default (
  <node name="rule">
    <ActivityWuFuRule p_richLb="text" />
    <EventPanel
      look={look}
      title="活动规则"
      size={panelSizes.medium}
      onClose={call(ActivityWuFuRule, 'onClickClose')}
    />
    <RuleText panelSize={panelSizes.medium} />
  </node>
);
