/*
 * Fills the shared gift panel with fixed texts and ties its two buttons to the view script, which
 * gets the shelf's field names.
 */
import { ScoreGiftViewScript as View } from '@game/client/handle/layerScript/channel/qzone/ScoreGiftViewScript';
import { call } from '@game/engine';
import { GiftPanel, SHELF_FIELDS } from './parts/gift';

export default (
  <node name="qqzoneScoreGiftView">
    <View {...SHELF_FIELDS} />
    <GiftPanel
      title="积分礼包"
      tips="积分兑换成功，获得以下奖励"
      action="领取"
      onAction={call(View, 'getClick')}
      onClose={call(View, 'closeClick')}
    />
  </node>
);
