/*
 * Sends the shared shortage tips to the top-up view, where any sum will do.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { SignShortageTips } from '../kit/SignShortageTips';

export class Activity446CustomTips extends SignShortageTips {
  /** Each recharge brings one. */
  protected goShopping = () => GameUtil.openTopUp({ anySum: true });
}
