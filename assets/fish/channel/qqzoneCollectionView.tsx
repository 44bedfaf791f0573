/*
 * Lays out a dialog from the shared gift panel and a script that gets the shelf's field names. The
 * action button and the close button call two methods of that script.
 */
import { CollectionViewScript as View } from '@game/client/handle/layerScript/channel/qzone/CollectionViewScript';
import { call } from '@game/engine';
import { GiftPanel, SHELF_FIELDS } from './parts/gift';

export default (
  <node name="qqzoneCollectionView">
    <View {...SHELF_FIELDS} />
    <GiftPanel
      title="收藏有礼"
      tips="把游戏添加到桌面，即可领取"
      action="添加到桌面"
      onAction={call(View, 'addDesktopClick')}
      onClose={call(View, 'closeClick')}
    />
  </node>
);
