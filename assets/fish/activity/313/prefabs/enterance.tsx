/*
 * Puts this event's script inside the shared event entrance, together with its look and type
 * number.
 */
import { ShanHaiEntrance } from '@game/client/handle/layerScript/ShanHaiChuMo/ShanHaiEntrance';
import { EventEntrance } from '../../kit/parts/entrance';
import { look } from '../parts/look';

export default (
  <EventEntrance look={look} type={313} side={110}>
    <ShanHaiEntrance />
  </EventEntrance>
);
