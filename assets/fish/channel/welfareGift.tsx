/*
 * Shows a welfare notice whose text isn't set here; the script gets the text node by name.
 */
import { Notice, NoticeText } from '@game/assets/fish/login/parts/Notice';
import { WelfareGiftScript } from '@game/client/handle/layerScript/channel/weChat/WelfareGiftScript';
import { call } from '@game/engine';

/**
 * Shared by the close button and the single answer, so both do the same.
 */
const close = call(WelfareGiftScript, 'closeClick');

export default (
  <node name="welfareGift">
    <WelfareGiftScript p_text="text" />
    <Notice title="免费福利" picture="fish/login/gift" onClose={close} answers={[['我知道了', close]]} />
    <NoticeText />
  </node>
);
