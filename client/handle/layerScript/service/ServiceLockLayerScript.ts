/*
 * Asks for a code, counts down until another may be asked for, and commits the code to switch the
 * lock. The opener passes in the phone and the seconds still to wait. After a success this view
 * closes and emits an event, on which the service view asks for the lock state anew.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { RESEND_SECONDS, countDown } from '@game/client/util/Components/time/countDown';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { closeViews, tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { EditBox, Label, Node, bind, events } from '@game/engine';
import { askService } from './serviceApi';

/** Locks the account to this machine, or unlocks it, by a code sent to the bound phone. */
export class ServiceLockLayerScript extends ResourceKeepComponent {
  phoneTipLab = bind(Label);
  codeEdit = bind(EditBox);
  getCodeNode = bind(Node);
  leftTimeNode = bind(Node);
  leftTimeLab = bind(Label);
  errorTipLab = bind(Node);

  override start(): void {
    const { bindPhone, expire } = PopDataLayer.of(this, ViewConstantVals.CUSTOMSERVICELOCK).data;
    this.phoneTipLab.string = ` 请输入  ${bindPhone}  收到的验证码 `;
    // A wait that was already running goes on from there, so reopening the view doesn't free the
    // button early.
    if (expire > 0) this.waitForCode(expire);
    else this.showLeft(0);
  }

  async onClickGetCode(): Promise<void> {
    const { status, msg } = await askService('getCode');
    // The wait starts only after a success, so a refused request can be repeated at once.
    if (this.isValid && status === 'success') this.waitForCode(RESEND_SECONDS);
    if (msg) tell(msg);
  }

  async onClickCommit(): Promise<void> {
    const code = this.codeEdit.string;
    this.errorTipLab.active = !code;
    if (!code) return;
    const { status, msg } = await askService('handleMachine', { code });
    if (status === 'success') {
      this.onClickClose();
      events.emit(ConstantVals.SERVICELOCKEVENT);
    }
    if (msg) tell(msg);
  }

  onClickClose(): void {
    closeViews(ViewConstantVals.CUSTOMSERVICELOCK);
  }

  private waitForCode(from: number): void {
    // The count stops at 1; its end shows 0, which puts the button back in place of the number.
    countDown(this, { from, to: 1, show: left => this.showLeft(left), onEnd: () => this.showLeft(0) });
  }

  private showLeft(seconds: number): void {
    this.leftTimeNode.active = seconds > 0;
    this.getCodeNode.active = seconds === 0;
    this.leftTimeLab.string = seconds > 0 ? `${seconds}` : '';
  }
}
