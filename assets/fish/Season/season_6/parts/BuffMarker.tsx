import { Icon } from '@game/assets/theme';
import { season6Buff as Buff } from '@game/client/handle/Season/season_6/season6Buff';
import { Season6DataConfig, UNKNOWN_BUFF } from '@game/client/handle/Season/season_6/season6Data';
import { call } from '@game/engine';

const { getBufferInfoByType } = Season6DataConfig;

/** A city's buff on the map, which nobody knows before he is there. */
export const BuffMarker = () => (
  <node name="buffer">
    <Buff descNode="touch" />
    <button name="touch" size={[56, 56]} at={[22, 16]} onClick={call(Buff, 'clickBuff')}>
      <Icon picture={getBufferInfoByType(UNKNOWN_BUFF).icon} side={34} />
    </button>
  </node>
);
