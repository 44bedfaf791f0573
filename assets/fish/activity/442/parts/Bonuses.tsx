/*
 * Lays out the bonuses as lines with a fixed caption at the left edge and an empty label at the
 * right for the value.
 */
import { LEFT, Outlined, RIGHT } from '@game/assets/theme';
import type { NodeProps } from '@game/engine';

const LINES = [
  ['hurtAdd', '伤害'],
  ['criticalAdd', '暴击'],
  ['scoreAdd', '幸运豆'],
  ['expAdd', '经验'],
  ['killAdd', '斩杀'],
];
/**
 * Five lines at this pitch have their centres at 68, 34, 0, -34 and -68.
 */
const PITCH = 34;

/** The five bonuses, each with a label that is named after its field. */
export const Bonuses = ({ width = 170, ...props }: NodeProps & { width?: number }) => (
  <node name="bonuses" {...props}>
    {LINES.map(([field, caption], line) => {
      const y = (2 - line) * PITCH;
      return [
        <Outlined text={caption} fontSize={20} anchor={LEFT} at={[-width / 2, y]} />,
        <Outlined name={field} fontSize={21} color="#9dff6a" anchor={RIGHT} at={[width / 2, y]} />,
      ];
    })}
  </node>
);
