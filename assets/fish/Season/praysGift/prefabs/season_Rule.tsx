/*
 * Shows the temple's rules in the common rule panel. The general rule script is told which view it
 * serves by name and writes to the node `text`.
 */
import { PlayRule } from '@game/assets/fish/game/roomPlay/parts/frames';
import { RuleViewScript } from '@game/client/util/Components/rules/RuleViewScript';
import { call } from '@game/engine';
import { look } from '../parts/look';

export default (
  <node name="templeRule">
    <RuleViewScript p_lb="text" p_viewName="SEASON_1_PRAYSGIFTRULE" />
    <PlayRule look={look} onClose={call(RuleViewScript, 'onClickClose')} />
  </node>
);
