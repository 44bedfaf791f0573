/** What all seasons share. */
export const SeasonActConfig = {
  /** Makes the hall's season page enter the room with the given index: 0 is the junior, 1 the senior. */
  AutoEnterSeasonRoom: 'autoEnterSeasonRoom',
  /** A season's folder, but for its id. */
  SeasonEntranceIcon: 'fish/Season/season_',
  SEASON_ZHANLING_VIP: { name: 'SEASON_1_ZHANLING_VIP', path: 'fish/Season/public/season_ZhanLing_Vip' },
} as const;

declare module '@game/engine' {
  interface GlobalEvents {
    [SeasonActConfig.AutoEnterSeasonRoom]: [roomIndex: number];
  }
}
