import { viewsIn } from '@game/client/util/views/viewsIn';

/** The names by which hall and rooms find the seasons: all of the seasons that loads with them. */
export const SeasonNames = {
  Event: {
    /** Says that a season's rooms have taken the hall over, or have given it back. */
    SeasonRoomSelectLoading: 'seasonRoomSelectLoading',
  },
  /** Sets the red dot of the season's icons in a room. */
  SeasonEntranceIconRedPointEvent: 'season_icon_redpoint_event',
  /** A season's folder, but for its id. */
  SeasonEntranceIcon: 'fish/Season/season_',
  /** Makes the hall's season page enter the room with the given index: 0 is the junior, 1 the senior. */
  AutoEnterSeasonRoom: 'autoEnterSeasonRoom',
  /** The season whose art is part of the hall's tile. */
  CurSeasonID: 4,
} as const;

export const { SEASON_ZHANLING_VIP } = viewsIn('fish/Season/public', {
  SEASON_ZHANLING_VIP: { file: 'season_ZhanLing_Vip', name: 'SEASON_1_ZHANLING_VIP' },
});

declare module '@game/engine' {
  interface GlobalEvents {
    [SeasonNames.Event.SeasonRoomSelectLoading]: [showsSeasonRooms: boolean];
    [SeasonNames.SeasonEntranceIconRedPointEvent]: [isShown: boolean];
    [SeasonNames.AutoEnterSeasonRoom]: [roomIndex: number];
  }
}
