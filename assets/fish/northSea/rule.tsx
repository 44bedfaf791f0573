/*
 * Shows the shared event rules in the North Sea look.
 */
import { EventRule } from '@game/assets/fish/activity/kit/parts/rule';
import { LOOK } from './parts/look';

export default <EventRule look={LOOK} />;
