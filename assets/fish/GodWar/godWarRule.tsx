/*
 * Shows the rule window in the look of either camp, with both close buttons leading to the same
 * clickClose of GodWarRule.
 */
import { PlayRule } from '@game/assets/fish/game/roomPlay/parts/frames';
import { GodWarRule } from '@game/client/handle/layerScript/GodWar/GodWarRule';
import { call } from '@game/engine';
import { CampViews } from './parts/CampViews';

export default (
  <node name="godWarRule">
    <GodWarRule />
    <CampViews view={({ look }) => <PlayRule look={look} onClose={call(GodWarRule, 'clickClose')} />} />
  </node>
);
