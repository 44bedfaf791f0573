import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { buildProto, CmdCode, type ReportResp } from '@game/common/proto';
import { bind, EditBox, Label } from '@game/engine';

const THANKS = `举报成功!${' '.repeat(69)}\n您的信息已收录,我们将尽快核实!感谢您的支持`;

/** Reports the player in the other seat. */
export class ReportPeopleView extends WebsocketComponent {
  p_edInput = bind(EditBox);
  p_lbTips = bind(Label);

  private _reportType = 2;

  override onLoad(): void {
    this.listen(CmdCode.USER_REPORT, buildProto.ReportResp, this.reciveGameUserReport);
  }

  selectClick(_: unknown, type: string): void {
    this._reportType = Number(type);
  }

  sendClick(): void {
    this.p_lbTips.node.active = false;
    void this.sendReport();
  }

  closeClick(): void {
    PopDataLayer.of(this).close();
  }

  private async sendReport(): Promise<void> {
    const report = { reportContent: this.p_edInput.string, reportType: this._reportType };
    await ResourceLoadUtil.openLoadLayer();
    this.sendGameMsg(CmdCode.USER_REPORT, buildProto.ReportReq, report);
    ResourceLoadUtil.closeLoadLayer();
  }

  private reciveGameUserReport({ success, failReason }: ReportResp): void {
    if (success === 1) this.closeClick();
    tell(success === 1 ? THANKS : failReason);
  }
}
