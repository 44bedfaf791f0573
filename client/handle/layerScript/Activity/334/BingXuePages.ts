/*
 * Ties each tab of the event to the command that fetches its page and to the decoder of the
 * response. The enum's numbers hold it together: they key the message map, index the red points'
 * keys and travel as the argument of the event that switches tabs.
 */
import { buildProto, CmdCode } from '@game/common/proto';

/**
 * The order matters: tabs count from 0 and the red points' keys from 1, so ElkAward, 4, belongs to
 * 'ACT_334:rp5'.
 */
export enum BingXueSubContentIndex {
  XuanShang,
  DaZuoZhan,
  DongJiRenWu,
  DaLiBao,
  ElkAward,
  Rank,
}

const { XuanShang, DaZuoZhan, DongJiRenWu, DaLiBao, ElkAward, Rank } = BingXueSubContentIndex;

export const BingXueSubMsgMap = {
  [XuanShang]: { cmdCode: CmdCode.BING_XUE_WANTED_PAGE, resp: buildProto.BingXueWantedPageResp },
  [DaZuoZhan]: { cmdCode: CmdCode.BING_XUE_BATTLE_PAGE, resp: buildProto.BingXueBattlePageResp },
  [DongJiRenWu]: { cmdCode: CmdCode.BING_XUE_TASK_PAGE, resp: buildProto.BingXueTaskPageResp },
  [DaLiBao]: { cmdCode: CmdCode.BING_XUE_LIBAO_PAGE, resp: buildProto.BingXueLiBaoPageResp },
  [ElkAward]: { cmdCode: CmdCode.BING_XUE_GIFT_PAGE, resp: buildProto.BingXueGiftDrawPageResp },
  [Rank]: { cmdCode: CmdCode.BING_XUE_RANK_PAGE, resp: buildProto.BingXueRankPageResp },
};

/** The red points' keys, by tab. */
export const Activity334RedType = [1, 2, 3, 4, 5, 6].map(tab => `ACT_334:rp${tab}`);

export const BingXueConstantVals = { SwitchToTag: 'BingXueSwitchToTag' } as const;

declare module '@game/engine' {
  interface GlobalEvents {
    [BingXueConstantVals.SwitchToTag]: [tab: number];
  }
}
