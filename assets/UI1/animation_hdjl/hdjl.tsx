/*
 * Shows the player's own reels, in full size and with the spotlight.
 */
import { Reels } from '../parts/Reels';

export default <Reels isMine />;
