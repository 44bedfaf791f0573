import { Caption, grown, Icon, type ToneName } from '@game/assets/theme';
import type { Pair } from '@game/engine';

const FACE_Y = 3;

/** The face "buy" of a button that has several: a plate with "price/icon" and "price/number". */
export const PriceFace = ({ size, icon, tone = 'gold' }: { size: Pair; icon?: string; tone?: ToneName }) => (
  <node name="buy">
    <sprite spriteFrame={`theme/button-${tone}`} size={grown(size, 4)} />
    <layout name="price" gap={6} at={[0, FACE_Y]}>
      <Icon picture={icon} side={size[1] * 0.62} />
      <Caption name="number" tone={tone} fontSize={Math.round(size[1] * 0.46)} />
    </layout>
  </node>
);
