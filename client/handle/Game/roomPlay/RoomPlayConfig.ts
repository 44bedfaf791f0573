/** Rooms with a background of their own, by the first character of their name. */
export const RoomPlayerBgConfig: Readonly<Partial<Record<string, string>>> = {
  青: '/fish/bg/bg6',
  天: '/fish/bg/bg7',
};

const unranked = () => ({ dayRank: 0, weekRank: 0, enterIntoRoomTimes: 0 });

/** The player's standing in the play of each cannon room. */
export const CurrentRoomRankValue = { baiPaoRank: unranked(), qianPaoRank: unranked(), wanPaoRank: unranked() };
