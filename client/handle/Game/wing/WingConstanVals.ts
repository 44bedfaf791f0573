import { sessionState } from '@game/client/util/sessionState';
import type { FrameExt } from '@game/client/mesgutil/FBMessage';
import type { Point } from '@game/engine';
import type { Fish } from '../fish/Fish';
import { selfNamed } from '@game/client/util/constants/selfNamed';

export interface WingEntry {
  id: number | string;
  tagType?: number;
  /** The id that an exchange entry came with, before its tag was appended to `id`. */
  originalId?: number | string;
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

/** The codes and events that the shop, the seats and the wings' skills share. */
export const WingCommonConfig = {
  /** The name of the system configuration that describes cannons and wings. */
  cannon_wing_config: 'cannon_wing_config',
  /** What an equip reply is about. */
  cannon: 1,
  wing: 2,
  /** What an equip request asks. */
  useId: 1,
  cancelUseId: 2,
  /** The page tag of each of the shop's tabs. */
  dataTagIndex: [1, 2, 3, 4, 5, 7],
  buyTypeList: { buy: 1, exchange: 2, get: 3, vip: 4, use: 5, inUse: 6, cancelUse: 7, custom: 8 },
  /** The fields of an offer. */
  exchangePriceIndex: { days: 0, getPropId: 1, useId: 2, useCount: 3 },
  /** Not owned, worn, owned. */
  serverUserStatus: { whd: 0, yzb: 1, kzb: 2 },
  oneShotKillType: { lotus: 1, queenIce: 2, queenFire: 3 },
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

/** Cannons and wings as the server configures them, by id. */
export const WingDataMap = sessionState(() => ({
  cannonWing: {} as Record<string, WingEntry>,
  cannonWingMall: {} as Record<string, WingEntry>,
  upgradeConfig: [] as CannonUpgrade[],
  tagTypeList: { cannon: 1, wing: 2, exchange: 3 },
}));

export function loadWingConfig(config: {
  cwList?: WingEntry[];
  upgradeConfig?: { upgradeList: CannonUpgrade[] };
}): void {
  WingDataMap.upgradeConfig = config.upgradeConfig?.upgradeList ?? [];
  fill(WingDataMap.cannonWing, config.cwList);
}

export function loadWingMall(config: { itemList?: WingEntry[] }): void {
  fill(WingDataMap.cannonWingMall, config.itemList);
}

/** What is sold and also exchanged comes twice with one id, so the exchange gets an id of its own. */
function fill(table: Record<string, WingEntry>, entries: WingEntry[] = []): void {
  for (const entry of entries) {
    const isExchange = entry.tagType === WingDataMap.tagTypeList.exchange;
    const stored = isExchange ? { ...entry, originalId: entry.id, id: `${entry.id}${entry.tagType}` } : entry;
    table[stored.id] = stored;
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

declare module '@game/engine' {
  interface GlobalEvents {
    notifyPlayWingShowTextAnim: [chairId: number, banner: string];
    notifyWingFreeBullet: [chairId: number];
    notifyWingAssistBulletPlay: [chairId: number | undefined, fish: Fish, bulletId?: number];
    notifyWingTaigerPlay: [chairId: number, from: Point, to: Point, angle: number, bulletId: number];
    /** The last kill of a result has `callBack`, which plays that result once the wing's show is over. */
    notifyWingoOneKillPlay: [
      chairId: number,
      fish: Fish,
      kill: {
        type: number;
        respData: object;
        ext: FrameExt | null;
        callBack?(result: object, ext: FrameExt | null): unknown;
      },
    ];
  }
}
