/*
 * Builds the entrance to event 410 in this folder's look.
 */
import { EventEntrance } from '../kit/parts/entrance';
import { look } from './parts/look';

export default <EventEntrance look={look} type={410} side={106} />;
