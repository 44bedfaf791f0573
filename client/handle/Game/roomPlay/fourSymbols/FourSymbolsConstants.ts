/** The four-symbols rooms. A tag's first character is the kind of its room. */
export const FourSymbolsTag = { AzureDragon: '青龙闹海', RoseFinch: '天命玄鸟' } as const;

/** What the server says about one of the rooms. */
export interface RoomInfo {
  isOpen: boolean;
  /** The least VIP level and score. */
  vip: number;
  score: number;
  dropItem: readonly number[];
  rule: string;
  /** Known beforehand for the rose finch's room only. */
  serverId?: number;
}

export interface RoomInfoData {
  info: RoomInfo;
  isAzureDragon: boolean;
  onClickEnter(): void;
}

/** The hall's panel. */
export const FOUR_SYMBOLS_PANEL = 'fish/game/roomPlay/fourSymbols/enterance';

/** `types` stands for `typed`, which a file of plain data may not import. */
const RoomInfoLayer: { name: string; path: string; types?: { data: RoomInfoData; result: void } } = {
  name: 'FOUR_SYMBOLS_ROOM_INFO',
  path: '/fish/game/roomPlay/fourSymbols/roomInfo',
};

export const FourSymbolsViewConstants = { RoomInfoLayer };

export const FourSymbolsEventConstants = {
  /** Makes the hall's four-symbols page enter the room with the given tag. */
  FourSymbolsEnteranRoom: 'FourSymbolsEnteranRoom',
} as const;

declare module '@game/engine' {
  interface GlobalEvents {
    [FourSymbolsEventConstants.FourSymbolsEnteranRoom]: [tag: string];
  }
}
