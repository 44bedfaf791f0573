import type { PageReply } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import { props } from '@game/common/props/activity342';
import { buildProto, CmdCode, type XiLeHuiMake } from '@game/common/proto';

export {
  ChestState as YXXLH_SIGN_STATE,
  LanternState as YXXLH_DENG_LONG_STATE,
  AnswerState as YXXLH_ANSWER_STATE,
  CostState as YXXLH_RANK_EXCHANGE_STATE,
} from '@game/common/data/activity342';

/** The tabs, in their order. */
export enum YXXLHSubContentIndex {
  SIGN,
  REDDLE,
  GIFT,
  COIN,
  FEEDBACK,
  RANK,
}

export const YXXLH_BAOJI_TASK_STATE = { BAOJI: 1, GOTO: 2, ALREADY_DONE: 3 } as const;
export const YXXLH_BAOJI_TITCK_STATE = { UN_BUY: 0, BUY: 1 } as const;

export const Activity342Config = { ACTIVITY_CODE: 342 } as const;

/** Raised after whatever may have changed the red points: the hub asks for the main page. */
export const REQUEST_XLH_MAIN_VIEW = 'request_xlh_main_view';
/** These hand the refreshed product to the pop-up that makes it. */
export const UP_PIE = 'upPie';
export const UP_GIFT = 'upGift';

export const YXXLHSubMsgMap = {
  [YXXLHSubContentIndex.SIGN]: { cmdCode: CmdCode.XI_LE_HUI_SIAN_PAGE, resp: buildProto.XiLeHuiQianDaoPage },
  [YXXLHSubContentIndex.REDDLE]: { cmdCode: CmdCode.XI_LE_HUI_DENG_MI_PAGE, resp: buildProto.XiLeHuiDengMiPage },
  [YXXLHSubContentIndex.GIFT]: { cmdCode: CmdCode.XI_LE_HUI_LI_HE_PAGE, resp: buildProto.XiLeHuiLiHePage },
  [YXXLHSubContentIndex.COIN]: { cmdCode: CmdCode.XI_LE_HUI_BAO_JI_PAGE, resp: buildProto.XiLeHuiBaoJiPage },
  [YXXLHSubContentIndex.FEEDBACK]: { cmdCode: CmdCode.XI_LE_HUI_HUI_KUI_PAGE, resp: buildProto.XiLeHuiHuiKuPage },
  [YXXLHSubContentIndex.RANK]: { cmdCode: CmdCode.XI_LE_HUI_RANK, resp: buildProto.XiLeHuiRankPage },
} satisfies Record<number, PageReply>;

/** The keys of the red points, by tab. */
export const Activity342RedType = Array.from({ length: 6 }, (_, tab) => `ACT_342:rp${tab}`);

/** The rice balls, in the order of their name pictures. */
export const PIES = [props.SESAME_BALL, props.PEANUT_BALL, props.BEAN_BALL, props.HAWTHORN_BALL, props.TEA_BALL];

declare module '@game/engine' {
  interface GlobalEvents {
    [REQUEST_XLH_MAIN_VIEW]: [];
    [UP_PIE]: [pie: XiLeHuiMake];
    [UP_GIFT]: [gift: XiLeHuiMake];
  }
}
