/*
 * Fits the shared side entrance with this event's pictures and type 427.
 */
import { look } from '@game/assets/fish/activity/427/parts/look';
import { SideEntrance } from '@game/assets/fish/activity/kit/parts/entrance';

export default <SideEntrance look={look} type={427} />;
