/*
 * Shows a single award as a picture with its count over a confirm button; the script knows the two
 * nodes as `prize` and `count`, so those names must match its fields.
 */
import { Icon, Panel, panelSizes, Rays, Text, TextButton } from '@game/assets/theme';
import { OnlineAwardGetScript } from '@game/client/handle/layerScript/gifts/online/OnlineAwardGetScript';
import { call } from '@game/engine';

export default (
  <node name="onlineAwardGet">
    <OnlineAwardGetScript iconSp="prize" scoreLab="count" />
    <Panel title="在线奖励" size={panelSizes.small} />
    <Rays size={[220, 220]} at={[0, 40]} />
    <Icon name="prize" side={120} at={[0, 44]} />
    <Text name="count" fontSize={36} at={[0, -42]} />
    <TextButton name="sure" text="确定" at={[0, -120]} onClick={call(OnlineAwardGetScript, 'onClickSure')} />
  </node>
);
