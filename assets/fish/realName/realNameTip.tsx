/*
 * Asks the player to verify their identity, using the shared notice frame with a single answer
 * that calls onClickGo.
 */
import { Notice, NoticeText } from '@game/assets/fish/login/parts/Notice';
import { Rich } from '@game/assets/theme';
import { RealNameAuthTip } from '@game/client/handle/login/account/realName/RealNameAuthTip';
import { call } from '@game/engine';

/**
 * The text comes after the frame so that it lies on top; the countdown starts inactive.
 */
export default (
  <node name="realNameTip">
    <RealNameAuthTip label="text" countDownNode="countDown" />
    <Notice
      title="实名认证"
      picture="fish/login/card"
      onClose={call(RealNameAuthTip, 'onCloseView')}
      answers={[['前往认证', call(RealNameAuthTip, 'onClickGo')]]}
    />
    <NoticeText size={[340, 170]} at={[80, 38]} />
    <Rich name="countDown" at={[0, -68]} active={false} />
  </node>
);
