/*
 * Puts a timed question to the player and sends his answer as one of two requests, chosen by the
 * question's flag. Presses and the end of the count all go through answer, which stops the count.
 * The view then stays until a reply comes: a successful invitation enters the house, and the other
 * outcomes close the view. Open questions hear the same replies, so each reacts only once it has
 * answered.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { Stopwatch } from '@game/client/util/math/Stopwatch';
import { tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { DOOR_ANSWER_SECONDS } from '@game/common/data/calls';
import { buildProto, CmdCode } from '@game/common/proto';
import type * as Proto from '@game/common/proto';
import { bind, escapeMarkup, Label, RichText } from '@game/engine';
import { enterHouse } from './houses';
import type { JoinQuestion } from './views';

const INVITATION = 1;

/** Asks for a yes or no to an invitation or an application. Silence is a no. */
export class PrivateHousePopApplyJoinView extends WebsocketComponent {
  title = bind(Label);
  line = bind(RichText);
  countLabel = bind(Label);

  private readonly watch = new Stopwatch();
  private count = DOOR_ANSWER_SECONDS;
  private hasAnswered = false;

  private get question(): JoinQuestion {
    return PopDataLayer.of(this, Views.PRIVATEHOUSEPOPAPPLAY).data;
  }

  override onLoad(): void {
    const { flag, resp } = this.question;
    // Another question may lie above this one or beneath it.
    this.listen(CmdCode.AGREE_OR_REFUSE_JOIN_TEAM, null, () => this.hasAnswered && this.closeClick());
    this.listen(CmdCode.REFUSE_INVITE, buildProto.PrivRefuseInviteResp, this.onInvitationAnswered);
    this.title.string = flag === INVITATION ? '房间邀请' : '有人敲门';
    // The names go into rich text, so they are escaped; otherwise markup characters in them would
    // be read as tags.
    this.line.string =
      flag === INVITATION
        ? `玩家<color=#00FFFF> ${escapeMarkup(resp.nickname)} </c>邀请您进入房间`
        : `玩家 <color=#00FFFF>${escapeMarkup(resp.applyinfo)} </c>申请进入房间`;
    this.watch.restart();
    this.schedule(this.tick, 1);
  }

  okClick(): void {
    this.answer(true);
  }

  noClick(): void {
    this.answer(false);
  }

  closeClick(): void {
    // Closes this very instance, as others of the same view may be open.
    PopDataLayer.of(this).close();
  }

  private tick(): void {
    // The tick that reaches 0 only shows it; the next one sends the no.
    if (this.count < 1) return this.answer(false);
    // Rounding keeps the count whole: a lap of 1.02 takes off 1, and one of 3.1 takes off 3.
    this.count = Math.max(0, this.count - Math.round(this.watch.lap()));
    this.countLabel.string = `${this.count}`;
  }

  private answer(isYes: boolean): void {
    const { flag, resp } = this.question;
    // Stopped before sending, or the count could run out after a press and send a second answer.
    this.unschedule(this.tick);
    this.hasAnswered = true;
    if (flag === INVITATION)
      this.sendLoginMsg(CmdCode.REFUSE_INVITE, buildProto.PrivRefuseInviteReq, { ...resp, flag: isYes });
    else this.sendLoginMsg(CmdCode.AGREE_OR_REFUSE_JOIN_TEAM, buildProto.PrivAgreeJoinReq, { ...resp, flag: isYes });
  }

  private onInvitationAnswered({ flag, serverId, msg }: Proto.PrivRefuseInviteResp): void {
    if (!this.hasAnswered) return;
    if (flag) {
      // Cleared before entering, so the data of a house stored earlier isn't carried into the room
      // of the one who invited.
      GameUtil.globalDataInfo.privateHouseInformation = null;
      return enterHouse(serverId);
    }
    if (msg) tell(msg);
    this.closeClick();
  }
}
