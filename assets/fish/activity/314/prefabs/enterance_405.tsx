/*
 * Builds the entrance for event type 405 in this look, with its own script inside.
 */
import { DuWuEntrance } from '@game/client/handle/layerScript/Activity/314/DuWuEntrance';
import { EventEntrance } from '../../kit/parts/entrance';
import { look } from '../parts/look';

export default (
  <EventEntrance look={look} type={405} side={122}>
    <DuWuEntrance />
  </EventEntrance>
);
