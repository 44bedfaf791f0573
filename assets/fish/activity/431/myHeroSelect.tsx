/*
 * Uses the shared roster view for choosing a fighter. The common bindings are spread into
 * Activity431MyHeroSelect, and the placing node, which they also name, holds the buttons for
 * sending a cricket in and taking it out.
 */
import { TextButton } from '@game/assets/theme';
import { Activity431MyHeroSelect } from '@game/client/handle/layerScript/Activity/431/Activity431MyHeroSelect';
import { call } from '@game/engine';
import { ROSTER_NODES, RosterView } from './parts/roster';

export default (
  <node name="myHeroSelect">
    <RosterView title="选择出战蟋蟀">
      <Activity431MyHeroSelect {...ROSTER_NODES} p_szBtnNode="takeOut" />
      <node name="placing" at={[348, -154]}>
        <TextButton text="上阵" at={[-88, 0]} onClick={call(Activity431MyHeroSelect, 'onBattle')} />
        <TextButton
          name="takeOut"
          text="下阵"
          tone="red"
          at={[98, 0]}
          onClick={call(Activity431MyHeroSelect, 'onDownOutBattle')}
        />
      </node>
    </RosterView>
  </node>
);
