/*
 * Takes a new safe code twice, has a text message sent, and hands the code in together with the
 * number from that message. Both buttons check the entries first and show the first fault as a
 * tip. Success can be learned in two ways, from the answer to the request or from the status that
 * `onLoad` listens for, and both end in `finish`.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { askForCode } from '@game/client/util/askForCode';
import { countToResend } from '@game/client/util/Components/time/countDown';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, tell } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { SAFE_CODE_LENGTH } from '@game/common/data/safeCode';
import { CodePurpose, CodeResult, VERIFY_CODE_LENGTH } from '@game/common/data/verifyCode';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, EditBox, events, Label, Node } from '@game/engine';

/** Sets the code that guards a player's gifts, proved by a text message to his phone. */
export class SafeCodeLayerScript extends WebsocketComponent {
  safeCodeEdit = bind(EditBox);
  safeCodeAgainEdit = bind(EditBox);
  verCodeEdit = bind(EditBox);
  getVerCodeBtn = bind(Node);
  getVerCodeAgainBtn = bind(Node);
  timeBGSp = bind(Node);
  timeLab = bind(Label);

  /** The code may be set though the answer to it was lost, and the text message serves only once. */
  override onLoad(): void {
    // Listening starts before a request can be made. A status without `hasGivePwd` changes
    // nothing, and the view stays open for another try.
    this.listen(
      CmdCode.LOGIN_SERVER_PROP_GIVE_VERIFIED_STATUS,
      buildProto.LoginServerPropGiveVerifiedStatusResp,
      ({ hasGivePwd }) => hasGivePwd && this.finish(),
    );
  }

  onClickGetVerCode(): void {
    const fault = this.safeCodeFault();
    if (fault) return tell(fault);
    const reply = askForCode(this, CodePurpose.SAFE_CODE, `${GameUtil.userInfo.dwUserID}`);
    // No reply counts as not sent, just as a refusal does.
    this.waitForCode(reply.then(answer => answer?.respcode === CodeResult.SENT));
  }

  async onClickSure(): Promise<void> {
    // The second check runs when the first finds nothing, so the player sees one fault at a time.
    const fault = this.safeCodeFault() ?? this.verificationFault();
    if (fault) return tell(fault);
    const request = { givePwd: this.safeCodeEdit.string, vcode: this.verCodeEdit.string };
    const reply = await this.askLoginData(
      CmdCode.LOGIN_SERVER_SET_GIVE_PWD,
      buildProto.LoginServerGivePwdResp,
      buildProto.LoginServerGivePwdReq,
      request,
    );
    // A refusal and a lost answer look alike here, so the server is asked for the status, and the
    // listener finishes if the code was set after all.
    if (reply?.success) this.finish();
    else this.sendLoginMsg(CmdCode.LOGIN_SERVER_PROP_GIVE_VERIFIED_STATUS);
  }

  onClickCancle(): void {
    closeViews(ViewConstantVals.SAFECODELAYER);
  }

  private finish(): void {
    tell('设置安全码成功!');
    events.emit(ConstantVals.SETSAFECODESUCC);
    this.onClickCancle();
  }

  private safeCodeFault(): string | undefined {
    const [code, again] = [this.safeCodeEdit.string, this.safeCodeAgainEdit.string];
    if (!code || !again) return '请输入安全码';
    // Measuring one entry is enough, for the comparison below covers the other: '24681' and
    // '246810' pass here and fail there.
    if (again.length !== SAFE_CODE_LENGTH) return '安全码必须为6位数字';
    return code === again ? undefined : '两次安全码输入不一致';
  }

  private verificationFault(): string | undefined {
    const { length } = this.verCodeEdit.string;
    if (length === 0) return '请输入验证码';
    return length === VERIFY_CODE_LENGTH ? undefined : '验证码必须为6位数字';
  }

  private waitForCode(isSent: Promise<boolean>): void {
    // The first button doesn't come back. When the countdown ends, the one for asking again takes
    // its place.
    this.getVerCodeBtn.active = this.getVerCodeAgainBtn.active = false;
    this.timeBGSp.active = true;
    void countToResend(this, isSent, {
      show: left => (this.timeLab.string = `${left}`),
      onEnd: () => {
        this.timeBGSp.active = false;
        this.getVerCodeAgainBtn.active = true;
      },
    });
  }
}
