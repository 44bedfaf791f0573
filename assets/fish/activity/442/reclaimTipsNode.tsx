/*
 * Asks whether to reclaim all of a currency, and shows what is given up on the left and what comes
 * back on the right. Reclaim is told the names of both texts and both icons and answers the two
 * buttons.
 */
import { Icon, Text, TextButton } from '@game/assets/theme';
import { Activity442reclaimTips as Reclaim } from '@game/client/handle/layerScript/Activity/442/Activity442reclaimTips';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look } from './parts/look';

/**
 * One name makes two nodes: "price" gives the text price and the icon priceIcon. The props of
 * Reclaim below name these nodes, so a renamed side must be renamed there too.
 */
const Side = ({ name, x }: { name: string; x: number }) => (
  <sprite spriteFrame="theme/cell" size={[128, 128]} at={[x, 22]}>
    <Icon name={`${name}Icon`} side={84} at={[0, 12]} />
    <Text name={name} fontSize={24} at={[0, -44]} />
  </sprite>
);

export default (
  <node name="reclaimTips">
    <Reclaim p_priceLb="price" p_countLb="return" p_priceSp="priceIcon" p_countSp="returnIcon" />
    <EventPanel look={look} title="全部回收" size={[600, 400]}>
      <Text text="是否回收全部仙灵玉？" fontSize={26} at={[0, 118]} />
      <Side name="price" x={-120} />
      <Icon picture="theme/right" side={52} at={[0, 22]} />
      <Side name="return" x={120} />
      <layout gap={30} at={[0, -98]}>
        <TextButton name="cancel" tone="blue" text="取消" onClick={call(Reclaim, 'onCancel')} />
        <TextButton name="ok" text="确定" onClick={call(Reclaim, 'onOk')} />
      </layout>
    </EventPanel>
  </node>
);
