import { RedDot } from '@game/assets/theme';
import { GameNotifyItemView } from '@game/client/handle/Game/notify/GameNotifyItemView';
import { GameNotifyView } from '@game/client/handle/Game/notify/GameNotifyView';
import { call } from '@game/engine';
import { Layer } from './Layer';

const icon = (
  <button name="notifyIcon" size={[56, 56]} onClick={call(GameNotifyItemView, 'click')}>
    <GameNotifyItemView p_icon="icon" p_iconBg="ground" p_redPoint="redDot" />
    <sprite name="ground" spriteFrame="fish/gameNotify/iconGround" size={[56, 56]} />
    <sprite name="icon" />
    <RedDot at={[20, 20]} active={false} />
  </button>
);

/** The icons begin where the chat view shrinks to. */
export const NotifyLayer = () => (
  <Layer name="gameNotifyLayer">
    <GameNotifyView p_layout="notifyIcons" p_redPackNode="redPackSlot" p_iconPrefab={icon} />
    <layout name="notifyIcons" type="row" gap={4} anchor={[0, 0.5]} at={[708, 108]} />
    <node name="redPackSlot" at={[126, 43]} />
  </Layer>
);
