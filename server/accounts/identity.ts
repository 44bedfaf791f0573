import { type Award, PropId, score } from '@game/common/data/props';
import { isIdNumber } from '@game/common/idNumber';
import { parseJson } from '@game/common/parseJson';
import { Refusal } from '../core/Refusal';
import type { Player } from './Player';

export const REAL_NAME_AWARDS = [score(5000), { id: PropId.LOCK, count: 8 }, { id: PropId.FREEZE, count: 8 }];
export const WRONG_IDENTITY = '姓名或身份证号码有误';

/** Checks only the form of the data, and keeps none of it. Gives what the player has earned, or null for wrong data. */
export function verifyIdentity({ record, wallet }: Player, realName: string, idNumber: string): Award[] | null {
  if (realName.trim().length < 2 || !isIdNumber(idNumber)) return null;
  const awards = record.realNameVerified ? [] : REAL_NAME_AWARDS;
  record.realNameVerified = true;
  wallet.give(...awards);
  return awards;
}

/** A login may carry the data among its extras. */
export function verifyAtLogin(player: Player, extParams: string): void {
  const { realName, idcard } = parseJson<Record<string, unknown>>(extParams) ?? {};
  if (realName && !verifyIdentity(player, String(realName), String(idcard))) throw new Refusal(WRONG_IDENTITY);
}
