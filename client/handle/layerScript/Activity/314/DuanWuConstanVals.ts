/*
 * Holds what the festival's layers share: the rule view, the award states, the tab numbers, the
 * page requests by tab and the events from rows to pages. A tab number serves as the key into
 * DWSubMsgMap. The event names are also keys of the engine's event types, so emit and on are
 * checked against the same payload.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import { buildProto, CmdCode } from '@game/common/proto';

export const DWViewConstantVals = viewsIn('fish/activity/314/prefabs', {
  RuleLayer: typed<string>({ file: 'duanwu_rule_view', name: 'DW_RULE_LAYER' }),
});

/** The state of a day, a task or a step. */
export enum DWAwardState {
  /**
   * Counting starts at 1, so rows find the look for a state at index state - 1: CAN_GET is 2 and
   * lights index 1.
   */
  ALREADY_GET = 1,
  CAN_GET,
  NOT_ENOUGH,
}

/**
 * The numbers are tab positions from 0, so an entry put in the middle shifts those after it.
 */
export enum DWSubContentIndex {
  KITE,
  boartRace,
  ZongQing,
  dailyTask,
  giftBag,
  Rank,
  rechargeGift,
}

const { KITE, boartRace, ZongQing, dailyTask, giftBag, Rank } = DWSubContentIndex;

/** By tab. The running total has none here. */
export const DWSubMsgMap = {
  [KITE]: { cmdCode: CmdCode.DUAN_WU_PAPER_KITE_INFO2, resp: buildProto.PaperKiteGiftPageResp },
  [boartRace]: { cmdCode: CmdCode.DUAN_WU_JING_DU_PAGE_INFO2, resp: buildProto.DuanWuJingDuPageInfoResp },
  [ZongQing]: { cmdCode: CmdCode.DUAN_WU_ZONG_QING_PAGE2, resp: buildProto.DuanWuZongQingPageResp },
  [dailyTask]: { cmdCode: CmdCode.DUAN_WU_DAILY_TASK_PAGE_INFO2, resp: buildProto.DuanWuTaskPageInfoResp },
  [giftBag]: { cmdCode: CmdCode.DUAN_WU_LI_BAO_PAGE_INFO2, resp: buildProto.DuanWuLiBaoPageInfoResp },
  [Rank]: { cmdCode: CmdCode.DUAN_WU_RANK_PAGE_INFO2, resp: buildProto.DuanWuRankingListResp },
};

/** Global events by which a row tells its page what to claim. */
export const DWConstantVals = {
  DAILYTASKGETAWARDEVENT: 'dailyTaskGetAwardEvent',
  RECHARGEGIFTGETAWARDEVENT: 'rechargeGiftGetAwardEvent',
  BOARTRACEAWARDPROPCLICKEVENT: 'boartRaceAwardPropClickEvent',
} as const;

declare module '@game/engine' {
  interface GlobalEvents {
    [DWConstantVals.DAILYTASKGETAWARDEVENT]: [{ taskID: number }];
    [DWConstantVals.RECHARGEGIFTGETAWARDEVENT]: [{ stepVal: number }];
    [DWConstantVals.BOARTRACEAWARDPROPCLICKEVENT]: [{ stage: number; type: number }];
  }
}
