import { LayeredFigure } from '@game/assets/fish/fish/species/parts/LayeredFigure';
import { type Clip, ease, type NodeProps, Skeleton } from '@game/engine';
import { look } from './look';

/** By assistant: the youngest hops and waves, the eldest fans herself, and the swordsman glides and salutes. */
const MOVES: Pick<Clip, 'seconds' | 'nodes'>[] = [
  {
    seconds: 2,
    nodes: {
      figure: { y: [0, 10, 0, 10, 0] },
      'figure/head': { angle: [-5, 5, -5] },
      'figure/arm': { angle: [0, 22, 4, 22, 0] },
    },
  },
  {
    seconds: 3.6,
    nodes: {
      figure: { y: [0, 9, 0] },
      'figure/head': { angle: [2, -3, 2] },
      'figure/arm': { angle: [0, 14, 2, 14, 2, 14, 0] },
    },
  },
  {
    seconds: 4,
    nodes: {
      figure: { x: [-12, 12, -12], y: [4, 12, 4, 12, 4], angle: [2, -2, 2] },
      'figure/head': { angle: [0, 3, 0] },
      'figure/arm': { angle: [0, 0, 16, -38, -30, 0] },
    },
  },
];

/** The skeleton data of the three assistants. */
export const ROLES = MOVES.map((moves, index) => (
  <node name={`role${index}`}>
    <Skeleton clips={[{ name: 'animation', easing: ease.sineInOut, ...moves }]} />
    <LayeredFigure folder={`${look}/role/${index}`} />
  </node>
));

/** The skeleton "role", afloat over an island. */
export const RoleStage = (props: NodeProps) => (
  <node name="stage" {...props}>
    <sprite spriteFrame={`${look}/terrace`} at={[0, -232]} />
    <node name="role" scale={1.32}>
      <Skeleton />
    </node>
  </node>
);
