/*
 * Tells a player who gets no verification code which public account to follow, with a button to
 * copy its name. The two texts override NoticeText's default box, which would cover both: here
 * they span y 20 to 100 and -30 to 10.
 */
import { colors } from '@game/assets/theme';
import { PublicWeChatView } from '@game/client/handle/layerScript/channel/weChat/PublicWeChatView';
import { call } from '@game/engine';
import { Notice, NoticeText } from './parts/Notice';

export default (
  <node name="loginPublicWechatView">
    <PublicWeChatView gzhLabel="account" />
    <Notice
      title="收不到验证码"
      picture="fish/login/chat"
      onClose={call(PublicWeChatView, 'close')}
      answers={[['复制名称', call(PublicWeChatView, 'click')]]}
    />
    <NoticeText text="请在微信中关注我们的公众号，客服会帮您找回账号。" size={[340, 80]} at={[80, 60]} />
    <NoticeText name="account" color={colors.good} fontSize={24} size={[340, 40]} at={[80, -10]} />
  </node>
);
