/*
 * Draws the antenna that the lost-connection view shows inside its spinner.
 */
import { emoji } from '@game/assets/art';

export default { 'fish/netCut/antenna': emoji('satellite-antenna', 64) };
