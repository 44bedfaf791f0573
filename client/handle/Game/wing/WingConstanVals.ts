import { selfNamed } from '@game/client/util/constants/selfNamed';

export interface WingEntry {
  id: number | string;
  tagType?: number;
  /** Of an exchange entry, whose `id` has its tag appended. */
  originalId?: number | string;
}

/** The codes and events that the wings share with the room. */
export const WingCommonConfig = {
  /** The name of the system configuration that describes cannons and wings. */
  cannon_wing_config: 'cannon_wing_config',
  /** What an equip reply is about. */
  cannon: 1,
  wing: 2,
  /** The banners of the wing skills. */
  wingTextAnimFree: 'free',
  wingTextAnimAssist: 'assist',
  wingTextAnimTaiger: 'taiger',
  ...selfNamed(
    'notifyPlayWingShowTextAnim',
    'notifyWingAssistBulletPlay',
    'notifyWingFreeBullet',
    'notifyWingoOneKillPlay',
    'notifyWingTaigerPlay',
  ),
} as const;

/** Cannons and wings as the server configures them, by id. */
export const WingDataMap = {
  cannonWing: {} as Record<string, WingEntry>,
  cannonWingMall: {} as Record<string, WingEntry>,
  upgradeConfig: [] as unknown[],
  tagTypeList: { cannon: 1, wing: 2, exchange: 3 },
};

export function loadWingConfig(config: { cwList?: WingEntry[]; upgradeConfig?: { upgradeList: unknown[] } }): void {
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
}
