/*
 * Shows a notice that asks the player to follow the official WeChat account.
 */
import { Notice, NoticeText } from '@game/assets/fish/login/parts/Notice';
import { WxGzhScript } from '@game/client/handle/layerScript/channel/weChat/WxGzhScript';
import { call } from '@game/engine';

/**
 * The handler's name must be spelled as here; the notice's close and its only answer share it.
 */
const close = call(WxGzhScript, 'colseEvetn');

export default (
  <node name="gongzhonghao">
    <WxGzhScript />
    <Notice title="关注公众号" picture="fish/login/chat" onClose={close} answers={[['我知道了', close]]} />
    <NoticeText text="在微信中搜索并关注我们的官方公众号，第一时间获取礼包和活动消息。" />
  </node>
);
