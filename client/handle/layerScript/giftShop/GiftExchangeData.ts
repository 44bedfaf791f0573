import { onSessionEnd } from '@game/client/util/sessionState';

export interface GiftExchangeItem {
  itemId: number;
}

/** The name of the system configuration that fills the exchange shop. */
export const GiftExchangeConfigName = 'fragment_mall2';

export const GiftExchangeItemInfoMap = new Map<number, GiftExchangeItem>();
/** The name of each tab, by the type of its items. */
export const GiftExchangeMainTagMap = new Map<number, string>();

export function loadGiftExchange(config: { itemList?: GiftExchangeItem[]; typeNames?: Record<string, string> }): void {
  for (const item of config.itemList ?? []) GiftExchangeItemInfoMap.set(item.itemId, item);
  for (const [type, name] of Object.entries(config.typeNames ?? {})) GiftExchangeMainTagMap.set(Number(type), name);
}

/** How the rows of a fold-out tab lie. */
export enum SubTagState {
  NORMAL = 0,
  FOLD = 1,
  UNFOLD = 2,
}

onSessionEnd(() => {
  GiftExchangeItemInfoMap.clear();
  GiftExchangeMainTagMap.clear();
});
