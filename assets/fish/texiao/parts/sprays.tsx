/** The particle systems that effects are made of. Each is one node, and takes a particle system's fields. */
import { type NodeProps, Particles, type PrefabFields } from '@game/engine';

/**
 * Shared by the fountain and the rain, so a new picture changes both.
 */
export const GOLD_COIN = 'fish/texiao/coinGold';

type Fields = PrefabFields<Particles>;
/**
 * `node` is for the node around the particles, the other fields for the particles themselves.
 */
export type SprayProps = Fields & { node?: NodeProps };

/**
 * A caller's fields are spread last and win, each replacing the usual value whole: a speed of
 * [260, 560] takes the place of [320, 720], while an unset gravity stays 1100. `node` can override
 * even the name.
 */
function spray(name: string, usual: Fields) {
  return ({ node, ...fields }: SprayProps) => (
    <node name={name} {...node}>
      <Particles {...usual} {...fields} />
    </node>
  );
}

export const Glints = spray('glints', {
  spriteFrame: 'theme/sparkle',
  life: [0.5, 1],
  speed: [140, 460],
  diameter: [18, 46],
  spin: [-180, 180],
  drag: 0.92,
  additive: true,
});

/**
 * Thrown upwards and pulled back: a coin going straight up at 720 turns after 720 / 1100, about
 * 0.65 seconds, so even the shortest life sees it fall.
 */
export const CoinFountain = spray('coins', {
  spriteFrame: GOLD_COIN,
  life: [0.9, 1.4],
  speed: [320, 720],
  direction: [30, 150],
  spin: [-420, 420],
  tumble: [0.6, 1.8],
  diameter: [26, 50],
  gravity: 1100,
});

/** Falls from above the screen, over its whole width. */
export const CoinRain = spray('rain', {
  spriteFrame: GOLD_COIN,
  life: [1.3, 1.8],
  speed: [160, 420],
  direction: [-96, -84],
  spin: [-200, 200],
  tumble: [0.7, 2],
  diameter: [30, 58],
  gravity: 420,
});

export const Flames = spray('flames', {
  spriteFrame: 'fish/texiao/fire',
  life: [0.45, 0.85],
  speed: [80, 520],
  diameter: [70, 130],
  growth: 1.7,
  drag: 0.97,
});

export const Rubble = spray('rubble', {
  spriteFrame: 'fish/texiao/stone',
  life: [0.8, 1.3],
  speed: [260, 560],
  direction: [10, 170],
  spin: [-400, 400],
  diameter: [14, 34],
  gravity: 800,
});

/**
 * Negative gravity makes them rise.
 */
export const Bubbles = spray('bubbles', {
  spriteFrame: 'theme/bubble',
  life: [0.9, 1.8],
  speed: [70, 240],
  diameter: [18, 46],
  growth: 1.3,
  gravity: -160,
  drag: 0.85,
});
