import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { events } from '@game/engine';

/** The ban has a name, since every formation lifts the one without. */
export function banOwnFire(name: keyof typeof ConstantVals.BANFIRENAME, status: boolean): void {
  events.emit(ConstantVals.CALL_SET_CANNON_FIRE_BAN, { status, name, chairId: GameUtil.userInfo.chairId });
}
