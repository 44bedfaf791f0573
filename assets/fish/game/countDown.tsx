/*
 * Warns a player who has not fired for a while that he will leave the room, with CutDownScript
 * writing into the digits named "seconds" between two fixed texts.
 */
import { Digits, LEFT, Outlined, Toast } from '@game/assets/theme';
import { CutDownScript } from '@game/client/handle/Game/btn/exit/CutDownScript';

export default (
  <node name="countDown" at={[568, 190]} zIndex={10}>
    <CutDownScript label="seconds" bgSprite="toast" />
    <Toast size={[440, 56]}>
      <Outlined text="长时间未开炮，" anchor={LEFT} at={[-190, 0]} />
      <Digits name="seconds" tone="gold" fontSize={36} at={[-6, 0]} />
      <Outlined text="秒后将离开房间" anchor={LEFT} at={[28, 0]} />
    </Toast>
  </node>
);
