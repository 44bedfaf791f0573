/*
 * Confirms a successful exchange in the shop and shows how many contribution points are left.
 */
import { colors, Text } from '@game/assets/theme';
import { ClubMallExchangeSuccTipScript } from '@game/client/handle/layerScript/club/shops/ClubMallExchangeSuccTipScript';
import { call } from '@game/engine';
import { Answer, Notice } from './parts/pieces';

/**
 * The blank second line of the notice makes room for "left", which is laid over it at y 20. That
 * text reads 0 until the script writes the real remainder.
 */
export default (
  <node name="clubMallExchangeSuccessTip">
    <ClubMallExchangeSuccTipScript leftCnt="left" />
    <Notice title="兑换成功" text="道具已放入背包<br/> ">
      <Text name="left" text="(剩余贡献度:0)" font="font/body" color={colors.gold} at={[0, 20]} />
      <Answer onClick={call(ClubMallExchangeSuccTipScript, 'onClickSure')} />
    </Notice>
  </node>
);
