import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { playLabelRolling } from '@game/client/util/Components/animation/labelCounts';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { isOn } from '@game/client/util/shorthands';
import { whenInDoubt } from '@game/client/util/views/whenInDoubt';
import { CmdCode, type KuangHuanRoomInfoResp } from '@game/common/proto';
import { bind, events, Label } from '@game/engine';
import { chooseMode } from '../hallEvents';

const POLL_SECONDS = 3;
const COUNT_SECONDS = 1.5;

const askRoom = () => WebSocketUtil.sendLoginMsg(CmdCode.KUANG_HUAN_ROOM_INFO);

/** On the boss carnival's tile: its growing pool, or when it opens. */
export class RoomBossPlay extends ResourceKeepComponent {
  p_poolLb = bind(Label);
  /** Its parent is the badge of a closed room. */
  p_time = bind(Label);

  private _data?: KuangHuanRoomInfoResp;
  /** The score that the label shows. */
  private _lastScore = 0;

  override onLoad(): void {
    if (!isOn('feature_bossPlay')) return;
    events.on(ConstantVals.NOTIFY_BOSSPLAYREFRESH, this.notifyBossPlayRefresh, this);
    // Each day has a pool of its own, which begins lower than the last one ended.
    events.on(ConstantVals.TODAYEND, () => (this._lastScore = 0), this);
    askRoom();
    whenInDoubt(this, askRoom);
    this.schedule(() => this._data?.openNow && askRoom(), POLL_SECONDS);
    const coins = this.node.child('coinAnim');
    if (coins) void this.spawn('fish/common3/fish_coin_more_01', { parent: coins });
  }

  notifyBossPlayRefresh(room: KuangHuanRoomInfoResp): void {
    this._data = room;
    const pool = room.poolValue * PropmultManager.MultRate;
    if (pool > this._lastScore) {
      playLabelRolling(this.p_poolLb, this._lastScore, pool - this._lastScore, COUNT_SECONDS);
      this._lastScore = pool;
    }
    this.p_time.string = room.openTime;
    const badge = this.p_time.node.parent;
    if (badge) badge.active = !room.openNow;
  }

  /** The hall checks the room's limits and enters it. */
  onClickEnter(): void {
    if (!this._data?.openNow) return;
    GameUtil.globalDataInfo.hallSelectModelName = '';
    chooseMode('bossPlay');
  }
}
