/*
 * Mounts the shared fish-score page as type 17.
 */
import { FishScorePage } from './parts/fishScore';

export default <FishScorePage type={17} />;
