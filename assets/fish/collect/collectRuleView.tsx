/*
 * Shows the rules of the event in a medium panel. The frame and the rule text are given the same
 * panel size, so a change of one must be made to both.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { panelSizes } from '@game/assets/theme';
import { RuleText } from '@game/assets/widgets/parts/rules';
import { CollectRuleView } from '@game/client/handle/layerScript/collect/CollectRuleView';
import { call } from '@game/engine';

export default (
  <node name="collectRuleView">
    <CollectRuleView rich_lb_rule="text" />
    <EventPanel
      look="fish/activity/233"
      title="活动规则"
      size={panelSizes.medium}
      onClose={call(CollectRuleView, 'onClickClose')}
    />
    <RuleText panelSize={panelSizes.medium} />
  </node>
);
