/*
 * Lays out the details of one item: icon and name on top, the description in the middle and the
 * discard price at the bottom. The script fills the parts through their node names. The traits
 * hang inside the name's node and so move with it.
 */
import { BACKDROP_SIZE, Cell, colors, Dim, Divider, LEFT, Paper } from '@game/assets/theme';
import { Paragraph, RIGHT, Snug, Text } from '@game/assets/theme';
import { ItemInfoLayerScript } from '@game/client/handle/layerScript/bag/ItemInfoLayerScript';
import { call } from '@game/engine';
import { EventDress } from '../common2/perfab/parts/EventDress';

/**
 * Half the width of the text column, which runs from -222 to 222. The cell, 104 wide and centred
 * at -170, starts on the left edge; the name starts at -98 and its width of 320 ends on the right
 * one.
 */
const EDGE = 222;

export default (
  <node name="ItemInfo">
    <ItemInfoLayerScript
      itemIcon="icon"
      itemName="name"
      itemType="type"
      itemLevel="level"
      itemBind="binding"
      itemDesc="desc"
      itemPrice="price"
    />
    <EventDress frame="panel" />
    <Dim opacity={150} />
    <sprite name="panel" spriteFrame="theme/frame" size={[572, 388]} />
    <Paper size={[500, 316]} />
    <Cell side={104} at={[52 - EDGE, 82]} />
    <Text name="name" fontSize={36} anchor={LEFT} size={[320, 46]} at={[124 - EDGE, 104]}>
      <layout name="traits" gap={16} anchor={LEFT} at={[0, -48]}>
        <Text name="type" color={colors.good} />
        <Text name="level" color={colors.good} />
        <Text name="binding" color={colors.faded} />
      </layout>
    </Text>
    <Paragraph name="desc" fontSize={22} anchor={LEFT} verticalAlign="center" size={[2 * EDGE, 100]} at={[-EDGE, -36]}>
      <Snug texts={['.']} />
    </Paragraph>
    <Divider width={2 * EDGE} at={[0, -96]} />
    <Text text="丢弃价格" color={colors.faded} anchor={LEFT} at={[-EDGE, -124]} />
    <Text name="price" anchor={RIGHT} at={[EDGE, -124]} />
    <button name="bg" size={BACKDROP_SIZE} dips={false} onClick={call(ItemInfoLayerScript, 'onClickBG')} />
  </node>
);
