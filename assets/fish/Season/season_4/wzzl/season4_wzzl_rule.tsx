/*
 * Shows the shared rule view, dressed in this event's look.
 */
import { EventRule } from '@game/assets/fish/activity/kit/parts/rule';
import { look } from '../parts/look';

export default <EventRule look={look} />;
