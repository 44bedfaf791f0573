/*
 * Holds what the event's pages share: tab numbers, the message and reply type of each tab, views
 * and event names. A page picks its entry from the map by tab number, and the hub takes the whole
 * map.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import { type Award, buildProto, CmdCode, type KhznqMainHallPageResp } from '@game/common/proto';
import type { UnlockLists } from '../kit/UnlockPage';

/**
 * Counted from 0, these are both the keys of the map below and what CHANGE_VIEW carries. The enum
 * must stand above the map, whose keys are read as the module loads.
 */
export enum Activity446ViewEnum {
  SIGN,
  ZHANLING,
  TASK,
  CAKE,
  RECHARGE,
  GIFT,
  RANK,
}

export const Activity446SubMsgMap = {
  [Activity446ViewEnum.SIGN]: { cmdCode: CmdCode.KHZNQ_SIGN_PAGE, resp: buildProto.KhznqSignPage },
  [Activity446ViewEnum.ZHANLING]: { cmdCode: CmdCode.KHZNQ_TOKEN_PAGE, resp: buildProto.CmTxz2Info },
  [Activity446ViewEnum.TASK]: { cmdCode: CmdCode.KHZNQ_TASK_PAGE, resp: buildProto.CmTokenTaskPage },
  [Activity446ViewEnum.CAKE]: { cmdCode: CmdCode.KHZNQ_CAKE_PAGE, resp: buildProto.KhznqCakePage },
  [Activity446ViewEnum.RECHARGE]: { cmdCode: CmdCode.KHZNQ_CHARGE_PAGE, resp: buildProto.KhznqChargePage },
  [Activity446ViewEnum.GIFT]: { cmdCode: CmdCode.KHZNQ_LIBAO_PAGE, resp: buildProto.LibaoPage },
  [Activity446ViewEnum.RANK]: { cmdCode: CmdCode.KHZNQ_RANK_PAGE, resp: buildProto.ActRankPage },
};

/** What the hub and the event's page in the hall show. */
export const HUB_PAGES = [CmdCode.KHZNQ_MAIN_PAGE, CmdCode.KHZNQ_HALL_PAGE];

/**
 * The literal types kept by "as const" let the event names serve as keys in GlobalEvents below.
 */
export const Activity446Config = {
  ACTIVITY_CODE: 446,
  SubView: viewsIn('fish/activity/446', {
    LOTTERY: typed<KhznqMainHallPageResp>({ name: 'Activity_446_lottery', file: 'act446Lottery' }),
    RULE: typed<string>({ name: 'Activity_446_rule', file: 'act446Rule' }),
    TOKEN_GIFT: typed<UnlockLists>({ name: 'Activity_446_token_gift', file: 'act446TokenGift' }),
    SIGN_TIPS: { name: 'Activity_446_sign_tips', file: 'Act446SignTips' },
  }),
  Event: {
    /** Brings what the player has of the event's prop. */
    SET_COST_ASSETS: '446SetCostAssets',
    /** The key under which the lottery keeps whether its reel rolls. */
    SKIP_ANIMATE: '446_skipAnimate',
    CHANGE_VIEW: '446_change_view',
  },
} as const;

/**
 * Ties each event to its argument, so a wrong one fails at compile time. SKIP_ANIMATE is missing
 * here because it is a storage key.
 */
declare module '@game/engine' {
  interface GlobalEvents {
    [Activity446Config.Event.SET_COST_ASSETS]: [held: Award];
    [Activity446Config.Event.CHANGE_VIEW]: [tab: number];
  }
}
