/*
 * Joins the entrance script of the card game to the shared play panel. `PANEL_NODES` is spread
 * into the script, the machine is handed over as a prefab rather than placed here, and the panel's
 * open and rule buttons call back into `BaiPaoPlayEntrance`.
 */
import { BaiPaoPlayEntrance } from '@game/client/handle/Game/roomPlay/baipao/BaiPaoPlayEntrance';
import { call } from '@game/engine';
import { PANEL_NODES, PanelFigure, PlayPanel } from '../../parts/PlayPanel';
import { look } from '../parts/look';
import { Machine } from '../parts/Machine';

export default (
  <node name="entrance">
    <BaiPaoPlayEntrance
      {...PANEL_NODES}
      myPointLabel="value"
      machinePrefab={<Machine />}
      porkerBg={`${look}/res/flyingCard`}
    />
    <PlayPanel
      title="翻牌赢积分"
      picture={`${look}/res/emblem`}
      tone="teal"
      onOpen={call(BaiPaoPlayEntrance, 'clickMainLayer')}
      onRule={call(BaiPaoPlayEntrance, 'clickRuleLayer')}
    >
      <PanelFigure caption="今日最高积分" />
    </PlayPanel>
  </node>
);
