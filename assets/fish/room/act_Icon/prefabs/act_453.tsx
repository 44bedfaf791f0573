/*
 * Shows the shared side entrance in the look of activity 453.
 */
import { SideEntrance } from '@game/assets/fish/activity/kit/parts/entrance';
import { look } from '@game/assets/fish/activity/453/parts/look';

export default <SideEntrance look={look} type={453} />;
