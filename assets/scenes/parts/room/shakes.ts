/*
 * Makes the room's shakes as clips sampled from fading waves.
 */
import { SHAKE_CLIPS } from '@game/client/handle/Game/scene/shakes';
import type { Clip } from '@game/engine';

const JOLTS_PER_SECOND = 26;

/** Jolts in ever other directions that die down. */
function shake(name: string, seconds: number, reach: number): Clip {
  // For 0.6 seconds, 15.6 rounds to 16 steps, hence 17 samples.
  const count = Math.round(seconds * JOLTS_PER_SECOND);
  // The factor reaches 0 at the last sample, so the node ends unshifted.
  const jolts = (wave: (angle: number) => number) =>
    Array.from({ length: count + 1 }, (_, i) => reach * (1 - i / count) * wave(i * 2.4));
  return { name, seconds, nodes: { '.': { x: jolts(Math.sin), y: jolts(Math.cos) } } };
}

export const SHAKES = [
  shake('bgshake', 0.6, 11),
  shake(SHAKE_CLIPS.small, 0.3, 5),
  shake(SHAKE_CLIPS.blackHole, 2, 7),
  shake(SHAKE_CLIPS.caishen, 1, 12),
];
