/*
 * Holds what the event's pages share: the tab numbers, the command and reply type behind each tab,
 * red point keys, the exchange view and the builder of claims. Claims share one command, so
 * `claimOf` takes a reply as its own when the award type matches the one sent.
 */
import { request } from '@game/client/util/Components/turn/request';
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import { YouMingAwardGetType } from '@game/common/data/activity336';
import { buildProto, CmdCode, type YouMingExchangeItem } from '@game/common/proto';

/**
 * The order matters: these numbers index the red point keys and the flags of the main page, and
 * are what the switch event carries.
 */
export enum YouMingShengDiSubContentIndex {
  Collect,
  Task,
  Lottery,
  Exchange,
  Gift,
  Rank,
}

const { Collect, Task, Lottery, Exchange, Gift, Rank } = YouMingShengDiSubContentIndex;

export const YouMiingShengDiSubMsgMap = {
  [Collect]: { cmdCode: CmdCode.YOU_MING_TU_JIAN_PAGE, resp: buildProto.YouMingTuJianPageResp },
  [Task]: { cmdCode: CmdCode.YOU_MING_TASK_PAGE, resp: buildProto.YouMingTaskPageResp },
  [Lottery]: { cmdCode: CmdCode.YOU_MING_TAN_BAO_PAGE, resp: buildProto.YouMingTanBaoPageResp },
  [Exchange]: { cmdCode: CmdCode.YOU_MING_WING_PAGE, resp: buildProto.YouMingWingPageResp },
  [Gift]: { cmdCode: CmdCode.YOU_MING_SHENG_YAO_PAGE, resp: buildProto.YouMingBuJiPageResp },
  [Rank]: { cmdCode: CmdCode.YOU_MING_RANK_PAGE, resp: buildProto.YouMingRankPageResp },
};

/** The red points' keys, by tab. */
export const Activity336RedType = [0, 1, 2, 3, 4, 5].map(tab => `ACT_336:rp${tab}`);

/**
 * The literal type from `as const` lets the name serve as a key of `GlobalEvents` below.
 */
export const YouMingShengDiCustomEvent = { SwitchToTag: 'YouMiingShengDiSwitchToTag' } as const;

export const YouMingShengDiConstanVals = {
  336: 336,
  ...viewsIn('fish/activity/336/prefabs', {
    ExchangeLayer: typed<{ data: readonly YouMingExchangeItem[]; type: YouMingAwardGetType }>({
      file: 'exchangeNode',
      name: 'YOUMINGSHENGDIEXCHANGE',
    }),
  }),
  YouMingAwardGetType,
  // Card 7 gives `fish/activity/336/res/tujian/7`.
  MonsterPath: (cardId: number) => `fish/activity/336/res/tujian/${cardId}`,
};

/** All claims of the event travel by one command. */
export const claimOf = (awardType: YouMingAwardGetType, aid: number) =>
  request(
    CmdCode.YOU_MING_AWARD,
    buildProto.YouMingAwardResp,
    buildProto.YouMingAwardReq,
    { awardType, aid },
    { isOwn: reply => reply.awardType === awardType },
  );

/**
 * Types the switch event, so that emitting it takes one tab number.
 */
declare module '@game/engine' {
  interface GlobalEvents {
    [YouMingShengDiCustomEvent.SwitchToTag]: [tab: number];
  }
}
