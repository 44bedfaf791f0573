import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode, type LabourUnionFishingInfoResp } from '@game/common/proto';
import { clock } from '@game/engine';

const TICK_SECONDS = 0.5;
const ASK_EVERY_SECONDS = 5;
const LEAVE_BELOW_SECONDS = 2;

/** Counts down the time that the fishery stays open, and takes the player back to the hall when it is over. */
export class clubFisheriesView extends WebsocketComponent {
  /** Unknown until the first answer, which is asked for again if it gets lost. */
  private _overTime = Infinity;
  private _lastTime = clock.elapsed() / 1000;
  private _timeInterval = 0;

  override onLoad(): void {
    this.listen(CmdCode.LABOUR_UNION_GET_FISHING_INFO, buildProto.LabourUnionFishingInfoResp, this.setClock);
    this.sendGameMsg(CmdCode.LABOUR_UNION_GET_FISHING_INFO);
    this.schedule(this.tick, TICK_SECONDS);
  }

  private setClock({ leftTimeSeconds }: LabourUnionFishingInfoResp): void {
    this._overTime = leftTimeSeconds;
    this._lastTime = clock.elapsed() / 1000;
  }

  private tick(): void {
    if (this._overTime < LEAVE_BELOW_SECONDS) {
      this.unschedule(this.tick);
      return GameUtil.sendHome('本次专属渔场已结束');
    }
    const passed = clock.elapsed() / 1000 - this._lastTime;
    if (passed < 1) return;
    this._overTime -= passed;
    this._lastTime += passed;
    this._timeInterval = (this._timeInterval + 1) % ASK_EVERY_SECONDS;
    if (this._timeInterval === 0) this.sendGameMsg(CmdCode.LABOUR_UNION_GET_FISHING_INFO);
  }
}
