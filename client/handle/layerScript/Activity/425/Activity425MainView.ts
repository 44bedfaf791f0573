import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, Label } from '@game/engine';

const TYPE = 425;

/** The centre's page that tells by how much the online award is multiplied. */
export class Activity425MainView extends WebsocketComponent {
  multLab = bind(Label);
  actTime = bind(Label);

  private _curActID = 0;

  override onLoad(): void {
    this.listen(CmdCode.LOGIN_SERVER_ACTIVITY_QUERY, buildProto.LoginServerQueryDaliyActivityResp, reply => {
      if (reply.activitiId !== this._curActID) return;
      this.multLab.string = `${reply.totalVal}`;
      this.actTime.string = `活动时间:${reply.timeStr}`;
    });
    this._curActID = GameUtil.getActInfoByType([TYPE]).at(0)?.id ?? 0;
    if (this._curActID) GameUtil.sendActQuery(this._curActID);
  }

  /** The award itself is claimed in a room. */
  clickGetCb(): void {}
}
