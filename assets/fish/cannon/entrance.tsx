/*
 * Plays the dragon's arrival through one of two clips that differ only in the seat they end at, y
 * 296 or -296. The dragon grows to full size in 0.4 seconds, holds until 1, then shrinks to a
 * quarter while it moves.
 */
import { Rays } from '@game/assets/theme';
import { skinPath } from '@game/client/handle/Game/cannon/skinPaths';
import { type Clip, ease, Skeleton } from '@game/engine';

/** The dragon shows itself in the middle of the screen, and dives into its seat. */
const diveTo = (name: string, y: number): Clip => ({
  name,
  seconds: 1.5,
  nodes: {
    dragon: {
      scale: [
        [0, 0],
        [0.4, 1, ease.backOut],
        [1, 1],
        [1.5, 0.25, ease.quadIn],
      ],
      y: [
        [1, 0],
        [1.5, y, ease.backIn],
      ],
    },
  },
});

/**
 * Scale 0 keeps the dragon out of sight until a clip runs. Rays and aura are its children, so they
 * grow and dive with it.
 */
export default (
  <node name="entrance">
    <Skeleton clips={[diveTo('animation1', 296), diveTo('animation2', -296)]} />
    <node name="dragon" scale={0}>
      <Rays size={[380, 380]} />
      <sprite spriteFrame={skinPath(7, 'aura')} scale={3} blend="add" />
      <sprite spriteFrame="fish/cannon/dragon" />
    </node>
  </node>
);
