import { ConstantVals } from '@game/client/util/ConstantVals';
import { Effect } from '@game/client/util/sound/Effect';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { buildProto, CmdCode, type GameServerFishChangeCannonResp } from '@game/common/proto';
import { Animation } from '@game/engine';
import type { SeatBase } from '../SeatBase';
import type { MultipleStep } from '../seatEvents';

/** Asks the server for another multiple, and shows the one that it confirms. */
export class SeatMultiple {
  private _isBanChangeMultiple = false;

  constructor(private readonly seat: SeatBase) {}

  listen(): void {
    const { seat } = this;
    seat.hear(ConstantVals.CALL_ADD_OR_REDUCE_MULTIPLE, (step: MultipleStep) => this.addOrReduceMultiple(step));
    seat.hear(ConstantVals.CALL_SET_CANNON_MULITPLE_BAN, (isBanned: boolean) => (this._isBanChangeMultiple = isBanned));
    seat.listen(CmdCode.GAMESERVER_FISHCHANGECANNON, buildProto.GameServerFishChangeCannonResp, change => {
      if (change.chartid === seat.chairId) this.userChangeCannonRespMsg(change);
    });
  }

  /** In display units. */
  show(multiple: number): void {
    const { seat } = this;
    seat.nCannonmultiple = multiple;
    if (seat.cannonMultipleLabel) seat.cannonMultipleLabel.string = String(multiple);
    seat.bankruptcy.checkBankRuptcy();
  }

  addOrReduceMultiple({ addORReduce, levelUpChangeCannon }: MultipleStep): void {
    const { bIsTop, purse, cannonUtils, enterRoomResp } = this.seat;
    const { cannonMulti, maxCanoon, minCanoon, nowCannoon } = enterRoomResp;
    if (bIsTop || purse.isArmedCrab || this._isBanChangeMultiple) return;
    if (levelUpChangeCannon && nowCannoon > ConstantVals.LEVEL_LIMIT_MIN_CANNON_MULTIPLE.limitMultiple) return;
    cannonUtils.sendAddOrReduceMultiple(cannonMulti, addORReduce, maxCanoon, minCanoon, nowCannoon);
  }

  private userChangeCannonRespMsg(change: GameServerFishChangeCannonResp): void {
    const { enterRoomResp, cannonUtils, bIsTop } = this.seat;
    void this.showCannonArrOrRedctEffect();
    enterRoomResp.nowCannoon = change.cannon;
    cannonUtils.setUserArtillery(enterRoomResp, change.chartid, change);
    if (!bIsTop) MusicManger.playEffectById(Effect.ADDCANNONMULTIPLE);
  }

  private async showCannonArrOrRedctEffect(): Promise<void> {
    const at = { x: 0, y: this.seat.bIsTop ? -20 : 20 };
    const effect = await this.seat.spawnScript('/UI1/paotai_gx/gx', Animation, { at, sameName: 'replace' });
    await effect?.perform();
    effect?.node.destroy();
  }
}
