/*
 * Shows the shared event rule window in the march look.
 */
import { EventRule } from '@game/assets/fish/activity/kit/parts/rule';
import { march } from './parts/look';

export default <EventRule look={march} />;
