/*
 * Lines up small notice icons in a row, with a separate slot for the red pack. GameNotifyView is
 * given the row, the slot and the icon element to fill the row with. The row is anchored at its
 * left edge, x 776, so it grows to the right, each further icon taking (56 + 2) × 0.88, about 51
 * units.
 */
import { RedDot } from '@game/assets/theme';
import { GivesWayToMenu } from '@game/client/handle/Game/btn/exit/GivesWayToMenu';
import { GameNotifyItemView } from '@game/client/handle/Game/notify/GameNotifyItemView';
import { GameNotifyView } from '@game/client/handle/Game/notify/GameNotifyView';
import { call } from '@game/engine';
import { Layer } from './Layer';

/**
 * The button carries the same GameNotifyItemView that its click calls, so the script must stay on
 * it. The picture is left open here and the red dot starts hidden.
 */
const icon = (
  <button name="notifyIcon" size={[56, 56]} onClick={call(GameNotifyItemView, 'click')}>
    <GameNotifyItemView p_icon="icon" p_iconBg="ground" p_redPoint="redDot" />
    <sprite name="ground" spriteFrame="fish/gameNotify/iconGround" size={[56, 56]} />
    <sprite name="icon" />
    <RedDot at={[20, 20]} active={false} />
  </button>
);

/** Along the bottom edge, beneath the energy bar, the own wheel and its score. */
export const NotifyLayer = () => (
  <Layer name="gameNotifyLayer">
    <GameNotifyView p_layout="notifyIcons" p_redPackNode="redPackSlot" p_iconPrefab={icon} />
    <node name="notices">
      <GivesWayToMenu isUntouchable />
      <layout name="notifyIcons" type="row" gap={2} anchor={[0, 0.5]} at={[776, 39]} scale={0.88} />
      <node name="redPackSlot" at={[1013, 41]} scale={0.8} />
    </node>
  </Layer>
);
