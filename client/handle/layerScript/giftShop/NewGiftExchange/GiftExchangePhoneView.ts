/*
 * Collects a phone number and a verification code for a good that is delivered to a phone. The row
 * that opens the view passes the good's id as its data, from which the picture and name are looked
 * up. Asking for a code starts a countdown that locks the code button. Submitting only emits
 * SEND_EXCHANGE_EVENT, so the shop view must still be listening beneath.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { askForCode } from '@game/client/util/askForCode';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { countDown, RESEND_SECONDS } from '@game/client/util/Components/time/countDown';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { CodePurpose, CodeResult, VERIFY_CODE_LENGTH } from '@game/common/data/verifyCode';
import { CmdCode } from '@game/common/proto';
import { bind, Button, EditBox, events, Label } from '@game/engine';
import { GiftExchangeItemInfoMap, SEND_EXCHANGE_EVENT } from './GiftExchangeData';
import { showGoodIcon } from './goodIcon';

const BAD_PHONE = '请输入正确的手机号码';

/** Asks for the phone that a good goes to and for its code. The shop beneath sends the exchange. */
export class GiftExchangePhoneView extends WebsocketComponent {
  phoneEdit = bind(EditBox);
  codeEdit = bind(EditBox);
  verifyBtn = bind(Button);
  countTimeLab = bind(Label);
  propCell = bind(AwardIconComponent);

  set BtnVerify(isEnabled: boolean) {
    this.verifyBtn.interactable = isEnabled;
  }

  private get goodId(): number {
    return PopDataLayer.of(this, ViewConstantVals.GIFTEXCHANGE_PHONEVIEW).data;
  }

  override onLoad(): void {
    // The handler takes no argument: any exchange message that arrives here closes the view,
    // whatever it holds.
    this.listen(CmdCode.FRAGMENT_MALL2_EXCHANGE, null, this.clickCloseCb);
    this.initPropInfo();
  }

  async clickGetVerifyCode(): Promise<void> {
    const phone = this.phoneEdit.string;
    if (!GameUtil.checkPhoneNumber(phone)) return tell(BAD_PHONE);
    const reply = await askForCode(this, CodePurpose.EXCHANGE, phone);
    // A missing reply ends here too, so the button stays enabled and the player can ask again at
    // once.
    if (reply?.respcode !== CodeResult.SENT) return;
    tell('验证码已经发送至手机');
    this.openVerifyCountTime();
  }

  sendPhoneExchange(): void {
    const [phoneNumber, verify] = [this.phoneEdit.string, this.codeEdit.string];
    if (!GameUtil.checkPhoneNumber(phoneNumber)) return tell(BAD_PHONE);
    if (verify.length !== VERIFY_CODE_LENGTH && !/^\d+$/.test(verify)) return tell('请输入正确的验证码');
    // The view stays open after this; it closes when the exchange message arrives or when the shop
    // closes it.
    events.emit(SEND_EXCHANGE_EVENT, { prop_id: this.goodId, phoneNumber, verify });
  }

  clickCloseCb(): void {
    closeViews(ViewConstantVals.GIFTEXCHANGE_PHONEVIEW);
  }

  private initPropInfo(): void {
    const good = GiftExchangeItemInfoMap.get(this.goodId);
    // An id without configuration leaves the cell as the prefab has it and gives no shortage
    // warning.
    if (!good) return;
    this.propCell.AwardName = good.name;
    void showGoodIcon(this, this.propCell.AwardIcon, good.icon, good.itemId);
    GameUtil.warnOfShortage(ConstantVals.SPAR_ID, good.fragmentCount);
  }

  private openVerifyCountTime(): void {
    // Locked before the countdown starts and released only in onEnd, which also clears the label
    // so that no last second stays on screen.
    this.BtnVerify = false;
    countDown(this, {
      from: RESEND_SECONDS,
      show: left => this.showVerifyCountTime(left),
      onEnd: () => {
        this.countTimeLab.string = '';
        this.BtnVerify = true;
      },
    });
  }

  private showVerifyCountTime(left: number): void {
    this.countTimeLab.string = `请${left}秒内输入验证码`;
  }
}
