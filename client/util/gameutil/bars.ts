import { clamp, type Label, lerp, type Node, type TouchEvent } from '@game/engine';

/** One length for every stage, or that of each finished stage and that of the current one. */
type StageLengths = number | readonly [finished: number, current: number];

interface Bar {
  readonly node: Node;
  progress: number;
}

function stageProgressSetter(side: 'width' | 'height') {
  return (lengths: StageLengths, stage: number, start: number, end: number, value: number, bar: Bar): void => {
    const [finished, current] = typeof lengths === 'number' ? [lengths, lengths] : lengths;
    const share = end === start ? Number(value >= end) : (value - start) / (end - start);
    bar.progress = lerp(stage * finished, (stage + 1) * current, share) / bar.node[side];
  };
}

/** For a bar whose stages are equally long although they span different amounts. */
export const setStageProgress = stageProgressSetter('width');

export const setStageProgressVerTical = stageProgressSetter('height');

/** A slider of counts from 0 to `max` between two end nodes: the handle follows the label, or the label the touch. */
export function onGetCntByCustomProgressBar(
  max: number,
  handle: Node,
  countLabel: Label,
  left: Node,
  right: Node,
  touch?: TouchEvent | null,
  useLocalPosition = false,
  fromLabel = false,
): void {
  if (fromLabel) {
    const count = Number(countLabel.string) || 0;
    handle.x = count >= max ? right.x : lerp(left.x, right.x, Math.max(0, count) / max);
  } else if (touch) {
    const moved = useLocalPosition ? handle.fromWorld(touch.point).x : touch.delta.x;
    handle.x = clamp(handle.x + moved, left.x, right.x);
    countLabel.string = String(Math.round(((handle.x - left.x) / (right.x - left.x)) * max));
  }
}
