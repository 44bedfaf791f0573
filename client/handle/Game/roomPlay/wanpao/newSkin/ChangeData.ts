/*
 * Pairs each tab of the hub with a command code and the reply type that its page is filled from.
 * The enum's numbers serve as the keys of the map, and the pages name themselves by the same
 * numbers in subIndex.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import { buildProto, CmdCode } from '@game/common/proto';

/**
 * The numbers count up from 0 in this order, so a member put in between would shift all that
 * follow it.
 */
export enum ChangeSubViewEnum {
  /** The forge. */
  QIFANG,
  DAY_TASK,
  DAY_RANK,
  WEEK_RANK,
  /** The heavenly treasure. */
  BAOKU,
}

/**
 * SaveChange hands this to its base as msgMap. Both rank tabs have the same reply type, so only
 * the command code tells the day's list from the week's.
 */
export const ChangeSubMsgMap = {
  [ChangeSubViewEnum.QIFANG]: {
    cmdCode: CmdCode.HOU_YI_FIGHTING_FORGE_ROOM_INFO,
    resp: buildProto.HouYiFightingForgeRoomInfoResp,
  },
  [ChangeSubViewEnum.DAY_TASK]: {
    cmdCode: CmdCode.HOU_YI_FIGHTING_DAILY_TASK_INFO,
    resp: buildProto.HouYiFightingDailyTaskInfoResp,
  },
  [ChangeSubViewEnum.DAY_RANK]: {
    cmdCode: CmdCode.HOU_YI_FIGHTING_DAILY_RANKING_LIST,
    resp: buildProto.HouYiFightingRankingListResp,
  },
  [ChangeSubViewEnum.WEEK_RANK]: {
    cmdCode: CmdCode.HOU_YI_FIGHTING_WEEKLY_RANKING_LIST,
    resp: buildProto.HouYiFightingRankingListResp,
  },
  [ChangeSubViewEnum.BAOKU]: { cmdCode: CmdCode.HOU_YI_FIGHTING_TREASURY_INFO, resp: buildProto.HouYiTreasuryInfoResp },
};

export const { ChangeTips } = viewsIn('fish/game/roomPlay/wanpao/prefabs', {
  ChangeTips: typed<string>({ file: 'ChangeTips', name: 'ChangeCustomTips', isNotice: true }),
});
