/** What all seasons share. */
export const SeasonActConfig = {
  /** With a room's index, 0 the junior and 1 the senior: the hall's season page enters that room. */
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
