import { addZeor } from '@game/client/util/math/amounts';
import { buildProto, CmdCode, type TimeSynchronizationResp } from '@game/common/proto';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { gameState } from '@game/client/util/gameutil/gameState';
import { bind, clock, events, host, Label, log, Sprite } from '@game/engine';
import { WebsocketComponent } from './WebsocketComponent';

const SIGNS = '/fish/gameButton/res/ping/res/';

/** The room's clock with its network and battery signs. Fish and skills take the server's time from it. */
export class PingView extends WebsocketComponent {
  p_time = bind(Label);
  wifiSp = bind(Sprite);
  batterySp = bind(Sprite);

  private _data: TimeSynchronizationResp | null = null;
  /** Added to the elapsed time, this gives the time on display. */
  private aheadMs = clock.now() - clock.elapsed();
  private _lastTime = 0;
  /** How often the clock has advanced since the last request. */
  private _sendTime = 0;
  private readonly _sendSecond = 5;

  override onLoad(): void {
    gameState.globalDataInfo.timerSyncer = this;
    events.on(ConstantVals.GAME_PING_STOP, () => this.unschedule(this.tick), this);
    // A reconnection ends the stay, too, but this view lives on into the next stay.
    events.on(ConstantVals.LOGINGAMESCUESS, this.run, this);
    this.listen(CmdCode.TIME_SYN, buildProto.TimeSynchronizationResp, this.onServerTime);
    this._lastTime = clock.elapsed();
    this.showTime();
    this.run();
  }

  override start(): void {
    const network = host.networkKind() === 'wifi' ? 'game_signal_wifi' : 'game_signal_xh';
    void this.loadSpriteFrame(SIGNS + network, this.wifiSp);
    const charge = host.batteryLevel();
    this.batterySp.node.active = charge >= 0;
    if (charge >= 0) void this.loadSpriteFrame(SIGNS + batterySign(charge), this.batterySp);
  }

  override onDestroy(): void {
    const session = gameState.globalDataInfo;
    if (session.timerSyncer === this) session.timerSyncer = null;
    super.onDestroy();
  }

  /** The server's time now, in seconds with fraction; the local time until the first reply. */
  timestamp(): number {
    const offset = this._data ? this._data.serverTime - this._data.clinetTime : 0;
    return (clock.elapsed() + offset) / 1000;
  }

  getData(): TimeSynchronizationResp | null {
    return this._data;
  }

  sendTimeSync(): void {
    this.sendGameMsg(CmdCode.TIME_SYN, buildProto.TimeSynchronizationReq, { clinetTime: clock.elapsed() });
  }

  private run(): void {
    this.schedule(this.tick, 1);
    this.sendTimeSync();
  }

  private onServerTime(resp: TimeSynchronizationResp): void {
    this._data = resp;
    const _sync_ping = (clock.elapsed() - resp.clinetTime) / 2;
    log.info('_sync_ping', _sync_ping);
    this.aheadMs = resp.serverTime + _sync_ping - clock.elapsed();
  }

  private tick(): void {
    const elapsed = clock.elapsed() - this._lastTime;
    if (elapsed < 1000) return;
    this._lastTime += elapsed;
    this.showTime();
    // After a stall the server must learn soon that its pushes were missed.
    if (this._sendTime > this._sendSecond || elapsed > 1000 * this._sendSecond) {
      this.sendTimeSync();
      this._sendTime = 0;
    }
    this._sendTime++;
  }

  private showTime(): void {
    const time = new Date(clock.elapsed() + this.aheadMs);
    const text = [time.getHours(), time.getMinutes()].map(addZeor).join(':');
    if (this.p_time.string !== text) this.p_time.string = text;
  }
}

function batterySign(charge: number): string {
  if (charge > 0.8) return 'mandian';
  return charge > 0.4 ? 'yiban' : 'meidian';
}

declare module '@game/engine' {
  interface NamedComponents {
    PingView: PingView;
  }
}
