import { onSessionEnd } from '@game/client/util/sessionState';
import type { ExchangeGood } from '@game/common/data/giftShop';
import type { Point } from '@game/engine';

/** The name of the system configuration that fills the exchange shop. */
export const GiftExchangeConfigName = 'fragment_mall2';

export const GiftExchangeItemInfoMap = new Map<number, ExchangeGood>();
/** The name of each tab, by the type of its items. */
export const GiftExchangeMainTagMap = new Map<number, string>();

export function loadGiftExchange(config: { itemList?: ExchangeGood[]; typeNames?: Record<string, string> }): void {
  for (const item of config.itemList ?? []) GiftExchangeItemInfoMap.set(item.itemId, item);
  for (const [type, name] of Object.entries(config.typeNames ?? {})) GiftExchangeMainTagMap.set(Number(type), name);
}

/** How the rows of a fold-out tab lie. */
export enum SubTagState {
  NORMAL = 0,
  FOLD = 1,
  UNFOLD = 2,
}

export enum ExchangeState {
  EXCHANGE = 0,
  UN_EXCHANGE = 1,
  VIP_NOT_ENOUGH = 2,
  SELL_OUT = 3,
  SOLD_OUT = 4,
}

/** Seconds for each step of a fold. */
export const MOVE_TIME = 0.12;

export const CLICK_TAG_EVENT = 'click_tag_event';
export const SEND_EXCHANGE_EVENT = 'send_exchange_event';
export const UPDATA_CONTENT_HEIGHT = 'update_content_height';
export const SUBTAG_HEIGHT_LIGHT = 'subtag_height_light';
export const SHOW_PROP_DESC = 'show_prop_desc_info';

export interface TagChoice {
  mainTag: number;
  subTag: number;
}

export interface ExchangeWish {
  prop_id: number;
  phoneNumber: string;
  verify: string;
}

/** A main tag has folded or unfolded its `len` sub-tags, which take up `distance`. */
export interface TagFold {
  state: SubTagState;
  mainTag: number;
  distance: number;
  len: number;
}

export type Description = { state: true; pos: Point; text: string } | { state: false };

declare module '@game/engine' {
  interface GlobalEvents {
    [CLICK_TAG_EVENT]: [TagChoice];
    [SEND_EXCHANGE_EVENT]: [ExchangeWish];
    [UPDATA_CONTENT_HEIGHT]: [TagFold];
    [SUBTAG_HEIGHT_LIGHT]: [{ mainTag: number; index: number }];
    [SHOW_PROP_DESC]: [Description];
  }
}

onSessionEnd(() => {
  GiftExchangeItemInfoMap.clear();
  GiftExchangeMainTagMap.clear();
});
