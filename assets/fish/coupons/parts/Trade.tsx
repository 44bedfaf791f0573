/*
 * Draws the two cards of an exchange with an arrow between them. The dialogs' scripts find "icon"
 * and "caption" under each card's name, so renaming any of these breaks those paths.
 */
import { Card, Glow, Icon, Outlined, type ToneName, tones } from '@game/assets/theme';
import type { NodeProps } from '@game/engine';

const CARD = [210, 196] as const;

type SideProps = NodeProps & { tone: ToneName; picture: string };

/**
 * The caller's props come after the size and may replace it. The caption is 24 narrower than the
 * card, 186 wide, and outlined in the edge colour of the card's tone.
 */
const Side = ({ tone, picture, ...props }: SideProps) => (
  <Card tone={tone} size={CARD} {...props}>
    <Glow size={[190, 170]} at={[0, 22]} color="#ffffff" opacity={150} />
    <Icon picture={picture} side={120} at={[0, 24]} />
    <Outlined name="caption" fontSize={28} outline={tones[tone].edge} size={[CARD[0] - 24, 40]} at={[0, -60]} />
  </Card>
);

/** Coupons for goods: the cards "coupons" and "goods", each with "icon" and "caption". */
export const Trade = (props: NodeProps) => (
  <node name="trade" {...props}>
    <Side name="coupons" tone="purple" picture="fish/coupons/res/tickets" at={[-155, 0]} />
    <sprite spriteFrame="fish/coupons/res/arrow" />
    <Side name="goods" tone="orange" picture="fish/bag/icon/Icon_99" at={[155, 0]} />
  </node>
);
