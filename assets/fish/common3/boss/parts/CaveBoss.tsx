/*
 * Builds one boss figure from four sprites whose pictures come from the folder of the given level,
 * and gives it an idle clip and a hit clip. The clips reach the sprites by path from the outer
 * node, so "figure" and the part names must stay the same in the clips and in the tree.
 */
import { type Clip, ease, Skeleton } from '@game/engine';

const FLUSH = { color: [0xff6a6a, 0xffffff] };

const CLIPS: Clip[] = [
  {
    name: 'normal',
    seconds: 2,
    easing: ease.sineInOut,
    nodes: {
      figure: { y: [0, 6, 0], scaleY: [1, 1.03, 1] },
      'figure/head': { angle: [3, -3, 3] },
      'figure/arm': { angle: [-5, 5, -5] },
    },
  },
  {
    name: 'hit',
    seconds: 0.6,
    nodes: {
      figure: { x: [0, 22, -14, 8, -4, 0], scaleY: [1, 0.86, 1.06, 1, 1] },
      'figure/body': FLUSH,
      'figure/head': { active: [0] },
      'figure/hurt': { active: [1], angle: [0, 14, -8, 0], ...FLUSH },
      'figure/arm': { angle: [0, 24, 0], ...FLUSH },
    },
  },
];

/** The demon of a level of the cave, named by its number. */
export function CaveBoss({ level }: { level: number }) {
  // "hurt" starts inactive because it stands in for "head": the hit clip turns the one off and the
  // other on.
  const layer = (name: string) => (
    <sprite name={name} spriteFrame={`fish/common3/boss/res/${level}/${name}`} active={name !== 'hurt'} />
  );
  return (
    <node name={String(level)}>
      <Skeleton clips={CLIPS} defaultAnimation="normal" />
      <node name="figure">{['body', 'head', 'hurt', 'arm'].map(layer)}</node>
    </node>
  );
}
