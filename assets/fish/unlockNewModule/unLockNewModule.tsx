/*
 * The unlock tip with its own dark layer switched on.
 */
import { UnlockTip } from './parts/UnlockTip';

export default <UnlockTip dims />;
