import { type ButtonProps, Caption, Outlined, type ToneName } from '@game/assets/theme';
import type { Pair } from '@game/engine';

const SIZE: Pair = [96, 44];

type Face = readonly [name: string, text: string, tone: ToneName];

/** A button that shows one of its faces at a time, each a child by its name. */
export const FaceButton = ({ faces, size = SIZE, ...props }: ButtonProps & { faces: readonly Face[] }) => (
  <button size={size} {...props}>
    {faces.map(([name, text, tone]) => (
      <sprite name={name} spriteFrame={`theme/button-${tone}`} size={size} active={false}>
        <Caption tone={tone} text={text} fontSize={21} at={[0, 3]} />
      </sprite>
    ))}
  </button>
);

export const CLAIM_FACES: readonly Face[] = [
  ['get', '领取', 'go'],
  ['already', '已领取', 'grey'],
];

/** The badge at the head of a task's row: the pass experience that it gives. */
export const ExpBadge = ({ at }: { at: Pair }) => (
  <sprite spriteFrame="theme/disc-gold" size={[58, 58]} at={at}>
    <Outlined name="index" fontSize={24} size={[50, 30]} at={[0, 6]} />
    <Outlined text="经验" fontSize={18} at={[0, -20]} />
  </sprite>
);

/** The bindings that every `SeasonTaskRow` has. */
export const TASK_ROW_NODES = {
  index: 'index',
  task_name: 'task_name',
  task_desc: 'task_desc',
  task_progress: 'task_progress',
  state: 'state',
};
