/*
 * Builds the timer panel through which players enter the rose finch event from the room. The
 * entrance handler holds the room's layer as a prefab and answers the panel's click.
 */
import { RoseFinchEntrance } from '@game/client/handle/Game/roomPlay/fourSymbols/rosefinch/RoseFinchEntrance';
import { RosefinchUI } from '@game/client/handle/Game/roomPlay/fourSymbols/rosefinch/RosefinchUI';
import { call, WORLD_CENTRE } from '@game/engine';
import { PlayNodes, UI_NODES } from '../parts/PlayNodes';
import { TIMER_NODES, TimerPanel } from '../parts/TimerPanel';
import { res } from './parts/look';

/**
 * Handed to the entrance as a prop, not placed in its tree. The empty endAnimNode marks the world
 * centre as the place for the end animation.
 */
const layer = (
  <node name="rosefinchUI">
    <RosefinchUI {...UI_NODES} />
    <PlayNodes onInfo={call(RosefinchUI, 'onClickTreasureInfo')} />
    <node name="endAnimNode" at={[WORLD_CENTRE.x, WORLD_CENTRE.y]} />
  </node>
);

export default (
  <node name="entrance">
    <RoseFinchEntrance {...TIMER_NODES} azureDragonUIPrefab={layer} />
    <TimerPanel
      title="天命玄鸟"
      picture={`${res}/emblem`}
      tone="red"
      onOpen={call(RoseFinchEntrance, 'clickMainLayer')}
    />
  </node>
);
