import { sessionState } from '@game/client/util/sessionState';
import type { FrameExt } from '@game/client/mesgutil/FBMessage';
import { EquipOption, EquipType, GearTag, GetFrom, OneShotKill, UserStatus } from '@game/common/data/gearCodes';
import type { Point } from '@game/engine';
import { selfNamed } from '@game/client/util/constants/selfNamed';

/** What the catalogue tells of a cannon or a wing. A text that is empty or "0" is absent. */
export interface WingEntry {
  id: string;
  skillDesc?: string;
  fetterDesc?: string;
  wingDesc?: string;
  buffDesc?: string;
  /** A line for each effect of the stars, which begins with its star. */
  previewDesc?: string;
}

/** A cannon or a wing on one of the shop's tabs. */
export interface MallEntry {
  id: string;
  /** The id that an exchange entry came with, before its tag was appended to `id`. */
  originalId?: string;
  tagType: number;
  name?: string;
  /** The number of its pictures. */
  image: number | string;
  /** The number of its corner flag. */
  newTag?: number;
  /** A value of `buyTypeList`. */
  getFrom: number;
  getFromDesc?: string;
  /** Its offers: "days,granted prop,paid prop,amount;…". */
  exchangePrice?: string;
  unlockVip?: number;
  /** The type of the activity that gives it. */
  jumpId?: number;
  order: number;
  /** The cannon's other form: the advanced one, or the base form of one that `isAdvance`. */
  advanceId?: string;
  isAdvance?: boolean | number;
}

/** What the shop last heard of the player's hold on a cannon or a wing. */
export interface Ownership {
  userStatus: number;
  canUpgrade: boolean;
  cannonStage: number;
  /** Seconds; 0 for good. */
  leftTime: number;
  star: number;
}

/** A star of a cannon skin. */
export interface CannonUpgrade {
  ptId: string;
  star: number;
  /** The seat makes an entrance. */
  showAct?: boolean | number;
}

const RES = '/fish/game/wing/res/';

export const WingConstantVals = {
  getCannonNamePath: (image: number | string) => `${RES}cannonName/pt_name${image}`,
  getCannonIconPath: (image: number | string, stage = 1) => `${RES}cannonIcon/${image}${stage > 1 ? `_${stage}` : ''}`,
  getWingNamePath: (image: number | string) => `${RES}wingName/name_${image}`,
};

const CODES = {
  /** The name of the system configuration that describes cannons and wings. */
  cannon_wing_config: 'cannon_wing_config',
  /** What an equip reply is about. */
  cannon: EquipType.CANNON,
  wing: EquipType.WING,
  /** What an equip request asks. */
  useId: EquipOption.PUT_ON,
  cancelUseId: EquipOption.TAKE_OFF,
  /** The page tag of each of the shop's tabs. */
  dataTagIndex: [GearTag.CANNON, GearTag.WING, GearTag.EXCHANGE, 4, 5, 7],
  /** Where an entry can be had, and what else its buttons do. */
  buyTypeList: {
    buy: GetFrom.BUY,
    exchange: GetFrom.EXCHANGE,
    get: GetFrom.ACTIVITY,
    vip: GetFrom.VIP,
    use: 5,
    inUse: 6,
    cancelUse: 7,
    custom: GetFrom.PLAY,
  },
  /** The fields of an offer. */
  exchangePriceIndex: { days: 0, getPropId: 1, useId: 2, useCount: 3 },
  /** Not owned, worn, owned. */
  serverUserStatus: { whd: UserStatus.LACKING, yzb: UserStatus.WORN, kzb: UserStatus.OWNED },
  oneShotKillType: { lotus: OneShotKill.LOTUS, queenIce: OneShotKill.ICE, queenFire: OneShotKill.FIRE },
  /** The banners of the wing skills. */
  wingTextAnimFree: 'free',
  wingTextAnimAssist: 'assist',
  wingTextAnimTaiger: 'taiger',
  wingTextAnimFreePink: 'freePink',
  wingTextAnimIce: 'ice',
  wingTextAnimFire: 'fire',
  SwitchToTag: 'WingSwitchToTag',
  initPropInfo: 'mall_init_prop_info',
  ...selfNamed(
    'cannon_up_level',
    'change_taglist_index',
    'notifyCannonWingBuy',
    'notifyCannonWingJump',
    'notifyCannonWingShowUseProp',
    'notifyClickWingCannonClick',
    'notifyWingUseOrCncel',
    'notifyPlayWingShowTextAnim',
    'notifyWingAssistBulletPlay',
    'notifyWingFreeBullet',
    'notifyWingoOneKillPlay',
    'notifyWingTaigerPlay',
  ),
} as const;

