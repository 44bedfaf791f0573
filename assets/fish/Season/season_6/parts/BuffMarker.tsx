import { Icon } from '@game/assets/theme';
import { season6Buff as Buff } from '@game/client/handle/Season/season_6/season6Buff';
import { call } from '@game/engine';

/** A city's buff on the map. */
export const BuffMarker = () => (
  <node name="buffer">
    <Buff descNode="touch" />
    <button name="touch" size={[56, 56]} at={[22, 16]} onClick={call(Buff, 'clickBuff')}>
      <Icon name="icon" side={34} />
    </button>
  </node>
);
