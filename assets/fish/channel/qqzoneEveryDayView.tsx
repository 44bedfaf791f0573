/*
 * Builds a gift dialog on the shared panel, but leaves its title and tips empty. A lettering
 * sprite stands where the title would be, and the script is handed the tips, the bottom line and
 * that sprite by name.
 */
import { colors, Paragraph } from '@game/assets/theme';
import { EveryDayGiftViewScript as View } from '@game/client/handle/layerScript/channel/qzone/EveryDayGiftViewScript';
import { call } from '@game/engine';
import { GiftPanel, SHELF_FIELDS } from './parts/gift';

export default (
  <node name="qqzoneEveryDayView">
    <View {...SHELF_FIELDS} p_tips="tips" p_bottomTips="bottomTips" p_title="lettering" />
    <GiftPanel title="" tips="" action="领取" onAction={call(View, 'getClick')} onClose={call(View, 'closeClick')} />
    <sprite name="lettering" spriteFrame="fish/common2/wz_mrlb-2" at={[0, 199]} />
    <Paragraph name="bottomTips" text="每天都可以到礼包中心领取哦" color={colors.faded} at={[0, -64]} />
  </node>
);
