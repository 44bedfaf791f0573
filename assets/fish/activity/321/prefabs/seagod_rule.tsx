/*
 * Lays out the rules dialog, whose text node is filled by SeaGodRoadRule; panel and text take the
 * same size, so both must change together.
 */
import { panelSizes } from '@game/assets/theme';
import { RuleText } from '@game/assets/widgets/parts/rules';
import { SeaGodRoadRule } from '@game/client/handle/layerScript/seaGodRoad/SeaGodRoadRule';
import { call } from '@game/engine';
import { EventPanel } from '../../kit/parts/frames';
import { look } from '../parts/look';

export default (
  <node name="seaGodRule">
    <SeaGodRoadRule rich_lb_desc="text" />
    <EventPanel look={look} title="活动规则" size={panelSizes.medium} onClose={call(SeaGodRoadRule, 'click')} />
    <RuleText panelSize={panelSizes.medium} />
  </node>
);
