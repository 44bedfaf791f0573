/*
 * Lays out the sale with two big cards that have a ticket-priced buy button, a smaller card that
 * is free to claim, and a time line above them. Each card holds its possible states side by side
 * under `state`, all inactive at first. Clicks from the three cards reach the same handler, told
 * apart by an index sent as a string.
 */
import { Card, colors, Icon, Outlined, Title } from '@game/assets/theme';
import { CostButton } from '@game/assets/widgets/parts/buy';
import { TimeLimitSaleLayerScriptV2 as Script } from '@game/client/handle/layerScript/gifts/sale/TimeLimitSaleLayerScriptV2';
import { clickOf, Goods, SaleStage, STATE_SIZE, StatePlate, Stock } from './parts/sale';

/**
 * Used for both the states and the small card's button, so that the button lies exactly over the
 * plate.
 */
const STATE_AT = [0, -142] as const;
/**
 * The order counts: Stock takes these as the outer node, the line inside it and the number.
 */
const STOCK = ['leftTimes', 'layout', 'times'];
/**
 * The position gives both the node name and the click index, 0 or 1. The small card uses 2, so a
 * third entry here would send the same index.
 */
const BIG_GIFTS = [
  { tone: 'purple', picture: 'sale' },
  { tone: 'orange', picture: 'firstCharge' },
] as const;

/**
 * Touch works differently in the two kinds of card. In a big card the buy button is itself one of
 * the states, so it can be pressed only while active. In the small card `btn` stands outside
 * `state`, so switching plates does not hide it. The spelling differs as well: `unBuy` in the big
 * cards, `unbuy` in the small one.
 */
export default (
  <node name="timeLimitSale">
    <Script />
    <SaleStage>
      <layout gap={8} at={[130, 200]}>
        <Icon picture="fish/gifts/packs/clock" side={40} />
        <Outlined name="timeDesc" fontSize={26} />
        <Outlined name="actTime" fontSize={28} color={colors.gold} />
      </layout>
      <layout name="bigGift" gap={8} at={[-10, -30]}>
        {BIG_GIFTS.map(({ tone, picture }, index) => (
          <Card name={`gift${index}`} tone={tone} size={[262, 384]}>
            <Goods picture={picture} />
            <node name="titlebg" at={[0, 148]}>
              <layout name="content" gap={4}>
                <Title name="value" fontSize={44} />
                <Outlined text="幸运豆" fontSize={26} />
              </layout>
            </node>
            <Title name="hot" text="热卖" fontSize={32} at={[88, 84]} angle={-14} active={false} />
            <Stock names={STOCK} />
            <node name="state" at={STATE_AT}>
              <CostButton
                name="buy"
                tone="go"
                icon="theme/ticket"
                size={STATE_SIZE}
                active={false}
                onClick={clickOf(index)}
              />
              <StatePlate name="already" text="已购买" />
              <StatePlate name="over" text="已售罄" />
              <StatePlate name="unBuy" text="未开启" />
            </node>
          </Card>
        ))}
      </layout>
      <Card name="smallGift" tone="teal" size={[232, 384]} at={[378, -30]}>
        <Goods picture="goodLuck" />
        <Title name="value" fontSize={32} at={[0, 148]} />
        <Stock names={STOCK} />
        <Outlined name="smallTime" fontSize={20} size={[216, 28]} at={[0, -88]} />
        <node name="state" at={STATE_AT}>
          <StatePlate name="get" text="免费领取" tone="gold" />
          <StatePlate name="already" text="已领取" />
          <StatePlate name="over" text="已抢光" />
          <StatePlate name="unbuy" text="未开启" />
        </node>
        <button name="btn" size={STATE_SIZE} at={STATE_AT} onClick={clickOf(2)} />
      </Card>
    </SaleStage>
  </node>
);
