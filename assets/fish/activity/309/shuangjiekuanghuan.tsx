/*
 * Shows the shared event entrance for type 309 in the `festive` look.
 */
import { EventEntrance } from '../kit/parts/entrance';
import { ENTRANCE_SIDE, festive } from './parts/look';

export default <EventEntrance look={festive} type={309} side={ENTRANCE_SIDE} />;
