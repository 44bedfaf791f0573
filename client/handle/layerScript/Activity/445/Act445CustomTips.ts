import { GameUtil } from '@game/client/util/GameUtil';
import { SignShortageTips } from '../kit/SignShortageTips';

export class Act445CustomTips extends SignShortageTips {
  /** Each pack brings one, also those for coupons. */
  protected goShopping = () => GameUtil.openMallForAny();
}
