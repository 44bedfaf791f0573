/*
 * Warns a player without a bound phone number and offers two answers, going back to login or
 * binding now, both handled by the component on the root.
 */
import { BackLoginBindPhoneTipScript as Tip } from '@game/client/handle/login/account/BackLoginBindPhoneTipScript';
import { call } from '@game/engine';
import { Notice, NoticeText } from './parts/Notice';

export default (
  <node name="backLoginBindPhoneTips">
    <Tip />
    <Notice
      title="温馨提示"
      picture="fish/login/phone"
      answers={[
        ['返回登录', call(Tip, 'onClickBack'), 'blue'],
        ['立即绑定', call(Tip, 'onClickBind')],
      ]}
    />
    <NoticeText text="您还没有绑定手机号。绑定后账号不会丢失，换设备也能登录。" />
  </node>
);
