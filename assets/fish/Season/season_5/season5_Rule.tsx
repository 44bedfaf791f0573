/*
 * Shows the rules in the shared rule panel, dressed in this event's look.
 */
import { EventRule } from '@game/assets/fish/activity/kit/parts/rule';
import { look } from './boats/parts/look';

export default <EventRule look={look} />;
