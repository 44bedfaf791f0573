/*
 * Puts the entrance script of event 332 inside the shared entrance, which takes the event's look
 * and type.
 */
import { VoyageTimesEntrance } from '@game/client/handle/layerScript/Activity/332/VoyageTimesEntrance';
import { EventEntrance } from '../../kit/parts/entrance';
import { look } from '../parts/look';

export default (
  <EventEntrance look={look} type={332}>
    <VoyageTimesEntrance />
  </EventEntrance>
);
