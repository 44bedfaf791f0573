import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { events } from '@game/engine';

/** Takes over the new total that the reply to a code brings. */
export function takeScore(score: number): void {
  GameUtil.userInfo.lUserScore = score;
  events.emit(ConstantVals.UPDATEUSERINFO);
}
