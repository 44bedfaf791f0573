/*
 * Builds the room's entrance panel with its boss timer, and hands the handler a second prefab, the
 * in-room layer. TIMER_NODES and UI_NODES tell the two handlers which nodes to drive, so their
 * names must match the nodes of TimerPanel and PlayNodes.
 */
import { AzureDragonEntrance } from '@game/client/handle/Game/roomPlay/fourSymbols/azureDragon/AzureDragonEntrance';
import { AzureDragonUI } from '@game/client/handle/Game/roomPlay/fourSymbols/azureDragon/AzureDragonUI/AzureDragonUI';
import { call } from '@game/engine';
import { PlayNodes, UI_NODES } from '../../parts/PlayNodes';
import { TIMER_NODES, TimerPanel } from '../../parts/TimerPanel';
import { look } from '../parts/look';

const layer = (
  <node name="azureDragonUI">
    <AzureDragonUI {...UI_NODES} />
    <PlayNodes onInfo={call(AzureDragonUI, 'onClickTreasureInfo')} />
  </node>
);

export default (
  <node name="entrance">
    <AzureDragonEntrance {...TIMER_NODES} azureDragonUIPrefab={layer} />
    <TimerPanel
      title="青龙闹海"
      picture={`${look}/res/emblem`}
      tone="teal"
      onOpen={call(AzureDragonEntrance, 'clickMainLayer')}
    />
  </node>
);
