import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { today } from '@game/client/util/math/serverTime';
import { host } from '@game/engine';

const DAY_SECONDS = 86_400;

function setting(key: string, fallback: number): number {
  return Number.parseInt(GameUtil.getValForKey(key) || String(fallback), 10);
}

/** Whether this entry into a room shows the prize pool's tip: by chance, and only so often a day. Counts it if so. */
export function showCountCheck(): boolean {
  const { storage } = host;
  const dayKey = `prizepool_count_${GameUtil.userInfo.dwUserID}`;
  const countKey = `prize_tips_${GameUtil.userInfo.dwUserID}`;
  const day = today() * DAY_SECONDS;
  const isNewDay = Number(storage.getItem(dayKey)) < day;
  if (isNewDay) storage.setItem(dayKey, String(day));

  const _m_countLimit = setting('jubaopen.guide.countLimit', 5);
  const _m_ratePercent = setting('jubaopen.guide.ratePercent', 50);
  const count = isNewDay ? 0 : Number(storage.getItem(countKey));
  const isDue = isNewDay || count <= _m_countLimit;
  const isShown = isDue && MathUtil.randomA2B(1, 100) < _m_ratePercent;
  storage.setItem(countKey, String(count + Number(isShown)));
  return isShown;
}
