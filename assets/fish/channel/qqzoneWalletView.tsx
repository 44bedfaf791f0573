/*
 * Fills the shared gift panel with fixed texts and ties its two buttons to the view script, which
 * gets the shelf's field names.
 */
import { WalletGiftViewScript as View } from '@game/client/handle/layerScript/channel/qzone/WalletGiftViewScript';
import { call } from '@game/engine';
import { GiftPanel, SHELF_FIELDS } from './parts/gift';

export default (
  <node name="qqzoneWalletView">
    <View {...SHELF_FIELDS} />
    <GiftPanel
      title="钱包礼包"
      tips="钱包用户的专属奖励"
      action="领取"
      onAction={call(View, 'getClick')}
      onClose={call(View, 'closeClick')}
    />
  </node>
);
