import type { CannonSkinDrawPack } from '@game/common/proto';
import type { BigAwardLotteryBaseComponent } from './BigAwardLotteryBaseComponent';

/** The tabs, each for a cannon. */
export enum BigAwardLotterySubContentIndex {
  ZCJB,
  DHTY,
  ZSXT,
}

const { ZCJB, DHTY, ZSXT } = BigAwardLotterySubContentIndex;
const PAGE = 'fish/activity/318/prefabs/zcjbMainNode';

export const BigAwardLotterySubContentNode = { [ZCJB]: PAGE, [DHTY]: PAGE, [ZSXT]: PAGE };

export const BigAwardLotteryNotify = {
  BIGAWARDLOTTERY_LOTTERY: 'BIGAWARDLOTTERY_LOTTERY',
  BIGAWARDLOTTERY_RULE: 'BIGAWARDLOTTERY_RULE',
} as const;

/** What a page asks of the hub when the player wants to draw. */
export interface LotteryWish {
  /** Shows the draw. */
  page: BigAwardLotteryBaseComponent;
  /** Offered when the tokens don't suffice, with its picture. */
  DJ: CannonSkinDrawPack;
  image: string;
  actType: number;
  ten: boolean;
  /** The tokens that it costs. */
  drawTimes: number;
  /** Called once the draw is over, or when there is none. */
  failedCallBack(): void;
}

declare module '@game/engine' {
  interface GlobalEvents {
    [BigAwardLotteryNotify.BIGAWARDLOTTERY_LOTTERY]: [wish: LotteryWish];
    [BigAwardLotteryNotify.BIGAWARDLOTTERY_RULE]: [rules: string];
  }
}
