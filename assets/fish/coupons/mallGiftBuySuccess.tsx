/*
 * Lays out the screen after a successful purchase: the bought item on turning rays, a line on the
 * next member level and a row of choices. The script fills the amount, the figures in that line
 * and the recommended goods by node name. A tap on the full-screen background and the left button
 * both close.
 */
import { Festive, SCREEN } from '@game/assets/fish/award/parts/festive';
import { colors, Icon, LEFT, Outlined, Rays, Row, TextButton, Title } from '@game/assets/theme';
import { MallGiftBuySucessScript as Success } from '@game/client/handle/layerScript/coupons/MallGiftBuySucessScript';
import { call } from '@game/engine';

const BUTTON = [190, 72] as const;
const close = call(Success, 'onClickClose');

/**
 * An offer of further goods that starts hidden. The buy button, 190 wide and centred at 156, ends
 * at 251, which is 14 inside the row's right edge at 265.
 */
const Recommendation = () => (
  <Row name="cost" look="dark" size={[530, 100]} active={false}>
    <Icon name="costIcon" picture="fish/bag/icon/Icon_99" side={60} at={[-218, 0]} />
    <Outlined name="costName" fontSize={26} anchor={LEFT} size={[230, 34]} at={[-176, 18]} />
    <Icon picture="theme/ticket" side={32} at={[-160, -19]} />
    <Title name="costPrice" fontSize={26} anchor={LEFT} at={[-138, -19]} />
    <TextButton name="right" text="立即购买" size={BUTTON} at={[156, 0]} onClick={call(Success, 'onClickRight')} />
  </Row>
);

/**
 * The icon is given no picture here, as the script reaches it through "bought/icon". The
 * recommendation sits in the same centred layout as the left button, so the two share the space
 * once it is shown.
 */
export default (
  <node name="mallGiftBuySuccess">
    <Success
      iconSp="bought/icon"
      boughtLab="amount"
      vipTipNode="nextVip"
      hmoneyLab="hmoney"
      vipLab="vip"
      bgBtn="background"
      leftLab="left/label"
      costNode="cost"
      costNameLab="costName"
      costLab="costPrice"
    />
    <Festive name="stage">
      <sprite spriteFrame="fish/coupons/res/title" />
    </Festive>
    <button name="background" size={SCREEN} dips={false} silent onClick={close} />
    <node name="bought">
      <Rays size={[230, 230]} at={[0, 14]} degreesPerSecond={90} />
      <Icon side={124} at={[0, 14]} />
      <Title name="amount" fontSize={36} at={[0, -72]} />
    </node>
    <layout name="nextVip" gap={4} align="center" at={[0, -122]}>
      <Outlined text="再充值" />
      <Outlined name="hmoney" fontSize={26} color={colors.gold} />
      <Outlined text="元即可成为" />
      <Outlined name="vip" fontSize={26} color={colors.gold} />
    </layout>
    <layout name="choices" gap={24} align="center" at={[0, -224]}>
      <TextButton name="left" text="关  闭" tone="blue" size={BUTTON} onClick={close} />
      <Recommendation />
    </layout>
  </node>
);
