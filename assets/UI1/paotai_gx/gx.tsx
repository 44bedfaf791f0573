/*
 * Plays a short flash of a cannon: a ring that widens and fades, and a burst of ten golden sparks.
 */
import { colors } from '@game/assets/theme';
import { Animation, type Clip, ease, Particles } from '@game/engine';

/**
 * Half a second is a little more than the longest life of a spark, 0.45.
 */
const RING_OUT: Clip = {
  name: 'ringOut',
  seconds: 0.5,
  nodes: {
    ring: {
      scale: [
        [0, 0.4],
        [0.4, 1.3, ease.cubicOut],
      ],
      opacity: [255, 200, 0, 0],
    },
  },
};

export default (
  <node name="gx">
    <Animation clips={[RING_OUT]} />
    <sprite name="ring" spriteFrame="fish/cannon/ring" blend="add" />
    <node name="sparks" color={colors.gold}>
      <Particles
        spriteFrame="theme/sparkle"
        burst={10}
        life={[0.3, 0.45]}
        speed={[150, 260]}
        diameter={[14, 26]}
        additive
      />
    </node>
  </node>
);
