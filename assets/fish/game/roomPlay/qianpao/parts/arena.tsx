/*
 * Builds the altar scene and the two sword strikes played over it. The clips address swords and
 * flash by node name, so names in STRIKES must match the sprites below. Swords rest at opacity 0
 * and the flash at scale 0, so nothing shows until a clip moves them.
 */
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { range } from '@game/common/range';
import { type Clip, type Curves, ease, type NodeProps, Skeleton } from '@game/engine';
import { look, texture } from './look';

const SWORDS = 7;

/** A sword appears at that angle from the upright, and dives into the boss at that second. */
function dive(degrees: number, appears: number, hits: number): Curves {
  // Positive degrees lean left, as a positive angle turns: 35 gives about (-0.57, 0.82).
  const [x, y] = [-Math.sin((degrees * Math.PI) / 180), Math.cos((degrees * Math.PI) / 180)];
  // Distances run along the sword's own line: from 150 it draws back to 200, then plunges to 40
  // from the boss. The hit must come more than 0.15 s after the appearance, or the keys fall out
  // of order.
  const way = (unit: number) =>
    [
      [appears, 150 * unit],
      [hits - 0.15, 200 * unit, ease.quadOut],
      [hits, 40 * unit, ease.quadIn],
    ] as const;
  return {
    angle: [degrees],
    x: way(x),
    y: way(y),
    opacity: [
      [appears, 0],
      [appears + 0.1, 255],
      [hits, 255],
      [hits + 0.15, 0],
    ],
  };
}

/**
 * Zero scale hides the flash before the strike, since its opacity starts at full.
 */
const flash = (at: number, scale: number): Curves => ({
  scale: [
    [at - 0.02, 0],
    [at + 0.25, scale, ease.quadOut],
  ],
  opacity: [
    [at, 255],
    [at + 0.3, 0],
  ],
});

/**
 * In hit_all2 the swords fan from 84 to -84 degrees and land from 0.8 to 1.22 s, just before the
 * flash at 1.25.
 */
const STRIKES: Clip[] = [
  {
    name: 'hit_1',
    seconds: 0.8,
    nodes: { sword0: dive(35, 0, 0.45), flash: flash(0.45, 1) },
    events: [[0, 'playEffect', `${look}/sword`]],
  },
  {
    name: 'hit_all2',
    seconds: 1.6,
    nodes: {
      ...Object.fromEntries(range(0, SWORDS - 1).map(i => [`sword${i}`, dive(84 - i * 28, i * 0.07, 0.8 + i * 0.07)])),
      flash: flash(1.25, 1.8),
    },
    events: [[0, 'playEffect', `${look}/swords`]],
  },
];

/** The altar with the holder "boss" on it, and the hidden "swords" that strike there. */
export const Arena = ({ children, ...props }: NodeProps) => (
  <node name="arena" {...props}>
    <sprite name="altar" spriteFrame={texture('altar')} at={[0, -106]} />
    <node name="boss" />
    <node name="swords" active={false}>
      <Skeleton clips={STRIKES} />
      <ClipSound />
      {range(0, SWORDS - 1).map(i => (
        <sprite name={`sword${i}`} spriteFrame={texture('flyingSword')} opacity={0} />
      ))}
      <sprite name="flash" spriteFrame="theme/rays" color="#bfeaff" blend="add" size={[340, 340]} scale={0} />
    </node>
    {children}
  </node>
);
