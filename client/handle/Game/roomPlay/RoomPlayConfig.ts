import type { Node } from '@game/engine';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { ViewDescriptor } from '@game/client/util/views/viewsIn';

/** The plays whose entrances poll for a badge. */
export enum RoomPlayType {
  NULL,
  BAIPAO,
  QIANPAO,
  WANPAO,
}

/** The entrance of each room's side play, by the first character of the room's name. */
export const RoomPlayConfig: Readonly<Partial<Record<string, ViewDescriptor>>> = {
  百: ViewConstantVals.ROOMPLAY_BAIPAO_ENTRANCE,
  千: ViewConstantVals.ROOMPLAY_QIANPAO_ENTRANCE,
  万: ViewConstantVals.ROOMPLAY_WANPAO_ENTRANCE,
  青: ViewConstantVals.ROOMPLAY_AZURE_DRAGON_ENTRANCE,
  天: ViewConstantVals.ROOMPLAY_ROSEFINCH_ENTRANCE,
  B: ViewConstantVals.ROOMPLAY_BOSS_ROOM_PLAY,
  赛: ViewConstantVals.SEASON_4_WZZLENTRANCE,
  诸: ViewConstantVals.GODWAR_ROOMENTRANCE_1,
  机: ViewConstantVals.MECHA_ROOMPLAY_ENTRANCE,
};

/** The plays' main views, which are fetched ahead. */
export const RoomPlayMainLayerPath: Readonly<Partial<Record<string, string>>> = {
  百: '/fish/game/roomPlay/baipao/prefabs/mainLayer',
  千: '/fish/game/roomPlay/qianpao/prefabs/mainLayer',
  万: '/fish/game/roomPlay/wanpao/prefabs/saveChange',
  青: '/fish/game/roomPlay/fourSymbols/azureDragon/prefabs/AzureDragonMainLayer',
  天: 'fish/game/roomPlay/fourSymbols/rosefinch/rosefinchMain',
};

export const RoomPlayEvent = { ToBig: 'ToBigRoomPlay', ToSml: 'ToSmlRoomPlay', RP: 'RoomPlayRedPoint' } as const;

/** A play's daily gift has been claimed. */
export const HIDE_SURPRISE_GIFT = 'hide_surpriseGift';

/** A play's main view has heard where the player stands. */
export const RANK_CHANGE_EVENT = 'rank_change_event';

export interface RankChange {
  dayRank?: number;
  weekRank?: number;
}

/** How an entrance and the task panel slide when they change places. */
export const RoomConfig = { moveDistance: 176, moveTime: 0.5 } as const;

/** Rooms with a background of their own, by the first character of their name. */
export const RoomPlayerBgConfig: Readonly<Partial<Record<string, string>>> = {
  青: '/fish/bg/bg6',
  天: '/fish/bg/bg7',
};

/** The same for the season's rooms, by their full name. */
export const SeasonGameRoomBgConfig: ReadonlyMap<string, string> = new Map([
  ['赛季初级场', 'fish/bg/season_cj'],
  ['赛季高级场', 'fish/bg/season_gj'],
  ['诸神之战-奥丁', 'fish/bg/godWarBg_AD'],
  ['诸神之战-宙斯', 'fish/bg/godWarBg_ZS'],
]);

export interface RankIndexes {
  day_rank_index: number;
  week_rank_index: number;
  /** How often the entrance has polled for its badge during this stay in the room. */
  enterIntoRoomTimes: number;
}

const unranked = (): RankIndexes => ({ day_rank_index: 0, week_rank_index: 0, enterIntoRoomTimes: 0 });

/** The player's standing in the play of each cannon room. */
export const CurrentRoomRankValue = { baiPaoRank: unranked(), qianPaoRank: unranked(), wanPaoRank: unranked() };

declare module '@game/engine' {
  interface GlobalEvents {
    [RoomPlayEvent.ToBig]: [switchNode: Node, showsSwitch: boolean];
    [RoomPlayEvent.RP]: [isShown: boolean];
    [HIDE_SURPRISE_GIFT]: [isShown: boolean];
    [RANK_CHANGE_EVENT]: [RankChange];
    [RoomPlayEvent.ToSml]: [switchNode: Node];
  }
}
