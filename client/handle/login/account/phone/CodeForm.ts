import { briefTip } from '@game/client/util/tips/briefTip';
import { bind, Button, clock, EditBox, Label, Node, Sprite } from '@game/engine';
import { type FormReply, WebForm } from './WebForm';

const STEP_SECONDS = 0.5;

/** A form with a phone number, and a code that is sent to it and may be asked for again after a count-down. */
export abstract class CodeForm extends WebForm {
  p_lbPhone = bind(Label);
  p_lbVerify = bind(Label);
  p_edPhone = bind(EditBox);
  p_edVerify = bind(EditBox);
  p_btnGetVerify = bind(Button);
  p_spGetVerify = bind(Sprite);
  /** Covers the button while the count-down runs. */
  p_btnCdVerify = bind(Node);
  p_lbVerifyTime = bind(Label);

  /** The reply to the last code request. */
  protected _reVerifyInfo: FormReply | null = null;
  private readonly _verifyCodeCdTime = 60;
  private _downTime = 0;
  private _lastTime = 0;

  protected abstract readonly phonePattern: RegExp;

  protected get hasPhone(): boolean {
    return this.phonePattern.test(this.p_edPhone.string);
  }

  protected async requestCode(action: string, onRefused: (message: string) => void): Promise<void> {
    if (!this.hasPhone) return this.complain(this.p_lbPhone);
    const reply = await this.post(action, { phone: this.p_edPhone.string }, { button: this.p_btnGetVerify, onRefused });
    if (!reply) return;
    briefTip('验证码已经发送至手机');
    this._reVerifyInfo = reply;
    this.startCountDown();
  }

  private startCountDown(): void {
    this._lastTime = clock.elapsed() / 1000;
    if (this._downTime >= 1) return;
    this.hideComplaints();
    void this.loadSpriteFrame('fish/new_login/chongxinhuoqu2', this.p_spGetVerify);
    this.showSecondsLeft(this._verifyCodeCdTime);
    this.schedule(this.countDown, STEP_SECONDS);
  }

  /** Counts by the wall clock, because the player leaves the game to read the message. */
  private countDown(): void {
    const elapsed = clock.elapsed() / 1000 - this._lastTime;
    if (elapsed < 1) return;
    this._lastTime += elapsed;
    this.showSecondsLeft(this._downTime - elapsed);
    if (this._downTime === 0) this.unschedule(this.countDown);
  }

  private showSecondsLeft(seconds: number): void {
    this._downTime = seconds < 1 ? 0 : seconds;
    this.p_btnCdVerify.active = this._downTime > 0;
    this.p_lbVerifyTime.string = `${Math.round(this._downTime)}`;
  }
}
