import type { PageReply } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import { request } from '@game/client/util/Components/turn/request';
import { buildProto, CmdCode } from '@game/common/proto';
import { Act418RoadPosArray } from './ring';
import { views } from './views';

export { Option } from '@game/common/data/activity418';
export { Act418RoadPosArray };

export enum Activity418ViewEnum {
  ROAD,
  /** The tasks, and the pack of tokens. */
  TOKEN,
  RANK,
  GIFT,
}

/** The three roads, by what a roll on them costs. */
export enum RichTypeEnum {
  XIAO_KANG,
  ZHONG_CHAN,
  BIG_RICH,
  NONE,
}

export const Activity418SubMsgMap = {
  [Activity418ViewEnum.ROAD]: { cmdCode: CmdCode.RICH_MAN_RUN_PAGE, resp: buildProto.RichManRunPageRes },
  [Activity418ViewEnum.TOKEN]: { cmdCode: CmdCode.RICH_MAN_TASK_PAGE, resp: buildProto.RichManTaskPageRes },
  [Activity418ViewEnum.RANK]: { cmdCode: CmdCode.RICH_MAN_RANK_PAGE, resp: buildProto.ActRankPage },
  [Activity418ViewEnum.GIFT]: { cmdCode: CmdCode.RICH_MAN_LIBAO_PAGE, resp: buildProto.RichManLibaoPageRes },
} satisfies Record<number, PageReply>;

/** The keys of the tabs' red points. */
export const Activity418RedType = Array.from({ length: 4 }, (_, tab) => `ACT_418:rp${tab}`);

export const Activity418Config = {
  ACTIVITY_CODE: 418,
  Event: { CHANGE_VIEW: 'change_view' },
  ViewConfig: {
    RULE: views.ACTIVITY_418_RULE,
    GIFT: views.ACTIVITY_418_GIFT,
    Lottly: views.ACTIVITY_418_Lottly,
  },
} as const;

declare module '@game/engine' {
  interface GlobalEvents {
    [Activity418Config.Event.CHANGE_VIEW]: [tab: number];
  }
}

/** The place behind the last cell, where one of the boxes stands. */
export const FINAL_SPOT = Act418RoadPosArray.length;

export const option = (opt: number, params: number) =>
  request(
    CmdCode.RICH_MAN_OPT,
    buildProto.RichManOptRes,
    buildProto.RichManOptReq,
    { opt, params },
    { isOwn: reply => reply.opt === opt },
  );
