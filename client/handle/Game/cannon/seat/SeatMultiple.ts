import { SLOWEST_ANSWER_MS } from '@game/common/slowestAnswer';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { Effect } from '@game/client/util/sound/Effect';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { buildProto, CmdCode, type GameServerFishChangeCannonResp } from '@game/common/proto';
import { Animation, clock, type Node } from '@game/engine';
import type { SeatBase } from '../SeatBase';
import type { MultipleStep } from '../seatEvents';

/** Presses that follow each other faster than this make a row. */
const ROW_MS = 1000;

/** Asks the server for another multiple, and shows the one that it confirms. */
export class SeatMultiple {
  private _isBanChangeMultiple = false;
  private _cannonAREffect: Node | null = null;
  /** Asked for, not yet confirmed. A player who presses faster than the line answers steps on from there. */
  private asked: { multiple: number; at: number } | null = null;
  private lastPress = { isUp: false, at: -Infinity };

  constructor(private readonly seat: SeatBase) {}

  listen(): void {
    const { seat } = this;
    seat.hear(ConstantVals.CALL_ADD_OR_REDUCE_MULTIPLE, seat.addOrReduceMultiple);
    seat.hear(ConstantVals.CALL_SET_CANNON_MULITPLE_BAN, this.callSetCannonMultipleBan, this);
    seat.listen(CmdCode.GAMESERVER_FISHCHANGECANNON, buildProto.GameServerFishChangeCannonResp, change => {
      if (change.chartid === seat.chairId) this.userChangeCannonRespMsg(change);
    });
  }

  /** Armed-crab time and the drilling bit hold the multiple. */
  private allows({ levelUpChangeCannon }: MultipleStep): boolean {
    const { bIsTop, purse, enterRoomResp } = this.seat;
    if (bIsTop || purse._isArmedCrab || this._isBanChangeMultiple) return false;
    return (
      !levelUpChangeCannon || enterRoomResp.nowCannoon < ConstantVals.LEVEL_LIMIT_MIN_CANNON_MULTIPLE.limitMultiple
    );
  }

  addOrReduceMultiple(step: MultipleStep): void {
    if (!this.allows(step)) return;
    const { seat } = this;
    const { cannonMulti, maxCanoon, minCanoon, nowCannoon } = seat.enterRoomResp;
    const at = clock.elapsed();
    const isUp = step.addORReduce;
    const isInRow = this.lastPress.isUp === isUp && at - this.lastPress.at < ROW_MS;
    this.lastPress = { isUp, at };
    const from = this.asked && at - this.asked.at < SLOWEST_ANSWER_MS ? this.asked.multiple : nowCannoon;
    const multiple = seat.cannonUtils.getAddOrReduceMultipleCompute(cannonMulti, isUp, maxCanoon, minCanoon, from);
    // Only a first press goes round: one too many on the way down would buy the dearest shots.
    const goesRound = isUp ? multiple < from : multiple > from;
    if (goesRound && isInRow) return;
    seat.askForMultiple(multiple);
    this.asked = { multiple, at };
  }

  userChangeCannonRespMsg(change: GameServerFishChangeCannonResp): void {
    const { seat } = this;
    if (change.cannon === this.asked?.multiple) this.asked = null;
    seat.showCannonArrOrRedctEffect();
    seat.enterRoomResp.nowCannoon = change.cannon;
    seat.cannonUtils.setUserArtillery(seat.enterRoomResp, change.chartid, change);
    if (!seat.bIsTop) MusicManger.playEffectById(Effect.ADDCANNONMULTIPLE);
  }

  show(): void {
    const { cannonMultipleLabel, nCannonmultiple } = this.seat;
    if (cannonMultipleLabel) cannonMultipleLabel.string = String(nCannonmultiple);
  }

  async showCannonArrOrRedctEffect(): Promise<void> {
    const effect = await this.seat.spawnScript('/UI1/paotai_gx/gx', Animation, { at: { x: 0, y: 20 } });
    if (!effect) return;
    this._cannonAREffect?.destroy();
    this._cannonAREffect = effect.node;
    await effect.perform();
    effect.node.destroy();
  }

  private callSetCannonMultipleBan(isBanned: boolean): void {
    this._isBanChangeMultiple = isBanned;
  }
}
