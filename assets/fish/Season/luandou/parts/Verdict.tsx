import { type Clip, ease, type NodeProps, Skeleton } from '@game/engine';
import { res } from './look';

const WORDS = ['victory', 'defeat'];

/** How a word comes, "animation1" or "animation2", and how it stays, with "_1" at the end. */
const CLIPS: Clip[] = WORDS.flatMap((word, index) => [
  {
    name: `animation${index + 1}`,
    seconds: 0.6,
    nodes: {
      [word]: {
        opacity: [255, 255],
        scale: [
          [0, 2.4],
          [0.45, 1, ease.backOut],
        ],
      },
    },
  },
  {
    name: `animation${index + 1}_1`,
    seconds: 1.8,
    loop: true,
    nodes: { [word]: { opacity: [255, 255], scale: [1, 1.06, 1], angle: [0, -1.5, 1.5, 0] } },
  },
]);

/** The outcome of a war. */
export const Verdict = (props: NodeProps) => (
  <node name="result" {...props}>
    <Skeleton clips={CLIPS} />
    {WORDS.map(word => (
      <sprite name={word} spriteFrame={`${res}/${word}`} opacity={0} />
    ))}
  </node>
);
