import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { events } from '@game/engine';

/** Notes a win, in display units, whose coins are on their way. The fish of one catch share an id. */
export function announceGain(id: number, chairId: number, amount: number): void {
  const gain = GameUtil.getAddScoreAnimInfoById(id, chairId);
  if (gain) gain.addScore += amount;
  else
    GameUtil.globalDataInfo._addScoreAnimList.push({
      id,
      chairId,
      addScore: amount,
      allScore: GameUtil.userInfo.lUserScore,
    });
}

/** The first coin of a catch has landed: the seat shows the gain, once. */
export function landGain(id: number, chairId: number): void {
  const gain = GameUtil.getAddScoreAnimInfoById(id, chairId);
  if (!gain) return;
  events.emit(ConstantVals.NOTIFYPLAYCANNONSCOREANIM, chairId, id);
  const session = GameUtil.globalDataInfo;
  session._addScoreAnimList = session._addScoreAnimList.filter(pending => pending !== gain);
}
