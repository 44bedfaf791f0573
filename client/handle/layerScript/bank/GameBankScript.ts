/*
 * Shows the player what the bank holds and lets him take the whole of it in one click. The amount
 * comes in with the view's data and is kept in `sco`, from which both the label and the request
 * are made. Taking it sends the request, empties `sco`, closes the view and announces that the
 * bankruptcy notice can go.
 */
import { liftOwnFireBan } from '@game/client/handle/Game/fishKinds/banOwnFire';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { closeViews, isInRoom } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, events, Label } from '@game/engine';

/** Offers all that is in the bank to a player who has run out of beans, or has too few for a price. */
export class GameBankScript extends WebsocketComponent {
  bankScore = bind(Label);
  reason = bind(Label);

  private sco = 0;

  override onLoad(): void {
    const { data } = PopDataLayer.of(this, ViewConstantVals.GAMEBANK);
    const { bankScore, reason } = typeof data === 'number' ? { bankScore: data } : data;
    if (reason) this.reason.string = reason;
    // Kept unscaled, since the request wants it so. The label alone is multiplied: 500 at a rate
    // of 10 reads 5000, yet 500 is sent.
    this.sco = bankScore;
    this.bankScore.string = `${this.sco * PropmultManager.MultRate}`;
  }

  override onDestroy(): void {
    liftOwnFireBan();
  }

  takeScoreClick(): void {
    if (this.sco <= 0) return;
    const request = {
      lTakeScore: this.sco,
      userID: GameUtil.userInfo.dwUserID,
      szMachineID: GameUtil.getMachineId(),
      szInsurePwd: '',
    };
    if (isInRoom()) this.sendGameMsg(CmdCode.GAMESERVER_BANK_TAKE, buildProto.BankTakeScoreReq, request);
    else this.sendLoginMsg(CmdCode.BANK_TAKE, buildProto.BankTakeScoreReq, request);
    // Emptied at once, without waiting for a reply, so that a second click stops at the check
    // above instead of asking again.
    this.sco = 0;
    this.closeClick();
    events.emit(ConstantVals.CANNONBANKRUPTCYHIDE);
  }

  payClick(): void {
    GameUtil.openMallFor(PropId.SCORE);
    this.closeClick();
  }

  closeClick(): void {
    closeViews(ViewConstantVals.GAMEBANK);
  }
}
