import {
  type ButtonProps,
  buttonSizes,
  Caption,
  colors,
  grown,
  Icon,
  LEFT,
  PriceShine,
  RIGHT,
  Row,
  type SpriteProps,
  Text,
  TextButton,
  type ToneName,
  tones,
  typeSizes,
} from '@game/assets/theme';
import { BuyBtn } from '@game/client/util/Components/buy/BuyBtn';
import { BuyBtnPlus } from '@game/client/util/Components/buy/BuyBtnPlus';
import { CustomGiftItem } from '@game/client/util/Components/buy/CustomGiftItem';
import { PackCurrency } from '@game/client/util/Components/buy/PackCurrency';
import { TicketBtn } from '@game/client/util/Components/buy/TicketBtn';
import { call, type HandlerCall, type NodeProps, Widget } from '@game/engine';
import { AwardRow } from './awards';

/** Strikes out the text that it lies in, however long that is. */
export const Strike = (props: NodeProps) => (
  <sprite name="strike" spriteFrame="theme/white" color="#f04a38" size={[0, 2]} angle={3} {...props}>
    <Widget left={-6} right={-6} />
  </sprite>
);

type PriceProps = ButtonProps & { tone?: ToneName; text?: string; icon?: string };
/** `inCoupons` is for what costs coupons on every channel. A pack costs money where coupons aren't offered. */
type PackPriceProps = PriceProps & { inCoupons?: boolean };

const COUPON = 'theme/ticket';

const FACE_Y = 3;

/** The coupon beside a pack's price, on a button of a view's own. */
export const PackCoupon = (props: Omit<Parameters<typeof Icon>[0], 'picture'>) => (
  <Icon picture={COUPON} {...props}>
    <PackCurrency sign="." />
  </Icon>
);

/** "ly", with the icon "quan" and the text "lb". */
export const PriceLine = ({
  tone,
  text,
  icon,
  height,
}: {
  tone: ToneName;
  text: string;
  icon?: string;
  height: number;
}) => (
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
  inCoupons,
  size = buttonSizes.medium,
  children,
  ...props
}: PackPriceProps & { dark?: boolean }) => (
  <button name="buyBtn" size={size} onClick={call(BuyBtn, 'onGetClick')} {...props}>
    <BuyBtn p_price="ly/lb" />
    {icon === COUPON && !inCoupons && <PackCurrency sign="ly/quan" />}
    <sprite name="btn" spriteFrame={`theme/button-${tone}`} size={grown(size, 4)}>
      <PriceShine size={size} />
    </sprite>
    <PriceLine tone={tone} text={text} icon={icon} height={size[1]} />
    <DoneMark name="ygm" text="已购买" dark={dark} active={false} />
    {children}
  </button>
);

/** A `TicketBtn`: a pack's price in coupons or in money. */
export const TicketButton = ({
  tone = 'gold',
  text = '',
  icon = COUPON,
  size = buttonSizes.medium,
  children,
  ...props
}: PriceProps) => (
  <TextButton name="ticketBtn" tone={tone} size={size} {...props}>
    <TicketBtn />
    <PriceShine size={size} />
    <PriceLine tone={tone} text={text} icon={icon} height={size[1]} />
    {children}
  </TextButton>
);

/** A `BuyBtnPlus`: a cost in any prop, with "icon" and "title". */
export const CostButton = ({
  tone = 'gold',
  text = '',
  icon = 'theme/coin',
  inCoupons,
  size = buttonSizes.medium,
  children,
  ...props
}: PackPriceProps) => (
  <TextButton name="buyBtn" tone={tone} size={size} {...props}>
    <BuyBtnPlus limitWidth={size[0] - 28} />
    {icon === COUPON && !inCoupons && <PackCurrency sign="icon" />}
    <PriceShine size={size} />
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

/** A `CustomGiftItem`: an upright offer with two rows of two awards. */
export const GiftOffer = ({
  title,
  onBuy,
  children,
  ...props
}: SpriteProps & { title?: string; onBuy?: HandlerCall }) => (
  <Row name="gift" size={[200, 320]} {...props}>
    <CustomGiftItem />
    <Text name="title" text={title} fontSize={typeSizes.button} size={[176, 34]} at={[0, 130]} />
    <layout name="awards" type="column" gap={8} at={[0, 28]}>
      <AwardRow name="1" count={2} side={74} />
      <AwardRow name="2" count={2} side={74} />
    </layout>
    <Text text="剩余次数：" fontSize={20} color={colors.faded} anchor={RIGHT} at={[42, -72]} />
    <Text name="remainTimes" color={colors.good} anchor={LEFT} at={[38, -72]} />
    <CostButton icon={COUPON} size={[160, 54]} at={[0, -119]} onClick={onBuy} />
    {children}
  </Row>
);
