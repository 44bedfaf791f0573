/*
 * Lays out the panel shown while a lost connection is being restored, with a button back to the
 * login. The room's view exports this same tree, so a change here shows in both places.
 */
import { colors, Icon, Panel, panelSizes, Spinner, Text, TextButton, typeSizes } from '@game/assets/theme';
import { LoginNetCutScript } from '@game/client/net/LoginNetCutScript';
import { call } from '@game/engine';

/**
 * The spinner and the antenna share one centre; at 64 wide the icon fits inside the ring of 132.
 */
export default (
  <node name="loginNetCutView">
    <LoginNetCutScript />
    <Panel title="网络断开" size={panelSizes.small} />
    <Spinner size={[132, 132]} color={colors.rim} at={[-160, 22]} />
    <Icon picture="fish/netCut/antenna" side={64} at={[-160, 22]} />
    <Text name="tip" text="正在重新连接，请稍候" fontSize={typeSizes.heading} at={[84, 50]} />
    <Text name="timeOutLabel" fontSize={typeSizes.heading} color={colors.bad} at={[84, -4]} />
    <TextButton
      name="loginOut"
      tone="gold"
      text="返回登录"
      at={[0, -122]}
      onClick={call(LoginNetCutScript, 'loginOutEvent')}
    />
  </node>
);
