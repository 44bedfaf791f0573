import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { Award, DragonChoice } from '@game/common/proto';
import type { Message } from '../kit/MessageBox';
import type { UnlockLists } from '../kit/UnlockPage';

export interface AwardNotice extends Omit<Message, 'cancel'> {
  award: readonly Award[];
}

export interface GiftChoice {
  /** The pack's place on the page. */
  type: number;
  chooseList: readonly DragonChoice[];
}

export const Activity447Config = {
  GIFT447CUSTOMSELECT: 'GIFT447CUSTOMSELECT',
  SubView: viewsIn('fish/activity/447', {
    GIFT: { name: 'Activity_447_GIFT', file: '447Gift', singleton: true },
    GIFTCUSTOMTIPS: typed<GiftChoice>({ name: 'Activity_447_GIFT_CUSTOMTIPS', file: '447GiftCustomTips' }),
    BATTLEPASSGIFT: typed<UnlockLists>({ name: 'Activity_447_BATTLEPASSGIFT', file: '447BattlePassGift' }),
    RANK: { name: 'Activity_447_RANK', file: '447Rank' },
    TIPS: typed<Message>({ name: 'Activity_447_TIPS', file: '447Tips' }),
    AWARDTIPS: typed<AwardNotice>({ name: 'Activity_447_AWARDTIPS', file: '447AwardTips' }),
  }),
} as const;

declare module '@game/engine' {
  interface GlobalEvents {
    [Activity447Config.GIFT447CUSTOMSELECT]: [panel: number, slot: number];
  }
}
