/*
 * Shows a notice about the game helper that can only be dismissed.
 */
import { Notice, NoticeText } from '@game/assets/fish/login/parts/Notice';
import { WxGzhScript } from '@game/client/handle/layerScript/channel/weChat/WxGzhScript';
import { call } from '@game/engine';

/**
 * The name has to match the script's method letter for letter. The answer and the close button
 * share this handler.
 */
const close = call(WxGzhScript, 'colseEvetn');

export default (
  <node name="wechatHelperTipsView">
    <WxGzhScript />
    <Notice title="游戏助手" picture="fish/login/chat" onClose={close} answers={[['我知道了', close]]} />
    <NoticeText text="收藏礼包已领取。官方公众号里的游戏助手还有更多福利，随时可以去看看。" />
  </node>
);
