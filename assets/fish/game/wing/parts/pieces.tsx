import {
  colors,
  Icon,
  LEFT,
  Outlined,
  Paragraph,
  type SpriteProps,
  TextButton,
  type ToneName,
} from '@game/assets/theme';
import { Caption, grown } from '@game/assets/theme';
import type { NodeProps, Pair, TagProps } from '@game/engine';

export const SHOP = 'fish/game/wing/res/shop/';

/** The room beside the tabs and under the top bar. */
export const PAGE = { at: [82, -34], size: [944, 548] } as const;

/** A dark plate with a golden rim. */
export const Vault = (props: SpriteProps) => <sprite name="vault" spriteFrame={`${SHOP}vault`} {...props} />;

/** The ground of a list's card, with the brighter one that marks the chosen. */
export const CardGround = ({ size, chosen }: { size: Pair; chosen: string }) => (
  <>
    <sprite spriteFrame={`${SHOP}card`} size={size} />
    <sprite name={chosen} spriteFrame={`${SHOP}cardChosen`} size={size} active={false} />
  </>
);

export const Pedestal = (props: SpriteProps) => <sprite name="pedestal" spriteFrame={`${SHOP}pedestal`} {...props} />;

/** A star with a number beside it. */
export const StarCount = (props: NodeProps) => (
  <node name="starNode" {...props}>
    <Icon picture={`${SHOP}star`} side={28} at={[-12, 0]} />
    <Outlined name="starLv" color={colors.gold} anchor={LEFT} at={[4, 0]} />
  </node>
);

/** A text under or beside its caption, which hangs from its top left corner. With a height it shrinks to fit. */
export const Captioned = ({
  caption,
  label,
  box,
  ...props
}: NodeProps & { caption: string; label: string; box: Pair }) => (
  <node {...props}>
    <Outlined text={caption} color={colors.gold} fontSize={20} anchor={LEFT} at={[0, -12]} />
    <Paragraph name={label} color={colors.foam} fontSize={20} lineHeight={23} size={box} anchor={[0, 1]} at={[50, 0]} />
  </node>
);

/** "ly", with "icon" and "lb". */
export const Price = ({ height, hasTerm, ...props }: TagProps<'layout'> & { height: number; hasTerm?: boolean }) => (
  <layout name="ly" gap={3} at={[0, 3]} {...props}>
    <Icon side={height * 0.56} />
    <Caption name="lb" tone="gold" fontSize={Math.round(height * 0.46)} />
    {hasTerm && <Caption name="term" tone="gold" fontSize={Math.round(height * 0.38)} />}
  </layout>
);

type LookProps = NodeProps & { tone: ToneName; text?: string; size: Pair };

/** What a `TextButton` looks like, for a button that has several looks. */
export const ButtonLook = ({ tone, text, size, children, ...props }: LookProps) => (
  <sprite spriteFrame={`theme/button-${tone}`} size={grown(size, 4)} {...props}>
    {text !== undefined && (
      <Caption name="label" tone={tone} text={text} fontSize={22} size={grown(size, -8)} at={[0, 3]} />
    )}
    {children}
  </sprite>
);

export const DeadButton = (props: Parameters<typeof TextButton>[0]) => (
  <TextButton tone="grey" interactable={false} {...props} />
);
