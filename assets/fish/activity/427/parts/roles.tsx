import { type Clip, ease, type NodeProps, Skeleton, SwimMesh } from '@game/engine';
import { look, ROLE_SIDE } from './look';

const SHOULDER = [30, -10] as const;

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
export const ROLES = MOVES.map((moves, index) => {
  const layer = (part: string) => `${look}/role/${index}/${part}`;
  return (
    <node name={`role${index}`}>
      <Skeleton clips={[{ name: 'animation', easing: ease.sineInOut, ...moves }]} />
      <node name="figure">
        <node name="back">
          <SwimMesh spriteFrame={layer('back')} rate={0.6} sway={0.02} pulse={0.012} />
        </node>
        <sprite name="body" spriteFrame={layer('body')} />
        <sprite name="head" spriteFrame={layer('head')} />
        <sprite
          name="arm"
          spriteFrame={layer('arm')}
          at={SHOULDER}
          anchor={[0.5 + SHOULDER[0] / ROLE_SIDE, 0.5 + SHOULDER[1] / ROLE_SIDE]}
        />
      </node>
    </node>
  );
});

/** The skeleton "role", afloat over an island. */
export const RoleStage = (props: NodeProps) => (
  <node name="stage" {...props}>
    <sprite spriteFrame={`${look}/terrace`} at={[0, -232]} />
    <node name="role" scale={1.32}>
      <Skeleton />
    </node>
  </node>
);
