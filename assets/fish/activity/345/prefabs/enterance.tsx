/*
 * Gives the shared entrance this event's look, type and size.
 */
import { EventEntrance } from '../../kit/parts/entrance';
import { look } from '../parts/look';

export default <EventEntrance look={look} type={345} side={98} />;
