/** The rooms that have a background of their own, by the first character of their name. */
export const RoomPlayerBgConfig: ReadonlyMap<string | null, string> = new Map([
  ['青', '/fish/bg/bg6'],
  ['天', '/fish/bg/bg7'],
]);

/** The same for the season's rooms, by their full name. */
export const SeasonGameRoomBgConfig: ReadonlyMap<string, string> = new Map([
  ['赛季初级场', 'fish/bg/season_cj'],
  ['赛季高级场', 'fish/bg/season_gj'],
  ['诸神之战-奥丁', 'fish/bg/godWarBg_AD'],
  ['诸神之战-宙斯', 'fish/bg/godWarBg_ZS'],
]);
