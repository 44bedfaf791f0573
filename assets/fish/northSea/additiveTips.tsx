/*
 * Lays out the dialog about the might privilege, with two alternative bodies beside the same
 * emblem: an offer to buy, and the power already held with its bullet count. Its script takes the
 * touches of both and of the close button.
 */
import { Digits, Icon, LEFT, Panel, panelSizes, Rays, Text, TextButton } from '@game/assets/theme';
import { powerAdditionTips as Tips } from '@game/client/handle/Game/northSea/powerAdditionTips';
import { call } from '@game/engine';
import { RES } from './parts/look';

/**
 * "buy" and "power" overlap and both start hidden, so one has to be made active before any text or
 * main button shows.
 */
export default (
  <node name="additiveTips">
    <Tips />
    <Panel title="战力特权" size={panelSizes.small} onClose={call(Tips, 'onClick')} />
    <Rays size={[230, 230]} at={[-170, 20]} />
    <sprite spriteFrame={`${RES}might`} at={[-170, 20]} />
    <node name="buy" active={false}>
      <Text name="buyTips" fontSize={26} size={[330, 0]} at={[86, 24]} />
      <TextButton text="前往抢购" at={[0, -125]} onClick={call(Tips, 'buyClick')} />
    </node>
    <node name="power" active={false}>
      <Text name="powerTips" fontSize={26} size={[310, 0]} at={[86, 62]} />
      <Icon picture={`${RES}bullets`} side={72} at={[26, -24]} />
      <Digits name="powerCount" tone="gold" fontSize={48} anchor={LEFT} at={[70, -24]} />
      <TextButton text="确定" at={[0, -125]} onClick={call(Tips, 'powerClick')} />
    </node>
  </node>
);
