import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { _killFishTipsNumMap } from './effectLists';

/** The latest catch takes the place of the one before. */
export function nameCatcher(tip: { name: string; fishType: number; score: number }): void {
  closeViews(ViewConstantVals.GOLDFISHTIP);
  open(ViewConstantVals.GOLDFISHTIP, tip);
}

/** Announces who caught a prize fish, and answers whether its kind has such a tip. */
export function showKillTip(fishType: number, userId: number, score: number): boolean {
  if (!_killFishTipsNumMap.has(fishType)) return false;
  const { dwUserID, szNickName, chairIdOther } = GameUtil.userInfo;
  const isMine = userId === dwUserID;
  // The other seat's mermaid has a banner of its own.
  if (!isMine && fishType === FISHNAMETYPE.MERMAID) return false;
  const name = isMine ? szNickName : GameUtil.globalDataInfo.siteDownRespInfo.get(chairIdOther)?.gameserver?.szNickName;
  if (name) nameCatcher({ name, fishType, score });
  return true;
}
