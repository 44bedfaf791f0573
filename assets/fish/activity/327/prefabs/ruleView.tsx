/*
 * Shows the event's rules as a titled panel with a text area, both sized by panelSizes.medium so
 * that the text fits its frame. Closing the panel calls closeView on the Activity327Rule beside
 * it.
 */
import { panelSizes } from '@game/assets/theme';
import { RuleText } from '@game/assets/widgets/parts/rules';
import { Activity327Rule } from '@game/client/handle/layerScript/Activity/327/Activity327Rule';
import { call } from '@game/engine';
import { EventPanel } from '../../kit/parts/frames';
import { look } from '../parts/look';

export default (
  <node name="ruleView">
    <Activity327Rule p_rule="text" />
    <EventPanel look={look} title="活动规则" size={panelSizes.medium} onClose={call(Activity327Rule, 'closeView')} />
    <RuleText panelSize={panelSizes.medium} />
  </node>
);
