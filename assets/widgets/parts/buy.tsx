import {
  type ButtonProps,
  buttonSizes,
  Caption,
  colors,
  grown,
  Icon,
  LEFT,
  Text,
  TextButton,
  type ToneName,
  tones,
  typeSizes,
} from '@game/assets/theme';
import { BuyBtn } from '@game/client/util/Components/buy/BuyBtn';
import { BuyBtnPlus } from '@game/client/util/Components/buy/BuyBtnPlus';
import { TicketBtn } from '@game/client/util/Components/buy/TicketBtn';
import { call, type NodeProps } from '@game/engine';

type PriceProps = ButtonProps & { tone?: ToneName; text?: string; icon?: string };

const FACE_Y = 3;

/** "ly", with the icon "quan" and the text "lb". */
const PriceLine = ({ tone, text, icon, height }: { tone: ToneName; text: string; icon?: string; height: number }) => (
  <layout name="ly" gap={5} at={[0, FACE_Y]}>
    <Icon name="quan" picture={icon} side={height * 0.56} active={icon !== undefined} />
    <Caption name="lb" tone={tone} text={text} fontSize={Math.round(height * 0.44)} />
  </layout>
);

/** What stands in the place of a button that has done its work. */
export const DoneMark = ({ text, dark, ...props }: NodeProps & { text: string; dark?: boolean }) => (
  <layout gap={2} {...props}>
    <Icon picture="theme/tick" side={30} />
    <Text name="label" text={text} fontSize={typeSizes.body + 2} color={dark ? tones.navy.ink : colors.faded} />
  </layout>
);

/** A `BuyBtn` with its plate "btn", its price line "ly" and the mark "ygm". `dark` is for a dark surface. */
export const BuyButton = ({
  tone = 'gold',
  text = '',
  icon,
  dark,
  size = buttonSizes.medium,
  children,
  ...props
}: PriceProps & { dark?: boolean }) => (
  <button name="buyBtn" size={size} onClick={call(BuyBtn, 'onGetClick')} {...props}>
    <BuyBtn p_price="ly/lb" />
    <sprite name="btn" spriteFrame={`theme/button-${tone}`} size={grown(size, 4)} />
    <PriceLine tone={tone} text={text} icon={icon} height={size[1]} />
    <DoneMark name="ygm" text="已购买" dark={dark} active={false} />
    {children}
  </button>
);

/** A `TicketBtn`: a pack's price in coupons or in money. */
export const TicketButton = ({
  tone = 'gold',
  text = '',
  icon = 'theme/ticket',
  size = buttonSizes.medium,
  children,
  ...props
}: PriceProps) => (
  <TextButton name="ticketBtn" tone={tone} size={size} {...props}>
    <TicketBtn />
    <PriceLine tone={tone} text={text} icon={icon} height={size[1]} />
    {children}
  </TextButton>
);

/** A `BuyBtnPlus`: a cost in any prop, with "icon" and "title". */
export const CostButton = ({
  tone = 'gold',
  text = '',
  icon = 'theme/coin',
  size = buttonSizes.medium,
  children,
  ...props
}: PriceProps) => (
  <TextButton name="buyBtn" tone={tone} size={size} {...props}>
    <BuyBtnPlus icon="icon" title="title" limitWidth={size[0] - 28} />
    <Icon picture={icon} side={size[1] * 0.6} anchor={LEFT} at={[0, FACE_Y]} />
    <Caption
      name="title"
      tone={tone}
      text={text}
      fontSize={Math.round(size[1] * 0.46)}
      anchor={LEFT}
      at={[0, FACE_Y]}
    />
    {children}
  </TextButton>
);
