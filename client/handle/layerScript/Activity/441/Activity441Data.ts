/*
 * Gathers what the festival's pages share: tab numbers, the message behind each tab, the views
 * that can be opened, event names and red dot keys. The enum ties them together, as both maps are
 * keyed by it. The module also declares its events to the engine, so that emitting and listening
 * are checked by type.
 */
import { LOCAL_PAGE } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import { buildProto, CmdCode } from '@game/common/proto';
import type { CheerOffer } from '../dragonBoats/CheerCount';
import type { PartyPackData } from '../dragonBoats/PartyPacks';
import { taskLook } from '../dragonBoats/taskLook';

/**
 * Values run from 0 for STXB to 6 for RANK and match the digits in the red dot keys, so a tab
 * inserted in the middle shifts the numbers but not those strings.
 */
export enum Activity441ViewEnum {
  STXB,
  DJXL,
  HTSH,
  SHRW,
  YYZB,
  YGHL,
  RANK,
}

export const Activity441SubMsgMap = {
  [Activity441ViewEnum.STXB]: { cmdCode: CmdCode.DWZB_ZONG_PAGE, resp: buildProto.XiangZongPage },
  [Activity441ViewEnum.DJXL]: { cmdCode: CmdCode.DWZB_TRAIN_PAGE, resp: buildProto.TrainPage },
  [Activity441ViewEnum.HTSH]: { cmdCode: CmdCode.DWZB_PARTY_PAGE, resp: buildProto.PartyPage },
  [Activity441ViewEnum.SHRW]: { cmdCode: CmdCode.DWZB_PARTY_TASK_PAGE, resp: buildProto.CmTaskPage },
  [Activity441ViewEnum.YYZB]: { cmdCode: CmdCode.DWZB_MATCH_PAGE, resp: buildProto.MatchPage },
  [Activity441ViewEnum.YGHL]: { cmdCode: CmdCode.DWZB_LIBAO_PAGE, resp: buildProto.ZiboLibaoPageResp },
  [Activity441ViewEnum.RANK]: { cmdCode: LOCAL_PAGE },
};

/** A question whose answer yes runs `okCb`. */
export interface Question {
  title: string;
  okCb?(): void;
}

/**
 * Both values are finished text, such as "10%", and not numbers to reckon with.
 */
export interface SeatOffer extends Question {
  /** By how much a seat raises each cheer. */
  scoreUp: string;
  /** What it pays at once. */
  scoreCount: string;
}

/**
 * `typed` ties a view to the data it is opened with, so passing the wrong shape to `open` is a
 * type error.
 */
export const Activity441SubViewConfig = viewsIn('fish/activity/441', {
  ACT441_GIFT: typed<PartyPackData>('htsh_card_gift'),
  ACT441_ZWCOST: typed<SeatOffer>({ name: 'ACT441_COST', file: 'popCost' }),
  ACT441_ZWLOGIN: typed<Question>({ name: 'ACT441_LOGIN', file: 'popLogin' }),
  ACT441_ZWGIFT: 'zuwei_gift',
  ACT441_ZW: typed<CheerOffer>('popZw'),
});

/**
 * MY_TEAM is changeable state shared through this object, not a setting. The event names need `as
 * const`, because the interface below can use only literal types as computed keys.
 */
export const Activity441Config = {
  ACTIVITY_CODE: 441,
  CHANGE_VIEW: 'change_441_view' as const,
  /** The player's boat, from 1; 0 for none. */
  MY_TEAM: 0,
  NOTIFY_441ZW: 'NOTIFY_441ZW' as const,
  ...taskLook,
};

export const Activity441RedType = {
  [Activity441ViewEnum.STXB]: 'ACT_441:rp0',
  [Activity441ViewEnum.DJXL]: 'ACT_441:rp1',
  [Activity441ViewEnum.HTSH]: 'ACT_441:rp2',
  [Activity441ViewEnum.SHRW]: 'ACT_441:rp3',
  [Activity441ViewEnum.YYZB]: 'ACT_441:rp4',
  [Activity441ViewEnum.YGHL]: 'ACT_441:rp5',
  [Activity441ViewEnum.RANK]: 'ACT_441:rp6',
} as const;

declare module '@game/engine' {
  interface GlobalEvents {
    [Activity441Config.CHANGE_VIEW]: [tab: number];
    [Activity441Config.NOTIFY_441ZW]: [team: number, count: number];
  }
}
