/*
 * Sends a report on another player, made of a typed text and a chosen type, and shows the server's
 * verdict. The view closes when the report is accepted or when the other chair becomes free, and
 * stays open when the report is refused.
 */
import { waitForAnswer } from '@game/client/net/waitForAnswer';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { buildProto, CmdCode, type ReportResp } from '@game/common/proto';
import { bind, EditBox, events, Label } from '@game/engine';

const HAS_LEFT = '该玩家已离开房间';
const THANKS = `举报成功!${' '.repeat(69)}\n您的信息已收录,我们将尽快核实!感谢您的支持`;

/** Reports the player in the other seat, and so ends when he leaves it: the next one there has done nothing. */
export class ReportPeopleView extends WebsocketComponent {
  p_edInput = bind(EditBox);
  p_lbTips = bind(Label);

  /**
   * The type that is sent if the player touches none of the choices.
   */
  private _reportType = 2;

  override onLoad(): void {
    this.listen(CmdCode.USER_REPORT, buildProto.ReportResp, this.reciveGameUserReport);
    // The event carries a flag; a false one leaves the view open.
    events.on(ConstantVals.OTHER_CHAIR_FREE, ({ value }) => value && this.giveUp(), this);
  }

  selectClick(_: unknown, type: string): void {
    // The button hands its type over as text, while the request takes a number.
    this._reportType = Number(type);
  }

  sendClick(): void {
    this.p_lbTips.node.active = false;
    this.sendReport();
  }

  closeClick(): void {
    PopDataLayer.of(this).close();
  }

  private giveUp(): void {
    this.closeClick();
    tell(HAS_LEFT);
  }

  private sendReport(): void {
    const report = { reportContent: this.p_edInput.string, reportType: this._reportType };
    this.sendGameMsg(CmdCode.USER_REPORT, buildProto.ReportReq, report);
    waitForAnswer(CmdCode.USER_REPORT);
  }

  private reciveGameUserReport({ success, failReason }: ReportResp): void {
    // A refusal leaves the view and the typed text in place, so the player can change it and send
    // again. The reason shown is the server's own.
    if (success === 1) this.closeClick();
    tell(success === 1 ? THANKS : failReason);
  }
}
