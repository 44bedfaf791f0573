import { viewsIn } from '@game/client/util/views/viewsIn';
import { buildProto, CmdCode } from '@game/common/proto';

/** The tabs, in their order. */
export enum Activity419ViewEnum {
  SENDGIFT,
  TASK,
  CIRCLE,
  BOW,
  GIFT,
  MALL,
  RANK,
}

export const Activity419SubMsgMap = {
  [Activity419ViewEnum.SENDGIFT]: { cmdCode: CmdCode.FUTU_SIGN_PAGE, resp: buildProto.FuTuSignPageResp },
  [Activity419ViewEnum.TASK]: { cmdCode: CmdCode.FUTU_TASK_PAGE, resp: buildProto.FuTuTaskPageResp },
  [Activity419ViewEnum.CIRCLE]: { cmdCode: CmdCode.FUTU_TAOHUAN_PAGE, resp: buildProto.FuTuTaoHuanPageResp },
  [Activity419ViewEnum.BOW]: { cmdCode: CmdCode.FUTU_SHOOT_PAGE, resp: buildProto.FuTuShootPageResp },
  [Activity419ViewEnum.GIFT]: { cmdCode: CmdCode.FUTU_LIBAO_PAGE, resp: buildProto.FuTuLibaoPageResp },
  [Activity419ViewEnum.MALL]: { cmdCode: CmdCode.FUTU_EXCHANGE_PAGE, resp: buildProto.FuTuExchangePageResp },
  [Activity419ViewEnum.RANK]: { cmdCode: CmdCode.FUTU_RANK_PAGE, resp: buildProto.FuTuRankPage },
};

export const Activity419Config = {
  ACTIVITY_CODE: 419,
  SwitchToTag: 'Activity419SwitchToTag',
  ViewConfig: viewsIn('fish/activity/419', {
    CREDITREWARD: { name: 'ACTIVITY_419_CREDITREWARD', file: 'creditReward' },
  }),
  /** Where the games place their short tips, in the scene. */
  TIPSPOS: { x: 651, y: 320 },
} as const;

/** The keys of the red points, by the place of their flag in the main page. */
export const Activity419RedType = Array.from({ length: 8 }, (_, index) => `ACT_419:rp${index}`);

declare module '@game/engine' {
  interface GlobalEvents {
    [Activity419Config.SwitchToTag]: [tab: number];
  }
}
