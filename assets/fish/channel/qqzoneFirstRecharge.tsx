/*
 * Shows a purchase dialog with four plain prizes in a row and a larger featured one to their left.
 * The view script gets the five nodes by name, and an item script inside each points at that
 * node's own picture and label. Buying and closing go back to the view script.
 */
import { Card, Cell, Icon, Outlined, Panel, Rays, Text, TextButton } from '@game/assets/theme';
import { QzoneFirstChargeItem } from '@game/client/handle/layerScript/channel/qzone/QzoneFirstChargeItem';
import { QzoneFirstChargeView as View } from '@game/client/handle/layerScript/channel/qzone/QzoneFirstChargeView';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { call } from '@game/engine';

/**
 * These names serve both as node names and as the first entries of p_list, so the two can't drift
 * apart. The index also sets x: -100, 48, 196 and 344.
 */
const PLAIN = ['item0', 'item1', 'item2', 'item3'];

export default (
  <node name="qqzoneFirstRecharge">
    <View p_list={[...PLAIN, 'featured']} />
    <DestroyUnLockPopViewList />
    <Panel title="首充礼包" size={[920, 460]} onClose={call(View, 'onClose')} />
    <Text text="只需1元，超值好礼带回家" fontSize={32} at={[122, 112]} />
    {PLAIN.map((name, index) => (
      <Cell name={name} side={112} at={[-100 + index * 148, 12]}>
        <QzoneFirstChargeItem p_sp="prop" p_lb="name" />
        <Icon name="prop" side={124} />
        <Text name="name" fontSize={20} size={[144, 30]} at={[0, -76]} />
      </Cell>
    ))}
    <Card name="featured" tone="purple" size={[220, 320]} at={[-304, -18]}>
      <QzoneFirstChargeItem p_sp="prop" p_lb="name" />
      <Rays size={[210, 210]} />
      <Outlined text="额外赠送" fontSize={28} at={[0, 118]} />
      <Icon name="prop" side={130} />
      <Outlined name="name" fontSize={24} size={[200, 36]} at={[0, -114]} />
    </Card>
    <TextButton name="buy" tone="gold" text="1元购买" size={[220, 72]} at={[122, -140]} onClick={call(View, 'onGet')} />
  </node>
);
