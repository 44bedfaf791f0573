/*
 * Joins Activity431MyHero to the shared roster view; its placing node stays empty here.
 */
import { Activity431MyHero } from '@game/client/handle/layerScript/Activity/431/Activity431MyHero';
import { ROSTER_NODES, RosterView } from './parts/roster';

export default (
  <node name="myHero">
    <RosterView title="我的蟋蟀">
      <Activity431MyHero {...ROSTER_NODES} />
      <node name="placing" />
    </RosterView>
  </node>
);
