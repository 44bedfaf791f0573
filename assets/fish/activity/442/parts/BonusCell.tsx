import { Outlined } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import type { NodeProps } from '@game/engine';
import { look } from './look';

/** Its text "ext" tells of a bonus, which is no prop. */
export const BonusPlate = ({ side }: { side: number }) => (
  <sprite name="bonus" spriteFrame={`${look}/bonus`} size={[side + 6, side]}>
    <Outlined name="ext" fontSize={18} letterSpacing={-2} lineHeight={24} align="center" size={[side, side - 8]} />
  </sprite>
);

/** An award cell that covers the plate of a bonus. */
export const BonusCell = ({ side, ...props }: NodeProps & { side: number }) => (
  <node name="cell" size={[side, side]} {...props}>
    <BonusPlate side={side} />
    <AwardCell side={side} />
  </node>
);
