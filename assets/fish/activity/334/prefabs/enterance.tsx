/*
 * Places the activity's entrance component inside the kit's common entrance, under type 334.
 */
import { BingXueEntrance } from '@game/client/handle/layerScript/Activity/334/BingXueEntrance';
import { EventEntrance } from '../../kit/parts/entrance';
import { look } from '../parts/look';

export default (
  <EventEntrance look={look} type={334}>
    <BingXueEntrance />
  </EventEntrance>
);
