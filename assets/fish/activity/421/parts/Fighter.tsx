/*
 * Builds the node tree of one fighter, heroine or guard, and the clips that move it. The clips
 * find their targets by path, so the node names figure, figure/head, figure/arm and spark must
 * stay in step with them.
 */
import { LayeredFigure } from '@game/assets/fish/fish/species/parts/LayeredFigure';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { type Clip, ease, type Pair, Skeleton } from '@game/engine';
import { look } from './look';

/**
 * Opacity starts and ends at 0, as on the sprite itself, so the spark shows only during a hit or a
 * fall.
 */
const SPARK = { opacity: [0, 255, 0], scale: [0.4, 1.3] };

/**
 * Drawn for a fighter facing right: positive x is forward. The root's scale of -1 turns the same
 * lunge of 74 to the left.
 */
const CLIPS: Clip[] = [
  {
    name: 'idle',
    seconds: 2.6,
    easing: ease.sineInOut,
    nodes: {
      figure: { y: [0, 7, 0], scaleY: [1, 1.02, 1] },
      'figure/head': { angle: [-2, 3, -2] },
      'figure/arm': { angle: [0, 9, 0] },
    },
  },
  {
    name: 'walk',
    seconds: 0.7,
    easing: ease.sineInOut,
    nodes: { figure: { y: [0, 14, 0, 14, 0], angle: [-4, -9, -4] }, 'figure/arm': { angle: [0, 14, 0, -8, 0] } },
  },
  {
    name: 'attack',
    seconds: 0.9,
    easing: ease.sineInOut,
    events: [[0.15, 'playEffect', `${look}/strike`]],
    nodes: {
      figure: { x: [0, -26, 74, 40, 0], y: [0, 6, 22, 0, 0], angle: [0, 9, -14, -6, 0] },
      'figure/arm': { angle: [0, 66, -58, -30, 0] },
      'figure/head': { angle: [0, 6, -8, 0] },
    },
  },
  {
    name: 'hit',
    seconds: 0.5,
    events: [[0, 'playEffect', `${look}/hurt`]],
    nodes: { figure: { x: [0, -34, -20, 0], angle: [0, 13, 6, 0] }, spark: SPARK },
  },
  {
    name: 'die',
    seconds: 1.3,
    events: [[0, 'playEffect', `${look}/fall`]],
    nodes: {
      figure: { x: [0, -40, -70], y: [0, 34, -70], angle: [0, 30, 96], opacity: [255, 255, 0] },
      spark: SPARK,
    },
  },
];

interface FighterProps {
  /**
   * Folder of the layers. A fighter facing left is also hittable, so its layers come from
   * hittableLayersOf in the art.
   */
  folder: string;
  /** Towards the left. */
  isFacingLeft?: boolean;
  at?: Pair;
}

/** The skeleton data of the heroine or a guard. */
export const fighter = ({ folder, isFacingLeft, at }: FighterProps) => (
  <node name="fighter" at={at} scale={[isFacingLeft ? -1 : 1, 1]}>
    <ClipSound />
    <Skeleton clips={CLIPS} />
    <LayeredFigure folder={folder} isHittable={isFacingLeft} />
    <sprite name="spark" spriteFrame={`${look}/spark`} opacity={0} />
  </node>
);
