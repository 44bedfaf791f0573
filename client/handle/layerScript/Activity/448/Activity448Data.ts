/*
 * Holds what the pages of activity 448 share: their tab numbers, the command and reply type behind
 * a tab, and the views that open on top. A page finds its request in `Activity448SubMsgMap` by its
 * tab, and `CHANGE_VIEW` carries the number of the tab to go to.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import { buildProto, CmdCode, type HzyyhDldkPageResp } from '@game/common/proto';
import type { Message } from '../kit/MessageBox';
import type { UnlockLists } from '../kit/UnlockPage';

/**
 * Numbered from 0 in this order and sent as the `tab` of `CHANGE_VIEW`, so a member put in between
 * shifts those after it.
 */
export enum Activity448ViewEnum {
  SIGN,
  DLHK,
  LOTTERYWZQH,
  BATTLEPASS,
  TASK,
  GIFT,
  RANK,
}

export const Activity448SubMsgMap = {
  [Activity448ViewEnum.SIGN]: { cmdCode: CmdCode.HZYYH_SIGN_PAGE, resp: buildProto.CmSignPage },
  [Activity448ViewEnum.DLHK]: { cmdCode: CmdCode.HZYYH_DLDK_PAGE, resp: buildProto.HzyyhDldkPageResp },
  [Activity448ViewEnum.LOTTERYWZQH]: { cmdCode: CmdCode.HZYYH_WZQH_PAGE, resp: buildProto.HzyyhWzqhPageResp },
  [Activity448ViewEnum.BATTLEPASS]: { cmdCode: CmdCode.HZYYH_TOKEN_PAGE, resp: buildProto.CmTxz2Info },
  [Activity448ViewEnum.TASK]: { cmdCode: CmdCode.HZYYH_TASK_PAGE, resp: buildProto.CmTokenTaskPage },
  [Activity448ViewEnum.GIFT]: { cmdCode: CmdCode.HZYYH_LIBAO_PAGE, resp: buildProto.LibaoPage },
  [Activity448ViewEnum.RANK]: { cmdCode: CmdCode.HZYYH_RANK_PAGE, resp: buildProto.ActRankPage },
};

export const Activity448Config = {
  HALL_RP: 'ACT_448',
  CHANGE_VIEW: 'change_448_view',
  SubView: viewsIn('fish/activity/448', {
    RULE: typed<string>({ name: 'act448Rule', file: 'rule' }),
    TIPS: typed<Message>({ name: 'ACTIVITY_448_TIPS', file: 'tipsNode', isNotice: true }),
    DLDKNIMTIPS: typed<HzyyhDldkPageResp>({
      name: 'ACTIVITY_448_DLDKNIMTIPS',
      file: 'dldkLotteryTips',
    }),
    WZQHANIMTIPS: { name: 'ACTIVITY_448_WZQHANIMTIPS', file: 'wzqhLotteryTips' },
    BATTLEPASSGIFT: typed<UnlockLists>('battlePassGift'),
  }),
  /** What the pop-up of awards shows for love points. */
  loveImage: 'fish/activity/448/anim/hxBig',
  loveName: '爱心',
} as const;

declare module '@game/engine' {
  interface GlobalEvents {
    /**
     * Works as a key only because `as const` keeps the event's name a literal type.
     */
    [Activity448Config.CHANGE_VIEW]: [tab: number];
  }
}
