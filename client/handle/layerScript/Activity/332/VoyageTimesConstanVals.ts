/*
 * Holds the tables that the pages of activity 332 share: its rule view, the tab numbers, and the
 * command and reply type behind each tab. Pages look up their entry by tab number, so a new tab
 * needs both an enum member and a map entry.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import { buildProto, CmdCode } from '@game/common/proto';

export const VoyageTimesViewConstantVals = viewsIn('fish/activity/332/prefabs', {
  RuleLayer: typed<{ msg: string }>({ file: 'duanwu_rule_view', name: 'VoyageTimes_RULE_LAYER' }),
});

/**
 * Members count from 0 in this order, and the hub compares them with the index of the chosen tab.
 * Moving one therefore changes which tab it stands for.
 */
export enum VoyageTimesSubContentIndex {
  ZongQing,
  dailyTask,
  boartRace,
  rechargeGift,
  giftBag,
  Rank,
}

const { ZongQing, dailyTask, boartRace, rechargeGift, giftBag, Rank } = VoyageTimesSubContentIndex;

/** By tab. The first tab's page is the hub's main page too. */
export const VoyageTimesSubMsgMap = {
  [ZongQing]: { cmdCode: CmdCode.VOYAGE_TIMES_MAIN_PAGE_INFO, resp: buildProto.VoyageTimesMainPageInfoResp },
  [dailyTask]: { cmdCode: CmdCode.VOYAGE_TIMES_DAILY_TASK_PAGE_INFO, resp: buildProto.VoyageTimesTaskPageInfoResp },
  [boartRace]: { cmdCode: CmdCode.VOYAGE_TIMES_JING_DU_PAGE_INFO, resp: buildProto.VoyageTimesJingDuPageInfoResp },
  [rechargeGift]: {
    cmdCode: CmdCode.VOYAGE_TIMES_LEI_CHONG_PAGE_INFO,
    resp: buildProto.VoyageTimesLeiChongPageInfoResp,
  },
  [giftBag]: { cmdCode: CmdCode.VOYAGE_TIMES_LI_BAO_PAGE_INFO, resp: buildProto.VoyageTimesLiBaoPageInfoResp },
  [Rank]: { cmdCode: CmdCode.VOYAGE_TIMES_RANK_PAGE_INFO, resp: buildProto.VoyageTimesRankingListResp },
};
