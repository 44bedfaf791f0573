/*
 * Draws the burst of a blow as a glow under two nine-pointed stars, the smaller one white.
 */
import { glow, layers, star } from '@game/assets/art';

export default {
  '/fish/Season/battle/burst': layers(
    glow(190, '#ffb43a'),
    star(150, ['#fff6c0', '#ffb43a'], { points: 9, inner: 0.5, stroke: '#c23a1c', strokeWidth: 4 }),
    star(92, '#ffffff', { points: 9, inner: 0.5 }),
  ),
};
