/*
 * Fills one row with a request to join and passes the answer on as an event. The row sends nothing
 * to the server: `show` keeps the uid, and a later press emits it for the layer to act on.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import type { LabourUnionInfoReqMemberItem } from '@game/common/proto';
import { bind, events, Label, Sprite } from '@game/engine';

/** One waiting request. */
export class ClubApplyReqItemScript extends ResourceKeepComponent {
  nameLab = bind(Label);
  lvLab = bind(Label);
  vipSp = bind(Sprite);

  uid = 0;

  show({ uid, nickName, lv, vip }: LabourUnionInfoReqMemberItem): void {
    this.uid = uid;
    this.nameLab.string = GameUtil.maskName(nickName);
    this.lvLab.string = `${lv}`;
    GameUtil.showVip(this, this.vipSp, vip);
  }

  /**
   * `type` is the text set on the pressed button; the layer decides what it means.
   */
  onClickBtn(_: unknown, type: string): void {
    events.emit(ConstantVals.CLUBAPPLYREQITEMCLICK, { type, uid: this.uid });
  }
}
