/*
 * Holds what the pages of the spring event have in common: the tabs, the command and reply type
 * that load each of them, the keys of their red points, the rule view and the claim request. The
 * hub uses the message map whole, while single pages pick their own entry from it.
 */
import type { PageReply } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import { request } from '@game/client/util/Components/turn/request';
import { viewsIn } from '@game/client/util/views/viewsIn';
import { ClaimStatus } from '@game/common/data/claims';
import { buildProto, CmdCode } from '@game/common/proto';

export { QingXinChunAwardPageType } from '@game/common/data/activity341';

/** The tabs of the spring event. */
export enum BZQXCSubContentIndex {
  /** Firecrackers for prayers. */
  HOPE,
  /**
   * The numbers follow the order, from HOPE as 0 to RANK as 5. Activity341RedType is built on 0 to
   * 3, so moving a tab also changes which tabs have a red point.
   */
  LOGIN,
  TASK,
  /** Fireworks for wishes. */
  NEW_WISH,
  GIFT,
  RANK,
}

/**
 * Checked with satisfies rather than annotated, so that each entry keeps its exact reply type for
 * the page that uses it.
 */
export const BZQXCSubMsgMap = {
  [BZQXCSubContentIndex.HOPE]: {
    cmdCode: CmdCode.QING_XIN_CHUN_QI_YUAN_PAGE,
    resp: buildProto.QingXinChunQiYuanPage,
  },
  [BZQXCSubContentIndex.LOGIN]: {
    cmdCode: CmdCode.QING_XIN_CHUN_LIAN_DENG_PAGE,
    resp: buildProto.QingXinChunLianDengPage,
  },
  [BZQXCSubContentIndex.TASK]: { cmdCode: CmdCode.QING_XIN_CHUN_TASK_PAGE, resp: buildProto.QingXinChunTaskPage },
  [BZQXCSubContentIndex.NEW_WISH]: { cmdCode: CmdCode.QING_XIN_CHUN_DRAW_PAGE, resp: buildProto.QingXinChunDrawPage },
  [BZQXCSubContentIndex.GIFT]: { cmdCode: CmdCode.QING_XIN_CHUN_LIBAO_PAGE, resp: buildProto.LibaoPage },
  [BZQXCSubContentIndex.RANK]: { cmdCode: CmdCode.QING_XIN_CHUN_RANK_PAGE, resp: buildProto.ActRankPage },
} satisfies Record<number, PageReply>;

/** The red points of the first four tabs. */
export const Activity341RedType = [0, 1, 2, 3].map(tab => `ACT_341:rp${tab}`);

export const Activity341Config = { ACTIVITY_CODE: 341 };

export const Activity341SubViewConfig = viewsIn('fish/activity/341', {
  RULE: { file: 'bzqxc_RuleView', name: 'Activity_341_RULE' },
});

/**
 * Gives the shared claim states the names that the login days use, without values of its own.
 */
export enum QingXinChunLianDengDayState {
  GET = ClaimStatus.CLAIMABLE,
  UN_OPEN = ClaimStatus.UNFINISHED,
  ALREADY_GET = ClaimStatus.CLAIMED,
}

/** The claim that prayers, login days and tasks share. */
export const claimOf = (awardType: number, awardValue: number) =>
  request(CmdCode.QING_XIN_CHUN_AWARD, buildProto.QingXinChunAwardResp, buildProto.QingXinChunAwardReq, {
    awardType,
    awardValue,
  });
