/*
 * Shows the shared fish score page, set to type 227.
 */
import { FishScorePage } from '../17/parts/fishScore';

export default <FishScorePage type={227} />;
