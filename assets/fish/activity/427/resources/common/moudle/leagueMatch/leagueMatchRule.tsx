/*
 * Shows the shared event rule screen with this event's pictures.
 */
import { look } from '@game/assets/fish/activity/427/parts/look';
import { EventRule } from '@game/assets/fish/activity/kit/parts/rule';

export default <EventRule look={look} />;
