/*
 * Builds a pair of wings from one picture. Each half has its own Skeleton, which idles until the
 * skill clip is played, and the anchor near the picture's root makes the feathers swing from the
 * shoulder.
 */
import { wingPath } from '@game/client/handle/Game/cannon/skinPaths';
import { type Clip, ease, Skeleton } from '@game/engine';

const CLIPS: Clip[] = [
  {
    name: 'idle',
    seconds: 2,
    easing: ease.sineInOut,
    nodes: { feathers: { angle: [-4, 7, -4], scaleX: [1, 0.92, 1] } },
  },
  { name: 'skill', seconds: 0.5, easing: ease.sineInOut, nodes: { feathers: { angle: [0, 28, -14, 0] } } },
];

/** Both halves are right wings; the script that shows them mirrors the left one. */
export const Wing = ({ kind }: { kind: number }) => (
  <node name="wing">
    {['left', 'right'].map(half => (
      <node name={half}>
        <Skeleton clips={CLIPS} defaultAnimation="idle" />
        <sprite name="feathers" spriteFrame={wingPath(kind)} anchor={[0.24, 0.4]} />
      </node>
    ))}
  </node>
);
