import { clock, scenes } from '@game/engine';
import { getValForKey, onCheckIsAutoFireProp } from '../gameutil/config';
import { sendQueryPropInfo } from '../gameutil/queries';
import { getIsRoomScene } from '../gameutil/scene';
import { serverNow } from '../math/serverTime';
import { services } from '../services';
import { getUserItemInfo } from './holdings';

/** The server takes a moment to book a prop that was won in a room. */
const ROOM_QUERY_DELAY_MS = 5000;
const MINUTE_MS = 60_000;

export const propNameList = { MonthCard: 100165, EXPERIENCEMONTHCARD: 100257, WeekCard: 100701 } as const;

/** A prop that gives time of automatic fire, and whose count only the server can tell. */
export function isAutoFireProp(propId: number): boolean {
  if (getValForKey('auto_fire_limit')) return onCheckIsAutoFireProp(propId);
  return propId === propNameList.MonthCard || propId === propNameList.EXPERIENCEMONTHCARD;
}

/** Takes note of gained auto-fire props; false for any other prop. In a room their time counts at once. */
export function refreshAutoFirePropLeftTimeInfo(propId: number, amount: number): boolean {
  if (!isAutoFireProp(propId)) return false;
  if (getIsRoomScene()) {
    const room = scenes.current;
    clock.setTimeout(() => room?.isValid && sendQueryPropInfo(), ROOM_QUERY_DELAY_MS);
    extendTime(propId, amount);
  } else {
    sendQueryPropInfo();
  }
  return true;
}

function extendTime(propId: number, amount: number): void {
  const prop = getUserItemInfo(propId)?.backpackItemInfo;
  if (!prop || prop.nValidMinute <= 0) return;
  const expiry = Number(prop.tGetTimeStr);
  prop.nValidData = -1;
  prop.tGetTimeStr = String((expiry > 0 ? expiry : serverNow()) + amount * prop.nValidMinute * MINUTE_MS);
  // Asking starts the count-down to the new expiry.
  services.GameAutoFireProp?.isAllowAutoFire();
}
