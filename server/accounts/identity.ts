import { PropId, score } from '@game/common/data/props';
import { dateTimeText } from '@game/common/days';
import { isIdNumber } from '@game/common/idNumber';
import { parseJson } from '@game/common/parseJson';
import { Refusal } from '../core/Refusal';
import type { Player } from './Player';

export const REAL_NAME_AWARDS = [score(5000), { id: PropId.LOCK, count: 8 }, { id: PropId.FREEZE, count: 8 }];
const ADULT_AGE = 18;

/** Whether the player is under age. Only people who were born before 2000 have the short form of the number. */
function isMinor(idNumber: string, now: number): boolean {
  if (idNumber.length < 18) return false;
  const today = dateTimeText(now).slice(0, 10).replaceAll('-', '');
  return Number(today) - Number(idNumber.slice(6, 14)) < ADULT_AGE * 10_000;
}

/** Checks the form of the data and the age, and pays the award. It keeps none of the data. */
export function verifyIdentity({ record, wallet }: Player, realName: string, idNumber: string, now: number) {
  if (realName.trim().length < 2 || !isIdNumber(idNumber)) return { canGame: 1, msg: '姓名或身份证号码有误' };
  if (isMinor(idNumber, now)) return { flag: true, canGame: 0, msg: '未成年人无法进入游戏' };
  const authAwards = record.realNameVerified ? [] : REAL_NAME_AWARDS;
  record.realNameVerified = true;
  wallet.give(...authAwards);
  return { flag: true, canGame: 1, msg: '认证成功', authAwards };
}

/** Checks the data that a login may carry among its extras. */
export function verifyAtLogin(player: Player, extParams: string, now: number): void {
  const { realName, idcard } = parseJson<Record<string, unknown>>(extParams) ?? {};
  if (!realName) return;
  const { flag, canGame, msg } = verifyIdentity(player, String(realName), String(idcard), now);
  if (!flag || !canGame) throw new Refusal(msg);
}
