/*
 * Sends the sign-in claim with a multiple of 1 or 2. Both award buttons end in the same request,
 * the doubled one by way of the host's share. A claim doesn't close the view by itself: the
 * listener set at load does that when the answer comes.
 */
import { waitForAnswer } from '@game/client/net/waitForAnswer';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { MySdk } from '@game/client/sdk/MySdk';
import { giveUp } from '@game/client/util/lostAnswers';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, RichText } from '@game/engine';

const SHARED = 0;

/** Offers to double the day's sign-in award for a share. */
export class QzoneSignTipsViewScript extends WebsocketComponent {
  p_label = bind(RichText);

  override onLoad(): void {
    this.p_label.string = PopDataLayer.of(this, ViewConstantVals.QQZONESIGNTIPSVIEW).data?.str ?? '';
    this.listen(CmdCode.SIGN_MULTIPLE, null, () => {
      // The answer doesn't say what the day was worth.
      giveUp([CmdCode.SIGN_MULTIPLE]);
      this.closeClick();
    });
  }

  getClick(): void {
    this.claim(1);
  }

  doubleClick(): void {
    // Any other result sends nothing, so the player can still share again or take the single
    // award.
    MySdk.ins.qzoneShare(result => result === SHARED && this.claim(2));
  }

  closeClick(): void {
    PopDataLayer.of(this).close();
  }

  private claim(multiple: number): void {
    waitForAnswer(CmdCode.SIGN_MULTIPLE);
    this.sendLoginMsg(CmdCode.SIGN_MULTIPLE, buildProto.QianDaoMultipleReq, { multiple });
  }
}
