import { BACKDROP_SIZE, Sea } from '@game/assets/theme';
import { DESIGN, type Pair, SwimMesh } from '@game/engine';
import { Drift } from './Drift';

export interface Season {
  background: string;
  /** The fish that swims in a shoal. */
  shoal: string;
}

export const EVERY_DAY: Season = { background: 'fish/bg/LoginBackground', shoal: 'sardine' };
export const NEW_YEAR: Season = { background: 'fish/bg/newyear_bg', shoal: 'koi' };

/** The middle of the screen, for a child of the scene's root. */
export const MIDDLE: Pair = [DESIGN.width / 2, DESIGN.height / 2];

const SHOAL: Pair[] = [
  [0, 0],
  [-46, 26],
  [-52, -24],
  [-98, 4],
  [-112, 48],
  [-140, -30],
];
const LONERS: [kind: string, at: Pair, speed: number][] = [
  ['turtle', [300, -190], 24],
  ['clown', [-500, 20], 52],
  ['clown', [420, -110], 43],
  ['rose', [100, 110], -61],
  ['rose', [-680, -150], -48],
  ['puffer', [640, -60], -31],
  ['puffer', [-200, 190], 36],
  ['koi', [-90, -130], -56],
];
const BEAMS = [-430, -170, 120, 390];
const BUBBLES = 16;

interface SwimmerProps {
  kind: string;
  at: Pair;
  speed: number;
  scale?: number;
  opacity?: number;
}

const Swimmer = ({ kind, speed, scale = 1, ...props }: SwimmerProps) => (
  <node name={kind} scale={[Math.sign(speed) * scale, scale]} {...props}>
    <SwimMesh spriteFrame={`fish/new_login/swimmer-${kind}`} rate={Math.abs(speed) / 40} sway={0.06} />
    <Drift velocity={[speed, 0]} sway={[0, 12]} />
  </node>
);

const Beam = ({ x, index }: { x: number; index: number }) => (
  <sprite
    name="beam"
    spriteFrame="fish/new_login/beam"
    size={[150, 620]}
    at={[x, 30]}
    angle={x / 40}
    opacity={70}
    blend="add"
  >
    <Drift sway={[36, 0]} swaySeconds={9 + index * 2} />
  </sprite>
);

/** Spread by strides that share no factor with the screen, so that no two rise together. */
const Bubble = ({ index }: { index: number }) => (
  <sprite
    name="bubble"
    spriteFrame="fish/new_login/bubble"
    at={[((index * 337) % 1120) - 560, index * 131]}
    scale={0.3 + (index % 5) * 0.15}
  >
    <Drift velocity={[0, 30 + (index % 5) * 13]} sway={[9, 0]} swaySeconds={3} />
  </sprite>
);

/** The water behind the first scenes. It lies beside "Canvas", so it stays while the next scene is on its way. */
export const LivingSea = ({ season }: { season: Season }) => (
  <node name="livingSea" at={MIDDLE}>
    <Sea spriteFrame={season.background} />
    <Swimmer kind="whale" at={[0, 70]} speed={-14} scale={2} opacity={60} />
    {BEAMS.map((x, index) => (
      <Beam x={x} index={index} />
    ))}
    {[150, -70].map((y, lane) =>
      SHOAL.map(([dx, dy]) => (
        <Swimmer
          kind={season.shoal}
          at={[lane * 720 + dx, y + dy]}
          speed={74}
          scale={season.shoal === 'koi' ? 0.5 : 0.9}
          opacity={215}
        />
      )),
    )}
    {LONERS.map(([kind, at, speed]) => (
      <Swimmer kind={kind} at={at} speed={speed} />
    ))}
    {Array.from({ length: BUBBLES }, (_, index) => (
      <Bubble index={index} />
    ))}
    {/* Where the window is higher than the stage, it fades away below. */}
    <sprite name="shade" spriteFrame="fish/new_login/shade" size={[BACKDROP_SIZE[0], 190]} at={[0, -326]} />
  </node>
);
