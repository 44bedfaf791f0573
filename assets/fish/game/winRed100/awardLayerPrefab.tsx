/*
 * Lays out the award popup, with the light behind, then the coins, then the packet, since later
 * siblings are drawn on top. The amount follows the packet for that reason, as it stands on the
 * packet's face. Its text comes from the script through moneyLabel.
 */
import { colors, Outlined, TextButton, Title } from '@game/assets/theme';
import { TurningLight } from '@game/assets/widgets/parts/motion';
import { winRed100AwardLayer as AwardLayer } from '@game/client/handle/Game/winRed100/smallLayers';
import { CLOSE, RES } from './parts/look';

export default (
  <node name="winRedAwardLayer">
    <AwardLayer moneyLabel="amount" />
    <TurningLight side={560} color="#ffd84a" />
    <sprite spriteFrame={`${RES}coins`} scale={1.6} at={[0, 160]} />
    <sprite spriteFrame={`${RES}packet`} scale={1.8} at={[0, -10]} />
    <Title text="恭喜获得" fontSize={52} at={[0, 250]} />
    <Outlined name="amount" fontSize={44} color={colors.gold} size={[206, 56]} at={[0, -84]} />
    <TextButton name="take" text="收下" tone="gold" at={[0, -230]} onClick={CLOSE} />
  </node>
);
