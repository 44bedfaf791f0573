/*
 * A round-the-clock button is all there is here: the event's icon at full button size, with
 * SeaGodRoadEntrance on the same node to take the click.
 */
import { Icon } from '@game/assets/theme';
import { SeaGodRoadEntrance } from '@game/client/handle/layerScript/seaGodRoad/SeaGodRoadEntrance';
import { call } from '@game/engine';
import { look } from '../parts/look';

export default (
  <button name="seaGodEntrance" size={[132, 132]} onClick={call(SeaGodRoadEntrance, 'onClick')}>
    <SeaGodRoadEntrance />
    <Icon picture={`${look}/look/icon`} side={132} />
  </button>
);
