import { BACKDROP_SIZE } from '@game/assets/theme/tokens';
import { Scenic } from '@game/client/util/screen/Scenic';
import { Animation, type Clip, ease, Particles } from '@game/engine';
import { Layer } from './Layer';

/** Shafts of light. Their periods share no beat, so the picture never repeats. */
const BEAMS = [
  { x: 210, tilt: -14, seconds: 11 },
  { x: 470, tilt: -5, seconds: 7 },
  { x: 700, tilt: 6, seconds: 13 },
  { x: 950, tilt: 15, seconds: 9 },
];

/**
 * Nets of light that sway against each other over the fish, the strongest near the surface. The last one lies on the
 * floor.
 */
const NETS = [
  { at: [568, 652], size: [1560, 470], angle: 0, sway: 70, seconds: 13, opacity: 50 },
  { at: [568, 652], size: [1960, 400], angle: 0, sway: -90, seconds: 17, opacity: 42 },
  { at: [568, -8], size: [1700, 150], angle: 180, sway: 60, seconds: 15, opacity: 56 },
] as const;

const swaying = (x: number, sway: number, seconds: number): Clip => ({
  name: 'sway',
  seconds,
  loop: true,
  easing: ease.sineInOut,
  nodes: { '.': { x: [x - sway, x + sway, x - sway], scaleX: [1, 1.08, 1] } },
});

/** Places on the floor from which bubbles rise. */
const VENTS = [70, 330, 850, 1075];

const drifting = (tilt: number, seconds: number): Clip => ({
  name: 'drift',
  seconds,
  loop: true,
  easing: ease.sineInOut,
  nodes: { '.': { angle: [tilt - 4, tilt + 4, tilt - 4], opacity: [6, 32, 12, 26, 6] } },
});

/** What makes the still picture of the sea move: seven sprites and some twenty particles. */
export const Ambience = () => (
  <Layer name="ambience" size={BACKDROP_SIZE}>
    <Scenic />
    {VENTS.map(x => (
      <node name="vent" at={[x, 20]} size={[50, 20]} opacity={150}>
        <Particles
          spriteFrame="theme/bubble"
          rate={0.5 + x / 4000}
          life={[5, 9]}
          speed={[25, 50]}
          direction={[82, 98]}
          gravity={-7}
          diameter={[6, 15]}
          growth={1.6}
        />
      </node>
    ))}
    {NETS.map(({ sway, seconds, ...net }) => (
      <sprite name="caustics" spriteFrame="fish/game/ambience/caustics" anchor={[0.5, 1]} blend="add" {...net}>
        <Animation clips={[swaying(net.at[0], sway, seconds)]} playOnLoad />
      </sprite>
    ))}
    {BEAMS.map(({ x, tilt, seconds }) => (
      <sprite
        name="beam"
        spriteFrame="fish/game/ambience/beam"
        at={[x, 680]}
        size={[260, 620]}
        anchor={[0.5, 1]}
        blend="add"
      >
        <Animation clips={[drifting(tilt, seconds)]} playOnLoad />
      </sprite>
    ))}
  </Layer>
);
