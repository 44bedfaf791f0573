/*
 * Lays out the sale as three equal cards in a row, from the same shared pieces as the other
 * layout. One template serves every gift, so each card has the plates for both free and paid
 * states, inactive at first. Here `state` is itself the button, so one click handler covers
 * whichever plate is showing and receives the card's index.
 */
import { Caption, Card, colors, Outlined, Title } from '@game/assets/theme';
import { PackCoupon } from '@game/assets/widgets/parts/buy';
import { TimeLimitSaleLayerScript as Script } from '@game/client/handle/layerScript/gifts/sale/TimeLimitSaleLayerScript';
import { clickOf, Goods, SaleStage, STATE_SIZE, StatePlate, Stock } from './parts/sale';

/**
 * The position sets the node name, gift0 to gift2, and the click index, so reordering moves a
 * picture to another gift.
 */
const GIFTS = [
  { tone: 'orange', picture: 'firstCharge' },
  { tone: 'teal', picture: 'goodLuck' },
  { tone: 'purple', picture: 'sale' },
] as const;

/**
 * `count` and `amount` each occur twice in a card, so a bare name is ambiguous: the value is at
 * name/count/amount, and the remaining stock at count/box/amount.
 */
export default (
  <node name="timeLimitSaleRow">
    <Script p_leftTimeLb="wait" />
    <SaleStage>
      <layout gap={16} at={[130, 200]}>
        <Outlined name="actTime" fontSize={26} />
        <Outlined name="wait" fontSize={22} color={colors.gold} />
      </layout>
      <layout name="gifts" gap={8} at={[112, -30]}>
        {GIFTS.map(({ tone, picture }, index) => (
          <Card name={`gift${index}`} tone={tone} size={[250, 384]}>
            <Goods picture={picture} />
            <Stock names={['count', 'box', 'amount']} />
            <node name="name" at={[0, 148]}>
              <layout name="count" gap={4}>
                <Title name="amount" fontSize={44} />
                <Outlined text="幸运豆" fontSize={26} />
              </layout>
            </node>
            <button name="state" size={STATE_SIZE} at={[0, -142]} onClick={clickOf(index)}>
              <sprite name="buy" spriteFrame="theme/button-go" size={STATE_SIZE} active={false}>
                <layout name="price" gap={6} at={[0, 3]}>
                  <PackCoupon side={36} />
                  <Caption name="price" tone="go" fontSize={28} />
                </layout>
              </sprite>
              <StatePlate name="get" text="免费领取" tone="gold" />
              <StatePlate name="already_buy" text="已购买" />
              <StatePlate name="over" text="已售罄" />
              <StatePlate name="cannot_buy" text="不可购买" />
              <StatePlate name="notOpen" text="未开启" />
            </button>
          </Card>
        ))}
      </layout>
    </SaleStage>
  </node>
);
