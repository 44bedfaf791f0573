import { amountText } from '@game/client/util/amountText';
import type { UserInfo } from '@game/client/util/records/UserInfo';
import type { MechaRoomInfoResp } from '@game/common/proto';

export enum MechaEntry {
  ScoreTooLow = 1,
  VipTooLow = 2,
  PowerTooLow = 3,
  Allowed = 4,
}

/** The first limit that the player misses. */
export function mechaEntryFor({ score, vip, power }: MechaRoomInfoResp, player: UserInfo): MechaEntry {
  if (player.serverScore < score) return MechaEntry.ScoreTooLow;
  if (player.newUserMemberOrder < vip) return MechaEntry.VipTooLow;
  return player.combatPowerValue < power ? MechaEntry.PowerTooLow : MechaEntry.Allowed;
}

/** The tile has room for one limit: the first that the room sets. */
export function mechaLimitTexts({ score, vip, power }: MechaRoomInfoResp): { caption: string; value: string } {
  if (score) return { caption: '入场限制:', value: amountText(score) };
  if (vip) return { caption: '入场条件:', value: `VIP${vip}` };
  return power ? { caption: '所需战力:', value: `${power}` } : { caption: '', value: '' };
}
