/*
 * Exports the shared UnlockTip as a page, with no props set.
 */
import { UnlockTip } from '@game/assets/fish/unlockNewModule/parts/UnlockTip';

export default <UnlockTip />;
