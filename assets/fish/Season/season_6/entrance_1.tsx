/*
 * Draws the season's entrance, which has two faces on the same spot: an invitation to choose a
 * camp, shown at first, and the chosen camp's flag, name, city and progress, which starts hidden.
 * EnterRoom gets the names of the progress bar and its label as props, and its clickMainLayer
 * opens the view.
 */
import { Bar, Icon, Outlined } from '@game/assets/theme';
import { season6EnterRoom as EnterRoom } from '@game/client/handle/Season/season_6/season6EnterRoom';
import { call } from '@game/engine';
import { SEASON_PANEL_NODES, SeasonPanel } from '../public/parts/SeasonPanel';
import { march } from './parts/look';

/**
 * The label comes after the bar at the same place, so that the figures lie on top of it.
 */
export default (
  <node name="campMarchEntrance">
    <EnterRoom {...SEASON_PANEL_NODES} cityPro="progress" proLab="progressText" />
    <SeasonPanel title="问鼎中原" tone="orange" onOpen={call(EnterRoom, 'clickMainLayer')}>
      <node name="state">
        <node name="unchoose">
          <Icon picture={`${march}/look/token`} side={84} at={[-62, 2]} />
          <Outlined text="选择阵营" fontSize={22} color="#ffe680" at={[34, -16]} />
        </node>
        <node name="choose" active={false}>
          <Icon name="flag" side={82} at={[-62, 2]} />
          <Outlined name="campName" fontSize={20} size={[60, 26]} at={[4, -4]} />
          <Icon name="cityName" size={[62, 24]} at={[64, -4]} />
          <Bar name="progress" dark size={[124, 18]} at={[32, -28]} />
          <Outlined name="progressText" fontSize={18} at={[32, -28]} />
        </node>
      </node>
    </SeasonPanel>
  </node>
);
