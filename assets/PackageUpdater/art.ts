/*
 * Draws the rocket of the update dialog on a yellow glow.
 */
import { emoji, glow, layers, under } from '@game/assets/art';

export default under('/PackageUpdater/', {
  rocket: layers(glow(190, '#ffd24a', { opacity: 0.7 }), emoji('rocket', 130, { shadow: true })),
});
