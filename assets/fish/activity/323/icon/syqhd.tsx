/*
 * Wraps the activity's script in the shared entrance, with a side of 96.
 */
import { GuoQingEntrance323 } from '@game/client/handle/layerScript/Activity/323/GuoQingEntrance323';
import { EventEntrance } from '../../kit/parts/entrance';
import { look } from '../parts/look';

export default (
  <EventEntrance look={look} type={323} side={96}>
    <GuoQingEntrance323 />
  </EventEntrance>
);
