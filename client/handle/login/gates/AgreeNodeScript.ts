/*
 * Keeps the agreement's check box in step with the device's storage. Loading restores the tick,
 * and the AGREE_READ_END event sets and stores it. Login code can ask checkIsAgreement whether to
 * go on.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, Button, events, host, log, Toggle } from '@game/engine';
import { AGREEMENT_KEY, LoginUtil } from '../LoginUtil';

/** The box by which a player accepts the agreement. The device remembers the tick. */
export class AgreeNodeScript extends ResourceKeepComponent {
  check_box = bind(Toggle);
  btn_read_agree = bind(Button);

  override onLoad(): void {
    this.check_box.isChecked = LoginUtil.instance.getUserAgreemetStatus();
    events.on(ConstantVals.AGREE_READ_END, this.notifyAgreeReadEnd, this);
  }

  /** Without the tick it opens a reminder. */
  checkIsAgreement(): boolean {
    // The reminder isn't waited for: the answer is false at once, and the player has to try again
    // after ticking.
    if (!this.check_box.isChecked) void PopLayerManger.popView(ViewConstantVals.AGREETIPVIEW);
    return this.check_box.isChecked;
  }

  hideAgreementSelectBox(): void {
    this.check_box.node.active = false;
  }

  onAgreeReadEnd(): void {
    host.storage.setItem(AGREEMENT_KEY, this.check_box.isChecked ? '1' : '0');
  }

  notifyAgreeReadEnd(): void {
    this.agreeRead();
  }

  agreeRead(): void {
    // The tick has to come first, because onAgreeReadEnd stores whatever the box shows at that
    // moment.
    this.check_box.isChecked = true;
    this.onAgreeReadEnd();
  }

  onClickBtnReadAgree(): void {
    log.info('onClickBtnReadAgreeEvent...');
    void PopLayerManger.popView(ViewConstantVals.AGREEREADVIEW);
  }
}