/** The codes and events that the shop, the seats and the wings' skills share. */
export const WingCommonConfig = {
  ...CODES,
  /** The cannon that the star page opens with. */
  curSelectCannonID: '',
  /** The wing whose exchange the player has asked for, until the exchange page shows it. */
  curSelectWingID: '',
};

/** Cannons and wings as the server configures them, by id. */
export const WingDataMap = sessionState(() => ({
  cannonWing: {} as Partial<Record<string, WingEntry>>,
  cannonWingMall: {} as Partial<Record<string, MallEntry>>,
  usePropMap: {} as Partial<Record<string, Ownership>>,
  /** The shop lists only what is owned. */
  isShowUse: false,
  upgradeConfig: [] as CannonUpgrade[],
  tagTypeList: { cannon: GearTag.CANNON, wing: GearTag.WING, exchange: GearTag.EXCHANGE },
}));

export function loadWingConfig(config: {
  cwList?: WingEntry[];
  upgradeConfig?: { upgradeList: CannonUpgrade[] };
}): void {
  WingDataMap.upgradeConfig = config.upgradeConfig?.upgradeList ?? [];
  for (const entry of config.cwList ?? []) WingDataMap.cannonWing[entry.id] = entry;
}

/** What is sold and also exchanged comes twice with one id, so the exchange gets an id of its own. */
export function loadWingMall(config: { itemList?: MallEntry[] }): void {
  for (const entry of config.itemList ?? []) {
    const isExchange = entry.tagType === WingDataMap.tagTypeList.exchange;
    const stored = isExchange ? { ...entry, originalId: entry.id, id: `${entry.id}${entry.tagType}` } : entry;
    WingDataMap.cannonWingMall[stored.id] = stored;
  }
}

/** The pages of the cannon and wing shop; the first five are its tabs, in this order. */
export enum WingMainSubContentIndex {
  CANNON,
  WING,
  EXCHANGE,
  PET,
  UPLEVEL,
  NOBLE_EX_CANNON,
  NOBLE_EX_WING,
  BUILD,
}

/** A fish that a wing has killed at one blow. The last kill of a result has `callBack`, which plays that result. */
export interface WingKill {
  type: number;
  respData: object;
  ext: FrameExt | null;
  callBack?(result: object, ext: FrameExt | null): unknown;
}

declare module '@game/engine' {
  interface GlobalEvents {
    /** With the id twice it selects quietly. */
    notifyClickWingCannonClick: [mallId: string, remember?: string];
    notifyCannonWingBuy: [mallId: string, days: number | string, options?: { originalId?: string }];
    notifyWingUseOrCncel: [opt: number, id: string];
    notifyCannonWingShowUseProp: [isOwnedOnly: boolean];
    notifyCannonWingJump: [getFrom: number, activityType?: number];
    WingSwitchToTag: [tab: number];
    change_taglist_index: [tab: number];
    cannon_up_level: [cannonId: string, stage: number];
    mall_init_prop_info: [prop: { id: number; count: number }, spent: number | null];
    updata_mater: [];
    notifyPlayWingShowTextAnim: [chairId: number, banner: string];
    notifyWingFreeBullet: [chairId: number];
    notifyWingTaigerPlay: [chairId: number, from: Point, to: Point, angle: number, bulletId: number];
  }
}
