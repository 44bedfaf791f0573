/*
 * Tells the player that the VIP level is too low for a purchase and offers two ways on: confirm,
 * or go and raise the level.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { colors, panelSizes, Text, TextButton } from '@game/assets/theme';
import { DayGiftTipScript } from '@game/client/handle/layerScript/gifts/daily/DayGiftTipScript';
import { call } from '@game/engine';

/**
 * DayGiftTipScript is given no node names here, unlike the scripts of the neighbouring views.
 */
export default (
  <node name="dayGiftTip">
    <DayGiftTipScript />
    <EventPanel look="fish/activity/113" title="提示" size={panelSizes.small} />
    <Text name="upper" text="VIP等级不足" fontSize={30} at={[0, 55]} />
    <Text name="lower" text="提升VIP等级即可购买" fontSize={26} color={colors.good} at={[0, 0]} />
    <TextButton name="sure" tone="blue" text="确定" at={[-110, -110]} onClick={call(DayGiftTipScript, 'onClickSure')} />
    <TextButton
      name="toMall"
      tone="gold"
      text="提升VIP"
      at={[110, -110]}
      onClick={call(DayGiftTipScript, 'onClickVip')}
    />
  </node>
);
