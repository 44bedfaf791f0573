/*
 * Holds what the pages of event 440 share: the command and reply type of each tab, the layers that
 * can be opened with the data each expects, and the global events between pages. The type given to
 * a layer here is the one its component reads back through PopDataLayer.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import { type Award, buildProto, CmdCode, type SmshShootResp } from '@game/common/proto';

/**
 * The values run from 0 to 6, and CHANGE_VIEW carries a tab as such a number, so their order
 * matters.
 */
export enum Activity440ViewEnum {
  SIGN,
  ZHANLING,
  TASK,
  THROW_ARROW,
  QU_SHUI_MUSIC,
  GIFT,
  RANK,
}

export const Activity440SubMsgMap = {
  [Activity440ViewEnum.SIGN]: { cmdCode: CmdCode.SMSH_SIGN_PAGE, resp: buildProto.CmSignPage },
  [Activity440ViewEnum.ZHANLING]: { cmdCode: CmdCode.SMSH_TOKEN_PAGE, resp: buildProto.CmTxz1Info },
  [Activity440ViewEnum.TASK]: { cmdCode: CmdCode.SMSH_TASK_PAGE, resp: buildProto.CmTokenTaskPage },
  [Activity440ViewEnum.THROW_ARROW]: { cmdCode: CmdCode.SMSH_SHOOT_PAGE, resp: buildProto.SmshShootPage },
  [Activity440ViewEnum.QU_SHUI_MUSIC]: { cmdCode: CmdCode.SMSH_GAME_PAGE, resp: buildProto.SmshGamePage },
  [Activity440ViewEnum.GIFT]: { cmdCode: CmdCode.SMSH_LIBAO_PAGE, resp: buildProto.CmLibaoPage },
  [Activity440ViewEnum.RANK]: { cmdCode: CmdCode.SMSH_RANK_PAGE, resp: buildProto.ActRankPage },
};

export interface ThrowResult {
  pass: boolean;
  winCount: number;
  awards: readonly Award[];
}

/**
 * Layers typed with undefined may be opened without data, and must handle that themselves: the
 * pool falls back to an empty list. The "as const" keeps the event names literal, as the keys
 * below require.
 */
export const Activity440Config = {
  SubView: viewsIn('fish/activity/440', {
    Rule: typed<string>({ name: 'Activity_440_rule', file: 'act440Rule' }),
    TIPS: typed<ThrowResult | undefined>({ name: 'Activity_440_tips', file: 'act440Tips' }),
    POOL: typed<readonly Award[] | undefined>({ name: 'Activity_440_pool', file: 'act440AwardPool' }),
    RECORD: typed<SmshShootResp | undefined>({ name: 'Activity_440_record', file: 'act440Record' }),
  }),
  Event: { CHANGE_VIEW: 'act440_changeView', SET_MASK: 'act440_mask' },
  ACT_RP_CODE: 'ACT_440',
} as const;

declare module '@game/engine' {
  interface GlobalEvents {
    [Activity440Config.Event.CHANGE_VIEW]: [tab: number];
    [Activity440Config.Event.SET_MASK]: [isShown: boolean];
  }
}
