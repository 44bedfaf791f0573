/*
 * Shakes a node named chest in a loop; the closing zeros give it a rest between shakes.
 */
import type { Clip } from '@game/engine';

export const RATTLE: Clip = {
  name: 'rattle',
  seconds: 1.4,
  loop: true,
  nodes: { chest: { angle: [0, 7, -7, 5, -4, 0, 0, 0, 0] } },
};
