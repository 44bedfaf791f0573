import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { _killFishTipsNumMap } from './effectLists';

/** Announces who caught a prize fish, and answers whether its kind has such a tip. */
export function showKillTip(fishType: number, userId: number, score: number): boolean {
  if (!_killFishTipsNumMap.has(fishType)) return false;
  const { dwUserID, szNickName, chairIdOther } = GameUtil.userInfo;
  const isMine = userId === dwUserID;
  // The other seat's mermaid has a banner of its own.
  if (!isMine && fishType === FISHNAMETYPE.MERMAID) return false;
  const name = isMine ? szNickName : GameUtil.globalDataInfo.siteDownRespInfo.get(chairIdOther)?.gameserver?.szNickName;
  if (name) {
    PopLayerManger.closeView(ViewConstantVals.GOLDFISHTIP);
    void PopLayerManger.popView(ViewConstantVals.GOLDFISHTIP, { name, fishType, score }, null, 0, true);
  }
  return true;
}
