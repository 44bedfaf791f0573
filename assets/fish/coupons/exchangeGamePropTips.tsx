/*
 * Lays out the purchase confirmation, with the trade above and the buttons below. The panel's
 * close button, "cancel" and "more" share one handler, so all three leave the same way.
 */
import { colors, Panel, Text, TextButton } from '@game/assets/theme';
import { ExchangeGamePropTipsScript as Tips } from '@game/client/handle/layerScript/coupons/ExchangeGamePropTipsScript';
import { call } from '@game/engine';
import { Trade } from './parts/Trade';

const BUTTON = [210, 66] as const;
/**
 * Both "cancel" and "double" stand here. "double" starts inactive, and the script holds both, so
 * it must show only one at a time or they overlap.
 */
const LEFT_BUTTON = [-155, -128] as const;
const close = call(Tips, 'onClickClose');

export default (
  <node name="exchangeGamePropTips">
    <Tips
      priceLab="coupons/caption"
      goodsLab="goods/caption"
      iconSp="goods/icon"
      cancelBtn="cancel"
      doubleBtn="double"
    />
    <Panel title="确认购买" size={[660, 450]} onClose={close} />
    <Trade at={[0, 40]} />
    <TextButton name="cancel" text="取消" tone="blue" size={BUTTON} at={LEFT_BUTTON} onClick={close} />
    <TextButton
      name="double"
      text="用卡得双倍"
      tone="gold"
      size={BUTTON}
      at={LEFT_BUTTON}
      active={false}
      onClick={call(Tips, 'onClickDouble')}
    />
    <TextButton name="pay" text="购买" size={BUTTON} at={[155, -128]} onClick={call(Tips, 'onClickPay')} />
    <button name="more" size={[90, 36]} at={[0, -180]} onClick={close}>
      <Text text="再逛逛" fontSize={20} color={colors.faded} />
    </button>
  </node>
);
