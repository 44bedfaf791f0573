import { Outlined } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import type { NodeProps } from '@game/engine';
import { look } from './look';

/** An award cell over the plate on which the text "ext" tells of a bonus, which is no prop. */
export const BonusCell = ({ side = 84, children, ...props }: NodeProps & { side?: number }) => (
  <node name="cell" size={[side, side]} {...props}>
    <sprite spriteFrame={`${look}/bonus`} size={[side, side]} />
    <Outlined name="ext" fontSize={18} lineHeight={24} align="center" size={[side + 2, side - 8]} />
    <AwardCell side={side} />
    {children}
  </node>
);
