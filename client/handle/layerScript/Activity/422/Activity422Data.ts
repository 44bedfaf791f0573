/*
 * Holds the tables that the activity's pages share: the command and reply type of each tab, the
 * popups with the data they take, and the keys of the red dots. The tab enum keys both the
 * commands and the dots, so a new tab needs its entry in the two of them.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import { buildProto, CmdCode } from '@game/common/proto';
import type { CheerOffer } from '../dragonBoats/CheerCount';
import type { PartyPackData } from '../dragonBoats/PartyPacks';
import { taskLook } from '../dragonBoats/taskLook';

/**
 * Numbered from 0, and the red-dot keys end in the same numbers: CAR is 4 and has rp4.
 */
export enum Activity422ViewEnum {
  ZONG,
  TRAIN,
  MATCH,
  PARTY,
  CAR,
}

export const Activity422SubMsgMap = {
  [Activity422ViewEnum.ZONG]: { cmdCode: CmdCode.DW23_ZONG_PAGE, resp: buildProto.XiangZongPage },
  [Activity422ViewEnum.TRAIN]: { cmdCode: CmdCode.DW23_TRAIN_PAGE, resp: buildProto.TrainPage },
  [Activity422ViewEnum.MATCH]: { cmdCode: CmdCode.DW23_MATCH_PAGE, resp: buildProto.MatchPage },
  [Activity422ViewEnum.PARTY]: { cmdCode: CmdCode.DW23_PARTY_PAGE, resp: buildProto.PartyPage },
  [Activity422ViewEnum.CAR]: { cmdCode: CmdCode.DW23_LIBAO_PAGE, resp: buildProto.ZiboLibaoPageResp },
};

export const Activity422SubViewConfig = viewsIn('fish/activity/422', {
  ACT422_GIFT: typed<PartyPackData>('popBuyGift'),
  /** The player's team, from 1; 0 for none. */
  ACT422_RANK: typed<number>('popRank'),
  ACT422_ZWGIFT: 'popZwGift',
  ACT422_ZW: typed<CheerOffer>('popZw'),
  /** The level that was reached. */
  ACT422_LEVELUP: typed<number | undefined>('popLevelUp'),
});

/**
 * `as const` keeps the event name a literal type, without which it could not serve as a key of
 * GlobalEvents below.
 */
export const Activity422Config = { ACTIVITY_CODE: 422, NOTIFY_422ZW: 'NOTIFY_422ZW', ...taskLook } as const;

export const Activity422RedType = {
  [Activity422ViewEnum.ZONG]: 'ACT_422:rp0',
  [Activity422ViewEnum.TRAIN]: 'ACT_422:rp1',
  [Activity422ViewEnum.MATCH]: 'ACT_422:rp2',
  [Activity422ViewEnum.PARTY]: 'ACT_422:rp3',
  [Activity422ViewEnum.CAR]: 'ACT_422:rp4',
} as const;

declare module '@game/engine' {
  interface GlobalEvents {
    [Activity422Config.NOTIFY_422ZW]: [team: number, count: number];
  }
}
