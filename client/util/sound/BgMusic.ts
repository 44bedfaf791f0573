/** The background tracks that have names; 1 to 6 are asked for by number. */
export enum BgMusic {
  /**
   * Numbers go on from here by one, so ZNQ_GS is 12; a member put in between shifts those after
   * it.
   */
  WorldBoss = 7,
  ZNQ_DJT,
  ZNQ_JP,
  ZNQ_ZC,
  ZNQ_JT,
  ZNQ_GS,
}

export const MAIN_TRACK_PATH = '/sound/gamebg1';

/**
 * playBgById looks its number up here and starts nothing for one that is missing.
 */
export const TRACK_PATHS: ReadonlyMap<number, string> = new Map([
  [1, MAIN_TRACK_PATH],
  [2, '/sound/gamebg2'],
  [3, '/sound/gamebg3'],
  [4, '/sound/gamebg4'],
  [5, '/sound/bigboss'],
  [6, '/sound/HappyNewYear'],
  [BgMusic.WorldBoss, '/sound/m_worldboss'],
  [BgMusic.ZNQ_DJT, 'fish/activity/446/sound/znq_1'],
  [BgMusic.ZNQ_JP, 'fish/activity/446/sound/znq_2'],
  [BgMusic.ZNQ_ZC, 'fish/activity/446/sound/znq_3'],
  [BgMusic.ZNQ_JT, 'fish/activity/446/sound/znq_4'],
  [BgMusic.ZNQ_GS, 'fish/activity/446/sound/znq_5'],
]);
