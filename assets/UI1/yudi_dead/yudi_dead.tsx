/*
 * Shows the shared blessing scene in its `yudi` look.
 */
import { Blessing } from '../parts/Blessing';

export default <Blessing look="yudi" />;
