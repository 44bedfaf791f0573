import { Caption, LEFT, RIGHT, type ToneName } from '@game/assets/theme';
import type { NodeProps } from '@game/engine';

type StickerProps = NodeProps & { tone: ToneName; text?: string; width?: number };

/** A small plate on a card, hidden until the goods deserve it. */
export const Sticker = ({ tone, text, width = 84, children, ...props }: StickerProps) => (
  <sprite spriteFrame={`theme/button-${tone}`} size={[width, 44]} active={false} {...props}>
    {text !== undefined && <Caption tone={tone} text={text} fontSize={20} at={[0, 3]} />}
    {children}
  </sprite>
);

/** The VIP level from which a player may buy. */
export const VipSticker = (props: NodeProps) => (
  <Sticker name="vip" tone="purple" {...props}>
    <Caption tone="purple" text="VIP" fontSize={20} anchor={RIGHT} at={[12, 3]} />
    <Caption name="value" tone="purple" fontSize={20} anchor={LEFT} at={[14, 3]} />
  </Sticker>
);
