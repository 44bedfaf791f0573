/*
 * Builds the entrance for type 422, in that event's own look.
 */
import { look } from '../../422/parts/look';
import { EventEntrance } from '../../kit/parts/entrance';

export default <EventEntrance look={look} type={422} />;
