/*
 * Lays out the dialog for a purchase that the player has too few coupons for, offering a top-up
 * instead. The script writes the trade's two captions, the goods icon, the sentence with the offer
 * and the label of the pay button. Paths such as "coupons/caption" lead into the Trade part, so
 * its node names matter here too.
 */
import { Caption, colors, Panel, pictureFont, Row, Text, TextButton } from '@game/assets/theme';
import { ExchangeGmaePropLackScript as Lack } from '@game/client/handle/layerScript/coupons/ExchangeGmaePropLackScript';
import { call } from '@game/engine';
import { Trade } from './parts/Trade';

const BUTTON = [210, 66] as const;
/**
 * Turns the letters b, d and q in the pay label into words, so "dq" reads as 点券.
 */
const PAY_FONT = pictureFont({ b: ' 补', d: '点', q: '券' });

/**
 * A gap in the sentence of the proposal; it starts without text, and the layout sets the fixed
 * words around it.
 */
const Figure = ({ name }: { name: string }) => <Text name={name} fontSize={28} color={colors.bad} />;

export default (
  <node name="exchangeGamePropLack">
    <Lack
      needLab="coupons/caption"
      goodsLab="goods/caption"
      iconSp="goods/icon"
      packPriceLab="packPrice"
      packCountLab="packCount"
      totalLab="total"
      aboutLab="about"
      payBtn="topUp"
      payLab="topUp/label"
    />
    <Panel title="点券不足" size={[660, 500]} onClose={call(Lack, 'onClickClose')} />
    <Trade at={[0, 72]} />
    <Row size={[580, 60]} at={[0, -76]} />
    <layout name="proposal" gap={4} align="center" at={[0, -75]}>
      <Text text="充值" />
      <Figure name="packPrice" />
      <Text text="元可得" />
      <Figure name="packCount" />
      <Text text="点券，本次购买需" />
      <Figure name="total" />
      <Text text="点券" />
    </layout>
    <Text name="about" fontSize={18} color={colors.faded} size={[600, 22]} at={[0, -123]} />
    <TextButton
      name="more"
      text="更多档位"
      tone="gold"
      size={BUTTON}
      at={[-155, -178]}
      onClick={call(Lack, 'onClickMore')}
    />
    <TextButton name="topUp" size={BUTTON} at={[155, -178]} onClick={call(Lack, 'onClickPay')}>
      <Caption name="label" tone="go" font={PAY_FONT} fontSize={30} size={[BUTTON[0] - 20, BUTTON[1]]} at={[0, 3]} />
    </TextButton>
  </node>
);
