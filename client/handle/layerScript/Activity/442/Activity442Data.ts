/*
 * Holds what the pages of activity 442 share: the command and response type behind each tab, the
 * names of the activity's events, its views with the data they take, and the text for bonuses. The
 * tab enum is the key of the message map, so a page finds its request by its tab. A dialog gets
 * its data through SubView and answers either by a global event or by a callback inside that data.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import { type Award, buildProto, CmdCode, type XlzlChallengePage } from '@game/common/proto';
import type { Message } from '../kit/MessageBox';
import type { UnlockLists } from '../kit/UnlockPage';

/**
 * The values run from 0 in this order, and CHANGE_VIEW carries a tab as a plain number, so
 * reordering changes what such a number means.
 */
export enum Activity442ViewEnum {
  BATTLEPASS,
  CHALLENGE,
  GIFT,
  EXCHANGE,
  TASK,
}

export const Activity442SubMsgMap = {
  [Activity442ViewEnum.BATTLEPASS]: { cmdCode: CmdCode.XLZL_TOKEN_PAGE, resp: buildProto.CmTxz2Info },
  [Activity442ViewEnum.CHALLENGE]: { cmdCode: CmdCode.XLZL_CHALLENGE_PAGE, resp: buildProto.XlzlChallengePage },
  [Activity442ViewEnum.GIFT]: { cmdCode: CmdCode.XLZL_LIBAO_PAGE, resp: buildProto.CmLibaoPage },
  [Activity442ViewEnum.EXCHANGE]: { cmdCode: CmdCode.XLZL_SHOP_PAGE, resp: buildProto.XlzlShopPage },
  [Activity442ViewEnum.TASK]: { cmdCode: CmdCode.XLZL_TASK_PAGE, resp: buildProto.XlzlTaskPage },
};

export interface QuantityChoice {
  id: number;
  lfetCount: number;
  myHave: number;
  oneCost: number;
  costId: number;
}

export interface Reclaim {
  price: number;
  priceId: number;
  count: number;
  countId: number;
  okCall(): void;
}

export interface Challenge {
  mainData: XlzlChallengePage;
  bossIndex: number;
}

const specialPropList: Partial<Record<number, string>> = {
  [-2]: '伤害加成',
  [-3]: '暴击加成',
  [-4]: '幸运豆奖励',
  [-5]: '经验加成',
  [-6]: '斩杀概率',
};

export const Activity442Config = {
  CONFIGRATE: 100,
  HALL_RP: 'ACT_442',
  CHANGE_VIEW: 'change_442_view',
  EXCHANGESELECT: 'change_442_EXCHANGESELECT',
  /** The names of the bonuses, by their award ids. */
  specialPropList,
  SubView: viewsIn('fish/activity/442', {
    RULE: typed<string>({ name: 'act442Rule', file: 'rule' }),
    RANK: { name: 'act442Rank', file: 'rank' },
    TIPS: typed<Message>({ name: 'ACTIVITY_442_TIPS', file: 'tipsNode', isNotice: true }),
    RECLAAIMTIPS: typed<Reclaim>({ name: 'ACTIVITY_442_RECLAAIMTIPS', file: 'reclaimTipsNode' }),
    EXCHANGESELECT: typed<QuantityChoice>({
      name: 'ACTIVITY_442_EXCHANGESELECT',
      file: 'exchangeSelect',
    }),
    BATTLEPASSGIFT: typed<UnlockLists>('battlePassGift'),
    CHALLENGEGAME: typed<Challenge>({ name: 'act442ChallengeGame', file: 'challengeGame' }),
  }),
} as const;

/** Empty for a prop. */
export function bonusText(award?: Award, divisor: number = Activity442Config.CONFIGRATE): string {
  // An id outside the list, or no award at all, gives the empty string, which callers take as the
  // sign of a plain prop. An award of id -2 with count 200 reads 200 / 100, so its second line is
  // +2%.
  const name = award && specialPropList[award.id];
  return name ? `${name}\n+${award.count / divisor}%` : '';
}

declare module '@game/engine' {
  interface GlobalEvents {
    [Activity442Config.CHANGE_VIEW]: [tab: number];
    [Activity442Config.EXCHANGESELECT]: [id: number, count: number];
  }
}
