/*
 * Plays a short flash that grows, turns and fades, with its sound fired by the clip itself.
 */
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { type Clip, Skeleton } from '@game/engine';

/**
 * The event at 0 starts the sound with the first frame.
 */
const BURST: Clip = {
  name: 'animation',
  seconds: 0.4,
  events: [[0, 'playEffect', 'fish/Season/battle/hit']],
  nodes: { burst: { scale: [0.3, 1.1, 1.3], opacity: [255, 255, 0], angle: [0, 30] } },
};

/** The flash of a blow, for `Strikes`. */
export const Burst = () => (
  <node name="hit">
    <Skeleton clips={[BURST]} />
    <ClipSound />
    <sprite name="burst" spriteFrame="fish/Season/battle/burst" />
  </node>
);
