/*
 * Draws explosions from two entry points that share one clip and one body. `Blast` takes its look
 * from a table by its own name and does not start by itself; its effect view is handed the names
 * of the two particle nodes. `Explosion` has a fixed look, plays as soon as it loads, and is
 * destroyed when the clip's length has passed.
 */
import { BomParticleItem } from '@game/client/handle/Game/effect/special/BomParticleItem';
import { FishBomEffectView } from '@game/client/handle/Game/fishKinds/effects/FishBomEffectView';
import { Animation, type Clip, ease } from '@game/engine';
import { Lifetime } from './Lifetime';
import { Flames, Glints } from './sprays';

interface Look {
  /**
   * Tints the halo and the first wave; the echo is left untinted and the flash has a fixed pale
   * yellow.
   */
  color: string;
  /** 1 fills about 400 units. */
  size: number;
  /**
   * At 0 the node is still made, because the effect view is given both particle names whatever the
   * look.
   */
  glints: number;
  flames: number;
}

/**
 * The key is also the node's name. The type accepts any string, so a new flash without an entry
 * here would compile and get no look. By the 400-unit measure, b5 at 1.8 fills about 720.
 */
const LOOKS: Readonly<Record<string, Look>> = {
  b1: { color: '#ffb13c', size: 1.15, glints: 0, flames: 16 },
  b2: { color: '#b98cff', size: 1.1, glints: 14, flames: 0 },
  b3: { color: '#ffd23c', size: 0.85, glints: 24, flames: 0 },
  b4: { color: '#8fe6ff', size: 0.5, glints: 10, flames: 0 },
  b5: { color: '#ffd23c', size: 1.8, glints: 40, flames: 0 },
  b6: { color: '#ff6a3c', size: 1.9, glints: 20, flames: 24 },
};

/**
 * Paths start at the node that holds the Animation. The scales multiply the body's size: for b1
 * the wave ends at 2.5 × 1.15 = 2.875. The last part to fade, the echo, is gone at 0.85, before
 * the clip ends at 1.
 */
const BLAST: Clip = {
  name: 'blast',
  seconds: 1,
  easing: ease.cubicOut,
  nodes: {
    'body/halo': {
      scale: [
        [0, 1],
        [0.3, 3],
      ],
      opacity: [
        [0, 255],
        [0.7, 0, ease.quadIn],
      ],
    },
    'body/flash': {
      scale: [
        [0, 0.4],
        [0.25, 1.4],
      ],
      angle: [0, 30],
      opacity: [
        [0.08, 255],
        [0.4, 0, ease.linear],
      ],
    },
    'body/wave': {
      scale: [
        [0, 0.2],
        [0.6, 2.5],
      ],
      opacity: [
        [0.1, 255],
        [0.6, 0, ease.linear],
      ],
    },
    'body/echo': {
      scale: [
        [0.12, 0],
        [0.85, 1.9],
      ],
      opacity: [
        [0.2, 200],
        [0.85, 0, ease.linear],
      ],
    },
  },
};

/** Nothing but the glints adds light, which would burn out to white on shallow water. */
const Body = ({ color, size, glints, flames }: Look) => (
  <node name="body" scale={size}>
    <sprite name="halo" spriteFrame="theme/glow" color={color} />
    <Flames burst={flames} />
    <sprite name="wave" spriteFrame="fish/texiao/ring" color={color} />
    <sprite name="echo" spriteFrame="fish/texiao/ring" />
    <sprite name="flash" spriteFrame="fish/texiao/flash" color="#fff6c8" />
    <Glints burst={glints} />
  </node>
);

/** The flashes "b1" to "b6": a burst of light, two shock waves, and fire or glints. */
export const Blast = ({ name }: { name: string }) => (
  <node name={name}>
    <Animation clips={[BLAST]} />
    <FishBomEffectView p_particle={['flames', 'glints']} />
    <Body {...LOOKS[name]} />
  </node>
);

/** The explosion of a burst-money fish, which fills the screen and removes itself. */
export const Explosion = () => (
  <node name="baoZha">
    <Animation clips={[BLAST]} playOnLoad />
    <BomParticleItem p_particle={['flames', 'glints']} />
    <Lifetime seconds={BLAST.seconds} />
    <Body color="#ff8a2a" size={2.6} glints={30} flames={26} />
  </node>
);
