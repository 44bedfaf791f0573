import { RoundButton, type ToneName } from '@game/assets/theme';
import type { Children, TagProps } from '@game/engine';

type RingButtonProps = TagProps<'button'> & { icon: string; tone?: ToneName; children?: Children };

/** A round button in the ring that all buttons at a room's edges share. */
export const RingButton = ({ tone = 'blue', ...props }: RingButtonProps) => (
  <RoundButton tone={tone} side={76} spriteFrame={`fish/game/roomPlay/ring/${tone}`} {...props} />
);
