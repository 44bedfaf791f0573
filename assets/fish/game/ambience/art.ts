/*
 * Draws a beam and a net of light, the net masked by a fading gradient.
 */
import { beam, clip, lightNet, rect, under } from '@game/assets/art';

const NET = [320, 112] as const;

export default under('/fish/game/ambience/', {
  beam: beam([150, 320]),
  caustics: clip(lightNet(NET, '#ffffff', '0.036 0.072', 5), rect(NET, ['#fff', '#fffa 0.4', '#fff0'])),
});
