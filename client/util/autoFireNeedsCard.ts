import { GameUtil } from './GameUtil';

const NEEDED_BY_ALL = '0';
const NEEDED_WITHOUT_VIP = '1';

/** Whether this player's cannon fires by itself only while he holds a month card or the like. */
export function autoFireNeedsCard(): boolean {
  const rule = GameUtil.getValForKey('month_card_old_user');
  return rule === NEEDED_BY_ALL || (rule === NEEDED_WITHOUT_VIP && GameUtil.userInfo.newUserMemberOrder <= 0);
}
