/*
 * Lets the player into the lucky-bag game, or shows a message instead when the round is still
 * running but no life is left.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { CentrePage } from '@game/client/handle/layerScript/Activity/centre/CentrePage';
import { tell } from '@game/client/util/shorthands';
import { round } from './round';

/** The lucky-bag game's page in the activity centre. */
export class Activity102 extends CentrePage {
  onClickJoin(): void {
    const { leftTime, life } = round();
    if (leftTime > 0 && life <= 0) tell('您的全民福袋已损失最大生命值,请下次参加~');
    else GameUtil.gotoQMFD();
  }
}
