import { amountText } from '@game/client/util/amountText';
import type { MechaRoomInfoResp } from '@game/common/proto';

/** The tile has room for one limit: the first that the room sets. */
export function mechaLimitTexts({ score, vip, power }: MechaRoomInfoResp): { caption: string; value: string } {
  if (score) return { caption: '入场限制:', value: amountText(score) };
  if (vip) return { caption: '入场条件:', value: `VIP${vip}` };
  return power ? { caption: '所需战力:', value: `${power}` } : { caption: '', value: '' };
}
