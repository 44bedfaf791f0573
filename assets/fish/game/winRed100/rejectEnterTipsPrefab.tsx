/*
 * Lays out the notice shown when a room cannot be entered. Both lines hold numbered placeholders,
 * {0} and {1}, so their order in the text matters to whatever fills them in. The get button is
 * also handed to the script as a node.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { Text, TextButton } from '@game/assets/theme';
import { winRed100RejectEnterTipLayer as RejectLayer } from '@game/client/handle/Game/winRed100/smallLayers';
import { call } from '@game/engine';
import { CLOSE, LOOK } from './parts/look';

export default (
  <node name="winRedRejectEnterTipsLayer">
    <RejectLayer oneLabel="one" twoLabel="two" getBtn="get" />
    <EventPanel look={LOOK} title="温馨提示" size={[560, 340]} onClose={CLOSE}>
      <Text name="one" text="您的{0}不足" fontSize={32} color="#c81826" at={[0, 68]} />
      <Text name="two" text="需要{0}{1}才能进入该房间" fontSize={26} at={[0, 12]} />
      <TextButton name="get" text="去获取" at={[0, -72]} onClick={call(RejectLayer, 'onClickGet')} />
    </EventPanel>
  </node>
);
