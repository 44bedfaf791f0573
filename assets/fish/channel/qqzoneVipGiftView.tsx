/*
 * Shows two rows of VIP gifts, one for the level that can be claimed and one for the next level. A
 * single script gets the level labels, the claim button and both shelves. Only the first row has a
 * button.
 */
import { LEFT, Panel, Row, Text, TextButton } from '@game/assets/theme';
import { QzoneVipGiftScript as View } from '@game/client/handle/layerScript/channel/qzone/QzoneVipGiftScript';
import { call } from '@game/engine';
import { Shelf } from './parts/gift';

/**
 * Both rows hold a shelf of the same name, so the script's fields need paths that begin with "now"
 * or "next". The "view" step in them is a node that the scroll view puts between itself and its
 * content.
 */
export default (
  <node name="qqzoneVipGiftView">
    <View
      p_latestVip="latestVip"
      p_getVip="getVip"
      p_getNode="now"
      p_getBtn="get"
      p_getScrollView="now/shelf"
      p_getLayout="now/shelf/view/content"
      p_nextScrollView="next/shelf"
      p_nextLayout="next/shelf/view/content"
    />
    <Panel title="VIP礼包" onClose={call(View, 'closeClick')} />
    <Text text="我的等级" fontSize={26} at={[-50, 170]} />
    <Text name="latestVip" fontSize={36} anchor={LEFT} at={[14, 172]} />
    <Row name="now" look="chosen" size={[830, 160]} at={[0, 48]}>
      <Text name="getVip" fontSize={40} at={[-320, 20]} />
      <Text text="专属礼包" fontSize={26} at={[-320, -26]} />
      <Shelf at={[-10, 0]} />
      <TextButton name="get" text="领取" at={[316, 0]} autoGrey onClick={call(View, 'getClick')} />
    </Row>
    <Row name="next" size={[830, 160]} at={[0, -130]}>
      <Text text="下一等级" fontSize={26} at={[-320, 0]} />
      <Shelf at={[-10, 0]} />
      <Text text="升级后可领" at={[316, 0]} />
    </Row>
  </node>
);
