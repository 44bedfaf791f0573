/*
 * Lays out the screen shown after a purchase and hands Layer the names of the nodes it works on.
 * Festive comes first, so the goods, the extras and the buttons are drawn over it. "bought",
 * "extras" and "useNow" start hidden and nothing here shows them; that choice is left to Layer,
 * which also receives the button clicks.
 */
import { buttonSizes, colors, Icon, Outlined, Rays, Rich, TextButton, Title } from '@game/assets/theme';
import { PropSlot } from '@game/client/util/Components/awards/PropSlot';
import { PaySuccessLayerScript as Layer } from '@game/client/handle/layerScript/award/PaySuccessLayerScript';
import { call } from '@game/engine';
import { Festive } from './parts/festive';

const { large } = buttonSizes;

/**
 * The template for one cell of the "extraCells" row, which starts empty. With the row's gap of 20
 * the cells stand 140 apart, so a count label 128 wide stays clear of its neighbour.
 */
const extraCell = (
  <node name="extra" size={[120, 120]}>
    <PropSlot icon="sp" />
    <sprite spriteFrame="theme/cell-dark" size={[120, 120]} />
    <Icon name="sp" side={92} />
    <Outlined name="count" fontSize={28} size={[128, 36]} at={[0, -84]} />
  </node>
);

/**
 * The sprite inside Festive lands in its "titles" node and so springs open with it.
 */
export default (
  <node name="paySuccess">
    <Layer
      normalAwardNode="bought"
      iconSp="bought/icon"
      cntLab="amount"
      vipTipLab="nextVip"
      useBtn="useNow"
      rechargeMidBtn="recharge"
      extraAwardNode="extras"
      extraAwardLay="extraCells"
      extraAwardItemPre={extraCell}
    />
    <Festive name="stage">
      <sprite spriteFrame="fish/award/res/paid" />
    </Festive>
    <node name="bought" active={false}>
      <Rays name="shine" size={[230, 230]} at={[0, 14]} degreesPerSecond={90} />
      <Icon picture="fish/bag/icon/-1" side={124} at={[0, 14]} />
      <Title name="amount" fontSize={36} at={[0, -78]} />
      <Rich name="nextVip" fontSize={22} color={colors.white} align="center" size={[700, 32]} at={[0, -126]} />
    </node>
    <node name="extras" active={false}>
      <layout name="extraCells" gap={20} at={[0, 8]} />
      <Outlined text="额外赠送" color={colors.foam} at={[0, -122]} />
    </node>
    <layout name="buttons" gap={36} at={[0, -208]}>
      <TextButton name="recharge" text="充值" tone="gold" size={large} onClick={call(Layer, 'onClickRecharge')} />
      <TextButton name="useNow" text="立即使用" size={large} active={false} onClick={call(Layer, 'onClickUse')} />
      <TextButton name="ok" text="确定" tone="blue" size={large} onClick={call(Layer, 'onClickClose')} />
    </layout>
  </node>
);
