import { events } from '@game/engine';
import { type MallEntry, WingCommonConfig } from '../WingConstanVals';
import { gearIdOf } from './cannonWingCommonFunc';

const { buyTypeList, useId, cancelUseId } = WingCommonConfig;

/**
 * Raises the shop's event for a state button, which is named by its `buyTypeList` value. A purchase is for `days`.
 * True when the player has asked to own or wear the entry, rather than to go somewhere.
 */
export function askShop(action: number, entry: MallEntry, days: number | string): boolean {
  const { id, originalId, jumpId } = entry;
  switch (action) {
    case buyTypeList.buy:
      events.emit(WingCommonConfig.notifyCannonWingBuy, id, days, { originalId });
      return true;
    case buyTypeList.use:
    case buyTypeList.cancelUse:
      events.emit(
        WingCommonConfig.notifyWingUseOrCncel,
        action === buyTypeList.use ? useId : cancelUseId,
        gearIdOf(entry),
      );
      return true;
    case buyTypeList.exchange:
    case buyTypeList.get:
    case buyTypeList.vip:
      events.emit(WingCommonConfig.notifyCannonWingJump, action, jumpId);
  }
  return false;
}
