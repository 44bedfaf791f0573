/*
 * Sets up three views of a crystal count, each on a node of its own with the same voucher inside.
 * A view is told the label's name and the text for it. The wheel's clip, though called `spin`,
 * animates only the scale.
 */
import { Icon, Outlined, Rays } from '@game/assets/theme';
import { popAt, SHOW_ART } from '@game/assets/UI1/parts/show';
import {
  CrystalZhuanPanView,
  Fish90AnimView,
  Fish90ItemView,
} from '@game/client/handle/Game/fishKinds/effects/crystalCounts';
import { PropId } from '@game/common/data/props';
import { Animation } from '@game/engine';

/**
 * The label starts empty and must keep the name `count`, because all three views refer to it by
 * that name.
 */
const Voucher = () => [
  <Icon picture={`fish/bag/icon/${PropId.CRYSTAL}`} side={96} at={[0, 10]} />,
  <Outlined name="count" text="" fontSize={30} at={[0, -46]} />,
];

// No catch shows these three yet, so they stand side by side for the developers' page.
export default (
  <node name="crystalCounts">
    <node name="flying" at={[-260, 0]}>
      <Fish90AnimView p_label="count" count="x2" />
      <Rays size={[220, 220]} blend="add" />
      <Voucher />
    </node>
    <sprite name="wheel" spriteFrame={`${SHOW_ART}medal`}>
      <CrystalZhuanPanView p_crystalCount="count" crystalCount="x5" />
      <Animation clips={[{ name: 'spin', seconds: 3, nodes: { '.': { scale: popAt(0) } } }]} />
      <Voucher />
    </sprite>
    <node name="lying" at={[260, 0]}>
      <Fish90ItemView p_label="count" count="x2" />
      <Voucher />
    </node>
  </node>
);
