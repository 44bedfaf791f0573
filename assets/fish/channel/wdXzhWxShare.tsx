/*
 * Tells the player to open the menu at the top right and choose the browser. The script gets the
 * hand picture, which has no position here, and an empty node that marks the target near that
 * corner.
 */
import { Outlined, TextButton, Toast } from '@game/assets/theme';
import { WXWDXZShareLayerScript as View } from '@game/client/handle/layerScript/channel/weChat/WXWDXZShareLayerScript';
import { call } from '@game/engine';

export default (
  <node name="wdXzhWxShare">
    <View handNode="hand" targetNode="target" />
    <Toast size={[520, 150]} at={[190, 130]}>
      <Outlined text="点击右上角的菜单" fontSize={32} at={[0, 26]} />
      <Outlined text="选择“在浏览器中打开”即可下载" fontSize={28} at={[0, -26]} />
    </Toast>
    <node name="target" at={[496, 246]} />
    <sprite name="hand" spriteFrame="fish/channel/hand" />
    <TextButton name="close" text="我知道了" at={[190, 0]} onClick={call(View, 'onClickClose')} />
  </node>
);
