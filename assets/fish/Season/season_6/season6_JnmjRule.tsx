/*
 * Shows the shared event rule window in the silk look.
 */
import { EventRule } from '@game/assets/fish/activity/kit/parts/rule';
import { silk } from './parts/look';

export default <EventRule look={silk} />;
