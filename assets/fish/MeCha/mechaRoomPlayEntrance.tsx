/*
 * Puts the campaign's entrance on a shared play panel, which opens the main layer through
 * MeChaRoomPlayEntrance when pressed.
 */
import { MeChaRoomPlayEntrance } from '@game/client/handle/MeCha/MeChaRoomPlayEntrance';
import { call } from '@game/engine';
import { PANEL_NODES, PanelFigure, PlayPanel } from '../game/roomPlay/parts/PlayPanel';
import { image } from './parts/look';

/**
 * p_scoreLb follows the spread so that it wins over an entry of that name.
 */
export default (
  <node name="entrance">
    <MeChaRoomPlayEntrance {...PANEL_NODES} p_scoreLb="value" />
    <PlayPanel
      title="机甲霸主"
      picture={`${image}/emblem`}
      tone="navy"
      onOpen={call(MeChaRoomPlayEntrance, 'clickMainLayer')}
    >
      <PanelFigure caption="我的积分" />
    </PlayPanel>
  </node>
);
