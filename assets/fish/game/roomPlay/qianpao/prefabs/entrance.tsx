/*
 * Shows the cave's entry panel in a room, with today's points on it.
 */
import { QianpaoEntrance } from '@game/client/handle/Game/roomPlay/qianpao/QianpaoEntrance';
import { call } from '@game/engine';
import { PANEL_NODES, PanelFigure, PlayPanel } from '../../parts/PlayPanel';
import { texture } from '../parts/look';

/**
 * p_score follows the spread, so it wins over an equal key in PANEL_NODES.
 */
export default (
  <node name="entrance">
    <QianpaoEntrance {...PANEL_NODES} p_score="value" />
    <PlayPanel
      title="妖窟夺宝"
      picture={texture('emblem')}
      tone="purple"
      onOpen={call(QianpaoEntrance, 'onClick')}
      onRule={call(QianpaoEntrance, 'ruleClick')}
    >
      <PanelFigure caption="今日积分" />
    </PlayPanel>
  </node>
);
