import { Caption, type ToneName } from '@game/assets/theme';
import type { NodeProps } from '@game/engine';

type StickerProps = NodeProps & { tone: ToneName; text?: string; width?: number };

/** A small plate on a card, hidden until the goods deserve it. */
export const Sticker = ({ tone, text, width = 84, children, ...props }: StickerProps) => (
  <sprite spriteFrame={`theme/button-${tone}`} size={[width, 44]} active={false} {...props}>
    {text !== undefined && <Caption tone={tone} text={text} fontSize={20} at={[0, 3]} />}
    {children}
  </sprite>
);
